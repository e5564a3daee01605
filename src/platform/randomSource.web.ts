/** Browsers bring a random source of their own. */
export function installRandomSource(): void {}
