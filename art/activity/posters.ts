import { PAGE_SIDE } from '#formats/activityPage';
import { type Colour, dark, light, mix } from '../draw/colour';
import { band, gem, line, shade, shape, stroke } from '../draw/ink';
import { oneDecimal, rng } from '../draw/random';
import { at, ellipse, linear, linearXY, mask, path, radialXY, rect, type Svg } from '../draw/svg';
import { icon } from '../icons/icon';
import { across, PAGE, pageSheet } from '../offers/scenery';
import { glints } from '../offers/treasure';
import type { Picture } from '../pictures/pictures';
import { PLACES } from '../scenery/places/places';
import { heather } from '../scenery/plants';
import { glow } from '../scenery/sky';
import { type Header, headerTitle, PAGE_TEXT_X } from './parts';

// Pages of the activity window that are one picture: a place with its figures, and open ground for what is offered.

const { width: W, height: H } = PAGE;
/** Where the figures stand. */
const FEET = 592;
/** From here on the place's own ground goes on as the page's. */
const GROUND = 600;
const PLACE_SCALE = 1.8;

type Paving = 'cobbles' | 'planks' | 'meadow';

/** Rows that grow towards the viewer: y, and the size of what lies there. */
const ROWS = Array.from({ length: 15 }, (_, i) => ({
  y: Math.round(GROUND + 24 + 9 * i + 3.1 * i * i),
  size: 1 + i * 0.24,
}));

const PAVINGS: Record<Paving, (colour: Colour, width: number) => Svg> = {
  cobbles: (colour, width) =>
    ROWS.map(({ y, size }, row) => {
      const step = 46 * size;
      return Array.from({ length: Math.ceil(width / step) + 1 }, (_, i) =>
        ellipse(oneDecimal((i + (row % 2) / 2) * step), y, oneDecimal(step * 0.46), oneDecimal(6 * size), {
          fill: light(colour, 0.12 + ((i * 5 + row * 3) % 4) * 0.07),
          opacity: 0.4,
        }),
      ).join('');
    }).join(''),
  planks: (colour, width) =>
    ROWS.map(({ y }) => stroke(`M0 ${y}H${width}`, dark(colour, 0.6), 3, 0.5)).join('') +
    ROWS.slice(1)
      .map(({ y }, i) =>
        stroke(
          `M${(i * 271) % width} ${ROWS[i].y}V${y}M${(i * 271 + 390) % width} ${ROWS[i].y}V${y}`,
          dark(colour, 0.6),
          3,
          0.5,
        ),
      )
      .join(''),
  meadow: (colour, width) => {
    const random = rng(5);
    return ROWS.flatMap(({ y, size }) =>
      Array.from({ length: 12 }, () =>
        at(
          oneDecimal(random() * width),
          y,
          stroke('M-9 0Q-8 -8 -13 -13M0 0Q0 -10 2 -17M9 0Q8 -8 14 -11', light(colour, 0.35), 2.4, 0.55),
          oneDecimal(size * 0.6),
        ),
      ),
    ).join('');
  },
};

export interface Poster extends Header {
  paving: Paving;
  /** The colour of the ground. */
  earth: Colour;
}

export const posterPicture = (file: string, { title, place, colour, subject, paving, earth }: Poster): Picture => ({
  address: `res/assets/aimages/activity/activityBg/${file}`,
  svg: pageSheet([
    across(width => rect(0, 0, width, H, 0, { fill: dark(earth, 0.6) })),
    at(560, GROUND - 50, PLACES[place](colour), PLACE_SCALE),
    across(width => [
      rect(0, GROUND, width, H - GROUND, 0, {
        fill: linearXY(0, GROUND, 0, H, [
          [0, earth, 0],
          [0.08, earth, 1],
          [0.4, dark(earth, 0.25)],
          [1, dark(earth, 0.72)],
        ]),
      }),
      PAVINGS[paving](earth, width),
    ]),
    glow(W / 2, 830, 430, light(colour, 0.6), 0.4),
    glow(560, FEET - 160, 400, '#fff2d8', 0.3),
    // Multiplied, the words' shade keeps the colours of the place.
    rect(-PAGE_SIDE, 0, PAGE_SIDE + 560, FEET, 0, {
      style: 'mix-blend-mode:multiply',
      fill: linearXY(0, 0, 560, 0, ['#7c6c9c', [0.5, '#9688ac'], '#ffffff']),
      mask: mask(
        rect(-PAGE_SIDE, 0, PAGE_SIDE + W, FEET, 0, {
          fill: linear([
            [0.7, '#fff', 1],
            [1, '#fff', 0],
          ]),
        }),
      ),
    }),
    at(560, FEET, subject),
    at(-40, H - 90, heather(240, 4), 1.5) + at(560, H - 80, heather(200, 7), 1.5),
    headerTitle(PAGE_TEXT_X, title),
  ]),
  scale: 1,
});

