/*
 * Holds the English wording of a story whose structure is described by anywherePlot. Episodes and
 * their choices are found by key, while asides and errands are plain lists. Each episode runs from
 * a title and an opening text to three choices, with a closing line under "otherwise" beside them.
 * A choice is a pair: first its label, then the text that follows it. The module holds data alone
 * and imports nothing but types, so loading it does not load the plot.
 */
import type { StoryTexts } from '../../storyteller/storyFormat';
import type { anywherePlot } from './plot';

/**
 * The annotation has the compiler check these texts against the plot's type, so keys are not free
 * to rename here alone. Choice keys need to differ only within their episode: "refuse" occurs in
 * favour, debt and offer. Asides are pairs in a list because their first word repeats; as object
 * keys, a later "say" would replace the earlier ones. {person} has no dollar sign, so even in
 * backticks it stays literal text for a later replacement. The item texts echo episodes: plain_key
 * repeats the worn thumb mark from lights, half_cup the break from parcel, so reword them
 * together.
 */
export const anywhereEn: StoryTexts<typeof anywherePlot> = {
  places: {},
  items: {
    half_cup: ['Half a cup', 'The break is old and clean.'],
    plain_key: ['Plain key', 'Worn thin by somebody else’s thumb.'],
  },
  pages: {},
  episodes: {
    opening: {
      title: 'The Beginning',
      text: `
It begins, as most things do, a little before you are ready. Somebody has left a light burning. Somebody has put out two chairs.

{person} is sitting in one of them and looks up as if you were late, but not very.
`,
      choices: {
        speak: [
          'Speak to {person}',
          `
{person} listens to the end, which is more than most people do, and then asks the one question that you had hoped to avoid: “And what do you want here?”

You give an answer. It is not the whole one. You can see that {person} has noticed, and has decided to like you anyway, for the time being.
`,
        ],
        look: [
          'Take a good look around first',
          `
You take your time. Where things stand, and who stands next to whom. What has been mended, and what was left broken on purpose. By the time anybody speaks to you, you know the place a little better than it knows you.
`,
        ],
        begin: [
          'Do what has to be done',
          `
It is easier to begin than to decide to. You do the first thing, and the second follows from it, and by the third your hands have stopped asking. Behind you somebody lets out a breath. You had not known that anyone was holding one.
`,
        ],
      },
      otherwise: 'The moment passes, as moments do, and takes its questions along.',
    },
    favour: {
      title: 'A Small Favour',
      text: `
{person} comes up beside you and speaks almost without moving the lips. “Do me a favour. If anyone asks, I have been here with you the whole time. We talked about the weather.”

Nobody is asking yet. But somewhere behind you a pair of shoes has just stopped walking.
`,
      choices: {
        weather: [
          'Talk about the weather',
          `
You say that it looks like rain. {person} says that to some people it always looks like rain. The shoes wait, lose interest, and go.

“You lie well,” says {person}. It takes you a while to decide whether that was thanks.
`,
        ],
        where: [
          'Ask where {person} really was',
          `
“Somewhere I was not supposed to be, doing something I was asked not to do, for someone who will never know.” {person} counts these off on three fingers, and looks at the fourth. “And I would do it again.”
`,
        ],
        refuse: [
          'Say that you lie for nobody',
          `
“Good,” says {person}, after a moment. “Then I know whom to ask when it has to be the truth.”

The shoes arrive. There are questions. You answer those that are put to you, and {person} answers the rest, standing very straight.
`,
        ],
      },
      otherwise:
        'In the end somebody does come and ask. {person} has gone, and you hear yourself say “the weather” before you have had time to think.',
    },
    list: {
      title: 'Your Name on a List',
      text: `
There is a list. It hangs where everybody can see it and nobody looks: eleven names, one under the other, in a hand that presses hard. Ten are crossed out. The eleventh is yours, spelled the way only your mother spelled it.

{person} is reading over your shoulder. “I thought they had taken that down.”
`,
      choices: {
        cross: [
          'Cross it out yourself',
          `
It takes one line. You expected to feel something. What you feel is the pin, which is warm.

“Eleven,” says {person}, and breathes out. “Now it is only a piece of paper.” You notice that neither of you takes it down.
`,
        ],
        ask: [
          'Ask who the other ten are',
          `
{person} knows seven of them. One keeps bees. One has changed names, which is cheating. Two have married each other.

“People think that a crossed-out name is a bad end,” says {person}. “Mostly it means that somebody has stopped waiting.”
`,
        ],
        take: [
          'Take the list with you',
          `
You fold it small. For the rest of the day it makes itself felt, like a stone in a shoe. When you unfold it there are still eleven names, but you could swear that the third one used to be crossed out.
`,
        ],
      },
      otherwise: 'The next time you pass the list, it has a twelfth line, still empty.',
    },
    parcel: {
      title: 'Half of Something',
      text: `
Somebody has left a parcel for you. There is no sender. The string has been tied, untied and tied again by a person who was not sure.

Inside, in a great deal of paper, lies half a cup. On the paper it says: “You will know who has the other half.”
`,
      choices: {
        show: [
          'Show it to {person}',
          `
{person} turns it over once and gives it back too quickly. “There are thousands of those about.”

But the thumb had gone straight to the chip in the rim, the way a thumb goes to a place it knows.
`,
        ],
        keep: [
          'Wrap it up again and keep it',
          `
You have never owned half of anything. It turns out to be heavier than a whole. Twice that day you catch yourself looking at other people’s hands and wondering what they hold when they are alone.
`,
        ],
        drink: [
          'Try to drink from it',
          `
It holds exactly one mouthful, if you tilt it away from the break. {person} watches with the face of somebody who has seen a great deal and was not expecting this.

“Well?”

“Better than nothing,” you say. It is true of most things.
`,
        ],
      },
      otherwise:
        'You put the half cup somewhere safe. Later it is somewhere else, which is also safe. You have not moved it.',
    },
    argument: {
      title: 'They Stop When You Come',
      text: `
Two voices, low and quick, and then none. You have walked into the end of an argument. {person} is one half of it. The other half is leaving on the far side, and not slowly.

On the ground between them lies a button.
`,
      choices: {
        button: [
          'Pick up the button',
          `
It is not {person}’s. You check, and {person} sees you check.

“Keep it. Then at least one of us got something out of that.”
`,
        ],
        side: [
          'Say that you are on {person}’s side',
          `
“You do not know what it was about.”

“No.”

{person} looks at you for a while, as one looks at a bridge that may or may not hold. “It was about you,” says {person}. “I won.”
`,
        ],
        follow: [
          'Go after the other one',
          `
You catch up at the corner. It is nobody you know, and they are not angry, only tired. “Tell {person} that I shall ask again next year,” they say. “I always do.”

When you pass it on, {person} nods, as if you had read out the time.
`,
        ],
      },
      otherwise:
        'The button stays where it fell. For the rest of the day people walk around it without knowing why.',
    },
    debt: {
      title: 'Payment in Stories',
      text: `
A child is walking behind you. When you stop, the child stops. When you turn round, the child is interested in a wall.

“{person} owes me a story,” the child says at last. “A true one. You are always together, so you can pay.”
`,
      choices: {
        truth: [
          'Tell a true one',
          `
You tell the one about the time when you were lost and did not call out, because then everybody would have known. You have never told it before.

The child thinks it over with great severity. “That is not finished. But it is true. You may go.”
`,
        ],
        invent: [
          'Make one up',
          `
There is a fox in it, and a moon that can be folded. Halfway through, the child puts up a hand. “The fox would not do that.” You are made to go back and do the fox again.

By the end three more people have stopped to listen, and one of them is {person}.
`,
        ],
        refuse: [
          'Say that debts cannot be handed on',
          `
“That is what {person} said about you,” says the child, and writes something into a very small book. You see your name. You see that it has a page to itself.
`,
        ],
      },
      otherwise:
        'In the end the child gives you up and takes a post beside {person} instead, arms folded, patient as a bailiff.',
    },
    lie: {
      title: 'Everything Is Fine',
      text: `
{person} tells you that everything is fine. It is said in the right tone and at the right speed, with a smile at the end like a stamp on a letter.

You have known {person} just long enough to see that it is not true, and just briefly enough that nobody would blame you for missing it.
`,
      choices: {
        notice: [
          'Say that you noticed',
          `
The smile stays where it is for a moment, with nobody behind it. “Most people take it,” says {person}. “It is a good one. I have been using it for years.”

And then, a little at a time and mostly to the floor, comes the rest.
`,
        ],
        stay: [
          'Let it stand, and stay a while',
          `
You do not ask. You sit down, talk about nothing, and do not go. After some time {person} says, “You are still here.”

“Yes.”

“Good.” Nothing has been explained, and something has been settled.
`,
        ],
        too: [
          'Say that you are fine too',
          `
“Good,” says {person}. “Good,” you say. You both look at the same piece of empty air. Then one of you begins to laugh, and it is a good while before either can say what about.
`,
        ],
      },
      otherwise:
        'Later you hear {person} tell somebody else that everything is fine. It is better the second time.',
    },
    lights: {
      title: 'One Breath of Dark',
      text: `
For as long as it takes to breathe in, every light is out.

When they come back nothing has changed, apart from the small things. {person} is standing on your other side. Your left pocket is heavier. And somebody has drawn an arrow on the ground, in chalk.
`,
      choices: {
        pocket: [
          'See what is in your pocket',
          `
A key, of the plain kind, worn thin by somebody else’s thumb. It fits nothing that you own. You try it on the air, feeling foolish, and for one moment the air seems to consider it.
`,
        ],
        arrow: [
          'Follow the arrow',
          `
It points to a second arrow, and that to a third. Whoever drew them was in good spirits: the fifth one wears a hat. The last points straight up.

You look up. There is nothing there. You have never looked at nothing so carefully, and you are still at it when {person} comes to fetch you.
`,
        ],
        ask: [
          'Ask {person} who that was',
          `
“Who was what?” says {person}. There is chalk on {person}’s sleeve. You decide that you can be told another day, and brush it off without a word.
`,
        ],
      },
      otherwise:
        'By the time you look again somebody has wiped the arrow away. Not very well. It still points.',
    },
    meal: {
      title: 'Enough for Two',
      text: `
{person} has something to eat and divides it into two parts that are not quite the same, looks at them, and pushes the larger one over to you.

“I had some before,” says {person}, who has not been out of your sight all day.
`,
      choices: {
        swap: [
          'Swap the portions',
          `
“Do not be noble,” says {person}.

“Do not be right,” you say, which makes no sense and wins the argument. You eat. It is too hot and too salty, and later you will remember it as the best thing that happened that week.
`,
        ],
        recipe: [
          'Eat, and ask who taught {person} to cook',
          `
It is a long story with a grandmother in it, a flood, and a single onion. You do not believe the onion. {person} swears to the onion. By the end you have eaten everything, including the part that you had meant to leave.
`,
        ],
        halve: [
          'Cut the difference in two',
          `
And then that difference, and the next, until {person} holds a crumb up to the light and asks whether you would call this fair. It is agreed that you would not. The crumb is left for whoever comes next.
`,
        ],
      },
      otherwise:
        'In the end both portions get cold, and you eat them standing, side by side, without talking.',
    },
    offer: {
      title: 'What You Came For',
      text: `
“I hear that you are looking for something,” says a person whom you have never seen before. Good coat, no hurry. “I have it here. You could take it and go, today, and never think of any of this again.”

A hand closes around something small. “That is the price, by the way. The never thinking.”
`,
      choices: {
        see: [
          'Ask to see it first',
          `
The hand opens for no longer than a second. It is the right thing. That is what frightens you: how well they know.

When you look up, the coat is already some way off, and you have still not said yes.
`,
        ],
        refuse: [
          'Say that you would rather find it yourself',
          `
“They all say that,” says the stranger, not unkindly. “Some of them do.”

{person} has watched it from a distance and asks what they wanted. “To save me time,” you say.
`,
        ],
        half: [
          'Offer to forget one half',
          `
The stranger laughs. It is a nice laugh, a little out of practice. “Which?”

You open your mouth and find that you cannot spare either. Not even the bad one: it holds up the rest. “I thought so,” says the stranger, and tips a hat that is not there.
`,
        ],
      },
      otherwise:
        'The stranger waits exactly as long as is polite and then goes to make somebody else the same offer.',
    },
    tune: {
      title: 'A Tune with a Limp',
      text: `
Someone is humming. It is a tune with a limp: in every second line a note is missing. You know it. You know it because that note went missing in your own family, where nobody could ever reach it.

You turn round. It is {person}.
`,
      choices: {
        join: [
          'Hum the missing note',
          `
You cannot reach it either. But two people who miss the same note at the same time are very nearly a harmony. {person} stops, stares, and begins again from the top, more slowly, so that you can both get it wrong properly.
`,
        ],
        ask: [
          'Ask where {person} learned it',
          `
“From somebody I travelled with. Three days. They hummed when they thought that I was asleep.” {person} describes a scar, and a way of folding sleeves.

You know those sleeves. You decide to sit down for the rest of it.
`,
        ],
        listen: [
          'Say nothing and listen to the end',
          `
It ends where it always ended, one line too early, as if somebody had come in. You had thought that this was part of the tune.

“Funny,” says {person}, to nobody. “I never found out what comes after that.”
`,
        ],
      },
      otherwise:
        'For the rest of the day you have the tune in your ear, limp and all, and so has everyone you pass.',
    },
    farewell: {
      title: 'Good Night',
      text: `
{person} says good night. That is all. But it is said with your whole name, and with one look back at the things that are staying here; and in all the time that you have known each other, {person} has never once troubled to say good night.
`,
      choices: {
        where: [
          'Ask where {person} is going',
          `
“Nowhere. Out. Somewhere I should have gone a long time ago.” A pause. “You were not supposed to notice.”

You were not supposed to be told good night, either. {person} sits down again, on the very edge, like somebody who may still leave. But sits.
`,
        ],
        along: [
          'Go along',
          `
You ask nothing for the first hour, and nothing for the second. In the end it is not far: a door, a name beside it, a bell that {person} does not ring. You stand there together for a while.

“Right,” says {person}. “Now I have been.” And you go back.
`,
        ],
        lend: [
          'Lend {person} something, to be brought back',
          `
It is the first thing that you find in your pocket. “Only lent,” you say. {person} looks at it, and at you, and closes a hand around it.

Before morning it lies beside your head again, with a note: “Brought back.”
`,
        ],
      },
      otherwise:
        'In the morning {person} is there as always and says nothing about it, and neither do you. But there is fresh dust on both boots.',
    },
  },
  asides: [
    [
      'say',
      '{person} takes the words, turns them over, and looks for the price on the back. “You mean that,” {person} says at last. It is not a question, so you need not answer.',
    ],
    [
      'say',
      'There follows the kind of silence that has furniture in it. “Ask me that again when nobody is listening,” says {person}, with a glance at a spot where, as far as you can see, nobody is.',
    ],
    [
      'say',
      '“I was hoping that somebody would say that,” says {person}. “I was hoping that it would not be you.”',
    ],
    [
      'say',
      'It comes out louder than you meant. Two people who have nothing to do with it turn round, and one of them nods, as if you had spoken for him too.',
    ],
    [
      'say',
      '{person} begins an answer, drops it, and picks up a shorter one. “Later.” From {person} that is practically a promise.',
    ],
    [
      'look',
      'At first there is only what everybody sees. Then your eye gets bored and starts to work: a scratch that is newer than the others, a place that is a little too clean. Someone was here before you and took care that you should not know it.',
    ],
    [
      'look',
      'The longer you look, the less it wants to be looked at. You have met people like that. You wait, and in the end it tells you one thing to be rid of you: it has been moved, not long ago, by somebody left-handed.',
    ],
    [
      'look',
      '“You will wear it out,” says {person}, who has plainly been looking at the same thing for days.',
    ],
    [
      'look',
      'You learn three things. Two of them you knew. The third you put away for later, because it concerns {person}.',
    ],
    [
      'go',
      'It is further than it looks; most things are. Halfway there you notice that you have fallen into step with somebody who is not there, and it takes some effort to walk like yourself again.',
    ],
    [
      'go',
      'You get there sooner than you were ready for. {person} has come along, without being asked and without mentioning it.',
    ],
    [
      'go',
      'When one leaves a place there is always a moment in which it seems to hold its breath. This time you turn round quickly. Nothing. But it was a very hasty sort of nothing.',
    ],
    [
      'take',
      'It fits your hand as if it had been waiting for one. You had expected more resistance, and now you stand there with too much strength left over.',
    ],
    [
      'take',
      'It takes two attempts. After the first, {person} is about to say something. After the second, {person} is not.',
    ],
    ['take', 'Nothing breaks. Only now do you notice how sure you were that something would.'],
    [
      'fight',
      'It is over quickly, and it is not clear who has won. Your knuckles have an opinion. {person} looks at them, then at you, and hands you a cloth without a word.',
    ],
    [
      'fight',
      'You have more anger than the matter deserves; it was made for something else and has been in storage. When it is gone you feel lighter and a little foolish, and {person} is kind enough to look elsewhere.',
    ],
    [
      'care',
      '{person} is not used to it. You can see it being searched for a hook. There is none. “Oh,” says {person}, and then, much too late, “Thank you,” like a phrase learned for a journey that was cancelled.',
    ],
    [
      'care',
      'It is a small thing. It will be remembered long after the large ones, though neither of you knows that yet.',
    ],
    [
      'care',
      'For a moment nobody needs anything. {person} looks around, as if to see who is responsible.',
    ],
    [
      'wait',
      'Nothing happens, thoroughly. You begin to hear what is always there: somebody’s breath, a drip, your own blood going about its business. Then one of the sounds stops.',
    ],
    [
      'wait',
      'Time passes the way a cat does, as though it had somewhere to be. {person} sits down beside you and waits as well, for something else.',
    ],
    [
      'wait',
      'You let it go by. Not everything that can be done has to be done by you. It is an unfamiliar idea, and you try it on in several places.',
    ],
    [
      'do',
      'It works, more or less. Somewhere something clicks that has not clicked for a long time. {person} hears it too, and says nothing, in a marked manner.',
    ],
    [
      'do',
      'You cannot say afterwards whether it helped. But the air is different, like a room in which somebody has opened a drawer.',
    ],
    [
      'do',
      '“I should have done that differently,” says {person}. And, after a moment’s thought: “I should have done it badly.”',
    ],
    ['', 'Not far away someone laughs: one short laugh, put back at once where it came from.'],
    [
      '',
      '{person} is turning something over between two fingers, again and again, and puts it away when you look.',
    ],
    [
      '',
      'A smell goes by, of rain or iron or somebody’s kitchen, and takes you along for the length of a breath. When you are back nobody has missed you.',
    ],
    [
      '',
      'It is later than you thought. The light has gone round to the other side of things and shows you what they look like from there.',
    ],
    [
      '',
      '“By the way,” says {person}, and then nothing follows. Whatever was by the way has gone on without you.',
    ],
    [
      '',
      'You have the feeling that you have forgotten something. Nothing important. Something that somebody else thought important, and gave you to keep.',
    ],
    [
      '',
      'There is a draught. It comes from where there is no opening, and it is quite regular: in, and out.',
    ],
    ['', 'What you were about to do is still there. It has waited, and it is not offended.'],
    [
      '',
      'Two people pass with something long and wrapped between them. They greet you by name. You have never seen them before.',
    ],
    [
      '',
      '{person} says your name, softly, as one tries a door to see whether it is locked. Then: “Never mind.”',
    ],
    [
      '',
      'A door that stood open is closed now, very softly, by somebody who had hoped that you would say something more.',
    ],
    [
      '',
      '{person} has begun to tell you something three times today. This time it gets as far as “You know …” before somebody calls, and then it is the wrong moment again for hours.',
    ],
    [
      '',
      'On your sleeve there is a hair that is not yours, and on {person}’s sleeve there is one that is. Neither of you mentions it.',
    ],
    [
      '',
      'You count the people here, and then you count them again. The second time it comes out right, and that bothers you more than the first.',
    ],
    [
      '',
      'Out of sight an old quarrel is going on. You cannot make out a word, but you know the tune: now comes the part about the money.',
    ],
    [
      '',
      'Somebody has put down something hot to drink beside you. When you look up to say thank you there is only {person}, who is reading with great concentration, upside down.',
    ],
    ['', 'For a moment everything makes the same sound. Then each thing remembers its own.'],
    [
      '',
      'There is a mark on the ground where something heavy has stood for many years. The thing has long been gone. People still walk around it.',
    ],
    [
      '',
      '{person} yawns, and so do you, and across the way a perfect stranger yawns, and on it goes, out of sight. Tomorrow, perhaps, it will come back to you from the other side.',
    ],
    [
      '',
      'You find a coin. It is not worth much. It has been bent a little, by somebody who was waiting.',
    ],
    ['', 'The quiet has changed its colour. {person} has noticed it too and turns up a collar.'],
    [
      '',
      'Somebody asks you the way, and you explain it. Only when they have gone does it strike you that you have never been there. It was a good explanation.',
    ],
  ],
  errands: [
    [
      'A letter for nobody',
      'Take a letter to an address that no longer exists, and see who opens.',
    ],
    [
      'Something borrowed',
      'Give back what {person} borrowed so long ago that it would be awkward in person.',
    ],
    ['A pair of eyes', '{person} says that nothing is the matter. Stay near until it is true.'],
    [
      'One question',
      'Ask an old acquaintance of {person}’s whether it was a yes, back then. Do not say who is asking.',
    ],
    [
      'A place in the queue',
      'Stand in a queue for {person}. Nobody knows what it is for. It has been moving since yesterday.',
    ],
    [
      'Lost, one evening',
      'Find out where {person} was on a certain evening. {person} would like to know, too.',
    ],
  ],
};
