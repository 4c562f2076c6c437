import { at, ellipse, type Svg } from '../draw/svg';
import { figure } from '../heroes/figure';
import { ROSTER } from '../heroes/roster';
import { ICON, type IconName, icon } from '../icons/icon';
import { itemIcons } from '../icons/itemIcons';

// Figures and objects of the activity headers. The ground is at y = 0.

const shadow = (x: number, width: number): Svg => ellipse(x, -4, width, 10, { fill: '#140c28', opacity: 0.4 });

export function standingHero(name: string, x: number, scale: number): Svg {
  const { look } = ROSTER.find(hero => hero.name === name)!;
  return shadow(x, 70 * scale) + at(x - 100 * scale, -292 * scale, figure(look), scale);
}

/** An icon of `ICON` or `itemIcons()`, by its name. Centred. */
export const namedIcon = (name: string, size: number): Svg =>
  name in ICON ? icon(name as IconName, size) : at(0, 0, itemIcons()[name], size / 88);

export const standingIcon = (name: string, x: number, size: number): Svg =>
  shadow(x, size * 0.45) + at(x, -size * 0.42, namedIcon(name, size));
