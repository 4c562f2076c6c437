import { type Colour, dark, light } from '../draw/colour';
import { line } from '../draw/ink';
import { JOB_GLYPHS } from '../draw/palette';
import { circle, radialXY, type Svg } from '../draw/svg';
import { glyphIcon, type Material } from '../icons/glyphIcon';
import { bronze } from '../kit/outline';

/** By job, from 1: its colour, and the glyph of the one skill that is its own. */
const JOB_LOOKS: readonly [Colour, string][] = [
  ['#c8453a', 'sword-wound'],
  ['#3a6fc8', 'checked-shield'],
  ['#3f9a48', 'bow-arrow'],
  ['#8a4be0', 'fire-ray'],
  ['#d8962a', 'holy-symbol'],
];

export const JOB_COUNT = JOB_LOOKS.length;

const medallion = (r: number, colour: Colour): Svg =>
  circle(0, 0, r, { fill: bronze(), ...line(r / 16) }) +
  circle(0, 0, r * 0.86, {
    fill: radialXY(-r * 0.2, -r * 0.3, r * 1.2, [light(colour, 0.25), dark(colour, 0.25), dark(colour, 0.7)]),
    ...line(2),
  });

/** The six skills of a job in the order of their chain, each 88 wide and centred. */
export function skillIcons(job: number): Svg[] {
  const [colour, own] = JOB_LOOKS[job - 1];
  const signs: [string, Material][] = [
    ['heart-plus', 'rose'],
    ['broadsword', 'steel'],
    ['wingfoot', 'bone'],
    [own, 'ember'],
    ['crown', 'gold'],
    ['chest-armor', 'steel'],
  ];
  return signs.map(([glyph, material]) => medallion(44, colour) + glyphIcon(glyph, material, { size: 56 }));
}

/** 170 wide, centred. */
export const jobEmblem = (job: number): Svg =>
  medallion(80, JOB_LOOKS[job - 1][0]) + glyphIcon(JOB_GLYPHS[job], 'gold', { size: 104 });
