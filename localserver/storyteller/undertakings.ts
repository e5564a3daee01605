/*
 * Carries out three things a player can do between scenes: going to a place on the map, finishing
 * an accepted quest and letting time pass. The functions change the shared `game` through the
 * helpers in `changes`, then return the paragraphs that tell of it, worded by `game.t`. Their
 * fields come as text and may be missing or wrong, so a place or quest that does not fit gets a
 * paragraph of its own and leaves the game as it was. Changes come before the telling, since the
 * text names what was really given.
 */
import type { MapPin } from '../../src/model/playerConfig';
import type { Quest } from '../../src/model/playState';
import { resolveCurrencyLabel } from '../../src/model/shopPrices';
import { entityIds } from '../../src/model/rosterRules';
import { firstText, numberFrom } from '../../src/model/unknown';
import { changeItem, changeVariable, moveTo, passTime } from './changes';
import { peopleAround, type Game } from './game';
import { retell } from './retell';
import { openScene } from './scenes';
import { HOURS_OF_DAY } from './storyTime';

/**
 * An unknown pin and a locked one end the same way: the player turns back, and neither place nor
 * hour changes.
 */
export function travel(game: Game, { pin_id = '', intent = '' }: Record<string, string>): string[] {
  const { t, config, slices } = game;
  // World pins stand before those of the save, and `find` takes the first match, so a world pin
  // wins when both use one id.
  const pins: MapPin[] = [
    ...(config.world_maps?.maps ?? []).flatMap((map) => map.pins ?? []),
    ...(slices.player_ui.map_pins ?? []),
  ];
  const pin = pins.find(({ id }) => id === pin_id);
  const state = slices.player_ui.map_pin_states?.[pin_id];
  // The lock kept in the save goes before the pin's default: `locked: false` there opens a pin
  // whose `default_locked` is true. The default counts only when the save has no word on it.
  if (!pin || (state?.locked ?? pin.default_locked)) {
    const reason = firstText(state?.locked_reason, pin?.locked_hint);
    return [
      t(
        `你走到半路，又走了回来。还去不了。${reason}`,
        `You get halfway, and then you are on your way back. Not yet. ${reason}`,
      ).trim(),
    ];
  }
  moveTo(game, pin.label ?? '', pin.label, pin.id);
  // Whom one leaves behind does not stand there too. An episode follows the player.
  if (!openScene(game).isEpisode) {
    // Asked after the move, so this looks at people around the new place. At most one who is free
    // to be anywhere is kept, and with none the list becomes empty.
    const free = peopleAround(game).filter(({ presence_mode }) => presence_mode === 'free');
    game.memory.people = free.slice(0, 1).flatMap(entityIds);
  }
  // A journey takes one step of the day. From index 1 it goes to index 2 on the same day; from the
  // last index `later` equals the length, so a day passes and the first hour comes. An hour not in
  // the list gives -1 + 1 = 0, the first hour of the same day.
  const later = HOURS_OF_DAY.indexOf(game.memory.hour) + 1;
  if (later < HOURS_OF_DAY.length) passTime(game, 0, HOURS_OF_DAY[later]!);
  else passTime(game, 1, HOURS_OF_DAY[0]);
  const arrival = t(
    `你动身去${pin.label}。${pin.blurb ?? ''}今天也还是那个样子，只是多了一个你。`,
    `You set out. ${pin.label}: ${pin.blurb ?? 'you know the way.'} It is as it always is, apart from you.`,
  );
  return intent === '' ? [arrival] : [arrival, retell(intent, game.locale).text];
}

