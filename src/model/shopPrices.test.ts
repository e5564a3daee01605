/*
 * Checks the way from a stored good and a currency reference to what the shop shows: the price as
 * a number, that number as text, and the name of the currency. Each step has its own table, and
 * the rows follow the order in which the sources are tried.
 */
import type { PlayerConfig, ShopItem } from './playerConfig';
import { formatShopItemPrice, resolveCurrencyLabel, resolveShopItemPrice } from './shopPrices';

describe('a good costs', () => {
  // Null is no price and the text "8" is one. Asking for silver therefore falls to the first valid
  // amount, gold at 3.
  const byCurrency = { silver: null, gold: 3, jade: '8' };
  // Price, cost and unit price are tried in this order. A blank price converts to 0, which is
  // valid, so the cost of 5 is never reached; -1 is invalid and lets the cost of 12 through.
  const cases: [string, Partial<ShopItem> | null, unknown, number][] = [
    ['its price', { price: 2.5, cost: 9 }, 'gold', 2.5],
    ['its cost when the price is none', { price: -1, cost: '12' }, 'gold', 12],
    ['its unit price when nothing else is given', { price: 'dear', unit_price: 4 }, 'gold', 4],
    ['nothing for a blank price', { price: '', cost: 5 }, 'gold', 0],
    ['nothing without a price', {}, 'gold', 0],
    ['nothing when there is no good', null, 'gold', 0],
    ['its price in the currency of the shop', { price: byCurrency }, { jade: true }, 8],
    ['its first price in a currency it does not name', { price: byCurrency }, 'shells', 3],
    ['its first price where the one asked for is missing', { price: byCurrency }, 'silver', 3],
    ['its cost when no currency has a price', { price: { gold: -2 }, cost: 6 }, 'gold', 6],
  ];

  test.each(cases)('%s', (_, item, currency, price) => {
    expect(resolveShopItemPrice(item as ShopItem, currency)).toBe(price);
  });
});

test.each([
  [12, '12'],
  [0.5, '0.5'],
  [-1, '0'],
  [NaN, '0'],
])('the price %p reads %p', (price, text) => {
  expect(formatShopItemPrice(price)).toBe(text);
});

describe('a currency is named', () => {
  // The label of gold is blank, so its name has to come from the save.
  const config: PlayerConfig = {
    variable_schema: { vars: { jade: { label: ' 灵玉 ' }, gold: { label: ' ' } } },
  };
  const playerUi = {
    currencies: [
      { id: 'gold', label: '金币' },
      { id: 'jade', label: 'Jade' },
    ],
  };

  // A record names a currency only if it has exactly one key. With two keys, or with the number
  // 42, there is no id and the reference itself is turned into text.
  test.each([
    ['by its variable', ' jade ', '灵玉'],
    ['by its variable when the reference is a record', { jade: 1 }, '灵玉'],
    ['by the save when its variable has no name', 'gold', '金币'],
    ['by its id when nobody names it', 'shells', 'shells'],
    ['by a dash when there is none', null, '—'],
    ['by a dash when the reference is ambiguous', { jade: 1, gold: 1 }, '—'],
    ['by the reference itself when that is no id', 42, '42'],
  ])('%s', (_, currency, label) => {
    expect(resolveCurrencyLabel(currency, config, playerUi)).toBe(label);
  });
});
