/** Where the game stands that these tests play: for pages and shells, and packed for mini-game hosts. */
export const SITE = '.cache/roads/site';
export const PACKAGES = '.cache/roads/packages';
