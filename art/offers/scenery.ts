import { PAGE_PICTURE_WIDTH, PAGE_SIDE, PAGE_WIDTH } from '#formats/activityPage';
import { type Colour, dark, light, mix } from '../draw/colour';
import { band, gem, groundShadow, shape, stroke } from '../draw/ink';
import { at, circle, clip, clipped, group, linear, linearXY, path, rect, type Svg, sheet, times } from '../draw/svg';
import { goldText, text } from '../draw/text';
import { icon } from '../icons/icon';
import { bronze, concaveCorners } from '../kit/outline';
import { nibOrnament } from '../kit/plate';
import { glow, mist, peak, rays, ridge, sky } from '../scenery/sky';
import { glints } from './treasure';

export interface SkyColours {
  sky: Colour;
  /** Colour of the horizon and the rays. */
  light: Colour;
}

/** Sky, rays and mountains. The rays come from `sunX`. */
export function landscape(width: number, height: number, mood: SkyColours, sunX: number): Svg {
  const far = mix(mood.sky, mood.light, 0.25);
  return [
    sky(width, height, [dark(mood.sky, 0.6), [0.55, mood.sky], mix(mood.sky, mood.light, 0.6)]),
    glow(sunX, height * 0.55, height * 0.85, mood.light, 0.75),
    rays(sunX, height * 0.6, width * 0.7, light(mood.light, 0.5), 16, 0.2),
    at(-90, height, peak(340, height * 0.42, dark(far, 0.25), 4, light(far, 0.4))),
    at(width - 250, height, peak(360, height * 0.5, dark(far, 0.15), 6, light(far, 0.5))),
    mist(width, height - 90, 100, mood.light, 0.25),
    ridge(width, height - 26, 30, 8, dark(mood.sky, 0.55), height),
    glints(width, height * 0.8, 26, height),
  ].join('');
}

/** A title and a line below it, from the left. */
export const headline = (x: number, y: number, title: string, line = '', size = 62): Svg =>
  goldText(x, y, title, { size, anchor: 'start' }) +
  (line && text(x + 2, y + size * 0.5 + 34, line, { size: 25, stroke: '#1a1030', edge: 3.4 }));

/** As tall as a page of the activity window gets. */
export const PAGE = { width: PAGE_WIDTH, height: 1400 };

/** A picture of a whole page. 0,0 is the corner of the page, not of the picture. */
export const pageSheet = (art: Svg | readonly Svg[]): Svg => sheet(PAGE_PICTURE_WIDTH, PAGE.height, art, PAGE_SIDE);

/** A background that reaches over the whole width of a page's picture. */
export const across = (draw: (width: number) => Svg | readonly Svg[]): Svg =>
  at(-PAGE_SIDE, 0, draw(PAGE_PICTURE_WIDTH));

/** A page's ground: its header, a metal rail, and a quilted wall below. */
export function pageGround(header: Svg, headerHeight: number, wall: Colour): Svg {
  const { height } = PAGE;
  const width = PAGE_PICTURE_WIDTH;
  const x = -PAGE_SIDE;
  const seams = Array.from({ length: 29 }, (_, i) => `M${i * 90 - 1530} 0l1400 1400M${i * 90 - 130} 0l-1400 1400`);
  return [
    rect(x, 0, width, height, 0, { fill: linearXY(0, headerHeight, 0, height, [dark(wall, 0.35), dark(wall, 0.85)]) }),
    stroke(seams.join(''), light(wall, 0.4), 2, 0.07),
    group(header, { clipPath: clip(rect(x, 0, width, headerHeight, 0)) }),
    rect(x, headerHeight, width, 40, 0, {
      fill: linear([
        [0, '#0a0716', 0.6],
        [1, '#0a0716', 0],
      ]),
    }),
    rect(x, headerHeight - 4, width, 8, 0, { fill: bronze(), stroke: '#2a1710', strokeWidth: 1.5 }),
    gem(PAGE.width / 2, headerHeight, 8, wall),
  ].join('');
}

/** A drawing inside a bronze plaque. */
export function inPlaque(width: number, height: number, inside: Svg): Svg {
  const outline = (inset: number) => concaveCorners(inset, inset, width - 2 * inset, height - 2 * inset, 18);
  return (
    path(outline(0), { fill: '#1d100c' }) +
    path(outline(2), { fill: bronze() }) +
    clipped(inside, outline(8)) +
    path(outline(8), { fill: 'none', stroke: '#2a1710', strokeWidth: 2 })
  );
}

