import { at, ellipse, type Svg } from '../draw/svg';
import { figure } from '../heroes/figure';
import { ROSTER } from '../heroes/roster';
import { goods } from '../icons/goods';
import { ICON, type IconName, icon } from '../icons/icon';

// Figures and objects of the activity headers. The ground is at y = 0.

const shadow = (x: number, width: number): Svg => ellipse(x, -4, width, 10, { fill: '#140c28', opacity: 0.4 });

export function standingHero(name: string, x: number, scale: number): Svg {
  const { look } = ROSTER.find(hero => hero.name === name)!;
  return shadow(x, 70 * scale) + at(x - 100 * scale, -292 * scale, figure(look), scale);
}

/** An icon of `ICON` or `goods()`, by its name. Centred. */
export const emblem = (name: string, size: number): Svg =>
  name in ICON ? icon(name as IconName, size) : at(0, 0, goods()[name], size / 88);

export const standingThing = (name: string, x: number, size: number): Svg =>
  shadow(x, size * 0.45) + at(x, -size * 0.42, emblem(name, size));
