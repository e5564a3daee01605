/**
 * What to tell the player about a failure: its own words if it has any (the server's, mostly), else
 * the screen's sentence about what could not be done.
 */
export const messageFromError = (error: unknown, fallback: string): string =>
  (error instanceof Error && error.message) || fallback;
