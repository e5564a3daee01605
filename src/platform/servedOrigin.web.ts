/** The address that served the page also answers as the app's server. */
export const servedOrigin = (): string => window.location.origin;
