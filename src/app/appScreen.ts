/** The tabs, and the reader, which fills the screen without the tab bar. */
export type TabScreen = 'explore' | 'story' | 'profile';
export type AppScreen = TabScreen | 'reader';
