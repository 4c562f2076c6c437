import { type Colour, dark, light } from '../draw/colour';
import { band, gem, line, shade, shape, stroke } from '../draw/ink';
import { rng } from '../draw/random';
import { at, circle, linear, path, rect, type Svg } from '../draw/svg';
import { glow, mist, peak, ridge, sky } from '../scenery/sky';

export const TEAM_BANNER = { width: 236, height: 380 };

/** A war banner on its crossbar, trimmed with a metal. */
export function teamBanner(cloth: Colour, metal: Colour): Svg {
  const outline = 'M16 22H220V322L118 374L16 322Z';
  return [
    path(outline, { fill: linear([light(cloth, 0.1), cloth, dark(cloth, 0.5)]), ...line(4) }),
    shade('M16 22H220V44H16Z', 0.3) + shade('M190 22H220V322L190 337Z', 0.16),
    stroke('M27 30V315L118 361L209 315V30', metal, 4),
    band('M10 22H226', metal, 9),
    gem(10, 22, 7, metal) + gem(226, 22, 7, metal) + gem(118, 343, 7, metal),
  ].join('');
}

const tent = (colour: Colour): Svg =>
  band('M0 -96V-70', '#8a5a34', 3) +
  shape('M0 -96L30 -88L0 -80Z', '#f0b12c', 2) +
  shape('M-80 0Q-30 -30 0 -76Q30 -30 80 0Z', colour, 3) +
  shade('M0 -76Q30 -30 80 0H24Z', 0.3) +
  path('M-18 0L0 -44L18 0Z', { fill: '#ffcf7a' });

/** The teams' camp under the moon. `y` is the horizon. */
export function teamCamp(width: number, height: number, y: number): Svg {
  const random = rng(21);
  const stars = Array.from({ length: 70 }, () =>
    circle(random() * width, random() * (y - 180), 0.8 + random() * 1.4, { fill: '#fff', opacity: 0.4 + random() / 2 }),
  );
  const moon = { x: width * 0.13, y: Math.max(60, y - 478) };
  return [
    sky(width, y + 40, ['#0e1638', [0.5, '#1f4468'], [0.85, '#4a8a88'], '#e8c890']),
    stars.join(''),
    glow(moon.x, moon.y, 190, '#d8f4ff', 0.5) + circle(moon.x, moon.y, 38, { fill: '#f4f8e8' }),
    at(-90, y, peak(420, 250, '#3c5c84', 2)) + at(width - 360, y, peak(460, 290, '#34547c', 5)),
    mist(width, y - 70, 110, '#a8d8d0', 0.5),
    ridge(width, y + 10, 50, 4, linear(['#27505a', '#101a30']), height, 110),
    glow(width / 2, y + 70, 300, '#ffa850', 0.45),
    at(width * 0.08, y + 62, tent('#a8443c'), 0.9) + at(width * 0.92, y + 62, tent('#3c6ab0'), 0.9),
    at(width * 0.28, y + 26, tent('#4a8a52'), 0.5) + at(width * 0.72, y + 26, tent('#b08840'), 0.5),
    rect(0, 0, width, height, 0, { fill: '#0e1230', opacity: 0.12 }),
  ].join('');
}
