/** What the relics' art, screens and views agree on. */

/** A tier of grades fills the row of pips once. */
export const GRADES_IN_TIER = 10;

/** The skeleton of each camp's relic, and its one clip. */
export const RELIC_ANIMATIONS = ['SMZQ', 'SHZG', 'diyu', 'huangyuan', 'GM', 'anying'].map(name => `shengWu/${name}`);
export const RELIC_CLIP = 'newAnimation';
