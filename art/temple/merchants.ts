import type { Look } from '../heroes/look';

/** By merchant kind, from 1. The last one also keeps the temple shop. */
export const MERCHANTS: readonly (Look & { colour: string })[] = [
  {
    race: 'fox',
    skin: '#c9a27a',
    outfit: 'leather',
    headgear: 'band',
    colour: '#4f9a58',
    mood: 'smile',
    weapon: 'lantern',
  },
  {
    face: 'wide',
    hair: 'short',
    hairColour: '#d8d2c8',
    marks: ['beard'],
    headgear: 'wizard',
    outfit: 'robe',
    colour: '#3a78d0',
    weapon: 'lantern',
  },
  {
    race: 'bone',
    headgear: 'hood',
    headgearColour: '#7a2a8c',
    outfit: 'robe',
    colour: '#8a3ab0',
    iris: '#ff7a5c',
    weapon: 'lantern',
  },
];
