/*
 * Supplies the English wording for one story and holds no logic of its own. Both imports are
 * type-only, so they vanish when compiled and this module loads neither the plot nor the format at
 * run time; they serve only to check the object's shape. The texts hang on the same keys by which
 * the plot names its places, items, pages, choices and episodes, so the two have to change
 * together. Some paragraphs open with a bracketed page and choice, which ties them to a decision
 * made on an earlier page and lets one page read differently depending on the route that led to
 * it.
 */
import type { StoryTexts } from '../../storyteller/storyFormat';
import type { outerGatePlot } from './plot';

/**
 * Markers must keep matching the page and choice keys: `[tray.carry]` on `ning` refers to choice
 * `carry` of page `tray`, so renaming either key means editing the marker inside the text too. On
 * `duel`, `[pawn.redeem]` and `[not pawn.redeem]` form a pair covering both cases; dropping one
 * leaves a gap for that route. Page choices pair a label with a hint, except on `paid`, `honest`
 * and `beautiful`, where a bare label stands; episode choices pair a label with the outcome. Sums
 * recur across pages: 3,000 less 2,988 gives the twelve that `founder`, `sums` and `honest`
 * repeat.
 */
export const outerGateEn: StoryTexts<typeof outerGatePlot> = {
  places: {
    office: ['The counting house'],
    path: ['The storehouse path'],
    pawnshop: ['The pawnshop', 'The pawnshop at the foot of the mountain'],
    tea: ['Elder He’s tea room'],
    storehouse: ['Storehouse C'],
    arena: ['The tournament ground'],
  },
  items: {
    red_note: ['A remark in red ink', '“Reason: none. Do not ask again.”'],
    pawn_copy: ['Copy of the pawnbroker’s book', 'The only accounts in the district that add up.'],
    heaven_bill: ['Bill to Heaven', 'Forty-one pages. The sum is underlined twice.'],
    founder_seeds: ['Melon seeds', 'Roasted by somebody who had six hundred years to practise.'],
  },
  pages: {
    stone: {
      title: 'Storehouse C',
      situation: 'Somebody wants you to look away, and has paid exactly the missing sum for it.',
      text: `
On the abacus lies a note: “Do not look into storehouse C.” You have been the bookkeeper of the outer gate for four hours, and it is the first thing that anyone here has put in writing.

Somebody knocks, three times, softly. You fold the note, slide it under the abacus, and only then open the door.

Outside stands Elder He with a small lamp and the smile of a temple Buddha. “New, are you?” He pours melon seeds into your palm. “No need to rush the books. The sect has managed for six hundred years.” He looks past you, at the shelves, the way one looks at a sleeping dog. Then he wishes you a good night, and a long life, in that order.

When he has gone you find a spirit stone among the seeds. You look it up. It is worth exactly what storehouse C was short last month.
`,
      choices: {
        enter: ['Enter the stone in the books', 'Somebody will read it.'],
        sleeve: ['Slip it up your sleeve', 'Nobody has seen you. Probably.'],
        back: ['Run after him and give it back', 'He walks fast for a man of his age.'],
      },
    },
    entry: {
      title: 'Entry 4,117',
      situation: 'Somebody corrects the books at night, in red.',
      text: `
You sharpen a brush and write: “Received from Elder He, one spirit stone. Reason:” And there you stop, because the column for reasons is narrow and the truth is not. In the end you write: “seeds.”

It is a good entry. You blow on it. You lean back for a moment, to be pleased with it.

When you wake, the lamp is out and the window is grey, and below your line stands another, in red, still wet. “Reason: none. Do not ask again.”

You turn the pages back. There is more red. It begins in spring three years ago, and it has answered seven bookkeepers before you. The first wrote a round, trusting hand; he stops in the middle of a four. The second lasted until the rice. The seventh had got as far as a question mark, and the ink has run, as if somebody had closed the book on it with great gentleness.

All seven had been looking at the same column.
`,
      choices: {
        hands: ['Cut out the remark and keep it', 'Handwriting is also a kind of accounts.'],
        answer: ['Write below it: “Then who is eating?”', 'It may answer.'],
      },
    },
    hum: {
      title: 'A Stone That Leans',
      situation: 'The stone in your sleeve wants to go to storehouse C.',
      text: `
It is warm. You had not expected that. You lie on the bench under the shelves with your sleeve over your face, and it is like lying beside a very small stove that has something on its mind.

At about the second watch it begins to hum.

You put it on the floor to have some peace. It lies still for as long as you look at it. Then you look at the ceiling, and when you look back it has moved by the width of a tile. North. You turn it round; stones have no front, but you turn it round. It waits until it thinks that you are asleep, and leans.

You are a person who cannot sleep when a sum does not come out. You get up and draw a line on the floor with chalk, from where the stone lay to where it wants to be, and on through the wall, and across the yard. You do not need the plan of the mountain that hangs by the door. But you check it, because you always check.

The line ends in storehouse C.
`,
      choices: {
        follow: ['Go where it wants to go', 'There is a light on the path.'],
        drawer: ['Lock it in a drawer until morning', 'It will hum. You have a pillow.'],
      },
    },
    tray: {
      title: 'Two Bowls',
      situation: 'Elder He is carrying supper to an empty storehouse.',
      text: `
[stone.back] You have his stone in your hand and your speech ready. You need neither, because he does not stop when you call.

[hum.follow] The stone pulls at your sleeve like a child at a fair. Then it goes quite still, because somebody is coming.

Elder He is climbing the path to the storehouses, and he is not smiling. There is nobody he would have to smile for. He carries a covered tray, and he sets his feet down with care, as people do who have spilled soup before and been reproached for it.

On the tray are two bowls.

A pebble goes from under your shoe. He turns, and you watch the smile come up, row upon row, like lanterns being lit for a feast. “Ah,” says Elder He. “The cat.”

“The cat eats from two bowls?”

“It is a large cat.” He thinks. “It has a friend.”

The steam smells of ginger and spring onions. Somebody has cut a carrot into the shape of a flower, not for the first time, and not for a cat.
`,
      choices: {
        carry: ['Offer to carry the tray', 'His arms are tired. They have been for years.'],
        cat: ['Wish the cat a good appetite', 'He will know that you know.'],
      },
    },
    ning: {
      title: 'Thirty Stones',
      situation: 'The first disciple needs thirty stones and has a wooden sword.',
      text: `
[tray.carry] Elder He let you carry the tray as far as the last corner. There he took it back with both hands, thanked you, and waited until you had gone. You have been thinking about that carrot ever since.

[hum.drawer] The drawer has hummed all night, off key.

At sunrise somebody comes in without knocking and sits down on your accounts.

“You are the new one,” says Ning Zhaoxue, first disciple of the Sword Sect. White robes, straight back, a scabbard at her side with a pawn ticket stuck to it. “I need thirty stones. It is nothing dishonourable. The tournament is in nine days, and my sword is at the foot of the mountain, in a shop, next to a samovar.”

“And what is in the scabbard?”

She draws. You both look at it for a while. It is a very well painted piece of wood.

“From a distance …” says Ning Zhaoxue.

“Yes.”

“I pawned it for winter coats. There are forty children in the outer gate. Somebody has to stand in the books for the coats, I suppose.” She wipes a speck of silver paint from her finger on to your sleeve. “I am told that you are good with columns.”
`,
      choices: {
        lend: ['Lend her ten of your own', 'You would have almost nothing left.'],
        hire: ['Ask her to open a door for you instead', 'She likes doors.'],
        receipt: ['Ask to see the receipt for the coats', 'She has kept it. She keeps everything.'],
      },
    },
    pawn: {
      title: 'Next to a Samovar',
      situation: 'Half of the sect is standing in a pawnbroker’s window.',
      text: `
The pawnshop at the foot of the mountain is the only building in the district with a new roof.

You find her sword at once. You also find the bell from the Pavilion of Clear Hearing, the sect leader’s second-best crown, four flying carpets, an Immortal’s footstool, and a beard.

“Whose is the beard?” whispers Ning Zhaoxue.

“Discretion,” says the pawnbroker, “is the whole of my trade.” She is a tiny woman with an abacus so worn that the beads have waists. Then she sees how you are looking at it, and something passes between you such as passes between swordsmen at an inn. “Would you care to see my book?” she says.

It is beautiful. It is ruled by hand. Everything that the sect has pawned in sixty years stands there, and, in a column of its own, what was bought with the money. The coats. The roof of the infirmary. And on the first of every month, in Elder He’s name: rice for two, oil, ink, a great many melon seeds; and once in three winters, one warm quilt.

“For storehouse C,” says the pawnbroker. “He always says that it is for a cat.”
`,
      choices: {
        copy: ['Ask leave to copy the book', 'Proof, in a good clear hand.'],
        redeem: [
          'Redeem the sword on the sect’s seal',
          'The sum has to come from somewhere. Later.',
        ],
      },
    },
    tea: {
      title: 'The Kindest Smile',
      situation: 'Elder He has invited you to tea, and smiles as never before.',
      text: `
You have been warned about this smile. When it shows the upper teeth, somebody loses his post. When it shows the lower ones, he is also grateful for it. Today Elder He smiles so that his ears move.

“You have been down to the valley,” he says, and pours. “You have been reading. How nice, at your age.”

The tea is excellent. It tastes of smoke and of thinking twice.

“Your predecessor was a reader, too. He keeps ducks now. Very happy. The one before him took up the flute.” He turns your cup by a quarter, so that the pretty side faces you. “There is a hut with a view of the sea. There is always a hut. I choose them myself, I should not like anybody to be uncomfortable.”

You understand that you are being threatened by a man who has looked at the view first.

[pawn.redeem] “And our Zhaoxue has her sword again,” says Elder He. For a moment the smile slips, and there is something behind it that is only tired, and glad. “How that came about I have not asked. Would you, in my place, ask?”

His hand on the teapot has a burn on it, such as cooks have.
`,
      choices: {
        rice: ['Ask who eats rice for two in an empty storehouse', 'Out loud. In his own house.'],
        drink: ['Drink your tea, and say that you like soup better', 'He will hear what you mean.'],
      },
    },
    door: {
      title: 'By Order: Empty',
      situation: 'There is light under the door of storehouse C.',
      text: `
[tea.rice] “You will have to ask him that yourself,” said Elder He. It was a long time before he said it, and by then he had stopped smiling altogether. It was the friendliest that you had ever seen him.

[tea.drink] Elder He said nothing to that. But when you put your shoes on, a key was lying in the left one.

[ning.hire] “I was hoping for something with guards,” says Ning Zhaoxue, disappointed.

Storehouse C stands at the very end of the row, with its back to the cliff. Across the door is a seal as long as your arm, in the hand of some forgotten sect leader. You had expected lightning, or a curse upon the seventh generation. It says: “By order: empty.”

There is a light under the door. There is a smell of ginger. Somebody inside is talking quietly to himself, and you hold your breath to hear what spell it is.

“… carry the seven,” says the voice. “Carry the seven. No. Oh, botheration.”

Every hair on your neck stands up. It is not fear. It is the sound of a sum that will not come out.
`,
      choices: {
        knock: ['Knock', 'It is his door.'],
        ruler: ['Lift the seal with your ruler', 'Neatly. It can be put back.'],
      },
    },
    founder: {
      title: 'Twelve Short',
      situation: 'The founder of the sect never ascended. He lacked twelve stones.',
      text: `
A very small old man is sitting at a low table, in a robe that you know. You have bowed to it every morning. It is on the great scroll in the Hall of Origins: Qingheng, founder of the sect, ascending to Heaven on a cloud, six hundred years ago.

“Shut the door,” says the founder. “There is a draught.”

Ning Zhaoxue has gone down on both knees. He waves her up, with an apologetic spoon.

“I did go,” he says. “I got as far as the gate. Nobody tells you that there is a desk. Three thousand spirit stones, says the gentleman at the desk. I had two thousand nine hundred and eighty-eight.” He lets that stand for a while. “I thought, I will slip down and fetch the rest. And when I came down they were building the temple. There was a choir. You try walking in on a choir.”

Behind you somebody puts down a tray. Elder He has come with the soup. “I was nine,” he says. “I was looking for my ball.”

Twelve stones. It is what you were paid in advance, on the day you came; you know, because you counted them twice. The founder pushes a bundle of papers over to you, tied with a hair ribbon. “And now,” he says, “there is the interest.”
`,
      choices: {
        bill: ['Ask to see Heaven’s reckoning', 'Your fingers are already itching.'],
        why: ['Ask Elder He why he never told anybody', 'He has had time to think about it.'],
        give: ['Put your twelve stones on the table', 'It is all that you have.'],
      },
    },
    sums: {
      title: 'An Error in Heaven',
      situation: 'You have found a mistake. It is not yours, and it is six hundred years old.',
      text: `
[founder.give] He looks at the twelve stones for so long that the soup gets cold. Then he counts them back into your hand, one by one. “Later,” he says. “If it comes to that. But I shall remember the face you made.”

[founder.why] “I was nine,” said Elder He. “I thought that it had happened because of the ball.” After a while he added: “And then I was forty, and it would have been embarrassing.”

It takes three nights. You have never been so happy.

Heaven writes a beautiful hand and gives no reasons. You work through the interest with a brush behind each ear. Elder He brings soup and trims the lamp. Ning Zhaoxue has been given the multiplication tables to hold, and after the first night she can also use them; she says that it is like the Form of Nine Cuts, only that here it hurts if one misses.

Towards morning on the third night you put down the brush. You pick it up again. You check it from the bottom to the top.

“What do they do with incense?” you ask.

“They get it,” says the founder. “Up there. It is an offering.”

“An offering to you. Six hundred years, every morning, forty sticks and a pig at New Year. You never received it. They did.” You turn the sheet round. “It was never entered. It is a payment. You settled your debt in the eleventh year, and after that they owe you.”

Nobody says anything. Somewhere a bead slides home on its wire, all by itself.
`,
      choices: {
        fair: ['Make a fair copy, with two lines under the sum', 'It ought to look nice.'],
        again: ['Check it once more, from the beginning', 'You would not sleep otherwise.'],
      },
    },
    duel: {
      title: 'Wood',
      situation: 'Ning Zhaoxue is fighting for the sect, and for forty coats.',
      text: `
Nine sects have come, with banners. Ours has been ironed; you know what the iron cost.

Ning Zhaoxue stands in the ring against the best blade of the Vermilion Peak, a young man with a sword that has a name, a lineage and a servant of its own.

[pawn.redeem] Her own is at her side again. She has not drawn it. She has put the painted one next to it in the belt, and now she pulls that out, thoughtfully, as one chooses a spoon.

[not pawn.redeem] From a distance it looks like a sword. He is no longer at a distance. You see the moment in which he notices; his eyebrows go up, and he has the bad manners to smile.

“Wood,” he says.

“Pine,” says Ning Zhaoxue. “It was a shelf.”

He attacks as one attacks a shelf. She gives way, and gives way again. From the stand you can see what he cannot: he always strikes in the same order. Five, three, five, eight. It is the three times table with a mistake in it. Her lips are moving. She has seen that something is there. She is only looking for the mistake.

Forty children in new coats are sitting in the front row, and none of them is breathing.
`,
      choices: {
        count: ['Shout: “Carry the one!”', 'She will understand. Nobody else will.'],
        trust: ['Say nothing. She can count', 'You taught her.'],
      },
    },
    auditor: {
      title: 'The Gentleman from the Desk',
      situation: 'Heaven’s auditor wants to see the books, in front of nine sects.',
      text: `
[duel.count] She carries the one. A moment later the sword with the lineage is sticking in a banner, and its owner is sitting on the ground, looking as if someone had explained something to him.

[duel.trust] She finds it by herself. You can see it happen: she stops looking at the sword and starts to smile. Five, three, five. And where the eight should come there is a shelf.

The cheering is still going on when the cloud comes down. It is a small, official cloud. A gentleman in grey gets off it, with a folder. He has ink on his cuff, on the left. You would have known him anywhere.

“The six-hundred-year review,” he says. “It will not take long. May I see the books?”

The sect leader has gone the colour of his second-best crown. Every eye in nine sects is travelling from elder to elder, until it arrives, by way of Elder He, at you.

You have them with you. You always have them with you. Under your arm there are, in fact, three sets: the bill that you wrote to Heaven; the true accounts of the sect, with the coats, the beard and the soup; and a third set, which you made on a sleepless night for the pleasure of it, and in which everything comes out.
`,
      choices: {
        bill: ['Hand him the bill', 'An ending. Somebody is going to have to pay.'],
        aloud: ['Read out the true accounts', 'An ending. All of it, aloud.'],
        smooth: [
          'Give him the set in which everything comes out',
          'An ending. It is so beautiful.',
        ],
      },
    },
    paid: {
      title: 'Paid in Full',
      situation: 'Heaven has paid. The founder has soup on the stove.',
      text: `
The gentleman from the desk reads the bill standing. Then he asks for a chair.

He has a small abacus in his sleeve. You take out yours. For an hour there is no sound on the tournament ground but the beads, and those who were there will tell their grandchildren that it was the finest duel of the day.

“The pig,” he says once.

“Page nineteen.”

“Ah.”

At last he closes the folder. He does not look angry. He looks like somebody who has suspected, for six hundred years, that it did not come out. “I told them,” he says. “I said, what about the incense?” And he begins to count, and counts until dusk, and the mountain hums like a hive.

There is a gate, then, quite suddenly, above the flagpoles, and it stands open. The founder looks up at it, a spoon in his hand. He looks at Elder He, who is looking at his shoes.

“Is there a kitchen?” asks the founder.

The gentleman leafs through his papers. “No.”

“Then leave it ajar,” says the founder. “I have something on the stove.”

That evening the bell comes home, and the footstool, and the crown. The beard stays where it is. Nobody has ever come forward about the beard.
`,
      choices: {
        work: 'Open the books for a new year',
        soup: 'Go and see whether there is any soup left',
      },
    },
    honest: {
      title: 'An Honest Deficit',
      situation: 'Everybody knows everything now. It is curiously restful.',
      text: `
You read aloud. You have not got a carrying voice, but it is very quiet.

You read out the rented cranes. You read out the bell, the crown and the beard, and eleven elders become interested in the sky. You read out forty coats, and whose sword they were. You come to rice for two, ginger, one quilt in three winters, and there you need a moment, and in that moment a small old man in a well-known robe gets up from the last row and says, “That was for me.”

It is not thunder, what comes then. It is nine sects drawing in their breath.

He tells them himself. The desk, the twelve stones, the choir. When he has finished, the sword master of the Vermilion Peak stands up, a woman of two hundred with a face like an axe. “Ours was seven short,” she says. “He is in the granary.”

“Ours has the hut by the waterfall,” says somebody else. “We thought that we were the only ones.”

The auditor has shut his folder. “I have seen nothing,” he says, “that I could enter.” And then, more softly: “Is that soup?”

The sect is poorer than ever, and it says so on a board by the gate. Since then there have been more applicants than beds.
`,
      choices: {
        work: 'Bring the board by the gate up to date',
        soup: 'Sit down with the founders; there are four of them tonight',
      },
    },
    beautiful: {
      title: 'A Beautiful Set of Books',
      situation: 'Everything comes out. You have been promoted. There is another note.',
      text: `
The gentleman from the desk turns the pages slowly. On the ninth he takes off his spectacles and wipes them. On the thirtieth he has tears in his eyes.

“It comes out,” he says.

“Yes.”

“All of it.”

“To the last grain.”

He knows, of course. Nothing in this world comes out to the last grain. You look at each other across the most beautiful lie in the district, two people with ink on their cuffs, and he takes his seal from his sleeve, breathes on it, and presses it down with his whole weight.

The sect leader embraces you. You are given a larger lamp, a cushion, and a title that does not fit on the door. Ning Zhaoxue bows to you, very correctly, and for the first time does not sit down on your accounts. The soup still goes up the path at night; only now there is a false wall in front of it, in the books, and you are the one who has to remember where.

You sleep badly. It is not conscience, you think. It is more like a draught.

At midnight somebody knocks, three times, softly. Nobody is outside. But on the abacus lies a note, in a hand that you know very well, because it is your own.

“Do not look into storehouse D.”
`,
      choices: {
        work: 'Look into storehouse D',
        soup: 'Go up the path and confess to the founder',
      },
    },
  },
  episodes: {
    crane: {
      title: 'A Crane, by the Hour',
      text: `
In front of the counting house stands a crane with a saddle and a tariff round its neck. First hour one stone; each further hour, by arrangement. Elder Qiu has had it since Tuesday, “for purposes of dignity”. The crane looks at you as one employee at another.
`,
      choices: {
        late: [
          'Charge Elder Qiu for every hour since Tuesday',
          `
He pays without a word, in small coins, while his disciples watch. The crane takes one of the coins out of your hand, bends it, and gives it back. It was a bad one. From then on you have it look through the takings every evening.
`,
        ],
        ride: [
          'Take it out yourself, for one hour',
          `
From above, the sect looks like a sum in which somebody has ornamented the noughts. You can see who is practising, and who is standing behind the wall so as not to. The crane lands to the minute. You have seldom met with such professionalism.
`,
        ],
        feed: [
          'Give it some of Elder He’s melon seeds',
          `
It opens them with great delicacy and lays the shells in a row, in tens. Elder He, coming by, stops and watches. “I had been wondering,” he says, “who should have the post after you.”
`,
        ],
      },
      otherwise:
        'When the hour is up, the crane folds its own tariff, puts it under its wing and flies home on foot.',
    },
    expenses: {
      title: 'Travelling Expenses',
      text: `
Ning Zhaoxue has slain something in the valley and hands in her expenses. Item: one night at an inn. Item: one window, at the same inn. Item: “apology to a cow”. She stands at your desk while you read, very upright, like somebody who would rather have another go at the monster.
`,
      choices: {
        approve: [
          'Approve everything',
          `
“The cow too?” — “The cow above all.” She is almost at the door when she comes back and puts two copper coins on your desk. “The apology was cheaper than I thought,” she says. “It was a forgiving cow.”
`,
        ],
        itemise: [
          'Ask her to itemise the window',
          `
She does so. It takes until evening. There were, it turns out, two windows, but one of them had been broken already, in a manner of speaking, by the thing that she was throwing through it. You allow her half.
`,
        ],
        see: [
          'Ask what the monster was like',
          `
Nobody has ever asked her that. They ask how many strokes. She thinks. “Lonely,” she says. “It had arranged some stones in a circle, for sitting on. All the seats were the same size.” She does not hand in anything for the digging.
`,
        ],
      },
      otherwise:
        'Ning Zhaoxue waits a little longer, then approves her own expenses, stamps them, and thanks herself.',
    },
    ancestor: {
      title: 'A Loan from an Ancestor',
      text: `
A family from the valley has come about a loan. Their great-great-grandfather lent the sect a mule. They have brought the agreement, the great-great-grandfather’s tablet, and a mule, so that there should be no misunderstanding about what a mule is. Elder He pours tea for everyone, the tablet included.
`,
      choices: {
        interest: [
          'Work out the interest, in mules',
          `
It comes to four mules and a leg. There is a long discussion about the leg. In the end it is agreed that the family may graze on the north slope for as long as the sect has a north slope, and the mule, who has been listening, walks up there by itself.
`,
        ],
        incense: [
          'Offer the great-great-grandfather a stick of incense',
          `
The smoke rises, hesitates, and writes something that might be a signature. The family confers. “He says that it was a terrible mule,” the eldest tells you. “He says that he had been hoping you would never bring it back.”
`,
        ],
        forget: [
          'Show them the soup that the mule once carried up here',
          `
That is to say: the pot. It is still in use. They stand around it with their caps in their hands. It is one thing to be owed a mule, and another to be part of the soup. They stay to supper.
`,
        ],
      },
      otherwise:
        'The family moves into the yard, quite peacefully, to wait. By evening they have been entered under “Buildings”.',
    },
  },
  asides: [
    [
      'elder-he',
      'Elder He cracks a melon seed without using his hands, looks at the kernel, and gives it to you. It is either a blessing or a comment.',
    ],
    [
      'elder-he say',
      '“That is a very good question,” says Elder He warmly, and you can hear a hut with a view being swept out for you. Then he thinks better of it. “Ask me on the way,” he says. “Walls have elders.”',
    ],
    [
      'elder-he look',
      'Elder He lets you look. He even holds the lamp for you. When you have finished he asks what you saw; and when you tell him, he says, “Good. And what was missing?”',
    ],
    [
      'elder-he care',
      'For one moment Elder He forgets to smile. It makes him look like a boy who has found his ball.',
    ],
    [
      'ning',
      'Ning Zhaoxue has been practising on your brushes. They are all exactly the same length now. She says that you are welcome.',
    ],
    [
      'ning say',
      '“Yes,” says Ning Zhaoxue. She answers before people have finished asking; she says that it saves time, and that it comes out right in two cases out of three. “What was the rest?”',
    ],
    [
      'ning fight',
      'Ning Zhaoxue watches with professional sympathy. “From the hip,” she says. And, when you have tried it from the hip: “Whose hip was that?”',
    ],
    [
      'ning care',
      'Ning Zhaoxue goes red, draws her sword, notices that there is nobody to fight, and puts it away again. “I shall pay that back,” she says, as if you had insulted her.',
    ],
    [
      '',
      'You do the sum again in your head. You do it whenever you do not know what to do with your face. It comes to the same, and that helps.',
    ],
    [
      '',
      'Up on the training ground two hundred swords are drawn at once. One of them gets stuck. You note the time, and the name.',
    ],
    [
      '',
      'Mist is coming over the wall of the outer gate. It is the cheap kind; the good mist is kept for the inner courtyards, and for visitors.',
    ],
    [
      '',
      'Somebody has left a bill on your chair, face down, and on top of it a peach. You look at the peach for quite a while before you turn the bill over.',
    ],
  ],
};
