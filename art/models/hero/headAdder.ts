import { adder, type Finish } from '../mesh/adder';
import type { MeshBuilder, Paint } from '../mesh/MeshBuilder';
import type { Piece, Transform } from '../mesh/piece';
import { HEAD_Y } from './proportions';

export type HeadAdd = (piece: Piece, paint: Paint, place?: Transform, finish?: Finish) => void;

/** Adds pieces to the head, at places relative to its centre. */
export function headAdder(mesh: MeshBuilder): HeadAdd {
  const add = adder(mesh);
  return (piece, paint, place = {}, finish) => {
    const [x, y, z] = place.at ?? [0, 0, 0];
    add(piece, 'Head', paint, { ...place, at: [x, y + HEAD_Y, z] }, finish);
  };
}
