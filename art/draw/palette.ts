import type { Colour } from './colour';

export const COLOUR = {
  ink: '#101524',
  night: '#151c33',
  navy: '#1e2948',
  slate: '#34426b',
  mist: '#8fa2cf',
  bronze: '#b5803f',
  bronzeDark: '#5a3a1c',
  gold: '#cbb362',
  goldLight: '#fbeb9f',
  parchment: '#f4e3bd',
  parchmentLight: '#fdf4dc',
  parchmentDark: '#d9b983',
  textDark: '#fffdf5',
  textBrown: '#6c3a2a',
  textBrown2: '#614725',
  good: '#5dd035',
  goodDark: '#008409',
  bad: '#f43d29',
  badDark: '#e01b06',
  info: '#15539e',
  infoLight: '#3790e3',
  violet: '#a473f6',
  orange: '#ec8811',
} as const;

/** Indexed by the quality of an item or hero, 0 to 7. */
export const QUALITY: readonly Colour[] = [
  '#98a2b4',
  '#4fb043',
  '#3a88ee',
  '#9a58ee',
  '#f28b1d',
  '#e63b36',
  '#ffd24a',
  '#6fe3e0',
];
/** Gradient colours of the highest quality. */
export const AURORA: readonly Colour[] = ['#d8fff6', '#62e0dc', '#7d9dff', '#d48aff', '#ffc27a'];

export interface Camp {
  name: string;
  colour: Colour;
  glyph: string;
}
/** Indexed by camp number. 0 stands for "no camp". */
export const CAMPS: readonly Camp[] = [
  { name: 'None', colour: '#7286b4', glyph: 'plain-circle' },
  { name: 'Ember', colour: '#e4502f', glyph: 'flame' },
  { name: 'Tide', colour: '#2f86e8', glyph: 'water-drop' },
  { name: 'Grove', colour: '#4aa83a', glyph: 'oak-leaf' },
  { name: 'Dawn', colour: '#f0b12c', glyph: 'sun' },
  { name: 'Dusk', colour: '#8a4be0', glyph: 'evil-moon' },
  { name: 'Quill', colour: '#7286b4', glyph: 'feather' },
];
/** Glyph names, indexed by job number: warrior, guard, ranger, mage, support. */
export const JOB_GLYPHS: readonly string[] = [
  '',
  'crossed-swords',
  'checked-shield',
  'high-shot',
  'wizard-staff',
  'candle-flame',
];
export const JOB_COLOUR = '#44548c';
