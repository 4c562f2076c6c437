import { dark, light } from '../draw/colour';
import { line, shape, stroke } from '../draw/ink';
import { rng } from '../draw/random';
import { at, circle, clip, group, linear, rect, type Svg, times } from '../draw/svg';
import { hero } from '../heroes/hero';
import { type IconName, icon } from '../icons/icon';
import { bronze } from '../kit/outline';
import { landscape, lantern } from '../offers/scenery';
import { pine } from '../scenery/plants';

const WOOD = '#6b4226';
const HEADER_HEIGHT = 350;

export const nail = (x: number, y: number): Svg =>
  circle(x, y, 6, { fill: bronze(), ...line(1.6) }) + circle(x - 1.5, y - 1.5, 1.6, { fill: '#fff4d2' });

/** Centred, 64 by 80. */
const poster = (subject: IconName): Svg =>
  shape('M-32 -40H32V34L22 40H-32Z', '#f4e3bd', 2.4) +
  at(0, -8, icon(subject, 42)) +
  stroke('M-20 21H20M-20 30H8', '#8a6a44', 3) +
  nail(0, -36);

/** A roofed notice board, standing on 0,0. */
const noticeBoard = (): Svg =>
  [
    shape('M-122 0V-210H-106V0ZM106 0V-210H122V0Z', dark(WOOD, 0.1)),
    shape('M-130 -200H130V-76H-130Z', light(WOOD, 0.15)),
    stroke('M-128 -160H128M-128 -118H128', dark(WOOD, 0.4), 2),
    shape('M-156 -196L-118 -246H118L156 -196Z', '#b8452e'),
    stroke('M-138 -218H138M-60 -244L-74 -198M0 -244V-198M60 -244L74 -198', '#6a1c18', 2.4),
    at(-80, -136, poster('swords'), 1, -6),
    at(0, -134, poster('chest'), 1.05, 3),
    at(80, -138, poster('gem'), 1, 7),
    at(-148, -198, lantern(6), 0.6),
  ].join('');

function planks(width: number, top: number, height: number): Svg {
  const random = rng(25);
  return times(width / 125, i => {
    const colour = dark(WOOD, 0.25 + random() * 0.2);
    const grain = [30, 62, 96].map(x => `M${i * 125 + x} ${top + random() * 500}q12 200 0 ${400 + random() * 500}`);
    return (
      rect(i * 125, top, 125, height, 0, { fill: linear([colour, dark(colour, 0.45)]), ...line(3, '#1d100c') }) +
      stroke(grain.join(''), '#1d100c', 2, 0.25)
    );
  });
}

/** The whole screen: the board in the evening sun, above the planks that the tasks are nailed to. */
export function boardGround(width: number, height: number): Svg {
  const header = [
    landscape(width, HEADER_HEIGHT, { sky: '#3f5f86', light: '#ffc27a' }, 540),
    at(745, 330, pine(2.2)),
    at(530, 320, noticeBoard()),
    at(654, 310, hero('石楠', 0.74, 'offer', { holds: at(0, -36, poster('swords')) })),
  ];
  return (
    planks(width, HEADER_HEIGHT, height) +
    group(header, { clipPath: clip(rect(0, 0, width, HEADER_HEIGHT, 0)) }) +
    rect(0, HEADER_HEIGHT - 8, width, 18, 0, { fill: linear([light(WOOD, 0.3), WOOD]), ...line(2.5, '#1d100c') }) +
    [30, 260, 490, 720].map(x => nail(x, HEADER_HEIGHT + 1)).join('')
  );
}