/** The dark floor of a window, which rewards and buttons stand on. */
export const floor = (width: number, top: number, height: number, colour: Colour): Svg =>
  rect(0, top, width, height, 0, { fill: linear([dark(colour, 0.45), dark(colour, 0.85)]) }) +
  glow(width / 2, top + height * 0.3, width * 0.45, colour, 0.3) +
  rect(0, top - 3, width, 7, 0, { fill: bronze(), stroke: '#2a1710', strokeWidth: 1.5 });

export const moon = (r: number, colour: Colour): Svg =>
  at(0, 0, shape('M18 -47A50 50 0 1 0 48 14A38 38 0 0 1 18 -47Z', colour, 2.4), r / 50);

/** A member's card, with a name beside the emblem or without. Centred, 300 by 190. */
export function memberCard(metal: Colour, face: Colour, emblem: Svg, name = ''): Svg {
  const x = name ? -66 : 0;
  const words = [
    goldText(66, -22, name, { size: 46, fill: ['#ffffff', light(metal, 0.5), metal] }),
    band('M16 26H118', metal, 3),
    ...[36, 67, 98].map(nib => at(nib, 54, nibOrnament(0.6, metal))),
  ];
  return [
    rect(-146, -87, 300, 190, 18, { fill: '#0a0716', opacity: 0.4 }),
    rect(-150, -95, 300, 190, 18, {
      fill: linear([light(metal, 0.7), metal, dark(metal, 0.4)], 58),
      stroke: dark(metal, 0.8),
      strokeWidth: 3,
    }),
    rect(-140, -85, 280, 170, 12, {
      fill: linear([light(face, 0.3), face, dark(face, 0.5)], 58),
      stroke: dark(metal, 0.6),
      strokeWidth: 2,
    }),
    path('M-60 -85H-10L-90 85H-140ZM6 -85H22L-58 85H-74Z', { fill: '#fff', opacity: 0.16 }),
    circle(x, -4, 58, { fill: dark(face, 0.55), stroke: metal, strokeWidth: 4 }),
    at(x, -4, emblem),
    ...(name ? words : []),
  ].join('');
}

/** A tree that bears diamonds, standing on 0,0. About 330 wide and 290 high. */
export function diamondTree(): Svg {
  const crowns = [
    [-100, -160, 62],
    [100, -165, 62],
    [-55, -215, 66],
    [55, -220, 66],
    [0, -165, 70],
  ];
  const fruit = [
    [-122, -150],
    [-70, -228],
    [-48, -160],
    [8, -238],
    [30, -150],
    [78, -212],
    [122, -152],
    [-14, -192],
  ];
  const leaves = { fill: linear(['#b4ea74', '#4aa83a', '#1f6234'], 58), stroke: '#143a22', strokeWidth: 3 };
  return [
    groundShadow(240),
    shape('M-52 0Q-16 -20 -18 -90L-62 -140H62L20 -90Q18 -20 56 0Z', '#8f5a32'),
    ...crowns.map(([x, y, r]) => circle(x, y, r, leaves)),
    ...fruit.map(([x, y], i) => glow(x, y, 36, '#f3dcff', 0.6) + at(x, y, icon('gem', 46), 1, i % 2 ? 14 : -12)),
  ].join('');
}

/** A striped awning along the upper edge. */
export const awning = (width: number, cloth: Colour): Svg =>
  times(Math.ceil(width / 62), i =>
    shape(`M${i * 62} -4h62V20a31 22 0 0 1 -62 0Z`, i % 2 ? '#f6e6c0' : cloth, 2.5, 90),
  );

/** A paper lantern that hangs from 0,0. */
export const lantern = (drop: number): Svg =>
  stroke(`M0 0V${drop + 78}`, '#f0bd55', 3) +
  glow(0, drop + 30, 70, '#ffb060', 0.6) +
  at(
    0,
    drop + 30,
    shape('M-16 -28H16C44 -20 44 20 16 28H-16C-44 20 -44 -20 -16 -28Z', '#e8493c') +
      band('M-15 -29H15M-15 29H15', '#f0bd55', 6) +
      stroke('M-9 -24Q-22 0 -9 24M9 -24Q22 0 9 24', '#ffd08a', 2, 0.6),
  );
