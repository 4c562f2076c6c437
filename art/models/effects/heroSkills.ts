import type { ParticleLayer, ParticleSystem } from '#formats/show';
import type { Colour } from '../../draw/colour';
import { silhouette } from './silhouette';
import { blooms, circles, cuts, falls, pounces, rains, rises, SPECTACLE, sweeps, type Tones } from './spectacles';

/** What a skill shows, the glyph of its sign, its colour, and that of its sparks. */
type Show = [moves: (tones: Tones) => ParticleLayer[], glyph: string, main: Colour, other: Colour];

/** The skills that heroes show as their own, by figure. Heroes who never reach five stars use their camp's effects. */
const SHOWS: Record<string, Show> = {
  h01: [falls, 'eagle-emblem', '#ff7a2e', '#ffd25a'],
  h02: [rises, 'sea-dragon', '#2fb4ff', '#c8f6ff'],
  h03: [rains, 'thorned-arrow', '#d964c8', '#9be05a'],
  h04: [blooms, 'imperial-crown', '#ffcf4a', '#ff9a6a'],
  h05: [cuts, 'ink-swirl', '#7a5cff', '#7ff0ff'],
  h06: [falls, 'griffin-shield', '#9fd4ff', '#e8f6ff'],
  h07: [pounces, 'boar', '#ff5a34', '#ffb25a'],
  h08: [blooms, 'nautilus-shell', '#5fe6d2', '#ff9ec8'],
  h09: [pounces, 'fox-head', '#ff9436', '#ffe07a'],
  h10: [rains, 'falling-star', '#b48cff', '#fff0a0'],
  h11: [blooms, 'lotus', '#c07aff', '#ffb4e6'],
  h12: [pounces, 'wolf-head', '#8fdcff', '#f2fbff'],
  h13: [rises, 'deer-head', '#8ee05a', '#f2ffa0'],
  h14: [rises, 'crystal-growth', '#6fe0ff', '#b8c4e8'],
  h15: [circles, 'ceremonial-mask', '#ff4a5a', '#ffb45a'],
  h21: [falls, '3d-hammer', '#ff8a2a', '#ffe28a'],
  h22: [falls, 'anchor', '#3aa8e8', '#b8ffff'],
  h23: [pounces, 'owl', '#a8e85a', '#fff2a8'],
  h24: [falls, 'winged-sword', '#ffe27a', '#9fd8ff'],
  h25: [sweeps, 'sickle', '#d65aff', '#ff9ae0'],
  h26: [cuts, 'quill-ink', '#5a8cff', '#d8ecff'],
  h27: [blooms, 'lyre', '#ff8a4a', '#ffe08a'],
  h28: [circles, 'plain-dagger', '#34d0e8', '#e8ffff'],
  h29: [rises, 'scorpion', '#f0b84a', '#ffe8b0'],
  h30: [rises, 'mushroom', '#8ad04a', '#c8a06a'],
  h31: [circles, 'burning-book', '#ff6a2a', '#ffd452'],
  h32: [rises, 'beech', '#7ad04a', '#c89a5a'],
  h33: [falls, 'sun', '#ffc43a', '#fff2b8'],
  h34: [rains, 'frayed-arrow', '#8ff0e8', '#ffffff'],
  h35: [pounces, 'shark-jaws', '#3ac0f0', '#ffffff'],
  h36: [rises, 'horned-skull', '#d07aff', '#ece4d4'],
  h37: [blooms, 'snowflake-1', '#a8e8ff', '#ffffff'],
  h38: [falls, 'sun-spear', '#ffb83a', '#fff0a8'],
  h39: [blooms, 'paw', '#ff9ab8', '#d8ffb0'],
  h40: [sweeps, 'shuriken', '#a06aff', '#f0e060'],
};

/** The effects of the heroes' own skills: "skill_h01". Each stands in the middle of the side that it is meant for. */
export const HERO_SKILLS: Record<string, () => ParticleSystem> = Object.fromEntries(
  Object.entries(SHOWS).map(([figure, [show, glyph, main, other]]) => [
    `skill_${figure}`,
    () => ({ ...SPECTACLE, sign: silhouette(glyph), layers: show({ main, other }) }),
  ]),
);
