import { type Colour, dark, light } from '../draw/colour';
import { INK, line, shape, stroke } from '../draw/ink';
import { at, circle, mirrored, path, type Svg } from '../draw/svg';

/** A spirit beast of flame, some 210 wide and high, with the middle of its face at 0,0. */
export interface Beast {
  /** Also stands alone, as the beast's sign. */
  head: (colour: Colour) => Svg;
  behind: (colour: Colour) => Svg;
}

/** Curves down the right half, as the x and y of all points, closed by their mirror image. */
function symmetric(half: string): string {
  const points = half.match(/\S+ \S+/g)!;
  const left = points.slice(0, -1).map(point => `-${point}`);
  return `M${points[0]}C${[...points.slice(1), ...left.reverse()].join(' ')}Z`;
}

const pale = (d: string, colour: Colour, amount = 0.75): Svg => path(d, { fill: light(colour, amount) });

const TAIL =
  'M-34 0C-52 34 -48 54 -30 64C-34 72 -42 76 -52 74C-40 90 -16 90 -2 78C8 84 10 94 4 106C32 96 44 76 32 60C44 62 52 58 56 50C46 48 46 26 34 0Z';

/** The flame in which each beast ends. */
const tail = (colour: Colour): Svg => shape(TAIL, colour, 4) + at(-1, 14, pale(TAIL, colour, 0.6), 0.62);

const eyes = (x: number, y: number): Svg =>
  mirrored(
    at(x, y, [
      path('M-10 1L11 -9C13 3 7 10 0 9C-6 8 -10 5 -10 1Z', { fill: '#ffe45a', ...line(3) }),
      circle(1, 2, 3.6, { fill: INK }),
    ]),
  );

const FANG = { fill: '#fff', stroke: INK, strokeWidth: 1.6 };

export const EAGLE: Beast = {
  behind: colour =>
    mirrored(
      shape(
        'M14 4C30 -20 44 -40 54 -78C66 -66 70 -56 70 -46C78 -54 84 -62 88 -74C98 -56 96 -40 90 -28C98 -32 102 -36 106 -42C106 -18 98 0 84 8C90 8 94 8 100 6C88 30 56 44 20 38Z',
        dark(colour, 0.15),
        4,
        90,
      ) +
        pale(
          'M24 10C40 -8 52 -26 59 -50C64 -36 60 -22 56 -14C64 -20 74 -30 80 -40C82 -22 74 -6 62 2C70 4 78 2 84 0C72 20 46 28 26 24Z',
          colour,
          0.5,
        ),
    ) + tail(colour),
  head: colour =>
    shape(
      symmetric(
        '0 -84 5 -74 8 -68 8 -60 16 -64 26 -70 34 -82 38 -66 34 -54 30 -46 44 -36 50 -18 44 0 50 4 56 6 62 4 56 18 44 24 32 24 26 36 12 42 0 48',
      ),
      light(colour, 0.15),
      4,
    ) +
    pale(symmetric('0 -18 14 -26 30 -32 38 -26 42 -10 36 6 28 14 20 26 10 34 0 38'), colour, 0.85) +
    eyes(22, -12) +
    shape(symmetric('0 -24 14 -28 30 -38 46 -40 44 -28 30 -20 16 -14 10 -12 4 -10 0 -10'), dark(colour, 0.2), 3) +
    shape(symmetric('0 -20 9 -20 15 -12 16 -2 18 10 6 16 0 36'), '#ffc23a', 3.4) +
    stroke('M-11 6Q0 0 11 6', '#8a4a12', 2.4),
};

export const WOLF: Beast = {
  behind: colour =>
    tail(colour) +
    shape(
      symmetric(
        '0 -40 20 -40 36 -50 52 -74 58 -58 60 -46 58 -34 68 -38 78 -42 88 -54 90 -32 84 -14 70 -2 80 0 88 -2 98 -10 94 14 78 30 56 32 62 36 68 36 76 34 62 52 40 58 26 54 20 62 10 66 0 74',
      ),
      dark(colour, 0.2),
      4,
    ),
  head: colour =>
    mirrored(
      shape('M10 -34C14 -58 28 -82 52 -94C62 -72 62 -44 50 -16Z', colour, 4, 90) +
        path('M24 -36C26 -54 34 -68 46 -78C51 -62 51 -46 44 -28Z', { fill: dark(colour, 0.5) }),
    ) +
    shape(
      symmetric(
        '0 -46 18 -48 38 -42 46 -20 54 -14 62 -10 72 -10 66 4 58 10 48 12 54 18 58 22 66 22 54 34 40 34 30 30 24 48 12 54 0 54',
      ),
      light(colour, 0.15),
      4,
    ) +
    pale(symmetric('0 2 8 2 10 -4 12 -10 22 -6 40 4 50 4 44 14 32 20 26 22 20 42 10 48 0 48'), colour, 0.8) +
    path(symmetric('0 -40 4 -40 8 -34 8 -26 8 -14 4 -8 0 -4'), { fill: dark(colour, 0.3) }) +
    eyes(24, -10) +
    path(symmetric('0 16 8 16 14 18 13 22 12 28 5 32 0 32'), { fill: INK }) +
    stroke('M-15 38Q-6 44 0 37Q6 44 15 38', INK, 2.6) +
    mirrored(path('M7 41L13 39L11 48Z', FANG)),
};

export const DRAGON: Beast = {
  behind: colour =>
    mirrored(
      shape(
        'M22 10C40 -20 56 -56 92 -88C92 -70 96 -52 108 -40C98 -32 94 -20 98 -6C86 -6 76 2 74 16C62 10 44 18 34 34Z',
        dark(colour, 0.3),
        4,
        90,
      ) +
        pale(
          'M36 10C52 -16 66 -42 84 -62C82 -44 86 -32 92 -26C84 -18 80 -10 80 0C72 2 66 6 62 12C52 12 44 14 36 20Z',
          colour,
          0.3,
        ),
    ) + tail(colour),
  head: colour =>
    mirrored(
      shape(
        'M8 -44C26 -46 36 -56 36 -72C36 -84 42 -96 58 -104C56 -92 64 -84 62 -66C60 -46 50 -34 38 -26Z',
        '#f8cc7a',
        3.6,
        90,
      ),
    ) +
    // The crest burns.
    shape(symmetric('0 -108 4 -92 16 -86 14 -70 20 -72 24 -76 26 -82 34 -64 26 -40 0 -40'), '#ffb43a', 3.6) +
    pale(symmetric('0 -88 4 -78 10 -74 8 -62 14 -60 14 -50 0 -46'), '#ffb43a') +
    shape(
      symmetric(
        '0 -64 12 -62 18 -56 28 -52 44 -52 58 -42 68 -26 58 -24 52 -18 52 -10 58 -6 62 0 62 10 48 6 38 8 32 14 30 26 28 36 22 44 16 50 6 52 0 52',
      ),
      light(colour, 0.1),
      4,
    ) +
    pale(symmetric('0 -58 8 -44 11 -28 8 -12 14 0 22 10 21 24 14 30 6 30 0 36'), colour, 0.55) +
    eyes(29, -16) +
    mirrored(path('M8 20C8 12 13 9 17 12C18 17 14 21 8 20Z', { fill: INK }) + path('M15 32L23 28L21 43Z', FANG)) +
    stroke('M-28 25Q-16 36 0 37Q16 36 28 25', INK, 2.8),
};

export const drawBeast = ({ head, behind }: Beast, colour: Colour): Svg => behind(colour) + head(colour);
