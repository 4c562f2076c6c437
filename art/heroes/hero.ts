/** Heroes for scenes: by name, on the ground, with things in their hands. */
import { groundShadow } from '../draw/ink';
import { at, type Svg } from '../draw/svg';
import { namedIcon } from '../icons/itemIcons';
import { figure, type Pose, type Posture } from './figure';
import { heroNamed } from './roster';

/** A hero of the roster, with the feet on 0,0. */
export const hero = (name: string, scale: number, pose?: Pose, posture?: Posture): Svg =>
  groundShadow(150 * scale) + figure(heroNamed(name), pose, { scale, ...posture });

/** An icon for `Posture.holds`. */
export const inHand = (name: string, size: number): Svg => at(0, -size * 0.42, namedIcon(name, size));
