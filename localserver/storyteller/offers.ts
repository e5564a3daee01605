/*
 * Rotates the shelves of shops and posts errands as quests, both in player_ui. The page number
 * decides which goods and which errand come up, so no position has to be stored. A turn calls it
 * after its page is told, so quests that the page brought already count against the limit on open
 * ones.
 */
import type { ShopConfig, ShopItem } from '../../src/model/playerConfig';
import { slugId } from '../../src/model/slugId';
import { textOf } from '../../src/model/unknown';
import { seedFrom } from '../art/noise';
import { withNames } from './fragments';
import type { Game } from './game';

const GOODS_AT_ONCE = 4;
const ERRANDS_AT_ONCE = 2;
const ERRAND_PAY = 10;

/** Shelves and the quest board change with the turns, where a world's creator wants them to. */
export function refreshOffers(game: Game): void {
  for (const shop of game.config.shops?.shops ?? []) {
    if (shop.catalog_mode === 'turn_refresh' || shop.catalog_mode === 'writer') stock(game, shop);
  }
  if (Object.keys(game.config.quest_board ?? {}).length > 0) postErrand(game);
}

/** The shop's own goods, and what its creator has only hinted at, a few at a time. */
function stock({ slices: { player_ui }, page }: Game, shop: ShopConfig): void {
  // The price comes from the name alone, so a hinted article costs the same whenever it is listed
  // again.
  const hinted = textOf(shop.listing_hints)
    .split(/[,，、;；\n]/)
    .map((name) => name.trim())
    .filter((name) => name !== '')
    .map((name): ShopItem => ({ id: slugId(name), name, price: 3 + (seedFrom(name) % 20) }));
  const goods = [...(shop.items ?? []), ...hinted];
  // The shelf starts at a place that moves with the page and wraps round: of 6 goods, page 11
  // starts at index 5 and shows 5, 0, 1 and 2.
  const first = goods.length > GOODS_AT_ONCE ? page % goods.length : 0;
  const listing = [...goods.slice(first), ...goods.slice(0, first)].slice(0, GOODS_AT_ONCE);
  player_ui.shop_listings = { ...player_ui.shop_listings, [shop.id]: listing };
}

/** Somebody always needs something. */
function postErrand(game: Game): void {
  const { config, slices, story, page } = game;
  const quests = slices.player_ui.quests ?? [];
  const errands = story.texts.errands ?? [];
  const free = errands.filter(([title]) => !quests.some((quest) => quest.id === slugId(title)));
  const open = quests.filter(({ status }) => status === 'available');
  // With no errand left the remainder is NaN and the lookup gives undefined, which the next line
  // catches.
  const errand = free[page % free.length];
  if (!errand || open.length >= ERRANDS_AT_ONCE) return;
  const [title, summary] = errand;
  const [currency] = Object.entries(config.variable_schema?.vars ?? {}).find(
    ([, { group }]) => group === 'currency',
  ) ?? [''];
  const quest = {
    id: slugId(title),
    title,
    summary: withNames(summary, game),
    giver: withNames('{person}', game),
    status: 'available',
    rewards: currency ? { currencies: [{ id: currency, amount: ERRAND_PAY }] } : {},
  };
  slices.player_ui.quests = [...quests, quest];
}
