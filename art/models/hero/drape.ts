import { connectRows, type Piece, type Point, parseRows, type Rows, vec3 } from '../mesh/piece';

interface Hem {
  columns?: number;
  /** Height difference between the tips of the hem. */
  teeth?: number;
  /** Depth of a cut in the middle of the hem. */
  cut?: number;
}

/**
 * A cloth that hangs down the back. Its rows run from neck to hem: height, half width, distance behind the back, and
 * how far the sides curl forward.
 */
export function drape(rows: Rows, breadth: number, { columns = 5, teeth = 0.05, cut = 0 }: Hem = {}): Piece {
  const lines = parseRows(rows);
  const piece = connectRows(
    lines.map(([y, width, far, curl], row) => {
      const line = (thick: number) =>
        Array.from({ length: columns }, (_, i) => {
          const side = (i / (columns - 1)) * 2 - 1;
          const hem = row === lines.length - 1 ? (i % 2) * teeth + cut * (1 - Math.abs(side)) ** 2 : 0;
          return vec3(side * width * breadth, y + hem, -far - thick + curl * side * side + (i % 2 ? 0.018 : 0));
        });
      return [...line(0.012), ...line(-0.012).reverse()];
    }),
  );
  closeHem(piece, columns);
  return piece;
}

/** Replaces the cap at the end, which would fill the gaps between the hem's teeth, by a strip along the hem. */
function closeHem({ points, triangles }: Piece, columns: number): void {
  const front = points.length - 2 * columns;
  const back = points.length - 1;
  const strip = Array.from({ length: columns - 1 }, (_, i): Point[] => [
    [front + i, back - i - 1, front + i + 1],
    [front + i, back - i, back - i - 1],
  ]);
  triangles.splice(-2 * (columns - 1), Infinity, ...strip.flat());
}
