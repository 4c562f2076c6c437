import { CAMPS } from '../draw/palette';
import type { Look } from './look';

export interface Hero {
  name: string;
  camp: number;
  job: number;
  quality: number;
  stars: number;
  level: number;
  look: Look;
}

const WEAPON_OF_JOB = [undefined, 'sword', 'shield', 'bow', 'staff', 'lantern'] as const;
const hero = (
  name: string,
  camp: number,
  job: number,
  quality: number,
  stars: number,
  level: number,
  look: Look,
): Hero => ({
  name,
  camp,
  job,
  quality,
  stars,
  level,
  look: { weapon: WEAPON_OF_JOB[job], colour: CAMPS[camp].colour, ...look },
});

/** The heroes of the game. Their place in this list is their id: h01, h02 and so on. */
export const ROSTER: readonly Hero[] = [
  hero('烬羽', 1, 1, 7, 8, 240, {
    hair: 'swept',
    hairColour: '#b8402a',
    face: 'firm',
    outfit: 'plate',
    iris: '#f0a030',
    mood: 'fierce',
  }),
  hero('潮音', 2, 4, 6, 7, 220, {
    hair: 'long',
    hairColour: '#f2ca6e',
    outfit: 'robe',
    gear: 'circlet',
    mood: 'smile',
    iris: '#2fa3a0',
  }),
  hero('石楠', 3, 3, 5, 6, 200, {
    hair: 'braid',
    hairColour: '#c8502e',
    outfit: 'leather',
    ears: 'elf',
    iris: '#3fa63a',
  }),
  hero('曦冠', 4, 5, 5, 6, 200, {
    hair: 'long',
    hairColour: '#f7e4b0',
    outfit: 'robe',
    gear: 'crown',
    gearColour: '#e2503a',
    trim: '#ffd873',
    iris: '#4a8ae0',
  }),
  hero('墨隐', 5, 1, 5, 5, 180, {
    face: 'firm',
    skin: '#8289b4',
    hairColour: '#2a2a3a',
    outfit: 'robe',
    gear: 'hood',
    marks: ['glow'],
    iris: '#7ff0ff',
    mood: 'fierce',
  }),
  hero('铁翎', 6, 2, 4, 5, 160, {
    hair: 'short',
    hairColour: '#7a4a22',
    face: 'firm',
    outfit: 'plate',
    gear: 'plume',
    gearColour: '#d8452f',
  }),
  hero('赤獠', 1, 2, 4, 5, 160, {
    hair: 'mane',
    hairColour: '#3a2a3a',
    face: 'wide',
    outfit: 'plate',
    skin: '#8fb85a',
    mood: 'fierce',
    marks: ['tusks'],
    gear: 'horns',
    iris: '#e0a020',
  }),
  hero('浅汐', 2, 5, 4, 4, 140, {
    hair: 'long',
    hairColour: '#6fd6c4',
    outfit: 'gown',
    ears: 'fin',
    skin: '#c6ebe2',
    iris: '#20a0b0',
  }),
  hero('狐灯', 3, 3, 4, 4, 140, { people: 'fox', skin: '#ee8a3a', outfit: 'leather', iris: '#f0b030' }),
  hero('星杖翁', 5, 4, 4, 4, 130, {
    hair: 'long',
    hairColour: '#e3e7f2',
    face: 'firm',
    outfit: 'robe',
    gear: 'wizard',
    marks: ['beard'],
  }),
  hero('紫菀', 5, 5, 3, 3, 110, { hair: 'bob', hairColour: '#6a49b4', outfit: 'gown', iris: '#b050f0' }),
  hero('霜鬃', 6, 1, 3, 3, 110, { people: 'fox', skin: '#93a2c4', outfit: 'fur', iris: '#60e0ff' }),
  hero('鹿鸣', 3, 4, 3, 3, 100, {
    hair: 'mane',
    hairColour: '#99652f',
    face: 'firm',
    outfit: 'fur',
    gear: 'antlers',
    ears: 'elf',
    marks: ['marks'],
    iris: '#5aa040',
  }),
  hero('磐心', 6, 2, 3, 3, 100, { people: 'stone', skin: '#98a0b6', outfit: 'plate', iris: '#5fe0ff' }),
  hero('绯面', 1, 3, 3, 2, 80, { hair: 'bob', hairColour: '#2c2238', outfit: 'leather', gear: 'mask', mood: 'smile' }),
  hero('金穗', 4, 5, 2, 2, 60, {
    hair: 'short',
    hairColour: '#f2ead8',
    outfit: 'gown',
    gear: 'laurel',
    ears: 'elf',
    iris: '#4aa050',
  }),
  hero('枯诵', 5, 4, 2, 2, 60, {
    people: 'bone',
    skin: '#f2e9d6',
    outfit: 'robe',
    gear: 'hood',
    colour: '#3d7a72',
    iris: '#7ff0a0',
  }),
  hero('凌峰', 6, 1, 2, 2, 50, {
    hair: 'spiky',
    hairColour: '#5f93d6',
    face: 'firm',
    outfit: 'fur',
    mood: 'fierce',
    iris: '#4ac0e0',
  }),
  hero('晨盾', 4, 2, 1, 1, 30, {
    hair: 'short',
    hairColour: '#e0b060',
    face: 'firm',
    outfit: 'plate',
    marks: ['scar'],
    gear: 'circlet',
  }),
  hero('渡船人', 2, 3, 0, 1, 10, {
    hair: 'short',
    hairColour: '#4a3a34',
    face: 'firm',
    outfit: 'leather',
    marks: ['patch', 'stubble'],
  }),
];
