import type { PlayerConfig, ShopItem } from './playerConfig';
import type { PlayerUiState } from './playState';
import {
  finiteNumber,
  firstText,
  isRecord,
  recordOf,
  recordsOf,
  type UnknownRecord,
} from './unknown';
import { displayPlayerText } from './variableText';

/** A currency is named by its variable's id, or by a record whose one key is that id. */
export function normalizeCurrencyVarId(currency: unknown): string {
  if (typeof currency === 'string') return currency.trim();
  const keys = Object.keys(recordOf(currency));
  return keys.length === 1 ? (keys[0] ?? '').trim() : '';
}

/** A good's price in a currency. A good that nobody has priced is free. */
export function resolveShopItemPrice(item: ShopItem | null | undefined, currency: unknown): number {
  const currencyId = normalizeCurrencyVarId(currency);
  for (const stored of [item?.price, item?.cost, item?.unit_price]) {
    const price = isRecord(stored) ? priceFromMap(stored, currencyId) : priceFrom(stored);
    if (price !== undefined) return price;
  }
  return 0;
}

export const formatShopItemPrice = (price: number): string =>
  Number.isFinite(price) && price >= 0 ? String(price) : '0';

export function resolveCurrencyLabel(
  currency: unknown,
  config?: PlayerConfig | null,
  playerUi?: PlayerUiState | null,
): string {
  const id = normalizeCurrencyVarId(currency);
  if (id === '') return displayPlayerText(currency, '—');
  const variable = config?.variable_schema?.vars?.[id];
  const balance = recordsOf(playerUi?.currencies).find((entry) => entry.id === id);
  return firstText(variable?.label, balance?.label, id);
}

/** Prices by currency: the wanted one, else the first that is a price at all. */
const priceFromMap = (prices: UnknownRecord, currencyId: string): number | undefined =>
  [prices[currencyId], ...Object.values(prices)]
    .map(priceFrom)
    .find((price) => price !== undefined);

/** A blank text is a price of 0; a missing or negative value is no price. */
function priceFrom(value: unknown): number | undefined {
  const price = finiteNumber(typeof value === 'string' ? Number(value) : value);
  return price !== undefined && price >= 0 ? price : undefined;
}
