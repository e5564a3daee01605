/*
 * Supplies the English wording of a branching story about a lantern keeper who rows a ferry over a
 * flooded city. It holds prose and labels, while the ids it is keyed by tie it to the plot, whose
 * type is passed to StoryTexts. Both imports are type-only, so this module loads neither the plot
 * nor the story format at run time. Pages carry the main line through to two endings, episodes are
 * self-contained scenes with their own outcomes, and asides are short passages listed by who is
 * addressed. Bracketed conditions at the start of paragraphs let later prose reflect earlier
 * choices.
 */
import type { StoryTexts } from '../../storyteller/storyFormat';
import type { nightFerryPlot } from './plot';

/**
 * Keys join this text to the plot, so rename an id in both places, and also in bracketed
 * conditions, which are plain string content. `[name.tell]` names a page and a choice, `[house]` a
 * page alone, and `not` reverses either. In `dark`, `[name.tell]` is paired with `[not
 * name.tell]`, which also suits a reader who never reached `name`. Page choices pair a label with
 * a hint, or are a bare label in both endings; episode choices pair a label with the outcome.
 * Amounts stated in prose must match the data: "Thirty coppers" accompanies a coin amount of 30.
 */
export const nightFerryEn: StoryTexts<typeof nightFerryPlot> = {
  places: {
    customs: ['Old Customs', 'Sunken Bell · Old Customs'],
    street: ['The Sunken Street', 'Sunken Bell · The Sunken Street'],
    market: ['Tile Market', 'Sunken Bell · Tile Market'],
    lane: ['Bell Lane', 'Sunken Bell · Bell Lane, below the water'],
    tower: ['Bell Tower', 'Sunken Bell · Bell Tower'],
  },
  items: {
    backward_watch: ['Backward watch', 'It keeps perfect time, the wrong way round.'],
    oil_flask: ['Flask of whale oil', 'Lamp oil +30.'],
    jonahs_lamp: ['Jonah’s lamp', 'The label says: “Jonah. Thursday.”'],
    door_plate: ['Brass door plate', '17. A. TOLL, RINGER. And below, scratched: AND DAUGHTER.'],
    seal_ring: ['Seal ring', 'Its owner did not come back for it.'],
  },
  pages: {
    lantern: {
      title: 'Still Warm',
      situation: 'A passenger is sitting in your boat. Nobody saw him board.',
      text: `
The brass lantern is still warm when Ottilie Marsh puts it into your hands, as if someone had let go of it a minute ago.

“There are three rules,” she says. “The light stays lit. You answer to no name. Nobody rides on credit.” She thinks about it. “The third can be discussed.”

The rain has just stopped. A thin sheet of water covers the roof of Old Customs and shows you both in it, but not the lantern. The Heron is tied to the corner of the eaves and nods to a wave that you cannot see. The last keeper’s oilskin hangs on the oar post. There is half a loaf of salt bread in its pocket, and the bite is fresh.

Someone is sitting in the stern. A light coat, a hat pulled low, an empty birdcage on his knees. You did not hear him board.

“The far side,” he says. “No hurry.”
`,
      choices: {
        name: ['Ask his name', 'He may ask for yours in return.'],
        oil: ['Check the oil, then cast off', 'Careful.'],
        keeper: ['Ask what became of the last keeper', 'She dislikes the question.'],
      },
    },
    name: {
      title: 'A False Coin',
      situation: 'The man with the birdcage has asked for your name.',
      text: `
“Pale,” he says. “Mister, if you like.” He says it the way one hands over a false coin, politely, and watches whether you bite on it. “It is what people call me. It is not what I am called.”

“And what are you called?”

“I have been waiting a good many years for somebody to tell me.” He shifts the cage on his knees. Its little door is tied shut with thread, though there is nothing inside. “And you?”

Ottilie Marsh has been coiling a rope with her back to you. She goes on coiling it. But she has stopped breathing, in order to hear better.

It is a small question, the first that anybody asks. Only now do you notice that the rain on the roof has drawn together around the Heron, in a ring, and that the water there lies as flat as an ear.
`,
      choices: {
        tell: ['Tell him your name', 'Names carry a long way over water.'],
        keep: ['Say that a keeper answers to “Keeper”', 'Somebody will approve.'],
      },
    },
    ledger: {
      title: 'The Book of Favours',
      situation: 'The last keeper has borrowed one hour, says the book.',
      text: `
Ottilie Marsh opens the book of favours. It is as thick as a doorstep, and she needs both gloves, the brown one and the green one, to turn to the right page.

“Jonah Wick,” she reads. “Nine years on the Heron. Two hundred and six favours owed to him, none by him. Last entry, last night: ‘Borrowed from the harbour mistress, one hour.’” She shuts the book so fast that the wind of it bends the flame. “He never borrowed so much as a pencil.”

“Did you lend it to him?”

“I am fifty-two,” says Ottilie Marsh. “I have a bad knee, eleven ferries, and one winter to keep them running. Where would I get an hour?”

It is an answer. It is even a good one. But her thumb is stroking the cover of the book, always in the same place, as you would quiet an animal that knows something.

In the stern the man with the birdcage has begun to smile.
`,
      choices: {
        promise: ['Promise to bring Jonah Wick back', 'She will write it down.'],
        hour: ['Ask what an hour costs', 'She knows the price.'],
      },
    },
    crossing: {
      title: 'First Crossing',
      situation: 'Beneath the keel somebody is laying the table for two.',
      text: `
[lantern.oil] Four fifths full. You trim the wick and the flame stands up straight.

[name.keep] The passenger tries the word on you like a hat. “Keeper. It will do for now.”

[ledger.hour] “More than you have,” Ottilie calls after you, once the line is off and it is too late to ask again.

[ledger.promise] Behind you a pencil scratches. Ottilie Marsh is writing down your promise, with the date.

Then the city has no sound left but oar and water. The roofs go by, black and close, each with its one small light and somebody behind it who is not looking at you. The Heron knows the way. All you have to do is agree with her.

<Mr. Pale> You row like someone who owes nothing.

A lit window slides by beneath the keel. That street has had no power for forty years. The curtain stirs. Down in the water, somebody is laying the table for two.

<Mr. Pale> Do not look too long. They will think you are hungry.

[name.tell] Far below a voice tries out your name: only the first half, the way one tries a stair in the dark.
`,
      choices: {
        tune: ['Look away and hum a tune', 'They cannot talk over a song.'],
        cage: ['Ask what the cage used to hold', 'He likes to be asked.'],
        window: ['Lower the lantern to the window', 'Then they will see you, too.'],
      },
    },
    window: {
      title: 'A Third Plate',
      situation: 'You are expected to supper, forty years under water.',
      text: `
You hold the lantern out over the side. The light goes down much further than it should.

It is a kitchen. Tiles, a calendar, a clock without an hour hand. A woman is cutting bread, and the crumbs drift upwards. She sees the light, shades her eyes, and without any surprise she opens the cupboard and takes down a third plate.

“There,” says Mr. Pale. “Now you are expected. It is very hard to get out of that.”

She puts the plate at the end of the table. She lays a fork beside it, thinks, and wipes the fork on her apron. A man comes in, sits down, and looks up as well; and so they wait for you, with folded hands, while the soup steams in long slow threads towards the keel.

The flame has shrunk. It is not the wind. It is the politeness with which one lowers one’s voice before a full table.
`,
      choices: {
        bow: ['Bow to them and row on', 'It costs nothing. Probably.'],
        bread: ['Drop them the last keeper’s bread', 'A guest brings something.'],
      },
    },
    diver: {
      title: 'A Creditor Who Dives',
      situation: 'A diver hangs on the rail and wants six coppers.',
      text: `
[crossing.cage] “An hour,” says Mr. Pale. “It flew off by itself.” Before you can think of an answer the boat lurches.

[crossing.tune] You have not reached the second verse when the boat lurches.

[window.bow] They bow back, a little late, like a reflection with manners. Then the boat lurches.

[window.bread] The loaf turns over once and goes down like a stone. Somebody catches it. You are still looking when the boat lurches.

A hand comes out of the water and takes hold of the rail, followed by a head in a diving mask, its hair full of salt.

“Do not hit it, it is alive!” She spits out a mouthful of harbour and smiles. “Seventeen. I dive for bells. The keeper before you owes me six coppers and a pair of socks. You are the new one? Then you owe me.”

She drops a muddy pocket watch at your feet. Its hands run backwards and keep perfect time. At the sight of it Mr. Pale lifts the brim of his hat for the first time, by a finger’s breadth.

“On which floor,” he asks softly, “did you find that?”

Seventeen stops smiling. “I never said I found it in a house.”
`,
      choices: {
        pay: ['Pay the six coppers and pull her aboard', 'She likes people who pay.'],
        swim: ['Hand back the watch and tell her to swim', 'She swims faster than you row.'],
        ask: ['Ask Mr. Pale how he knows the watch', 'He may even answer.'],
      },
    },
    engraving: {
      title: 'No Other Way to Give It',
      situation: 'The watch was made for the hour of somebody’s birth.',
      text: `
“I had one like it,” says Mr. Pale. “That is all.”

It is said lightly. But he holds out his hand, palm up, and the hand is not light at all: it trembles as a bridge does when somebody is still far off on it. Seventeen looks at the hand, then at you. She lets him have the watch.

He does not look at the dial. He turns it over, wipes the mud from the back, and reads with his thumb.

“‘For the hour of her birth.’”

“Whose?” asks Seventeen.

“There is a date. The third of the ninth month.” He goes over it twice. “The night of the flood.”

Forty years ago tonight, then. You all listen to the harbour for a moment. It has nothing to say about it.

“It lay on a bedroom floor,” says Seventeen. She is not smiling, so it must be true. “Between four marks, where a cradle used to stand. I thought, who gives a watch to a baby?”

Mr. Pale hands it back as if it were hot. “Somebody,” he says, “who had no other way to give her the time.”
`,
      choices: {
        keep: ['Keep the watch until its owner is found', 'It has something to say yet.'],
        her: ['Give the watch to Seventeen', 'She found it. Perhaps it found her.'],
      },
    },
    market: {
      title: 'The Tile Market',
      situation: 'The notice board asks for a missing keeper, in wet ink.',
      text: `
The Tile Market wakes before the sky does. Eels, old photographs, books “guaranteed never drowned”: every stall stands on a slope, and nothing is allowed to roll, customers included.

[not diver.swim] Seventeen wrings out her sleeves and talks the oil down from twelve to eight. She never looks at the goods, only at the trader’s feet. “Toes pointing out. Wants to leave.”

[diver.swim] Seventeen was faster than you. She sits on the counter of the oil shop, her feet in a bucket, and has already talked the price down from twelve to eight. “For you,” she says. “So now you owe me seven.”

A new sheet hangs on the notice board: “Missing: one lantern keeper, since last night’s thirteenth stroke. Reward to be agreed.”

Last night you heard the bell strike twelve.

You read it again. Around you the market goes on quarrelling, but nobody quarrels within three steps of that board; people walk round it, as one walks round a hole. In the lower corner is the harbour mistress’s seal. The ink is still wet.
`,
      choices: {
        notice: [
          'Take the notice down and face the harbour mistress',
          'She wrote it before anybody was missed.',
        ],
        watch: ['Hold the watch to your ear and count', 'It knows how many there were.'],
        oil: ['Buy a flask of oil and see nothing', 'The old woman in the shop sees you, though.'],
      },
      news: {
        quests: [
          {
            id: 'quest_missing_keeper',
            title: 'The missing keeper',
            summary: 'Learn where the last keeper went that night.',
            giver: 'Ottilie Marsh',
            due_hint: 'Before the great ebb',
            reward_hint: 'Thirty coppers, and the answer to one question',
            rewards: { currencies: [{ id: 'coin', amount: 30 }] },
          },
          {
            id: 'quest_school_run',
            title: 'The school run',
            summary: 'Take seven children to Dovecote School. Arrive with seven.',
            giver: 'The school porter',
            rewards: { currencies: [{ id: 'coin', amount: 12 }] },
          },
          {
            id: 'quest_door_numbers',
            title: 'The collector of door numbers',
            summary: 'Bring back one whole door number from the Sunken Street.',
            giver: 'Anonymous',
            rewards: {
              currencies: [{ id: 'coin', amount: 20 }],
              items: [{ id: 'glass_chimney', name: 'Storm glass', quantity: 1 }],
            },
          },
        ],
        post: {
          id: 'post_thirteen',
          title: 'How many strokes last night?',
          section: 'Talk',
          author: 'cat_on_the_roof',
          time_label: 'Yesterday',
          body: 'We counted twelve. The next roof swears it was thirteen. There is an eel riding on it.',
          replies: [
            {
              id: 'reply_1',
              author: 'granny_wick',
              body: 'Whoever heard thirteen: stay in tonight.',
            },
          ],
        },
      },
    },
    counting: {
      title: 'Counting Back',
      situation: 'Someone in the last keeper’s boots has spoken to you. Tonight the sea goes out.',
      text: `
Tick. You reach thirteen, and the watch stops.

So does the whole market, for no longer than a blink. An eel hangs in the air. A drop of water stays on Seventeen’s chin. Only one person still moves, in front of the notice board: he wears the last keeper’s boots, and he is smoothing down the notice, corner by corner.

He turns and sees the lantern in your hand.

“So it went to you,” he says, as if through water. “Is there oil enough? The tide goes out tonight, far enough to bare the tower door. Do not let her go alone.”

The drop falls. The market is loud again. Nobody stands at the board; a pair of wet footprints leads to the edge of the roof.

Seventeen frowns at you. “Just now,” she says, “did you answer somebody?”
`,
      choices: {
        tell: ['Tell Seventeen what you heard', 'She will want to come to the tower.'],
        follow: ['Follow the footprints to the edge', 'Someone is waiting in the water.'],
        customs: [
          'Return to Old Customs and fill the lantern',
          'The harbour mistress has not told you everything.',
        ],
      },
      news: {
        post: {
          id: 'post_boots',
          title: 'Found: one pair of boots',
          section: 'Lost and found',
          author: 'tile_market_office',
          time_label: 'This morning',
          body: 'The footprints are still inside. Owner, please collect.',
          replies: [],
        },
        message: { from: 'harbour-mistress', text: 'See me before dark. Bring the lantern.' },
        agenda: {
          id: 'agenda_ebb',
          text: 'Be at the bell tower for the great ebb',
          pressure: 'high',
          due_in_days: 0,
          date_hint: 'Tonight',
        },
      },
    },
    granny: {
      title: 'A Bucket of Tallow',
      situation: 'The last keeper bought what one needs to grease a bell rope.',
      text: `
Granny Wick smells at the flask before she gives it to you. Then she smells at you.

“You are the new one,” she says. “You have my grandson’s coat on.”

The shop is as wide as a bed. Among the drums of oil hang the lamps that nobody has fetched. She lights them all in the evening, one after the other, and puts them out again: a lamp that is not lit for a year, she says, forgets how. The one nearest the door has a label. “Jonah. Thursday.”

“He came in for tallow, the day before he went. A bucket. Do you know what takes a bucket of tallow?” You do not. “A bell rope, if it is to run without a squeak. Forty years I have had this shop, and the last man who bought a bucket was Ansel …” She stops, and drives the cork into the flask with the heel of her hand, as if the rest of the name were inside.

Outside the gulls have begun to leave, all in one direction. She watches them go.

“Tonight, then,” says Granny Wick. “It will go out further than you have ever seen. And what goes out comes in.”
`,
      choices: {
        lamp: ['Take Jonah’s lamp to him', 'He ordered it for Thursday.'],
        diver: ['Find Seventeen before the tide does', 'She was looking at the gulls as well.'],
      },
    },
    confession: {
      title: 'Borrowed: One Hour',
      situation: 'Ottilie Marsh once rowed away from a house where a child was being born.',
      text: `
[market.notice] You put the notice on her desk. The seal has come off on your fingers.

[counting.customs] She fills the lantern herself. It takes her three attempts to find the hole.

“I write them before I hear the bell,” says Ottilie Marsh. “That is what you came to ask. I write them because it is always the same. There are twelve. Then there is a pause, as if somebody were holding a door for you. And whoever hears the thirteenth goes to look.”

She takes off her gloves, the brown one, then the green one. They do not match because they were never hers. There is a different name in each cuff.

“The night of the flood I rowed back in. Everybody knows that; there is a plaque. It does not say that I came as far as Bell Lane with an empty boat. The ringer’s wife was in labour. An hour, said the midwife, not less. I said that there was no hour. It was midnight, and the wall was going.” Her hands lie on the desk, palms down. “Ansel Toll looked at me. Then he put on his hat, went up the tower, and rang one.”

“And you?”

“I rowed,” says Ottilie Marsh. “There was nobody in that boat, and I rowed as if it were full.”
`,
      choices: {
        comfort: ['Say that nobody could have waited', 'She has told herself the same.'],
        owed: ['Say that somebody is still owed this story', 'You both know who.'],
      },
    },
    edge: {
      title: 'Between Twelve and One',
      situation: 'Jonah Wick is speaking from the water. He is holding something up.',
      text: `
[counting.follow] The footprints lead to the edge of the roof. There they stand side by side, neatly, toes to the water.

[granny.lamp] With Jonah’s lamp in your other hand you follow the gulls to the edge of the market. A pair of wet footprints is standing there, side by side, toes to the water.

The tide has begun to go. You can see it on the house fronts: a dark hem, a hand wide, then two.

“Not too close,” says a voice from down there. It is hoarse, and quite friendly. “I can only talk while it is running. Jonah Wick. I had your boat.”

“Where are you?”

“That is a good question. Between twelve and one.” He laughs, or the drain does. “It called me by name, you see, and I had had a long day. It is not as bad as they say. But I am holding something up here that I cannot put down, and my nose has been itching since the night before last.”

The lantern crackles. Each time it does, his voice grows thinner.

“You would hear me better if you put that out,” says Jonah Wick. “Only I ought to tell you that the others would hear you better, too.”
`,
      choices: {
        dark: ['Put out the lantern', 'What lives in the water tells the truth.'],
        keep: ['Keep the light, and promise to come', 'Rule one.'],
      },
    },
    dark: {
      title: 'Lights Out',
      situation: 'The lantern is dark, and the water is talking.',
      text: `
You close the shutter. The smell of the wick hangs in the air for a moment, and then that is gone as well.

They do not scream. Nobody had told you that. They talk, all at once and not loudly, like people behind a wall who have been waiting for you to finish. They say only what is true. The soup is on the stove. You have your father’s hands. She did love you; she was just tired. The money is behind the third tile. Some of it is meant for you. You had not known that you were still waiting for it.

[name.tell] Then they say your name, all of it, in the right order, gently, as one wakes a child.

[not name.tell] They are looking for your name. They try several. One comes so close that your lips move.

And underneath, slowly, from the direction of the tower, somebody is counting, and always stops at thirteen. “Toll,” say the voices. “Ansel Toll. He never put it down. He never put it down.”

“Now you know whose it is,” says Jonah Wick, quite near. “Light it again. Quickly, please.”
`,
      choices: {
        answer: ['Answer them first', 'Tomorrow something will be missing.'],
        light: ['Light the lantern', 'They will understand.'],
      },
    },
    cradle: {
      title: 'An Hour Old, and in a Temper',
      situation: 'Seventeen is packing for the tower.',
      text: `
[confession.owed] You tell her what Ottilie Marsh told you. She hears it out with her back to you.

[counting.tell] You tell her everything, the boots too. She does not laugh once.

[granny.diver] You find her on the last tiles of the market, her legs over the edge.

She is packing: rope, chalk, two candles, an apple.

“They fished me out of the harbour in a cradle,” says Seventeen. “Everybody here has a story like that. Only it was seventeen years after the flood, and nobody had lost a child that year. No ship, no roof, nobody. I was an hour old. The midwife wrote it down: ‘An hour old, and in a temper.’” She pulls a knot tight with her teeth. “They asked around for my people until there was no more money for asking. Then someone counted the years and thought that it would do for a name.”

“And the watch?”

“Lay in a bedroom, between four marks on the floor. I still have my cradle. It fits. I measured.” She shoulders the bag. “So either I am forty and look marvellous, or somebody has mislaid seventeen years of me. Tonight that street is dry. I am going to go and ask.”
`,
      choices: {
        together: ['Say that you are coming, with the light', 'Somebody asked you to.'],
        alone: ['Ask her to wait on the roof', 'She will say yes. She will smile.'],
      },
    },
    ebb: {
      title: 'The Great Ebb',
      situation: 'The sea has gone out. It will be back in an hour.',
      text: `
At eleven the sea goes out. It goes without a sound, like a guest who does not want to wake the children. Roofs grow into houses, and houses into streets. The Heron comes to rest on somebody’s balcony, sighs, and leans against the rail.

Then there are stairs. You have never gone down a stair in this city. The street lies black and shining, with its lamp posts and its tram, and in every window there is still a little water standing, like a held breath.

[dark.answer] You bite into a piece of bread, to steady yourself. It is like a word in a language that you used to speak. You no longer know what salt is.

[cradle.together] Seventeen walks beside you and holds on to the end of your sleeve. She would deny it.

[cradle.alone] Seventeen is not on the roof where she promised to wait. On the third step lies the core of an apple, quite fresh.

[not cradle] Two streets ahead a candle is moving, much too fast. You know only one person who would run down here.

Mr. Pale has got off the boat. Before everybody’s eyes, after all these years, he has simply got off. He stands in the wet, looks at his shoes, and seems to be counting the houses.

“You have an hour,” he says. “One always has.”
`,
      choices: {
        house: ['Look for number seventeen first', 'Bell Lane is not far.'],
        tower: ['Go straight to the tower', 'The sea keeps better time than you do.'],
      },
    },
    house: {
      title: 'Number Seventeen',
      situation: 'A door in Bell Lane has a name on it, under forty years of green.',
      text: `
You find Bell Lane by ear. In every other street it drips; here it ticks.

Eleven, thirteen, fifteen. The next door has swollen shut, and Seventeen has her shoulder against it. She does not ask how you found her. Together you are too strong for it, and fall in.

[window.bread] On the neighbours’ sill stands a clean plate. On it, as dry as on the day it was baked, lies half a loaf of salt bread with a bite taken out, and beside it burns a candle. People here return a visit.

Upstairs there is a bed, a basin, a chair. On the floor are four marks, rubbed into the boards by something that was rocked. She stops in front of them and does not go any nearer.

“They had papered it,” she says, crossly. “Little boats. Who does that, in a week when the wall is leaking?”

You hold the light to the outside of the door. Under the green there is brass, and in the brass there are letters. 17. A. TOLL, RINGER. And below that, scratched with a nail by somebody in a great hurry: AND DAUGHTER.
`,
      choices: {
        plate: ['Unscrew the plate and give it to her', 'It is what she has been diving for.'],
        leave: ['Leave it where it belongs', 'Then there will be a door to come back to.'],
      },
    },
    tower: {
      title: 'The Door Below',
      situation: 'Mr. Pale cannot enter. The door wants to know who is there.',
      text: `
The tower stands in its square like somebody who has been waiting with folded arms. Forty years of mussels, and between them a door.

Mr. Pale is in front of it, hat in hand. His coat is wet. You notice that first, and it frightens you more than all the rest: it is wet to the elbows and getting heavier, and he looks like any man of seventy who has been left standing in the rain.

“I cannot go in,” he says. “It is very stupid. It is my own door. But it wants to know who is there, and I have …” He turns out his pockets. A ticket, a bit of thread, a baby’s sock. “I had it that night. I must have put it down somewhere.”

[house] Seventeen has come up behind you. She looks at the sock. She looks at it for a long time.

[not house] A candle comes running across the square, with Seventeen behind it. She sees the sock, and stops as if there had been a step.

High up in the dark a rope creaks. Far out, beyond the last roofs, there is a white line on the horizon that was not there before.
`,
      choices: {
        name: ['Say his name: Ansel Toll', 'He has been waiting for somebody to tell him.'],
        lend: ['Lend him your own name', 'He will take good care of it.'],
        push: ['Take his arm, and push', 'Doors are also only wood.'],
      },
    },
    belfry: {
      title: 'The Thirteenth Hour',
      situation: 'Ring out the hour, or let it last: Jonah’s arms are getting tired.',
      text: `
[tower.name] He says it after you, twice. The second time it fits. The door opens by itself, as doors do at home.

[tower.lend] He gives your name to the door like a borrowed umbrella. It opens. For the whole of the stairs you are not quite sure who is climbing them.

[tower.push] It takes both of you, and leaves a splinter in your palm that you will keep.

A hundred and ninety steps. At the top there is no wind, and no time either: a moth stands in the air, and the candle beside it burns as still as glass. Under the great bell a man is sitting on a kitchen chair, barefoot, with both hands on a tight rope.

“Jonah Wick,” he says. “I would get up. But if I let go, it strikes, and if it strikes by itself the sea comes in all at once, as it did then.” He nods at the old man. “He rang an hour that was not his, and nobody ever paid it back. They are all still in it, everyone who did not get out. They are not dead, you know. They are late.”

[granny.lamp] Then he sees the lamp in your hand. “Is it Thursday?” he asks, and has to look at the ceiling for a while.

“So. Ring it out, properly, and the hour is over, for them and for good. Or hang your lantern on that hook: a light that stays lit holds a rope as well as I do, and they can have their supper. I cannot decide it. My nose itches.”
`,
      choices: {
        ring: ['Ring the fourteenth stroke', 'An ending.'],
        light: ['Hang the lantern under the bell', 'An ending, too.'],
        ask: ['Ask Seventeen: it is her hour', 'Nobody has ever asked her.'],
      },
    },
    hers: {
      title: 'Whose Hour It Is',
      situation: 'Seventeen is holding the rope, and waits for you to decide.',
      text: `
Nobody has ever asked Seventeen a question that she could not answer with a joke. You can see her looking for one.

“Mine,” she says. “Is that it? He rang it so that I should fit in.”

“You were in no hurry,” says the old man. “Your mother said, let her take her time. So I went and got some.” He is still holding out the sock. It is absurdly small. It is the size of one finger.

[house.plate] She takes the brass plate from under her jacket and holds it against his coat, as one holds up a shirt to see whether it fits.

[not house.plate] She puts it on her thumb and makes it bow to him.

Then she laughs, and for once nothing false comes after it.

“I have had it,” she tells you. “My hour. It was good. There was a lot of water in it. But I am not the one who is sitting down there at a laid table.” She takes hold of the rope above Jonah’s hands, so that he can scratch his nose at last; he groans like a man in love. “Both are right, if you ask me, and you did. But you are the keeper. Decide before my arms come off.”
`,
      choices: {
        ring: ['Ring the fourteenth stroke', 'An ending.'],
        light: ['Hang the lantern under the bell', 'An ending, too.'],
      },
    },
    silence: {
      title: 'The Fourteenth Stroke',
      situation: 'The hour is paid back. At seven there will be people who want to get across.',
      text: `
It is not loud. You had expected to be knocked down. It is a sound like a lid being put on a pot, in some house where all is well.

Then the hour is over. You can see it go, through every street at once: from window to window the lights are turned out, without haste, by people who have finished their supper. Somebody calls good night. Somebody answers. Then there is only wet stone, and the moth, which flies on.

The sea comes back at a walking pace. It comes up to the first floors, stops there, one storey lower than yesterday, and lies down.

The old man sits on the last step. The cage on his knees is open. “Thank you for the crossing,” he says. “What do I owe you?”

“Something true.”

“That was it,” says Ansel Toll.

[ledger.promise] On the roof of Old Customs, Ottilie Marsh takes Jonah Wick by the ear, before everybody, and then by the hand. In the book of favours she crosses out your promise and writes beside it: Kept.

[not ledger.promise] On the roof of Old Customs, Ottilie Marsh counts the people who climb out of your boat. She counts them twice, and then she has something in her eye, and wipes it with the wrong glove.

By noon Seventeen has two surnames and cannot make up her mind. The Tile Market has discovered that it owns a staircase. The Heron wants tar. It will be dark again at seven.
`,
      choices: {
        landing: 'Go back to the landing',
        stairs: 'Go down the new staircase first',
      },
    },
    supper: {
      title: 'The Steady Light',
      situation: 'There is a light in the tower now. You keep it.',
      text: `
The hook has been there all along, worn bright, at the height of your hand. You hang the lantern on it.

Jonah Wick lets go, one finger at a time. The rope sways. It stays. He looks at his hands, which are still holding something, and laughs until he has to sit down on the floor.

Below, the windows grow brighter. It is not day. It is only supper, and it is going to be supper from now on; but nobody is calling any more. They have been seen. They pass each other the bread.

The old man stands at the head of the stairs. “I believe that I am expected,” he says, and gives Seventeen the birdcage. “Toll. With two l’s. You may want it for something.” He goes down. You hear his steps for a long time, and then a door, and a woman’s voice that says: at last.

Seventeen pulls her mask over her eyes. It is not because of the water.

So there is a light in the tower now. Sailors have it on their charts. Every seventh day you climb a hundred and ninety steps with a can of oil, and there is always a plate standing there for you. On the other days you row by it, from roof to roof, with eels and schoolbooks and people in love. They ask you who keeps it burning.

[ledger.promise] In the book of favours your promise is crossed out. “Kept,” it says beside it, and the pencil has gone right through the paper.
`,
      choices: {
        landing: 'Go back to the landing',
        stairs: 'Take the can of oil up to the tower first',
      },
    },
  },
  episodes: {
    school: {
      title: 'The School Run',
      text: `
Seven children for Dovecote School, says the slip. You count them into the boat by their shoulders: seven. You count them again on the water, because it is so quiet: eight. All of them are damp. All of them are eating something. Not one looks as if it did not belong.
`,
      choices: {
        teacher: [
          'Ask each of them who their teacher is',
          `
“Miss Pell,” say eight voices, and one of them says it a little after the others, like an echo with good manners. At the school you lift them out, one by one, and your arms remember seven. A slate has been left on the bench. “Thank you for the ride,” it says, in a hand that nobody teaches any more.
`,
        ],
        eight: [
          'Row on, and land all eight',
          `
The porter counts, and signs for eight. “It is always eight on a Tuesday,” he says. “We put out an extra cup.” He pays you for seven. It seems fair.
`,
        ],
        song: [
          'Start a song, and see who does not know it',
          `
They all know it, better than you do. It is a counting song, and it has a verse that you have never heard, about a street with all its house numbers; that street is under your keel. The eighth child sings it alone, and the others hum.
`,
        ],
      },
      otherwise: 'In the end the children count themselves. It comes to seven, and a giggle.',
    },
    fare: {
      title: 'A Fare in Kind',
      text: `
A gentleman with a seal ring has no small change. It turns out that he has no large change either. “They say that you take stories,” he says. “True ones.” He is sweating, and the night is cold.
`,
      choices: {
        story: [
          'Take the story',
          `
When he was nine he broke a window and let his brother be beaten for it. It does not sound like much. He needs the whole width of the harbour for it, and when he gets off, the Heron lies a hand higher in the water.
`,
        ],
        oar: [
          'Let him row instead',
          `
He has never held an oar and holds it like a pen. By the third roof you are going in circles, and he is laughing out loud. Later you find the seal ring in the bilge. He does not come back for it.
`,
        ],
        free: [
          'Let him ride for nothing',
          `
The third rule can be discussed. You discuss it with yourself, and win. The next evening a purse is lying on the landing, with the fare in it to the last copper, and beside it, wrapped in a shirt, a pane of glass.
`,
        ],
      },
      otherwise:
        'The gentleman tells his story in the end, to the water, when he thinks that you are not listening. It is a good one.',
    },
    inspection: {
      title: 'Inspection',
      text: `
Ottilie Marsh inspects the Heron. She runs the green glove along the rail and the brown one beneath it, looks at both, and says nothing, which is a bad sign, or a very good one. Then she sits down on the passengers’ bench. “Go on,” she says. “Nobody has ever taken me anywhere.”
`,
      choices: {
        where: [
          'Ask where she would like to go',
          `
“Where nobody needs me.” It takes you two hours to find a place in this harbour where no one calls out her name. It is about the size of a tablecloth. She looks at it from all sides. “Nice,” says Ottilie Marsh. “And now back.”
`,
        ],
        round: [
          'Row her once around the city',
          `
Without getting up she corrects three moorings, two flags and the price of eels. Only at the tower does she fall silent. She takes off a glove and lets her hand trail in the water, all along that side.
`,
        ],
        oars: [
          'Give her the oars',
          `
She rows as if the boat were full. You hold the light and keep quiet. After a while she says, “It is easier with somebody in it,” and after another while, “Do not put that in the book.”
`,
        ],
      },
      otherwise:
        'Ottilie Marsh sits in the moored boat for a quarter of an hour, hands in her lap. Then she gets out and signs the form. Under “Defects” she has written: none worth mending.',
    },
    bottle: {
      title: 'It Knocks',
      text: `
A bottle knocks against the hull: three times, then a pause, then three times again. Seventeen fishes it out. There is a letter in it, and the cork has been pushed in from the inside.
`,
      choices: {
        open: [
          'Open it together',
          `
It is a shopping list. Thread, matches, half a pound of plums, “and ask whether it is still raining up there.” Seventeen reads it four times. In the evening half a pound of plums is missing from the market, and the money for it lies on the counter.
`,
        ],
        throw: [
          'Throw it back',
          `
It lands with the neck up, bobs there, and seems to look at you. Then it sets off against the current. “That,” says Seventeen, “was somebody’s whole evening.” She does not say it unkindly. She is always a little unkind when she is not.
`,
        ],
        answer: [
          'Write an answer before you read it',
          `
“Yes,” you write, because most letters ask for that. You cork it, and it sinks at once, like something with an appointment. Only then do you read theirs. It says: “May we keep the light on a little longer?”
`,
        ],
      },
      otherwise: 'The bottle knocks a while longer. Then it tries the next boat.',
    },
  },
  asides: [
    [
      'diver',
      'Seventeen has taken your sleeve to dry her nose on. “Salt,” she explains. “It was yours before. Now it belongs to the sea. I do not make the rules.”',
    ],
    [
      'diver',
      'Seventeen hums when it gets quiet. She does not know that she does it. If you mention it she will stop, and then it will be quiet; so you do not mention it.',
    ],
    [
      'diver say',
      '“True or nice?” asks Seventeen. It is what she asks before she answers anything. You say true. She sighs, and her smile goes out like a lamp that somebody has paid for by the hour. “Then I do not know yet. Ask me when I am dry.”',
    ],
    [
      'diver look',
      '“You are looking at it like somebody who wants to buy it,” says Seventeen. “Never do that. Look at it as if it owed you money.” You try. It helps: there is a seam along the underside, and the seam has been opened before.',
    ],
    [
      'diver care',
      'Seventeen looks at you, then at your hands, then behind you, to see who is meant. “I shall have to write that down,” she says. “Six coppers, one pair of socks, and that.”',
    ],
    [
      'mr-pale',
      '[not ebb] Mr. Pale has not moved. It is raining on the bench, on the oars and on you. Around him there is a dry place in the shape of a man, and he sits in it with his cage as if he had rented it.',
    ],
    [
      'mr-pale say',
      '[not ebb] “That depends,” says Mr. Pale, “on who is asking, on the time, and on whether you would rather have an answer or a good night’s sleep.” He considers you with real kindness. “I should take the sleep.”',
    ],
    [
      'mr-pale look',
      '[not ebb] The cage is clean. There is seed in the little dish, and the seed is fresh. Somebody fills it every day for a thing that does not eat. “One likes to be ready,” says Mr. Pale, without looking up.',
    ],
    [
      'harbour-mistress',
      'Ottilie Marsh licks the tip of her pencil and makes a mark. You cannot see whether it stands on your side of the page or on hers.',
    ],
    [
      'harbour-mistress say',
      '“I have heard worse,” says Ottilie Marsh. “This week.” But she has put the pencil behind her ear, and those who know her will tell you that she does it only when she is listening.',
    ],
    [
      '',
      '[not ebb] Under the hull something large turns over in its sleep. The lantern does not so much as flicker. You decide to think about that as it does.',
    ],
    [
      '',
      '[not ebb] On the next roof a woman is taking in the washing, and with each shirt she takes down, she calls out a name. There are more shirts than people. She folds them all the same.',
    ],
    [
      '',
      '[not ebb] The bell strikes, down there, muffled, as if through a pillow. Everybody on the water stops to count, and nobody looks at anybody while they do. Then the oars go on.',
    ],
  ],
};
