import { CAMPS } from '../draw/palette';
import type { Hero } from './roster';

/** Placeholder for heroes without a picture of their own. */
export const STRANGER: Hero = {
  name: '',
  camp: 6,
  job: 1,
  quality: 0,
  stars: 0,
  level: 1,
  look: {
    headgear: 'hood',
    outfit: 'robe',
    face: 'firm',
    skin: '#3a4468',
    iris: '#cfe0ff',
    marks: ['glow'],
    colour: '#5a6a94',
  },
};

/** The material-only heroes, one of each camp: the placeholder in the camp's colour. */
export const APPRENTICES: readonly Hero[] = CAMPS.slice(1).map(({ colour }, i) => ({
  ...STRANGER,
  camp: i + 1,
  look: { ...STRANGER.look, colour, weapon: 'staff' },
}));
