import { at, type Svg } from '../../draw/svg';
import type { FullLook } from '../look';
import { bow, mace, WEAPONS } from '../weapons';
import type { Side, Stance } from './stance';
import { degreesOf } from './tube';

/** What a hand holds. */
export interface Held {
  /** Upright, with the grip at 0,0. */
  art: Svg;
  degrees: number;
  /** Below 1 for what points towards the viewer. */
  length: number;
  /** A shield covers the hand. */
  isShield?: boolean;
  /** Drawn in front of the head. */
  isShown?: boolean;
}

export type InHands = Partial<Record<Side, Held>>;

const SIZE = 1.1;

/** A thing that is shown, not used: upright whatever the arm does. */
export const onPalm = (art: Svg): Held => ({ art, degrees: 0, length: 1, isShown: true });

/** What the hands hold in this stance. An archer who aims needs both for the bow. */
export function heldBy(
  stance: Stance,
  { weapon, colour, trim }: FullLook,
  aims: boolean,
  shieldArm: Side = 'L',
): InHands {
  if (!weapon) return {};
  const side = stance.mirrored ? -1 : 1;
  const flat = (art: Svg): Svg => at(0, 0, art, [side * SIZE, SIZE]);
  const along = (hand: Side, art: Svg): Held => {
    const { x, y, size } = stance.direction(`Hand_${hand}_point`, [0, 0, 1]);
    return { art: flat(art), degrees: degreesOf({ x, y }), length: Math.max(0.7, size) };
  };
  const drawn = WEAPONS[weapon](colour, trim);
  switch (weapon) {
    case 'shield': {
      const { x } = stance.direction('Chest', [1, 0, 0]);
      const art = at(0, 0, drawn, [0.8 + 0.3 * Math.abs(x), 1.12]);
      const other = shieldArm === 'L' ? 'R' : 'L';
      return {
        [other]: along(other, mace(colour, trim)),
        [shieldArm]: { art, degrees: side * 7, length: 1, isShield: true },
      };
    }
    case 'daggers':
      return { R: along('R', drawn), L: along('L', drawn) };
    case 'bow': {
      if (!aims) return { R: along('R', bow(colour, trim, 0, false)) };
      const [grip, string] = [stance.spot('Hand_R_point'), stance.spot('Hand_L_point')];
      const [x, y] = [grip.x - string.x, grip.y - string.y];
      const art = flat(bow(colour, trim, Math.hypot(x, y) / SIZE - 14));
      return { R: { art, degrees: degreesOf({ x, y }) + 90 * side, length: 1 } };
    }
    default:
      return { R: along('R', drawn) };
  }
}
