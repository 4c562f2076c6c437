import type { MeshBuilder, Paint, Skinning } from './MeshBuilder';
import { type Piece, type Transform, transformed } from './piece';

export interface Finish {
  /** Angle in degrees: sharper edges are shaded hard. */
  crease?: number;
  /** Width of the outline relative to the default; 0 for none. */
  ink?: number;
}

/** For skin and cloth, which have no edges. */
export const SMOOTH: Finish = { crease: 180 };

/** Adds a piece to a mesh, at a place. */
export type Add = (piece: Piece, bone: Skinning, paint: Paint, place?: Transform, finish?: Finish) => void;

export const adder =
  (mesh: MeshBuilder): Add =>
  (piece, bone, paint, place = {}, { crease = 75, ink = 1 } = {}) =>
    mesh.add(transformed(piece, place), bone, paint, { crease, ink });
