/** Where the hosted sign-in page sends the browser when it has finished: back into the app. */
export const signInRedirect = 'sorbix://auth/callback';