export const CHEST = { width: 640, height: 400 };
/** The upper edge of the chest's front. */
const BRIM = 262;

/** An open chest, 640 by 400. What it holds stands behind its front, between its lid's posts. */
export function openChest(wood: Colour, lining: Colour, metal: Colour): Svg {
  const lid = 'M-262 0L-252 -168Q-246 -226 -188 -232H188Q246 -226 252 -168L262 0Z';
  const inside = 'M-236 0L-228 -158Q-222 -204 -176 -208H176Q222 -204 228 -158L236 0Z';
  const hoard = Array.from({ length: 15 }, (_, i) => {
    const x = (i - 7) * 31;
    return at(x, 2 - 10 * Math.cos(x / 130) - (i % 2) * 7, icon(i % 5 === 2 ? 'gem' : 'coin', 46), 1, (i * 47) % 60);
  });
  return at(CHEST.width / 2, BRIM, [
    ellipse(0, 122, 306, 20, { fill: '#0c0820', opacity: 0.5 }),
    shape(lid, wood, 5, 80),
    path(inside, {
      fill: radialXY(0, -60, 260, [light(lining, 0.5), lining, dark(lining, 0.55)]),
      ...line(4, dark(lining, 0.8)),
    }),
    ...[-88, 88].map(x => stroke(`M${x} -4V-206`, dark(lining, 0.35), 3, 0.6)),
    band('M-250 -4L-240 -166Q-234 -214 -184 -220H184Q234 -214 240 -166L250 -4', metal, 9),
    at(-220, -200, glints(440, 180, 12, 4)),
    ...hoard,
    shape('M-276 0H276L262 118H-262Z', wood, 5, 80),
    stroke('M-272 38H272M-268 76H268', dark(wood, 0.5), 3.4, 0.7),
    shade('M190 0H276L262 118H184Z', 0.18),
    ...[-170, 170].map(x => shape(`M${x - 17} -6H${x + 17}L${x * 0.96 + 16} 122H${x * 0.96 - 16}Z`, metal, 4, 80)),
    band('M-278 2H278', metal, 11),
    shape('M-34 -8H34V34Q34 62 0 72Q-34 62 -34 34Z', metal, 4, 70) +
      shape('M-7 18A9 9 0 1 1 7 18L11 46H-11Z', dark(wood, 0.7), 2),
    band('M-262 117H262', metal, 8),
    ...[-170, 170].flatMap(x => [22, 98].map(y => gem(x * (y > 50 ? 0.965 : 0.99), y, 6, light(metal, 0.4)))),
    gem(-268, 2, 9, mix(metal, '#ffffff', 0.3)) + gem(268, 2, 9, mix(metal, '#ffffff', 0.3)),
  ]);
}

export const TERRACE = { width: 750, height: 330 };

/** A stage of stone for figures. Its front has room for their cards. */
export const terrace = (stone: Colour, trim: Colour): Svg =>
  [
    ellipse(375, 306, 372, 22, { fill: '#0c0820', opacity: 0.5 }),
    shape('M10 40H740L724 306H26Z', dark(stone, 0.18), 4, 90),
    ...[100, 170, 240].map((y, row) =>
      stroke(
        `M${14 + row * 4} ${y}H${736 - row * 4}${[0, 1, 2, 3, 4, 5].map(i => `M${70 + i * 124 + (row % 2) * 56} ${y}v${row < 2 ? 70 : 62}`).join('')}`,
        dark(stone, 0.55),
        3,
        0.45,
      ),
    ),
    ellipse(375, 42, 369, 40, { fill: linear([light(stone, 0.45), stone]), ...line(4) }),
    ellipse(375, 40, 334, 30, { fill: 'none', stroke: trim, strokeWidth: 4 }),
    band('M10 56Q375 104 740 56', trim, 8),
    ...[40, 710].map(x => gem(x, 62, 9, trim)),
  ].join('');
