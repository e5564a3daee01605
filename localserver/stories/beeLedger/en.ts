/*
 * Holds the English text of a novel as plain data: five finished chapters read in array order, and
 * three pools of shorter passages for chapters after them. Nothing is computed here, and the
 * type-only import is erased on compilation, so loading the module just builds one object. The
 * chapters carry a single plot that ends with the discovery of a hive full of undelivered letters.
 * The openings, scenes and endings all take that discovery as given, so they make sense only after
 * the fifth chapter. Each scene deals with one letter, while the openings and endings around it
 * never say which letter it was.
 */
import type { NovelTexts } from './novelTexts';

/**
 * One opening, one scene and one ending can be combined in 5 × 6 × 5 = 150 ways, so a new passage
 * must fit beside every passage of the other two pools and not rely on a particular neighbour.
 * Facts recur across entries and must be changed together: Pell's thirty-one years, the forty-one
 * villagers, the ledger growing from 211 to 230 entries. Prose starts at column zero because a
 * template literal keeps indentation; it also keeps the line break after the opening backtick and
 * the one before the closing backtick. Blank lines part the paragraphs. A backtick or a dollar
 * sign with a brace would need escaping.
 */
export const beeLedgerEn: NovelTexts = {
  chapters: [
    {
      title: 'The Names in the Honey',
      prose: `
That spring the hives woke before the people did.

Hazel had twelve of them on the terrace above the village, and each had a name. There was the Magistrate, who was slow and never wrong. There was Aunt Olive, who stung only relatives. The thirteenth stood a little apart, under the elder, and had neither a name nor bees. When people asked why she kept it, she said that it was not in the way.

On the last day of March she opened the seventh. The honey was darker than in other years, as if somebody had kept a night at the bottom of it. She put a little on her tongue and tasted buckwheat, and rain, and a flower that she did not know.

She stood there for some time with the comb in her hand. She was fifty-eight years old, and she knew every flower on that hill.

Indoors she opened the ledger and wrote down the date and the weight. It was a good ledger, with a green spine; the tax office had praised it. Then she put her hand behind the flour bin and took out the other one.

The other one had no lines. It had begun three winters ago, on a night when she could not sleep, with an entry of four words: “A lorry. No lights.” There were two hundred and eleven entries now. She did not know what they were good for. She wrote them down as other people lock a door.

“Somebody has planted something on the north slope,” she wrote. She thought about it, and added: “Blue, I believe.”

That evening the postman did not come. He was never late; people set their clocks by him and then complained about the clocks. At dusk Hazel walked down to the road. His bicycle was leaning against the milestone, locked, as it should be. The bag was on the carrier.

On the bell sat a bee. Hazel bent down. It was one of hers, from the seventh, and its legs were yellow to the knee. No. She put on her glasses.

Blue.
`,
    },
    {
      title: 'Undelivered',
      prose: `
There were eleven letters in the bag: ten for people in the village, and one for the thirteenth hive.

Hazel delivered the ten. It took her all morning, since at each door she was asked in, and at each table she was asked the same thing: whether Pell had said anything. Pell had been the postman for thirty-one years. He had never said anything. It was what people valued in him.

The eleventh she put on her kitchen table, and walked around it. “To the Thirteenth Hive,” it said. “The Terrace.” The hand was quick and upright, that of somebody used to writing on their feet. She held it up to the window. She put the kettle on, took it off again, and was ashamed of herself.

In the evening she carried the letter up to the terrace. She laid it on the roof of the hive and put a stone on it, the way one leaves a door ajar for a neighbour.

She did not sleep. “Ten to one: a lorry,” she wrote. “Twenty past: another. Quarter to three: feet.” It was a single pair, light and a little uneven. They came down along the wall and stopped where the elder was. Then they went away again.

In the morning the stone was there. The letter was not. Under the stone lay a coin, and a twist of newspaper with a thimbleful of seeds in it, small and grey.

Hazel looked at the coin for quite a while. It was exactly the price of a jar of honey. Every September she put what had not been sold on the ledge behind that hive, and every October it was gone. She had always thought that it was the children, and had never minded.

“Did you see anyone?” she asked the bees.

They circled her three times, because of the blue apron, and flew off towards the north slope.
`,
    },
    {
      title: 'A Line for Bees',
      prose: `
There is a way to find out where a bee goes. Hazel had it from her grandmother, who had it from a man who stole honey.

One takes a bee that is in a hurry. One dusts it with flour, until it looks like a miller, lets it fly, and looks at one’s watch. Then one waits for the miller to come back. Eleven minutes, with the wind behind it: a mile and a bit. One walks that far and begins again.

By noon Hazel had used up a cup of flour and was above the trees, where, as the village knew, there was nothing. The snow had only just gone. And across the slope, from the old quarry to the chapel without a roof, as straight as if somebody had ruled it, ran a strip of blue.

It was not a field. It was one pace wide and a mile long. It did not go up, and it did not go down. It followed the hill around, always at the same height, like the rim that is left in a bathtub.

“Scorpion weed,” said a voice. “It flowers in six weeks, and you can see it from an aeroplane. Mind your feet, please. You are standing on the water.”

In the door of the quarrymen’s hut sat Pell. His leg lay in front of him on a crate, between two slats from a beehive. Beside him stood a young woman with a measuring staff, muddy to the elbows, and Hazel knew her, as everyone did. Her picture had been in the paper in autumn, under the word “missing”.

“I slipped,” said Pell. “On the second delivery.” It was more than he had said in thirty-one years.

“Ines,” said the surveyor. “You make very good honey. I am sorry about September.” She pointed with the staff along the blue, past the chapel, all the way around to where, far below and very small, the chimneys of the village were smoking. “They sent me to measure how high it would come. Then they told me to forget it. So I planted it.”

Hazel looked down at her roof. She looked up at the flowers. There were forty metres of air in between, and a hawk was standing in it, roughly where one would have to imagine the fish.
`,
    },
    {
      title: 'The Man Who Wanted All of It',
      prose: `
He came on a Tuesday, in a car that had been washed for the purpose.

“All of it?” asked Hazel.

“The company is very fond of regional products,” said the man. He had small, even teeth, like a row of workers’ houses. He looked at the hives, and at the wall, and at the path that led up beside it. “And I am told that you keep books. We should like those as well. For the archive.”

Hazel made tea. She cut the bread so thin that he could have read the newspaper through it, as she did for guests whom she did not wish to detain. He told her about the new village on the plain. Every house was going to have a garage.

“We have no cars.”

“But you would have a garage.”

“And who says that I write things down?”

“Everybody speaks so highly of you,” said the man.

She went to the flour bin. She took her time. Then she came back with the ledger with the green spine, tied up with string, and gave it to him with both hands, as one parts with something that one is fond of. He weighed it, and smiled, and put an envelope on the table. It was as thick as the bread should have been.

She did not burn it. She was a countrywoman. She wrote: “From the company, for honey, in advance”, and the sum; and in the course of the week it turned into a lawyer in the county town and four sacks of seed.

That night, in an hotel on the plain, a man untied a piece of string. He learned that in nine years the Magistrate had never given less than forty pounds, and that Aunt Olive was moody in wet summers. He found a remark about swarming, and a recipe for ginger biscuits. They were the most honest accounts that he had ever held in his hands, and there was not one lorry in them.

Behind the flour bin there were two hundred and thirty entries by then. Hazel sharpened her pencil.

“Tuesday,” she wrote. “A car. Clean.”
`,
    },
    {
      title: 'Fire beyond the Hill',
      prose: `
It was the bees who noticed. At three in the morning the Magistrate began to roar.

The sky above the north slope had the colour of the honey from the seventh hive. Down along the wall came Ines, no longer troubling to be quiet, and behind her Pell on his bicycle, one leg stretched out stiffly, like an oar.

“They have set fire to the flowers,” said Ines. “All along. They have set fire to the line.”

Nobody in the village had ever been told about the line. It turned out that everybody knew. They had known since there was blue honey on the table. They stood on the terrace in coats and nightshirts, all forty-one of them, and watched a thin gold thread burning along the hill, from the quarry to the chapel, always at the same height. It went round behind the church. It went, if one followed it with a finger, straight through the mayor’s bedroom window.

“So that high,” said the mayor.

They had seen the plans, of course. The plans had hung in the town hall, with their dotted lines, and nobody had understood them. This they understood. Somebody had wanted to rub out a line, and had drawn it across the night in fire, for the old people, and the children, and a photographer from the plain who had come about the honey.

Then the wind turned.

One cannot move a hive by day: the bees come home, and there is no home. At night it can be done. They carried them in pairs, on ladders, on doors, on the bier from the church, with moss in the entrances. The mayor had the Magistrate, who hummed all the way. Hazel came last, with the thirteenth. It was empty; she was about to leave it in the road. Then it rattled.

She put it down, with the sparks flying over the wall, and for the first time in nine years she lifted the lid.

It was full to the brim. There were no bees in it. There were letters, in bundles, tied with waxed thread: thirty-one years of letters, all those that Pell had thought it better not to deliver.
`,
    },
  ],
  openings: [
    `
It rained for nine days, and on the tenth it had got used to it. The bees sat indoors and talked about their neighbours. In Hazel’s kitchen the letters hung on a line above the stove, between the mushrooms and the stockings, until one could read the names again.

“Just one a day,” said Pell. “One has to think of people’s hearts.”
`,
    `
The lawyer wrote that it would take a year. The company wrote that it had never heard of any flowers. Ines wrote nothing; she had gone up with the staff and four sacks of seed, and was planting the line again, two paces higher, to be on the safe side.

And every morning, after feeding the bees, Hazel put her hand into the thirteenth hive.
`,
    `
In June the lime trees came into flower, and for a week the whole village was slightly drunk. People left their doors open. They said good morning twice. It was, as Pell remarked, a good time for bad news, and an even better one for old news.

He had put on his cap for it, the one with the badge.
`,
    `
The first frost drew ferns on the windows and a moustache on the Magistrate’s roof. Hazel wrapped the hives in straw. While she was at it she wrapped up the thirteenth as well, and then stood before it with the end of the string in her hand, and had to laugh. There was more warmth in that one than in all the others.
`,
    `
A man from the newspaper came and wanted to know what the secret was. Hazel showed him how one lifts out a comb without crushing anybody. That was not what he meant. He stayed until evening all the same, and went home with one sting, two jars and no secret.

When he had gone she fetched the next letter.
`,
  ],
  scenes: [
    {
      title: 'To the Baker, from His Brother',
      prose: `
It was nineteen years old and had a thumbprint on it, in flour. “I know that it was the oven,” the brother had written, “and not you. I knew it then. I was only so angry that it could not be me.” There was no more than that, apart from an address on the coast.

The baker read it standing up, in front of the oven in question. He read it again. He asked Hazel whether there was such a thing as a train on a Thursday. Behind him, slowly, forty loaves turned from gold to brown, and from brown to black.

He sold them at the full price. The whole village bought one. Nobody said a word; at supper you could hear them chewing from one end of the street to the other.
`,
    },
    {
      title: 'An Invitation',
      prose: `
The schoolmistress was eighty-three, and took off the envelope like a glove. “The pleasure of your company,” it said, “at the dance in the barn, on Saturday.” Below that there was a name which she did not read aloud, and a date, and the date was twenty-eight years ago.

“He thought that I did not want to,” said the schoolmistress.

Pell turned his cap round and round. “He drank,” he said. “At the time. I thought …”

“Yes. You thought.” She looked at the calendar, a long and severe look, as if it had been whispering. Then she asked: “What day is it today?”

It was Saturday. They cleared out the barn by lantern light. He had been sober for twenty-six years and could still do only the one step; but he did it, as people later agreed, extremely well.
`,
    },
    {
      title: 'An Empty Envelope',
      prose: `
The widow Marr knew the hand before she had her glasses on. She had been angry with that hand for twenty years, because it had gone to sea without leaving a word.

There was nothing inside. She turned the envelope upside down. She looked into it as one looks into a well.

“He cannot have known what to write,” said Hazel at last.

“No,” said the widow Marr. “He never did.” She smoothed the envelope with the side of her hand. There was her name, in ink, and under it the street, and the village, and the county; and when he had run out of county he had gone on, in smaller and smaller letters: the hill, the wind from the west, the green door. It was the longest address that Pell had ever seen.

She hung it up in a frame. Visitors take it for a letter.
`,
    },
    {
      title: 'To Whoever Lives There Now',
      prose: `
The house to which it was addressed had fallen down in the winter of the big snow. Hazel and Pell stood in front of the place. There were nettles, a doorstep, and a cow.

“It says ‘to whoever lives there now’,” said Pell, who took such things seriously.

So they read it to the cow. “You will find that the third stair creaks,” wrote somebody who had moved away long ago. “Please leave it. That is how we always knew that everybody was home. In the summer the swallows come in through the kitchen. One gets used to having the window open. We were very happy there, and did not notice.”

The cow listened to the end. Then she lay down, quite slowly, with her back against what had been the stove. It was the only spot, as they found when they felt the ground there, that was warm.
`,
    },
    {
      title: 'A Bill for One Bell',
      prose: `
The mayor turned pale. The bell in the church tower had been delivered thirty years ago, by a foundry two valleys away; and, as now emerged, it had never been paid for. His father had been mayor then. With the interest it came to a bridge and half a school.

They went there, all three of them, on the cart, with eleven jars of honey. The foundry was a shed by now. In the shed was an old man, who put down his file when he heard where they came from.

“Does she still ring?” he asked.

“Every evening,” said the mayor. “A little flat.”

“That is the crack,” said the old man. “I always wanted to tell you about the crack.” He would not hear of the interest. But he came back with them on the cart, to listen, and at seven o’clock he stood in the square with his head on one side, like somebody who is being told that he has been forgiven.
`,
    },
    {
      title: 'For Pell',
      prose: `
It lay right at the bottom. Pell saw it, and reached for his cap, and wanted to go and see to his bicycle.

“That one is for you,” said Hazel.

“I know.” He had known for thirty-one years. It had been in the very first bag that he carried. “I did not like the look of it,” he said. “And then I thought, if one need not deliver that one …”

Nobody spoke. A bee came in, inspected the jam, and left. In the end he held out his hand, the way people had held out their hands to him all his life, palm up, a little too soon.

It was from the head post office. It said that he had passed his examination with distinction, and that they were offering him a post in the city, behind a counter, with a stove.

Pell read it through to the signature. Then he looked out of the window, at the hill, at the road with its nine bends and its three bad dogs.

“Thank God,” he said.
`,
    },
  ],
  endings: [
    `
In the second ledger Hazel wrote: “One delivered. None returned.” It was the first entry that had nothing to do with lorries. She looked at it for a while, and then she ruled a line under it, so that there would be room for more.
`,
    `
That night there was a lorry after all. It stopped below the terrace with its engine running. On the terrace forty-one people were sitting in the dark, with blankets and a pot of soup, since it was their turn; it was always everybody’s turn now. Somebody wished the driver a good evening. He turned round at the chapel, and one could tell by the gears that he was embarrassed.
`,
    `
When she shut the hive there was a bee sitting on the lid, a single one, and a second beside it. Scouts, thought Hazel. They walked along the edge and measured the entrance with their feelers, like people who are looking at a flat.

She moved the letters a little to one side.
`,
    `
“How many are there left?” asked Hazel. Pell put his arm into the hive up to the shoulder and felt around. He had the face of a vet.

“Enough,” he said.
`,
    `
Up on the north slope the first blue was showing. From below it looked as if somebody had begun to underline the sky.
`,
  ],
};
