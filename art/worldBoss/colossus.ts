import { type Colour, dark, light } from '../draw/colour';
import { INK, line, shape, stroke } from '../draw/ink';
import { group, linear, mirrored, path, type Svg } from '../draw/svg';
import { glow } from '../scenery/sky';

const ROCK = '#5d4f7c';
const HORN = '#b7a2b4';

const crack = (d: string): Svg => stroke(d, '#e0401f', 8, 0.55) + stroke(d, '#ff8a32', 3.6) + stroke(d, '#fff0a8', 1.3);
/** A plane of the stone that catches the light, or lies in the shade. */
const plane = (d: string, colour: Colour, opacity = 0.5): Svg => path(d, { fill: colour, opacity });

const shoulders = (): Svg =>
  mirrored(
    shape('M196 70L232 -40L268 34L330 -6L338 84L300 130Z', dark(ROCK, 0.1), 4) +
      shape('M0 120L96 92L150 52L232 36L306 84L352 176L372 300L366 520H0Z', dark(ROCK, 0.16), 4.5) +
      plane('M96 92L150 52L232 36L250 96L176 130Z', light(ROCK, 0.4), 0.28) +
      plane('M306 84L352 176L372 300L366 520H286L312 250L270 150Z', INK, 0.26) +
      crack('M196 132L232 176L222 226L262 268M232 176L276 190'),
  ) +
  shape('M-104 118L0 96L104 118L150 216L96 320L0 352L-96 320L-150 216Z', ROCK, 4) +
  plane('M0 96L104 118L150 216L96 320L0 352L30 220Z', INK, 0.2) +
  crack('M0 172L-16 206L14 238L-6 290M14 238L52 262M-16 206L-58 226');

const head = (): Svg =>
  mirrored(
    shape(
      'M76 -66C150 -58 206 -104 196 -190C192 -226 178 -250 160 -270C236 -238 280 -160 252 -78C230 -16 160 14 94 -8Z',
      HORN,
      4.5,
    ) +
      plane(
        'M196 -190C192 -226 178 -250 160 -270C236 -238 280 -160 252 -78C246 -62 236 -48 224 -36C246 -110 236 -170 196 -190Z',
        INK,
        0.2,
      ) +
      stroke(
        'M128 -62L150 2M172 -82L212 -30M196 -124L252 -100M196 -168L254 -166M184 -214L228 -224',
        dark(HORN, 0.6),
        3.4,
        0.7,
      ),
  ) +
  shape(
    'M-104 -70L-62 -126L0 -142L62 -126L104 -70L118 4L92 86L44 130L0 140L-44 130L-92 86L-118 4Z',
    light(ROCK, 0.08),
    4.5,
  ) +
  plane('M-104 -70L-62 -126L0 -142L-14 -74L-60 -50Z', light(ROCK, 0.6), 0.34) +
  plane('M62 -126L104 -70L118 4L92 86L44 130L0 140L58 60L70 -30Z', INK, 0.24) +
  mirrored(
    path('M14 4L100 -34L92 8L44 24Z', { fill: linear(['#fff6b8', '#ff9a2e']), ...line(3.4, '#c8351c') }) +
      shape('M0 -12L44 -34L122 -66L124 -30L60 -10L10 14L0 10Z', dark(ROCK, 0.06), 4) +
      plane('M0 -12L44 -34L122 -66L112 -44L46 -20L0 2Z', light(ROCK, 0.5), 0.3) +
      shape('M96 30L128 14L120 70L84 104L72 74Z', dark(ROCK, 0.1), 3.6),
  ) +
  shape('M-16 20L0 8L16 20L12 44L0 50L-12 44Z', ROCK, 3.4) +
  path('M-66 66L-46 54L-28 70L-10 56L10 56L28 70L46 54L66 66L52 102L34 90L18 110L0 94L-18 110L-34 90L-52 102Z', {
    fill: linear(['#fff0a8', '#f0601f']),
    ...line(4, dark(ROCK, 0.7)),
  }) +
  crack('M-24 -138L-34 -108L-14 -84L-26 -54');

/** The stone giant from the chest up, with a width of 740. The middle of its face is at 0,0. */
export const colossus = (): Svg => group([shoulders(), head()]);

/** The light of its eyes and its mouth. */
export const colossusFire = (): Svg =>
  [-58, 58].map(x => glow(x, -6, 80, '#ff8a2c', 0.85) + glow(x, -6, 28, '#fff0b0', 0.8)).join('') +
  glow(0, 78, 96, '#ff7a22', 0.6);
