/** The builds that these tests play: the site for pages and shells, and the mini-game packages. */
export const SITE = '.cache/e2e/site';
export const PACKAGES = '.cache/e2e/packages';
