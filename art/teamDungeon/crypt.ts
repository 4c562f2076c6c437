import { dark, light } from '../draw/colour';
import { band, gem, shade, shape, stroke } from '../draw/ink';
import { oneDecimal, rng } from '../draw/random';
import { at, circle, ellipse, linear, linearXY, path, radialXY, rect, type Svg, times } from '../draw/svg';
import { glow, mist, rays, sky } from '../scenery/sky';

export const CRYPT = { width: 750, height: 1624 };
/** The monster's feet: 680 above the lower edge, as in the screen. */
const FEET_Y = CRYPT.height - 680;
const FLOOR_Y = FEET_Y - 70;

const STONE = '#5d5488';
const FIRE = '#5cf0c0';

function masonry(): Svg {
  const random = rng(11);
  return times(15 * 8, i => {
    const row = Math.floor(i / 8);
    const x = (i % 8) * 110 - (row % 2) * 55;
    return rect(x + 3, row * 60 + 3, 104, 54, 6, { fill: '#6a5c9c', opacity: oneDecimal(0.1 + random() * 0.2) });
  });
}

const horn = (): Svg => shape('M40 -10C100 -4 150 -40 146 -112C122 -66 84 -58 30 -62Z', '#d8ccb4', 4);

/** The beast's skull over the gate. */
const skull = (): Svg =>
  [
    horn(),
    at(0, 0, horn(), [-1, 1]),
    shape('M-56 -40C-56 -92 56 -92 56 -40L50 4L28 20L24 48L10 32L0 50L-10 32L-24 48L-28 20L-50 4Z', '#e6dac4', 4),
    ...[-1, 1].map(side =>
      at(0, 0, path('M10 -14L44 -36L40 -6L18 0Z', { fill: '#2a1238' }) + gem(29, -14, 7, '#ff5a7a'), [side, 1]),
    ),
    path('M0 2L8 20H-8Z', { fill: '#2a1238' }),
  ].join('');

/** The broken seal: a pointed arch with the nightmare's light behind it. It stands on 0,0. */
function gate(): Svg {
  const opening = 'M-190 0V-190C-190 -300 -90 -350 0 -376C90 -350 190 -300 190 -190V0';
  const joints = [-60, -120, -180].map(y => stroke(`M192 ${y}H238M-192 ${y}H-238`, dark(STONE, 0.6), 3));
  return [
    shape('M-240 0V-196C-240 -336 -110 -398 0 -430C110 -398 240 -336 240 -196V0Z', STONE, 4),
    path(`${opening}Z`, { fill: radialXY(0, -130, 280, ['#ffd0f0', [0.35, '#d858c8'], '#2a1058']) }),
    rays(0, -150, 210, '#ffffff', 14, 0.16),
    ...joints,
    band(opening, '#b08ad8', 7),
    at(0, -402, skull(), 0.72),
  ].join('');
}

const pillar = (): Svg =>
  [
    shape('M-34 0V-900H34V0Z', dark(STONE, 0.25), 4),
    shade('M10 0V-900H34V0Z'),
    ...[0, -400, -760].map(y => shape(`M-46 ${y}v-34h92v34Z`, STONE, 4)),
  ].join('');

const brazier = (): Svg =>
  [
    glow(0, -116, 130, FIRE, 0.55),
    shape('M-26 0L-9 -22V-62H9V-22L26 0Z', '#3f3a62', 3),
    shape('M-30 -84C-44 -116 -14 -122 -8 -164C8 -146 6 -134 18 -142C40 -116 36 -100 30 -84Z', FIRE, 3),
    path('M-14 -84C-20 -104 -4 -108 0 -126C10 -108 20 -102 14 -84Z', { fill: light(FIRE, 0.8) }),
    shape('M-44 -88H44C38 -62 20 -56 0 -56C-20 -56 -38 -62 -44 -88Z', '#b8863c', 3),
  ].join('');

const chain = (links: number): Svg =>
  Array.from({ length: links }, (_, i) =>
    ellipse(0, i * 24, i % 2 ? 3 : 9, 15, { fill: 'none', stroke: '#8d88b4', strokeWidth: 5 }),
  ).join('');

const runeCircle = (): Svg =>
  [
    ellipse(0, 20, 236, 56, { fill: '#14102e', opacity: 0.8 }),
    ellipse(0, 4, 230, 54, { fill: linear([light(STONE, 0.2), dark(STONE, 0.3)]), stroke: '#1f1536', strokeWidth: 4 }),
    ellipse(0, 0, 190, 40, { fill: radialXY(0, 0, 190, ['#e88ad8', '#40286e']), stroke: FIRE, strokeWidth: 3 }),
    ...Array.from({ length: 16 }, (_, i) => {
      const angle = (i * Math.PI) / 8;
      return circle(oneDecimal(210 * Math.cos(angle)), oneDecimal(2 + 47 * Math.sin(angle)), 3.5, { fill: FIRE });
    }),
  ].join('');

/** The vault before the dungeon's gate, with a rune circle for the copy's monster. */
export function crypt(): Svg {
  const { width, height } = CRYPT;
  return [
    sky(width, FLOOR_Y, ['#0e0c26', [0.6, '#251c4e'], '#3a2868']),
    masonry(),
    at(150, 0, chain(17)),
    at(600, 0, chain(14)),
    rect(0, FLOOR_Y, width, height - FLOOR_Y, 0, {
      fill: linearXY(0, FLOOR_Y, 0, height, ['#4a3c7a', [0.35, '#231c48'], '#101524']),
    }),
    ...[-3, -2, -1, 1, 2, 3].map(i =>
      stroke(`M${375 + i * 110} ${FLOOR_Y}L${375 + i * 420} ${height}`, '#14102e', 3, 0.5),
    ),
    at(375, FLOOR_Y + 6, gate()),
    at(22, FLOOR_Y + 24, pillar()),
    at(728, FLOOR_Y + 24, pillar()),
    mist(width, FLOOR_Y - 70, 150, '#d88ae8', 0.3),
    at(375, FEET_Y, runeCircle()),
    at(100, FEET_Y + 30, brazier()),
    at(650, FEET_Y + 30, brazier()),
  ].join('');
}
