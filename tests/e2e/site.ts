/** Where the game stands that these tests play: for pages and shells, and packed for mini-game hosts. */
export const SITE = '.cache/e2e/site';
export const PACKAGES = '.cache/e2e/packages';
