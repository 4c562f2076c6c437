import { band, groundShadow, stroke } from '../draw/ink';
import { at, type Svg } from '../draw/svg';
import type { Pose, Posture } from '../heroes/figure';
import { hero } from '../heroes/hero';
import { namedIcon } from '../icons/itemIcons';
import { glow } from '../scenery/sky';

// Figures and objects of the activity headers. The ground is at y = 0.

/** A hero whose feet are on the ground at x. */
export const heroAt = (name: string, x: number, scale: number, pose?: Pose, posture?: Posture): Svg =>
  at(x, -4, hero(name, scale, pose, posture));

const glowingIron = (): Svg => band('M-40 0H26', '#ff7a1e', 12) + stroke('M-36 -1H22', '#fff2a0', 5);

/** Somebody at the anvil. `x` is the middle. */
export const smithy = (x: number, work = glowingIron(), smith = '炉心', scale = 0.84): Svg =>
  [
    heroAt(smith, x + 66, scale, 'forge', { turn: -34, weapon: 'hammer' }),
    standingIcon('anvil', x - 62, 120),
    at(x - 62, -92, [
      glow(0, 0, 70, '#ff9a2c', 0.9),
      work,
      stroke('M-30 -18L-44 -38M-12 -22L-16 -50M8 -22L14 -44M-44 -10L-66 -20M26 -14L44 -28', '#ffe27a', 4.5),
    ]),
  ].join('');

export const standingIcon = (name: string, x: number, size: number): Svg =>
  at(x, -4, groundShadow(size)) + at(x, -size * 0.42, namedIcon(name, size));
