/**
 * Where the app's server is when the build names none. On the phone that is a development build in
 * an emulator, which reaches the developer's machine by this address.
 */
export const servedOrigin = (): string => 'http://10.0.2.2:8080';
