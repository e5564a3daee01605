/*
 * Supplies the English wording of a branching lighthouse story as one constant object of strings,
 * with no logic of its own. Its shape is tied to the plot through the type of `lighthousePlot`,
 * and both imports are type-only, so they vanish on compilation and this module loads neither file
 * at run time. Pages and episodes carry prose with the labels of their choices, while places,
 * items and asides hold shorter texts. Some page paragraphs open with a bracketed tag that points
 * back to a choice on an earlier page, so the keys and the prose depend on each other.
 */
import type { StoryTexts } from '../../storyteller/storyFormat';
import type { lighthousePlot } from './plot';

/**
 * A tag such as `[letter.honest]` pairs a page key with one of its choice keys, here
 * `pages.letter.choices.honest`; it sits inside a string, so renaming a key does not update it.
 * Page choices pair a label with a short remark, except in `meeting`, `gong` and `thaw`, which
 * give bare labels; in episodes the second string is the outcome, and `otherwise` covers no choice
 * being taken. Figures must agree across texts: ten past eight to ten past seven is the eleven
 * hours of `storm_list`, and at twenty seconds a turn that makes 1980, the “two thousand turns” in
 * `storm`.
 */
export const lighthouseEn: StoryTexts<typeof lighthousePlot> = {
  places: {
    tower: ['North Reef light'],
    gallery: ['The gallery', 'North Reef light, the gallery'],
    landing: ['The landing', 'North Reef, the landing'],
    ice: ['The strait', 'On the ice of the strait'],
    fogStation: ['South Reef', 'South Reef, the old fog station'],
  },
  items: {
    first_letter: [
      'An unsigned letter',
      '“Your light blinked four times last night. Were you calling someone?”',
    ],
    sea_lavender: ['Sprig of sea lavender', 'Breathe on it, and it is August.'],
    storm_list: [
      'A list of eleven hours',
      '“I thought you ought to know that there were two of us.”',
    ],
    blank_letter: ['A blank sheet', 'It can be read against the light.'],
    unsent_letters: ['Letters without a boat', 'A pile as high as a loaf.'],
  },
  pages: {
    letter: {
      title: 'Four Times',
      situation: 'Somebody has seen your light blink, and asks whom you were calling.',
      text: `
The first snow falls into the sea without a sound. You watch it from the landing, the supply crate in your arms, until the Good Temper is no more than her own smoke. The next boat comes in ten days. It is the first of November, and you have taken the light until April.

Upstairs you unpack. Twelve tins of beans, twelve of peaches, wicks, paraffin; a cake that nobody has ordered and that can only be from Bess. At the very bottom, under the newspaper, lies a letter. There is no stamp on it and no name. “The Light”, it says.

It is a single sheet. The writing leans to the left, as if into a wind, and the ink is very pale.

“Your light blinked four times last night. Were you calling someone?”

That is all. You read it standing, and then you read it sitting down. Outside it is getting dark, at half past three in the afternoon, and above you, with a hum, the lamp comes on by itself.
`,
      choices: {
        honest: ['Write back: it was the wiring', 'True, if a little short.'],
        yes: ['Write back: yes', 'It may even be true.'],
        blink: ['Blink four times again tonight', 'Paper takes ten days. Light does not.'],
      },
      news: {
        message: {
          from: 'writer',
          text: 'Your light blinked four times last night. Were you calling someone?',
        },
      },
    },
    radio: {
      title: 'Nine O’Clock',
      situation: 'Somebody else is listening on the evening radio.',
      text: `
[letter.honest] “It was the wiring,” you write. You look at it for a while. It is correct, and it lies there like a closed door. So you add: “But I had not noticed until you told me. Thank you.”

[letter.yes] “Yes,” you write. Then you sit in front of the word as in front of a fire that you have lit in somebody else’s house.

At nine there is the radio, for ten minutes, if the weather has nothing against it. You turn the knob, past Norway, past a dance band.

“North Reef, North Reef,” says Bess. “Wind north-west, six. Snow. Did you find the cake?”

“There was a letter under it.”

“Was there.” You hear her put down a cup. “I do not read them, you know. I weigh them. That one was heavier than it looked.”

“Who gave it to you?”

“It was in the box on the pier. It is always in the box.” There is a crackling; the ten minutes are nearly over. And behind her voice, quite close, you hear somebody who is not Bess. They are only breathing, the way one breathes while writing down what other people say.
`,
      choices: {
        good: ['Say good night to whoever that is', 'There are forty seconds left.'],
        log: ['Enter it in the log', 'Wind, snow, one listener.'],
      },
    },
    answer: {
      title: 'In the South',
      situation: 'A light has answered you, from a place where there is nothing.',
      text: `
The switch is in a tin cupboard, behind a sign that forbids you to touch it. You touch it. Dark, light. Dark, light. Four times, slowly, as one knocks at a door behind which somebody may be asleep.

Then you stand on the gallery with your hands under your arms. In the north there is the sea, in the west there is the sea. The beam goes round and shows you every snowflake once. You feel exactly as foolish as you had expected.

It is in the south. It is very small and very low, almost on the water. You would have taken it for a star, if stars were yellow, and if it were not snowing. It goes out. It comes on again.

Four times.

You know the chart of these waters by heart, because on your first evening there was nothing else to read. In the south there is nothing. There are seven miles of strait, and on the far side a small cross, which means a wreck, or a reef, or that the draughtsman had a drop of ink left over.

You stay until you no longer feel your feet. It does not blink again. But it does not go out, either.
`,
      choices: {
        night: ['Blink once more, for good night', 'It may not count as talking.'],
        chart: ['Take a magnifying glass to that cross', 'The draughtsman wrote very small.'],
      },
    },
    second: {
      title: 'Leaning Left',
      situation: 'The stranger has three questions, and is saving up a fourth.',
      text: `
The Good Temper is two days late, and Bess throws you the rope without an apology. “It was still being written,” she says, and gives you the letter before the potatoes.

[letter.honest] “Dear Wiring,” it begins.

[letter.yes] “Then I am glad that I asked,” it begins.

[letter.blink] “I very nearly fell off my chair,” it begins.

“I am not usually so forward. But one gets to know a light. Yours has a small stammer, just before it comes to the west; I suppose that there is a tooth missing on one of the wheels. Please do not have it seen to.” Here something has been crossed out, not very thoroughly. “Mine had one too.”

“I have some questions. What do you hear when the wind drops? Do you talk to the stove? And what was it that you had to go so far out to have it behind you? There is a fourth, but I am saving it. One ought to have something for the winter. I have a cat. She is against it.”

There is no name. In the fold of the paper lies a sprig of sea lavender, of no colour in particular, and when you breathe on it, it smells of an entire August.
`,
      choices: {
        left: ['Write what you have left behind', 'You have not told anybody yet.'],
        sounds: [
          'Write what you hear when the wind drops',
          'You will have to go and listen first.',
        ],
        who: ['Write: who are you?', 'It is a fair question, and a small one.'],
      },
    },
    storm: {
      title: 'Twenty Seconds',
      situation: 'The motor has failed. You are turning the light by hand.',
      text: `
On the nineteenth the wind takes the cowl of the chimney, the washing line and, at ten past eight in the evening, the motor that turns the light.

All at once it is very quiet up there. The lamp burns, but the beam stands still, a white plank laid out across the sea. From one side you would take it for a house. From the other you would see nothing at all. And out there are people who count, one, two, three, four, flash: that is how they know that it is you, and where the rocks are.

There is a crank. It lies in a box, together with a pair of gloves that somebody has worn through at the palms. One turn must take twenty seconds. You hang your watch on a nail.

By midnight you know each of your muscles. By two you have stopped thinking of them as yours. The tower hums like a bottle when one blows across it; the snow comes sideways and goes round with you, twenty seconds, twenty seconds. And only when you hear a voice do you notice that you have been talking for a long time.

You have been telling it all to somebody. They lean a little to the left.
`,
      choices: {
        sing: ['Turn, and sing', 'You know two songs, and half of a third.'],
        tell: ['Turn, and go on telling them', 'It helps. Do not ask why.'],
        count: ['Turn, and count', 'Two thousand turns until it is light.'],
      },
    },
    two: {
      title: 'Two at Once',
      situation: 'Somebody has watched your light through the whole of the storm.',
      text: `
Bess brings a new motor, a ham and two letters. “There was one left over from last time,” she says. “I should begin with the thin one.”

[second.left] “Thank you for telling me,” says the thin one. “I have put it next to the tea, where I keep such things. There I see it every day, and it is not in the way.”

[second.sounds] “I read your silence aloud,” says the thin one. “It takes four minutes. The cat left at the part with the dripping.”

[second.who] “Somebody who looks out of the window,” says the thin one. “It used to be my profession.”

The thick one is not a letter. It is a list. “Ten past eight: stopped. Sixteen past: moving, but that is not the motor. Somebody is turning it by hand. Midnight: steady. Ten to two: slower. I have put my coat on. Twenty to three: slower. I have stood up. One cannot help, but one can stand. Quarter to five: very nearly stopped. Come on. Come on. There. Ten past seven: day. You can let go now. Let go.”

Eleven hours, minute by minute, in a hand that leans further and further. On the last sheet the lines run into each other, as if they had been written in the dark.

“I counted with you,” it says at the bottom. “I thought you ought to know that there were two of us.”
`,
      choices: {
        know: ['Write: I know. I was talking to you', 'It is the truth.'],
        how: ['Ask how they can see it so exactly', 'From the town it is four hours by boat.'],
      },
      news: {
        message: {
          from: 'writer',
          text: 'I counted with you. I thought you ought to know that there were two of us.',
        },
      },
    },
    bess: {
      title: 'What Bess Weighs',
      situation: 'The letters are getting lighter, says Bess. It is the ink.',
      text: `
Bess stays for tea. She has never done that before. She takes off her cap, all twenty-six rows of it, and looks at your answer, which is lying on the table, sealed, with the ink still drying.

“Forty grams,” says Bess, without touching it. “Yours are getting heavier. The others are getting lighter.” She drinks. “It is the ink. One bottle since October; I know, I brought it. When it is half empty it is filled up with water. And then again. There cannot be more than a rumour of ink in there by now.”

“Do they not see that?”

Bess looks into her cup for as long as it takes the light to go round, and then for once more.

“That is a nice stove you have,” she says.

Outside, the Good Temper is knocking against the landing. There is a rim of ice around her, no thicker than a watch glass. With each wave it breaks, and grows together again. “Two more trips,” says Bess. “Three, if he is kind. Then the strait is shut, and nothing crosses it until March.” She pulls the cap down over her ears.

“Nothing that floats,” she says.
`,
      choices: {
        ink: ['Send a bottle of black ink along', 'Bess will know where to put it.'],
        where: ['Ask where she takes your letters', 'She weighs the question.'],
      },
    },
    pale: {
      title: 'Pale Ink',
      situation: 'What colour is your light? Somebody used to know.',
      text: `
[bess.where] “To the box on the pier,” Bess had said. And, when she was already on board: “And out of it again.”

The next letter is a blank sheet.

You turn it over. You hold it up to the window, and over the kettle, as they do in books. Then you carry it to the top of the tower and lay it flat against the great lens; and there it is. It is not ink any more. It is only the dents that a pen has left in the paper. You read it with your cheek against the glass.

[bess.ink] “Bess says that there is a new bottle. I could not find out which one it was. They are both bottles.”

“So here is my question. I wanted to keep it longer, but I am no longer sure of the winter. What colour is your light? I used to know. White, I used to say, with a little yellow at the edge, like the inside of a shell. Now I can only see that it is there, and some nights I just believe it. By spring, says the doctor. I am not telling you so that you should be sad. I have looked at it every evening for eleven years, whoever was on duty, and it seemed wrong that nobody should know that it had been looked at.”

The beam passes over you, and over the paper, and away across the strait.
`,
      choices: {
        colour: ['Write down the colour, as exactly as you can', 'It changes all the time.'],
        pin: ['Write the answer with a pin, from the back', 'A finger can read that.'],
      },
      news: { message: { from: 'writer', text: 'What colour is your light? I used to know.' } },
    },
    ice: {
      title: 'The Strait Closes',
      situation: 'The sea has stopped. In the south a lamp is burning in broad daylight.',
      text: `
[pale.colour] You need nine pages for the colour, and then it is dawn, and you can begin again.

[pale.pin] It takes you three evenings and both thumbs. Bess runs a finger over the sheet, says nothing, and blows her nose all the way to the boat.

It is the last post. On the ninth of January the Good Temper comes as far as the edge of the ice, waves with both arms, and turns. “That is that, North Reef,” says Bess on the radio. “March.”

The next morning something is missing, and it takes you a while to find out what it is. The sea has stopped. It lies there to the horizon, white and a little crumpled, like a bed that somebody has made in a hurry.

You take the telescope up to the gallery. In the south, where there is nothing, there are a hump, a chimney and a thread of smoke.

[answer.chart] “S. REEF, FOG SIG.”, you had read under the magnifying glass in November. “DISUSED.”

Seven miles. All winter you have sent your letters four hours to the east, so that they could be carried four hours back again, to the house across the road.

Its lamp is on. It is ten in the morning and brilliant sunshine, and the lamp is on. Nobody over there has noticed that it is day.
`,
      choices: {
        walk: ['Pack a lamp and a rope, and walk', 'Nothing that floats, said Bess.'],
        horn: ['Mend the old fog horn', 'There are lights that one can hear.'],
        write: ['Go on writing until the boat comes', 'You are both good at slow.'],
      },
    },
    across: {
      title: 'Seven Miles',
      situation: 'Fog on the ice. Somebody is beating a saucepan.',
      text: `
One does not leave a light. You have oiled the motor and filled whatever can be filled, and there is a note on the kitchen table, addressed to nobody: “Back by dark.”

Ice is not silent. It talks under your feet in long, low words, like a house in which somebody is going up to bed. You try each step with the boathook. Behind you trails a rope, which makes no sense, since there is no one at the other end.

You are halfway when the fog comes. It comes from all sides at once, politely, like people who have been waiting for you to sit down. First the chimney is gone. Then you turn round, and your tower is gone. Then the boathook is gone, from the middle on.

You stand still. You shout. It is like shouting into a pillow.

And then, not in front and not behind, something begins to beat. It is metal. It is a saucepan, you think; somebody is hitting a saucepan with a spoon. Four times. A pause. Four times.

Somebody over there cannot see the fog. But they know what it sounds like.
`,
      choices: {
        shout: ['Shout four times, and walk towards it', 'So that there are two of you.'],
        quiet: ['Say nothing, and follow the sound', 'You need your breath.'],
      },
    },
    meeting: {
      title: 'Two Chairs',
      situation: 'You have crossed the strait. There is a cushion on the second chair.',
      text: `
There is an open door. There is somebody in it, in two pullovers, with a saucepan and a wooden spoon, who goes on beating for a moment after you have stopped in front of them. It is not a thing that one can simply leave off.

“You walk like your handwriting,” says the Correspondent.

You have had ten weeks to think of something to say. What you say is: “White. With yellow at the edge.”

“Like the inside of a shell?”

“Yes.”

It is a small room. There is a cat, who is against it. There are two chairs, and you can see that the second has just been fetched from somewhere, and that it was given a cushion, and then a better one. Your letters stand on the shelf next to the tea, upright, like books. The window looks north. From here your tower is the size of a match; and at half past three, all by itself, somebody strikes it.

“There,” you say. “Now.”

“I know,” says the Correspondent, who is looking a little to the left of it. “I always know. It is like when someone you are fond of comes in.”

The note on your kitchen table says “back by dark”. It lies there until the day after next, and nobody holds it against you.
`,
      choices: {
        stay: 'Teach the cat to be in favour of something',
        back: 'Walk home by the light of your own tower',
      },
    },
    horn: {
      title: 'Brass, and Eleven Mice',
      situation: 'The horn is mended, with the lid of a tin of peaches.',
      text: `
The fog horn of North Reef was switched off in the year when everybody got radar. It stands in a shed of its own, as big as a cow, under a tarpaulin, and in its throat live eleven mice.

You move the mice. You carry them over in your cap, one at a time, to the shelf above the stove, where they behave as if they had been there first. Then you take the thing apart and lay the parts on newspaper, in the order in which they came, across the kitchen and up the stairs as far as the fourth landing. It takes you six days. Your palms still remember the crank; they do most of it by themselves.

What is missing is the membrane. It ought to be a disc of steel, as thin as a fingernail and as big as a plate. You look for it in the shed. You look for it in the mice’s old bedding. Then you go down to the larder, open the last tin of peaches, the large one, eat them standing, every one, and wash the lid.

At nine in the evening you do not switch on the radio. You go out to the shed, open the valve, and wait for the needle to climb. It is so still that you can hear the stars, or the pipe.
`,
      choices: {
        four: ['Four times', 'They will know what it means.'],
        long: ['Once, for as long as it lasts', 'They will know that, too.'],
      },
    },
    gong: {
      title: 'A Light That One Can Hear',
      situation: 'Every evening at nine, somebody answers from the other side.',
      text: `
It is not beautiful. It is the sound of a very large animal that has just remembered something. It goes out over the ice, gets to the end of the world, finds nobody there, and comes back. Forty gulls give notice.

Then you wait, and because you cannot help it, you count. Sound needs five seconds for a mile. That makes thirty-five. You had not considered how long that is. One can lose all one’s courage in thirty-five seconds. And thirty-five back.

At seventy-one there is a gong.

It is faint and a little too high, and whoever is striking it is either laughing or out of practice. Four times.

From now on it is every evening at nine. You learn to talk. Two short ones: soup. One long: I have been reading your letter with my thumb again. Three and a rest: the cat. For everything else there is no signal. You send it anyway, and seventy seconds later it has been understood.

In March the ice goes, with a bang. In April your time is up, and the company writes that an automatic light needs no keeper. You write back that the horn does. It is a long letter. In the end they give in, because there is nobody left who would know how to switch it off.
`,
      choices: {
        stay: 'Think of a signal for good morning',
        back: 'Row across, now that there is water again',
      },
    },
    unsent: {
      title: 'Letters without a Boat',
      situation: 'There is no post until March. You write all the same.',
      text: `
You go on writing. There is no post, so there is no longer any reason to be brief.

You write on the backs of weather forms, on labels, on the white edges of the newspaper. You write that the peaches are finished. You write that you have found out what one hears when the wind drops: it is oneself. Every evening you write down the colour of the light. Tonight, like the rim of a cup. Tonight, like the second before somebody answers. You tie the sheets together by weeks, and by February the pile is as high as a loaf.

And every evening, in the south, the small lamp is burning. On the twelfth it is not.

You stand on the gallery with both hands on the rail and have time to think of everything. The stove. The steps. The ice, and somebody who went out to see what it sounded like. You are already working out how long the rope is when it comes on.

It goes out. It comes on. Four times, very slowly, by somebody who has to feel for the switch each time.

You had not known that one can be so grateful to a light bulb.
`,
      choices: {
        back: ['Answer, four times', 'As always.'],
        aloud: [
          'Read them your letters aloud, towards the south',
          'Nobody can hear it. Almost nobody.',
        ],
      },
    },
    thaw: {
      title: 'Over the Limit',
      situation: 'The first boat of the year has brought a passenger.',
      text: `
The Good Temper comes on the twenty-second of March, with a dent in her bow and with flags, which she has never had before. You are standing on the landing with five months of hair and a parcel that weighs as much as a child.

“Post,” you say.

Bess does not take it. She looks at the parcel, and then behind her, at the door of the cabin, and does something to her cap. “I cannot carry that,” she says. “It is over the limit. It will have to be collected.”

Somebody is climbing out of the cabin, backwards, as people do who have learned to trust their hands more than the steps. They wear a coat that is too big for them and carry a basket with a lid. The basket is against it.

They stop in front of you. They lean a little to the left.

[letter.honest] “I have come about the wiring,” says the Correspondent.

[letter.yes] “You were calling?” says the Correspondent.

[letter.blink] They feel for the rail of the landing, and knock on it. Four times.

You read to them until dark. You do it in the kitchen, with the door open, and you begin with November. And when the lamp comes on above you, with a hum, you both stop at the same moment, in the middle of the same word.
`,
      choices: {
        stay: 'Read on, from December',
        back: 'Show them the stairs, all hundred and twelve',
      },
    },
  },
  episodes: {
    whale: {
      title: 'Breath',
      text: `
Before sunrise something breathes out beside the reef, so deeply that the windows mist over. Then it breathes in. You take your tea out on to the gallery. It is lying alongside the rocks, longer than the Good Temper and covered with old letters in white, which other whales or other rocks have written there.
`,
      choices: {
        light: [
          'Switch the light off for a moment, so that it can sleep',
          `
It is against the regulations, and it lasts for one breath. Theirs, not yours: you have finished your tea by the time it is over. When you switch the light on again the sea is empty and a little higher than before.
`,
        ],
        still: [
          'Stand still, and breathe along',
          `
You manage it three times. On the fourth you have to sit down. You have never had so much air in you, nor so little to say. For the rest of the day you do everything slowly, and it all gets done.
`,
        ],
        name: [
          'Try to read what is written on it',
          `
You copy down what you can, by the light of the beam, every twenty seconds a line. In the evening you pass it on to the south. The answer takes its time. “I cannot read it either,” it says. “But it leans to the left.”
`,
        ],
      },
      otherwise:
        'The whale stays for another quarter of an hour, as one does on a visit, and then goes without taking anything.',
    },
    inspector: {
      title: 'The Man from the Company',
      text: `
The company has sent an inspector. He has a briefcase, a cough and the wrong shoes, and he has been sick since the harbour. “I am to find out,” he says, holding on to the landing, “whether you are really necessary.”
`,
      choices: {
        tea: [
          'Give him tea, and let him sit by the stove',
          `
He sits there until the boat leaves. He looks at the kettle, the mice, the chart with one small cross on it. Once he laughs, and looks round to see who it was. In his report it says: “Necessary. Particularly the chair by the stove.”
`,
        ],
        stairs: [
          'Show him the light, all hundred and twelve steps of it',
          `
At the top he says nothing for a long time. Then he takes off his hat, and the wind takes the hat, and he watches it go, out over the strait, turning. “I have been writing about these for nineteen years,” he says. “Nobody ever told me that they are beautiful.”
`,
        ],
        cog: [
          'Ask him to leave the missing tooth out of his report',
          `
He listens to the light going round. There it is, just before the west: the stammer. “That would have to be repaired,” he says. You tell him who is listening to it. He closes the briefcase. “What would?” he asks.
`,
        ],
      },
      otherwise:
        'The inspector walks once around the tower, finds that it is round, and writes that down. The boat takes him home.',
    },
    bird: {
      title: 'Something against the Glass',
      text: `
A small soft blow against the lantern, and then another. It is the night on which the redwings fly. The whole air is full of thin voices, thousands of them, and now and then one takes the light for the moon and comes to have a look.
`,
      choices: {
        box: [
          'Gather up the dazed ones in your hat',
          `
There are seven. You put them into the cake tin, on a sock, with the lid ajar, and they sit there in the dark with their hearts going like watches. At dawn you open the lid. Six fly off at once. The seventh stays for breakfast.
`,
        ],
        dim: [
          'Stand before the glass with your arms spread out',
          `
You stand there until two, a scarecrow with cold ears. They steer around you. You feel the wind of each one on your face, a very small wind, and nobody has ever avoided you so gently.
`,
        ],
        write: [
          'Describe it to your friend in the south',
          `
“I know,” comes the answer. “I have the window open. Over here they sound like somebody turning the pages of a very thin book.” And then, underneath: “Go on. What happens next?”
`,
        ],
      },
      otherwise:
        'Towards morning the voices grow fewer. On the gallery lies one feather, so light that you do not feel it in your hand.',
    },
    band: {
      title: 'Past Norway',
      text: `
The wind has turned, and the dance band comes in as clearly as if it were sitting in the coal cellar. A hotel somewhere. People laugh, glasses ring, and a man with a voice like warm bread announces a slow one, “for everybody who is not here”.
`,
      choices: {
        dance: [
          'Dance',
          `
The kitchen is four steps long and three wide. You dance with the broom, then without it. The mice look on from their shelf like chaperones. When it is over you bow, and on the radio, a thousand miles away, people clap.
`,
        ],
        request: [
          'Send them a request, by post',
          `
It takes five weeks. You have long forgotten it when, one night, the warm voice says: “And now something for a lighthouse.” It is the wrong song. You stand up for it all the same.
`,
        ],
        open: [
          'Open the south window and turn it up',
          `
You let all the warmth out, and the whole band with it. It is nonsense, at that distance. But the next message you get has a small mark at the top, before the first word, and it takes you a moment to recognise it. It is a treble clef.
`,
        ],
      },
      otherwise:
        'The band plays on without you. At midnight a lady with a tired voice wishes all ships a good night, and you feel that you are meant.',
    },
    crate: {
      title: 'The Supply Crate',
      text: `
Bess heaves the crate on to the landing. This time there are onions, wicks, a pair of mittens that do not match, and a cake with a hole in it the size of a thumb. “Customs,” says Bess, with a full mouth.
`,
      choices: {
        cake: [
          'Divide the rest of the cake in two',
          `
You eat it on the landing, your legs over the edge. Bess tells you about her mother, who ran this boat before her, and who knew everybody’s secrets by the gram. “It is not the heavy ones that you have to watch,” she says. “It is those that weigh nothing at all.”
`,
        ],
        cap: [
          'Ask how long the cap is going to be',
          `
“A row a year.” She pulls it off and shows you: a red one for the year of the big herring, a grey one that she does not explain. “When it reaches my eyes I shall stop steering.” You measure it with your thumb. There is plenty of time.
`,
        ],
        swap: [
          'Give her a tin of peaches in exchange',
          `
She weighs it in her hand, weighs you with her eyes, and takes off one of her own mittens, which now makes a pair with one of yours. She wears the other two home. From that day on, each of you has half of two pairs.
`,
        ],
      },
      otherwise:
        'Bess has cast off already. “You are thinking,” she calls across. “I can tell by how the boat lies.”',
    },
    tooth: {
      title: 'The Missing Tooth',
      text: `
You find it while you are cleaning: a small brass tooth, behind the great wheel, in the dust. It must have been lying there for years. It would be a quarter of an hour’s work, with a file and some solder, and the light would no longer stammer.
`,
      choices: {
        leave: [
          'Put it in your pocket',
          `
There it has been ever since. When you do not know what to do with your hand it lies between your fingers, with its one worn edge. And above you, just before the west, the light takes a breath, as people do before they say a name.
`,
        ],
        mend: [
          'Mend it, as it should be',
          `
It runs like silk. You listen to it all evening. At nine the question comes from the south: “Who is that up there?” You take the tooth out again. It takes four minutes. “There you are,” comes the answer.
`,
        ],
        ask: [
          'Ask the wheel what it would like',
          `
One talks to wheels, in the end. This one goes round twice without replying. The third time it catches your sleeve, very gently, just where the gap is. You take that for an answer.
`,
        ],
      },
      otherwise: 'You lay the tooth on the window sill. At night, in the beam, it is gold.',
    },
  },
  asides: [
    [
      'say',
      'It is the first thing that anybody has said in here since yesterday. The stove listens. The kettle begins to answer, thinks better of it, and boils.',
    ],
    [
      'say',
      'Your voice goes up the stairs, all hundred and twelve of them, looks round at the top, and comes down again somewhat older. You did mean it, you find.',
    ],
    [
      'say',
      'You say it once more, the way you would put it in a letter. It gets shorter, and it gets better. You make a note of it on the edge of the weather form.',
    ],
    [
      'look',
      'There is always more to see than there is. Today it is a line of salt on the window pane, as fine as handwriting, that shows how high the sea once came to look in.',
    ],
    [
      'look',
      'The keepers before you have left marks everywhere, once one has an eye for it: a worn place on the rail, at the height of an elbow; a nail that holds nothing, exactly where one wants to hang one’s cap.',
    ],
    [
      'look',
      'You look until your breath has fogged the glass. Then you wipe it with your sleeve, and there, in the wet arc, for as long as it takes to dry, everything is in its place.',
    ],
    [
      'go',
      'On the reef one can walk for two hundred and forty steps in one direction. You know them all by now. The hundred and twelfth wobbles, and you would miss it if it did not.',
    ],
    [
      'go',
      'Halfway up the stairs there is a window, and at that window one gets one’s breath back. You are not out of breath. You stop there anyway, for politeness’ sake.',
    ],
    [
      'take',
      'It is cold, then it is as warm as your hand. You notice that you have been holding on to it for quite some time, as one holds a door for somebody who is still far off.',
    ],
    [
      'take',
      'Everything out here has been mended at least once. This too: you can feel the place with your thumb, and it is stronger there than anywhere else.',
    ],
    [
      'care',
      'Nobody will ever know of it, apart from the gulls, and they do not count it in your favour. It does you good all the same, somewhere below the second button.',
    ],
    [
      'fight',
      'The sea has no opinion on it. It has been hit by better people. It comes back, and goes out again, and comes back, until you are through.',
    ],
    [
      'wait',
      'You wait. It is the larger part of the work, and they do not mention it in the advertisement. A wave comes that is a little slower than the others, and you notice that you can tell them apart now.',
    ],
    [
      'wait',
      'The light goes round. Twenty seconds are short when one has something to do, and long when one has not; tonight they are exactly twenty seconds long.',
    ],
    [
      'do',
      'It gets done, in the end, as things get done out here: not when you want it, but as soon as you have stopped looking at the clock.',
    ],
    [
      'do',
      'You whistle while you are at it, and only afterwards do you notice that the wind in the chimney had been doing the second part.',
    ],
    [
      'skipper',
      'Bess is looking at the sky as if it had just named a price. “He will come down to four by evening,” she says. She means the wind, or the price.',
    ],
    [
      'skipper say',
      '“Hm,” says Bess. She has eleven of them. This one means that you are right and that it will not help you.',
    ],
    [
      '',
      'A piece of driftwood has come to the landing, with a hinge on it. Somewhere there is a door that no longer closes, or one that cannot be opened. You put it with the others.',
    ],
    ['', 'The mice have found the crossword. They have done the corner with the short words.'],
    [
      '',
      'In the south there is a small yellow point. You do not look at it directly. It is enough to know whereabouts in the dark it is, as with the edge of the table.',
    ],
    [
      '',
      'The snow begins again, big soft flakes, in no hurry at all. Each of them is lit up once as the beam goes by, and each looks caught in the act.',
    ],
    [
      '',
      'You find a word in your own handwriting on the back of your hand, and cannot remember having written it. “Onions”, it says. For a moment you had hoped for more.',
    ],
    [
      '',
      'The barometer falls by the breadth of a hair. You tap on it, and it falls by another. You have learned not to tap on it a third time.',
    ],
    [
      '',
      'A ship goes by on the horizon, lit up from end to end. Somebody on board is looking at your light and saying: “Somebody lives there.” You put on a clean shirt.',
    ],
    [
      'say',
      'You have an echo here, a poor one, in the coal cellar. It leaves out the beginnings, so that whatever you say comes back as a question.',
    ],
    [
      'say',
      'The gull on the railing tilts its head. It has listened to a good many keepers, and you can tell that it is comparing.',
    ],
    ['say', 'Said aloud, it sounds like something out of a letter. You look for a pencil.'],
    [
      'look',
      'Something is drifting, far out. You watch it until it is a log, and then until it is a seal, and then until it is a log again. It has had a good look at you, too.',
    ],
    ['', 'The stove talks in its sleep tonight. It is mostly about coal.'],
    [
      '',
      'You find that you have laid the table for two. You look at it for a moment, and then you leave it as it is.',
    ],
    [
      '',
      'A drop runs down the window, stops, and waits for a second one. Then they go on together, and much faster.',
    ],
    [
      '',
      'The tide has brought an orange. There is nothing wrong with it. You turn it in your hands for half the day before you open it, and then the whole tower smells of somewhere else.',
    ],
    [
      '',
      'For a while you hear an engine, and then for a while you do not, and the second while is longer.',
    ],
    [
      '',
      'The kitchen clock has stopped, and started again by itself. You do not know how much is missing. It does not feel like much.',
    ],
    [
      '',
      'You have mended the left glove with wool from the right one. It will be some time before you notice what is wrong with that.',
    ],
    [
      '',
      'The wind lays a hand on the door, tries the latch, and goes round to the other side of the house, like a watchman who has known you for years.',
    ],
    [
      '',
      'On the third landing there is a place that smells of pipe smoke. Nobody has smoked a pipe here since the war. You say good evening to it as you pass.',
    ],
    [
      '',
      'A row of cormorants has sat down on the outermost rock, with their wings held open, like a choir that has forgotten its coats and is waiting to be told what to do.',
    ],
    [
      '',
      'The paraffin man’s calendar still shows a month from eleven years ago. You have never turned it over. It is a picture of a meadow, and somebody has drawn a very small boat on it in pencil.',
    ],
    [
      '',
      'Salt has crept up the kitchen wall again, in the shape of a country that you do not know. Since yesterday it has acquired an island.',
    ],
    [
      '',
      'You wake up because the fog has stopped. It is odd that one should hear that. Then you notice that you had not been asleep.',
    ],
    [
      '',
      'In the drawer with the spare fuses lies a harmonica. It has three notes left, and they are enough for the beginning of nearly everything.',
    ],
    [
      '',
      'Far below, the sea moves a stone. It has been moving that stone for as long as you have been here, a little to the left by day, a little to the right by night.',
    ],
    [
      '',
      'You keep the old matches in a jar, the burnt ones, sorted by length. There is no reason for it. In February one does not ask for reasons.',
    ],
    [
      '',
      'The sky clears for exactly four minutes. There are more stars than you had ordered. Then somebody draws the cloud across again, as one pulls up a blanket.',
    ],
    [
      '',
      'You have read every label in the larder. You know by now that the peaches come from a town called Hope, and that one should keep them away from frost.',
    ],
    [
      '',
      'Somewhere under the stairs a board creaks that nobody has stepped on. It is only the tower, shifting its weight from one foot to the other.',
    ],
  ],
};
