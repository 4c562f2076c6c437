import type { Ground } from './node';

/** Text colours by what the text means: first on night blue, then on parchment. */
export const COLOURS = {
  /** Primary text: titles, values. */
  text: ['#fffdf5', '#6c3a2a'],
  /** Secondary text. */
  note: ['#8fa2cf', '#614725'],
  gold: ['#fbeb9f', '#8a5a14'],
  good: ['#5dd035', '#008409'],
  bad: ['#f43d29', '#e01b06'],
  info: ['#3790e3', '#15539e'],
  violet: ['#a473f6', '#7a3fd0'],
  orange: ['#ec8811', '#b85c00'],
} as const;

export type Meaning = keyof typeof COLOURS;
/** A meaning, which gets its colour from the ground, or a colour of its own. */
export type Colour = Meaning | `#${string}`;

export const colourOn = (ground: Ground, colour: string): string =>
  colour in COLOURS ? COLOURS[colour as Meaning][ground === 'night' ? 0 : 1] : colour;
