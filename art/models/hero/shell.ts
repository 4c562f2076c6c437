import { MathUtils } from 'three';
import { type Colour, dark, light } from '../../draw/colour';
import type { MeshBuilder, Skinning } from '../mesh/MeshBuilder';
import { connectRows, vec3 } from '../mesh/piece';
import { HEAD_Y } from './head';

/** Length of the arc from the crown to the widest part of the head. */
const ARCH = 0.56;
/** Rows of points, as shares of a column's length. */
const ROWS = [0.22, 0.45, 0.66, 0.85, 1];

export interface ShellOptions {
  /** Every second column ends higher by this much and lies closer to the skull, which divides the hair into locks. */
  locks?: number;
  /** Distance from the skull. */
  puff?: number;
  /** How much it widens below the widest part of the head. */
  flare?: number;
  columns?: number;
  bone?: Skinning;
  shine?: number;
  /** Colours from the crown down. */
  bands?: Colour[];
}

/**
 * Height at which a column ends, relative to the centre of the head. The angle is measured from the face (0 to 180);
 * `side` is 1 for left and -1 for right.
 */
export type ColumnEnds = (degrees: number, side: number) => number;

/** Adds a shell around the skull: hair, a hood or a helmet. It consists of columns that run down from the crown. */
export function shell(mesh: MeshBuilder, colour: Colour, ends: ColumnEnds, cut: ShellOptions = {}): void {
  const { locks = 0.07, puff = 0.045, flare = 0.12, columns = 18, bone = 'Head', shine = 0.12 } = cut;
  const { bands = [colour, light(colour, 0.14), colour, colour, dark(colour, 0.12)] } = cut;
  const all = Array.from({ length: columns }, (_, i) => {
    const degrees = (((i * 360) / columns + 180) % 360) - 180;
    const angle = degrees * MathUtils.DEG2RAD;
    const stands = i % 2 === 0;
    const end = ends(Math.abs(degrees), Math.sign(degrees)) + (stands ? 0 : locks);
    const ridge = puff + (locks ? (stands ? 0.022 : -0.016) : 0);
    const length =
      end > 0.03 ? (Math.acos(Math.min(1, (end - 0.03) / 0.37)) / (Math.PI / 2)) * ARCH : ARCH + 0.03 - end;
    return ROWS.map(row => {
      const way = length * row;
      const bend = Math.min(1, way / ARCH) * (Math.PI / 2);
      const drop = Math.max(0, way - ARCH);
      const r = Math.sin(bend) ** 0.9 + drop * flare - Math.max(0, drop - 0.2) * flare * 0.5;
      return vec3(
        Math.sin(angle) * r * (0.365 + ridge),
        HEAD_Y + 0.03 + Math.cos(bend) * (0.335 + puff) - drop,
        Math.cos(angle) * r * (0.345 + ridge) - 0.012 - 0.02 * Math.cos(bend),
      );
    });
  });
  const rows = [
    [vec3(0, HEAD_Y + 0.37 + puff, -0.03)],
    ...ROWS.map((_, i) => all.map(column => column[i])),
    [vec3(0, HEAD_Y, -0.03)],
  ];
  mesh.add(connectRows(rows), bone, { colour: bands, shine }, { crease: 38 });
}
