/** A copy without the keys that hold `undefined`: an absent field stays absent, keys keep their order. */
export const withoutMissing = <T extends object>(record: T): T =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined)) as T;
