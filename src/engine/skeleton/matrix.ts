import type { BonePlace } from '#formats/skeleton';

/** An affine transform: x' = a x + c y + x, y' = b x + d y + y. */
export interface Matrix {
  a: number;
  b: number;
  c: number;
  d: number;
  x: number;
  y: number;
}

export const ORIGIN: Matrix = { a: 1, b: 0, c: 0, d: 1, x: 0, y: 0 };

/** Combines a bone's local transform with its parent's. */
export function onto(parent: Matrix, { x, y, rotation, scaleX, scaleY }: BonePlace): Matrix {
  const angle = (rotation * Math.PI) / 180;
  const cos = Math.cos(angle);
  const sin = Math.sin(angle);
  return {
    a: (parent.a * cos + parent.c * sin) * scaleX,
    b: (parent.b * cos + parent.d * sin) * scaleX,
    c: (parent.c * cos - parent.a * sin) * scaleY,
    d: (parent.d * cos - parent.b * sin) * scaleY,
    x: parent.a * x + parent.c * y + parent.x,
    y: parent.b * x + parent.d * y + parent.y,
  };
}