/** Brings an accepted quest to its end. */
export function finishQuest(game: Game, { quest_id }: Record<string, string>): string[] {
  const { t, slices } = game;
  const quest = slices.player_ui.quests?.find(({ id }) => id === quest_id);
  // A missing quest fails this test too. Since a finished quest is no longer `accepted`, asking
  // for it again pays nothing.
  if (quest?.status !== 'accepted') {
    return [
      t(
        '你照着条子找过去，却没有人在等。也许是来早了，也许是别人已经办完了。',
        'You go where the slip of paper says, and nobody is waiting. Perhaps you are early. Perhaps somebody else has seen to it.',
      ),
    ];
  }
  const reward_granted = reward(game, quest);
  // Matched by identity and not by id, so if two quests share an id, only the one found and paid
  // above is completed.
  slices.player_ui.quests = slices.player_ui.quests?.map((known) =>
    known === quest ? { ...quest, status: 'completed', reward_granted } : known,
  );
  const giver = firstText(quest.giver, t('托你办事的人', 'Whoever asked for it'));
  return [
    t(
      `「${quest.title}」，条子上是这么写的。${quest.summary ?? ''}写着容易，真办起来，花了大半天，中间有两回你差点掉头回去。`,
      `“${quest.title}”, it says on the slip. ${quest.summary ?? ''} That is quickly written. It takes you the better part of a day, and twice you very nearly turn back.`,
    ),
    t(
      `${giver}听你说完，点了点头，把说好的交到你手里：${reward_granted}。`,
      `${giver} hears you out, nods, and hands over what was agreed: ${reward_granted}.`,
    ),
  ];
}

/**
 * Hands out the listed rewards and returns their wording, which `finishQuest` both stores and
 * tells. 30 of a currency labelled Coins and one Rope give “30 Coins, Rope ×1”.
 */
function reward(game: Game, { rewards, ...quest }: Quest): string {
  const given: string[] = [];
  for (const { id = '', amount = 0 } of rewards?.currencies ?? []) {
    changeVariable(game, id, amount);
    given.push(`${amount} ${resolveCurrencyLabel(id, game.config, game.slices.player_ui)}`);
  }
  for (const { id, name, quantity = 1 } of rewards?.items ?? []) {
    changeItem(game, { id, name }, quantity);
    given.push(`${name} ×${quantity}`);
  }
  // The quest's own wording is used only when nothing was listed; it changes no balance and no
  // inventory.
  const told = firstText(quest.reward_hint, quest.reward_text, quest.reward);
  return given.join(game.t('，', ', ')) || told || game.t('一声谢谢', 'a word of thanks');
}

export function skipTime(game: Game, fields: Record<string, string>): string[] {
  const { t, config } = game;
  const { days_per_month = 30, months_per_year = 12 } = config.time_profile ?? {};
  // A stated `days_per_year` goes before the product of months and days, which is 12 × 30 = 360 by
  // default.
  const perYear = config.time_profile?.days_per_year ?? days_per_month * months_per_year;
  // Whole units only, and time never runs backwards: 2.7 counts as 2, and -3 or a missing field as
  // 0.
  const count = (key: string) => Math.max(0, Math.floor(numberFrom(fields[key]) ?? 0));
  const [days, months, years] = [count('days'), count('months'), count('years')];
  // All units go into one sum of days: 1 year, 2 months and 3 days make 3 + 60 + 360 = 423 by
  // default.
  passTime(game, days + months * days_per_month + years * perYear, 'morning');
  // The largest unit chooses the text and is the only one named; smaller ones have still been
  // counted in the sum above.
  if (years > 0) {
    return [
      t(
        `${years} 年过去了。有些名字换了人在用，有几扇门改了颜色。你的头发也有它自己的主意了。可你一回来，搁下的那件事还搁在原处，上面连灰都没有，好像这段日子，它是闭着眼睛等你的。`,
        `${passed(years, 'year')} Some names are worn by other people now, and a few doors have changed colour. Your hair has ideas of its own. But what you left lying is lying there still, without so much as dust on it, as if it had kept its eyes shut until you came.`,
      ),
    ];
  }
  if (months > 0) {
    return [
      t(
        `${months} 个月，说长不长。天气换了脾气，你换了双鞋。熟人见了你，话头都从中间接起，像是你只出去了一趟。`,
        `${passed(months, 'month')} The weather has changed its temper, and you have changed your shoes. People whom you know go on with their sentences in the middle, as if you had only left the room.`,
      ),
    ];
  }
  return [
    t(
      `${days} 天过去了。没出什么大事，都是些小事，一件一件都做了，做完也就忘了。早上醒来，你知道，今天不是那样的日子。`,
      `${passed(days, 'day')} Nothing much happens; small things want doing, and are done, and are forgotten. Then you wake up one morning and know that today is not going to be like that.`,
    ),
  ];
}

const passed = (count: number, unit: string): string =>
  count === 1 ? `A ${unit} goes by.` : `${count} ${unit}s go by.`;
