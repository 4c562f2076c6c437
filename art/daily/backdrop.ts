import { type Colour, dark, light, mix } from '../draw/colour';
import { band, gem, shape, stroke } from '../draw/ink';
import { at, ellipse, linear, linearXY, path, radialXY, rect, type Svg } from '../draw/svg';
import { heather, pine } from '../scenery/plants';
import { cloud, glow, mist, peak, rays, ridge, sky } from '../scenery/sky';

/** Lower stages cut off the sky, higher ones enlarge the picture. */
export const BACKDROP = { width: 750, height: 1624 };
/** The hero's feet: 520 above the lower edge, as in the screen. */
const FEET_Y = BACKDROP.height - 520;
const HORIZON_Y = FEET_Y - 110;

export interface Theme {
  /** Colour of the gate's light. */
  colour: Colour;
  sky: Colour;
  ground: Colour;
  /** What the dungeon yields, centred, about 88 wide. */
  prize: Svg;
}

/** A stone arch filled with light, standing on 0,0. */
function gate({ colour, sky }: Theme): Svg {
  const stone = mix('#8a86ad', sky, 0.3);
  const opening = 'M-160 0V-250A160 160 0 0 1 160 -250V0';
  const joints = Array.from({ length: 9 }, (_, i) =>
    at(0, -250, stroke('M162 0H214', dark(stone, 0.6), 3), 1, -22.5 * i),
  );
  const pier = [-170, -90].map(y => stroke(`M162 ${y}H214`, dark(stone, 0.6), 3)).join('');
  const foot = shape('M146 0V-34H230V0Z', dark(stone, 0.1));
  return [
    path(`${opening}Z`, {
      fill: radialXY(0, -170, 290, [light(colour, 0.85), [0.45, colour], dark(colour, 0.65)]),
    }),
    rays(0, -190, 190, '#ffffff', 12, 0.2),
    shape('M-216 0V-250A216 216 0 0 1 216 -250V0H160V-250A160 160 0 0 0 -160 -250V0Z', stone, 4),
    ...joints,
    pier + foot,
    at(0, 0, pier + foot, [-1, 1]),
    band(opening, '#e0ac50', 7),
    shape('M-34 -478H34L24 -400H-24Z', light(stone, 0.15)),
    gem(0, -440, 15, colour),
  ].join('');
}

const dais = (colour: Colour): Svg =>
  ellipse(0, 22, 204, 54, { fill: '#14163a', opacity: 0.8 }) +
  ellipse(0, 6, 200, 52, { fill: linear(['#ffe3a0', '#a8702c'], 0), stroke: '#2a1710', strokeWidth: 4 }) +
  ellipse(0, 0, 184, 43, { fill: radialXY(0, -6, 184, [light(colour, 0.5), mix(colour, '#20245a', 0.75)]) }) +
  ellipse(0, 0, 134, 28, { fill: 'none', stroke: '#fff6d8', strokeWidth: 3, opacity: 0.55 });

const heap = ({ prize, colour }: Theme): Svg =>
  glow(0, -20, 120, light(colour, 0.4), 0.55) +
  ellipse(0, 34, 78, 16, { fill: '#14163a', opacity: 0.45 }) +
  at(0, -32, prize, 0.95) +
  at(-36, 10, prize, 0.66, -14) +
  at(34, 12, prize, 0.6, 12);

/** A gate on the moor, with a dais for its guardian and heaps of what it yields. */
export function backdrop(theme: Theme): Svg {
  const { width, height } = BACKDROP;
  const { colour, ground } = theme;
  const far = mix(theme.sky, '#6f6ab0', 0.4);
  const trees = dark(mix(ground, '#3f7a5a', 0.5), 0.25);
  return [
    sky(width, HORIZON_Y, [dark(theme.sky, 0.75), [0.5, theme.sky], light(colour, 0.35)]),
    at(-60, 520, cloud(300, 3, { opacity: 0.2 })),
    at(500, 610, cloud(320, 7, { opacity: 0.25 })),
    at(-150, HORIZON_Y, peak(460, 380, far, 4)),
    at(440, HORIZON_Y, peak(440, 330, far, 6)),
    ridge(width, HORIZON_Y - 30, 70, 8, dark(far, 0.3), HORIZON_Y + 20),
    mist(width, HORIZON_Y - 130, 170, light(colour, 0.5), 0.35),
    rect(0, HORIZON_Y, width, height - HORIZON_Y, 0, {
      fill: linearXY(0, HORIZON_Y, 0, height, [ground, [0.4, dark(ground, 0.6)], '#101524']),
    }),
    ...[24, 96, 660, 730].map((x, i) => at(x, HORIZON_Y + 24, pine(i % 3 ? 1.3 : 1.8, trees))),
    at(375, HORIZON_Y + 36, gate(theme)),
    glow(375, FEET_Y - 40, 300, light(colour, 0.4), 0.4),
    at(375, FEET_Y, dais(colour)),
    at(92, FEET_Y - 6, heap(theme)),
    at(658, FEET_Y - 6, heap(theme), [-1, 1]),
    at(-30, FEET_Y + 130, heather(170, 2)),
    at(610, FEET_Y + 130, heather(170, 5)),
  ].join('');
}
