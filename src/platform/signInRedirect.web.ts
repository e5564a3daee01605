/** The page itself: the server answers nothing under "/auth" but its own calls. */
export const signInRedirect = `${window.location.origin}/`;
