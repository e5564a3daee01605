import { leaveOpen, untoldEnd } from './asides';
import { careForPerson, giveItem } from './gestures';
import type { Game } from './game';
import { after, openScene, tellEpisode, type Told } from './scenes';
import { buy, discard, sell } from './trade';
import { finishQuest, skipTime, travel } from './undertakings';

/** What an action has done, in a few sentences. */
export type Act = (game: Game, fields: Record<string, string>) => string[];

const ACTS: Record<string, Act> = {
  前往: travel,
  任务: finishQuest,
  购买: buy,
  出售: sell,
  赠送物品: giveItem,
  丢弃: discard,
  羁绊互动: careForPerson,
  跳时间: skipTime,
};

/** Plays an action that the app sent in machine form: a whole turn, briefly told. */
export function tellAction(game: Game, input: string): Told | undefined {
  const [, tag = '', fields = ''] = /^\[(.+?)\]\s+(.*)$/s.exec(input) ?? [];
  const act = ACTS[tag];
  if (act === skipTime && openScene(game).isEpisode) {
    // No small scene waits for days.
    const past = [untoldEnd(game), ...act(game, readFields(fields))];
    return after(past.filter(Boolean), tellEpisode(game));
  }
  return act && leaveOpen(game, act(game, readFields(fields)));
}

/** Ids and intents of travel and quests come as they are, blanks included; the rest is encoded. */
function readFields(text: string): Record<string, string> {
  const plain = /^(pin_id|quest_id)=(.*?)(?:\sintent=(.*))?$/s.exec(text);
  if (plain) return { [plain[1]!]: plain[2]!.trim(), intent: plain[3] ?? '' };
  return Object.fromEntries(
    text.split(/\s+/).map((pair) => {
      const [key = '', value = ''] = pair.split('=');
      return [key, decoded(value)];
    }),
  );
}

function decoded(value: string): string {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}
