/** The cells of a grid as a square spiral meets them that begins in its middle: 0 is the first of the first line. */
export function* spiral(columns: number, lines: number): Generator<number> {
  let x = Math.floor(columns / 2);
  let y = Math.floor(lines / 2);
  let left = columns * lines;
  // Two sides are equally long, the next two longer by one: right, down, left, up.
  for (let side = 0; left > 0; side++) {
    const way = side % 4;
    for (let step = 0; step <= side >> 1; step++) {
      if (x >= 0 && x < columns && y >= 0 && y < lines) {
        left--;
        yield y * columns + x;
      }
      if (way === 0) x++;
      else if (way === 1) y++;
      else if (way === 2) x--;
      else y--;
    }
  }
}
