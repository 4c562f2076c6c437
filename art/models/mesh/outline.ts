/** Cuts off what lies outside of a convex outline. */
export function cutTo(shape: number[][], outline: number[][]): number[][] {
  const turn = Math.sign(areaOf(outline));
  return outline.reduce((kept, from, i) => {
    const to = outline[(i + 1) % outline.length];
    const depth = ([x, y]: number[]) => turn * ((to[0] - from[0]) * (y - from[1]) - (to[1] - from[1]) * (x - from[0]));
    return kept.flatMap((point, k) => {
      const last = kept[(k + kept.length - 1) % kept.length];
      const [before, here] = [depth(last), depth(point)];
      const share = before / (before - here);
      const crossing = [last[0] + (point[0] - last[0]) * share, last[1] + (point[1] - last[1]) * share];
      return [...(before < 0 !== here < 0 ? [crossing] : []), ...(here < 0 ? [] : [point])];
    });
  }, shape);
}

/** Negative if it runs clockwise. */
export const areaOf = (line: number[][]): number =>
  line.reduce((sum, [x, y], i) => {
    const [nextX, nextY] = line[(i + 1) % line.length];
    return sum + (x * nextY - y * nextX) / 2;
  }, 0);

/** The heights at which an outline crosses the vertical line at `x`, from the top of a drawing. */
export const crossingsAt = (outline: number[][], x: number): number[] =>
  outline
    .flatMap(([a, b], i) => {
      const [c, d] = outline[(i + 1) % outline.length];
      return a < x !== c < x ? [b + ((x - a) / (c - a)) * (d - b)] : [];
    })
    .sort((a, b) => a - b);
