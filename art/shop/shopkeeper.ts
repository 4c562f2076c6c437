import type { Svg } from '../draw/svg';
import { bust } from '../heroes/bust';

/** The fox of the market, 200 x 200. */
export const shopkeeper = (): Svg =>
  bust({
    race: 'fox',
    skin: '#ee8a3a',
    outfit: 'leather',
    colour: '#2f8a7a',
    iris: '#f0b030',
    mood: 'smile',
    headgear: 'circlet',
  });
