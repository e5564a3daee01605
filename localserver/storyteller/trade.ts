/*
 * Buys, sells and discards for the player and returns the paragraphs that tell of it. Each action
 * looks up what the request names in the game's own state and settings; if something is lacking,
 * it returns a refusal before any change is made. Otherwise it changes the inventory, and in a
 * trade the money too, through the shared change functions. Prices are worked out here, and the
 * request supplies only ids and a quantity.
 */
import type { ShopConfig } from '../../src/model/playerConfig';
import type { InventoryItem } from '../../src/model/playState';
import {
  normalizeCurrencyVarId,
  resolveCurrencyLabel,
  resolveShopItemPrice,
} from '../../src/model/shopPrices';
import { clamp, finiteNumber, firstText, numberFrom } from '../../src/model/unknown';
import { changeItem, changeVariable } from './changes';
import { type Game } from './game';

/** The price is the shop's, whatever the app has sent. */
export function buy(game: Game, { shop_id, item_id }: Record<string, string>): string[] {
  const { t, slices } = game;
  const shop = shopOf(game, shop_id);
  // The current listing comes first, so its entry wins over one with the same id among the shop's
  // regular items. Goods made from hints are found only in the listing.
  const goods = [
    ...(slices.player_ui.shop_listings?.[shop?.id ?? ''] ?? []),
    ...(shop?.items ?? []),
  ];
  const item = goods.find(({ id }) => id === item_id);
  if (!shop || !item) {
    return [
      t(
        '架子上空出一块，灰里留着个印子。你要的东西刚刚卖掉，或者从来就没有过。',
        'There is a gap on the shelf, and the shape of something in the dust. What you wanted has just been sold, or was never there.',
      ),
    ];
  }
  const currency = normalizeCurrencyVarId(shop.currency_id);
  const price = resolveShopItemPrice(item, currency);
  // A missing variable counts as an empty purse. Having exactly the price is enough.
  const purse = numberFrom(slices.player_ui.player_vars?.[currency]) ?? 0;
  const seller = merchantOf(game, shop);
  const label = resolveCurrencyLabel(currency, game.config, slices.player_ui);
  if (purse < price) {
    return [
      t(
        `你把钱数了两遍，第二遍也没有变多。${item.name}要 ${price} ${label}。${seller}把它收回去，放在一个你够不着、但看得见的地方。`,
        `You count your money twice, and it is no more the second time. The price is ${price} ${label}. ${seller} takes it back and puts it where you cannot reach it but can see it.`,
      ),
    ];
  }
  // Reached only after the purse has been compared with the price, so the payment cannot exceed
  // what the player has.
  changeVariable(game, currency, -price);
  const { id, name, description } = item;
  // The piece keeps what was paid for it and in which currency, in the fields that unitPrice
  // reads.
  const bought = { reference_currency_id: currency, reference_unit_price: price };
  changeItem(game, { id, name, known_use: description, ...bought }, 1);
  return [
    t(
      `${seller}先看了看钱，再看了看你，才松手。${name}归你了。${description ?? ''}`,
      `${seller} looks at the money first, then at you, and only then lets go. ${name}: yours now. ${description ?? ''}`,
    ).trim(),
  ];
}

export function sell(game: Game, { shop_id, item_id, quantity }: Record<string, string>): string[] {
  const { t } = game;
  const shop = shopOf(game, shop_id);
  const item = heldItem(game, item_id);
  const price = shop && item ? unitPrice(shop, item) : undefined;
  if (!shop || !item || price === undefined) {
    return [
      t(
        '对方把东西翻来覆去看了看，又轻轻推了回来。「这个，我收不了。」',
        'It is turned this way and that, and then pushed gently back to you. “Not that. Not here.”',
      ),
    ];
  }
  // The same limited count is used for goods and money: asking to sell 10 of a stack of 3 at a
  // price of 4 removes 3 and pays 12.
  const sold = countOf(item, quantity);
  changeItem(game, item, -sold);
  changeVariable(game, normalizeCurrencyVarId(shop.currency_id), price * sold);
  const seller = merchantOf(game, shop);
  return [
    t(
      `${seller}拿起${item.name}，对着光照了照，说了个数。你还了个价，${seller}叹了口气，付的还是头一个数。你们俩都觉得自己占了便宜。`,
      `${seller} holds it up to the light and names a sum. You name another. There is a sigh, and then you are paid the first one. Both of you think that you have done well out of it.`,
    ),
  ];
}

export function discard(game: Game, { item_id, quantity }: Record<string, string>): string[] {
  const item = heldItem(game, item_id);
  if (!item) return [nothingThere(game)];
  changeItem(game, item, -countOf(item, quantity));
  return [
    game.t(
      `你放下了${item.name}，走出几步，又回头看了一眼。它已经不像是你的了。`,
      `You put it down and walk away. After a few steps you look back. ${item.name}: it no longer looks like something of yours.`,
    ),
  ];
}

/** Words for a thing that the player wanted to use and does not have. */
export const nothingThere = ({ t }: Game): string =>
  t(
    '你伸手去拿，口袋里却没有。你把每个口袋都摸了一遍，连缝死的那个也没放过。',
    'You reach for it, and it is not there. You go through all your pockets, even the one that has been sewn up for years.',
  );

export const heldItem = (game: Game, id: string | undefined): InventoryItem | undefined =>
  game.slices.player_ui.inventory?.find((item) => item.id === id);

/**
 * The count is whole and runs from 1 to what is held; an item without a quantity is a single
 * piece. An unreadable amount, zero and a negative one all become 1, so a sale cannot add goods or
 * take money.
 */
export const countOf = ({ quantity = 1 }: InventoryItem, wanted: string | undefined): number =>
  clamp(Math.floor(numberFrom(wanted) ?? 1), 1, quantity);

const shopOf = ({ config }: Game, id: string | undefined): ShopConfig | undefined =>
  config.shops?.shops?.find((shop) => shop.id === id);

const merchantOf = ({ t }: Game, shop: ShopConfig): string =>
  firstText(shop.merchant_name, t('掌柜', 'The shopkeeper'));

/** What a shop pays for one piece; nothing when it does not take such things. */
function unitPrice(shop: ShopConfig, item: InventoryItem): number | undefined {
  // The price noted on the item is tried first, then the flat price for its category. Undefined
  // means that the shop refuses, which sell answers without changing anything.
  const { enabled, accepted_category_ids, rate_percent, unpriced_unit_prices } = shop.buyback ?? {};
  const { category = '', sellable, reference_unit_price, reference_currency_id } = item;
  if (!enabled || !sellable || !accepted_category_ids?.includes(category)) return undefined;
  const price = finiteNumber(reference_unit_price);
  // A price in another currency cannot be compared, so such an item falls through to the flat
  // price.
  if (price !== undefined && price >= 0 && reference_currency_id === shop.currency_id) {
    // A rate that is unset or 0 becomes 50 percent. A price of 7 then pays 3, and a price of 1
    // would round down to 0 but is raised to 1.
    return Math.max(1, Math.floor((price * (rate_percent || 50)) / 100));
  }
  // A category without a flat price counts as 0 and is refused.
  const flat = unpriced_unit_prices?.[category] ?? 0;
  return flat > 0 ? Math.floor(flat) : undefined;
}
