import { type Colour, dark, light, mix } from '../draw/colour';
import { band, gem, INK, line, shape, softGradient, stroke } from '../draw/ink';
import { rimLight } from '../draw/relief';
import { at, circle, group, linearXY, path, type Svg } from '../draw/svg';
import { drawBacks, drawCloak } from './backs';
import { BUILDS, broaden, drawHead } from './builds';
import { head } from './head';
import { type FullLook, type Look, withDefaults } from './look';
import { WEAPONS } from './weapons';

interface Stuff {
  cloth: Colour;
  boots: Colour;
  sleeve: Colour;
  hand: Colour;
}
function stuff({ colour, outfit, skin }: FullLook): Stuff {
  const hide = outfit === 'leather' || outfit === 'fur';
  const cloth = hide ? mix('#8a5a3a', colour, 0.35) : colour;
  const steel = mix('#b9c4da', colour, 0.25);
  if (outfit === 'plate') return { cloth, boots: steel, sleeve: steel, hand: steel };
  return { cloth, boots: '#6a4434', sleeve: cloth, hand: skin };
}

const arm = (d: string, colour: Colour, width: number): Svg =>
  stroke(d, dark(colour, 0.78), width + 6) +
  stroke(d, linearXY(30, 150, 170, 230, [light(colour, 0.35), colour, dark(colour, 0.3)]), width);
const hand = (x: number, y: number, colour: Colour, skin: Colour): Svg =>
  circle(x, y, 11.5, { fill: softGradient(colour), ...line(2.8, dark(skin, 0.8)) });
const leg = (x: number, shade: number, { cloth, boots }: Stuff, trim: Colour): Svg =>
  shape(`M${x} 224H${x + 25}L${x + 24} 266H${x + 1}Z`, dark(cloth, 0.35 + shade), 2.8) +
  shape(
    `M${x - 2} 254H${x + 27}L${x + 28} 292H${x - 16}C${x - 17} 280 ${x - 8} 276 ${x - 2} 274Z`,
    dark(boots, shade),
    2.8,
  ) +
  band(`M${x - 1} 256H${x + 26}`, trim, 3);

const dress = (colour: Colour, trim: Colour): Svg =>
  shape(
    'M72 148C88 142 114 142 130 148L134 196C146 230 154 262 158 286C130 296 74 296 44 286C50 258 58 228 68 196Z',
    colour,
  ) +
  path('M112 200C128 230 136 262 136 291L158 286C154 262 146 230 134 196Z', { fill: INK, opacity: 0.25 }) +
  shape('M88 204L112 204L118 291C106 294 92 294 82 291Z', light(colour, 0.45), 2.4) +
  band('M45 284C74 294 130 294 157 284', trim, 4);
const tunic = (cloth: Colour): Svg =>
  shape('M70 148C86 142 116 142 132 148L136 200L146 236C120 246 84 246 56 236L67 200Z', cloth) +
  path('M112 144L132 148L136 200L146 236C138 240 130 241 120 242C122 210 122 176 112 144Z', {
    fill: INK,
    opacity: 0.24,
  });
const collar = (colour: Colour, trim: Colour): Svg =>
  band('M79 149C83 170 93 180 101 183C109 180 119 170 123 149', trim, 3.6) +
  gem(101, 184, 6.5, mix(colour, '#7fe0ff', 0.5));
const harness = (colour: Colour): Svg =>
  shape('M62 150C78 144 122 144 140 150L146 166C124 182 80 182 56 166Z', colour, 2.6) +
  band('M78 196L128 172', '#b07a48', 4);
const mantle = (): Svg =>
  shape(
    'M62 146L54 160L66 160L64 172L78 166L84 178L94 168L102 180L110 168L120 178L126 166L138 172L138 160' +
      'L148 160L140 146Z',
    '#f0e4d2',
    2.6,
  );
const pauldrons = (colour: Colour, trim: Colour): Svg =>
  shape('M40 176C36 154 50 142 72 144C82 152 82 166 74 174C62 180 50 180 40 176Z', colour) +
  band('M44 170C46 156 56 150 70 150', trim, 3) +
  shape('M160 174C164 154 150 142 130 144C122 152 122 164 128 172C140 178 150 178 160 174Z', dark(colour, 0.15));

/** Whole body in a box of 200 x 300, with the feet at y = 292. */
export function figure(of: Look): Svg {
  const look = withDefaults(of);
  const { colour, trim, outfit, skin } = look;
  const { back, middle, front } = head(look);
  const made = stuff(look);
  const gown = outfit === 'robe' || outfit === 'gown';
  const plate = outfit === 'plate';
  const weapon = look.weapon ? WEAPONS[look.weapon](colour, trim) : '';
  const shield = look.weapon === 'shield';
  const { breadth, size } = BUILDS[look.build];
  const body = [
    arm('M134 164C152 176 160 190 158 206', made.sleeve, 17),
    hand(158, 210, made.hand, skin),
    gown ? dress(colour, trim) : leg(108, 0.15, made, trim) + leg(72, 0, made, trim) + tunic(made.cloth),
    plate ? shape('M80 150L100 168L122 150L118 196H84Z', trim, 2.4) : '',
    band('M67 202C86 210 116 210 136 202', plate ? trim : '#b07a48', 7),
    gem(98, 208, 7.5, trim),
    gown ? collar(colour, trim) : '',
    outfit === 'leather' ? harness(colour) : '',
    path('M80 146C88 162 116 162 124 146Z', { fill: INK, opacity: 0.3 }),
    outfit === 'fur' ? mantle() : '',
  ];
  const near = [
    weapon && !shield ? at(36, 208, weapon, 1, -8) : '',
    arm('M66 164C50 174 42 188 38 204', made.sleeve, 18),
    hand(36, 208, made.hand, skin),
    plate ? pauldrons(colour, trim) : '',
    shield ? at(46, 212, weapon, 1, -6) : '',
  ];
  const whole = [
    // Mirrored: the weapon is on the left.
    at(100, 170, drawCloak(look) + drawBacks(look), [-1, 1]),
    drawHead(look.build, back),
    broaden(breadth, body),
    drawHead(look.build, middle + front),
    broaden(breadth, near),
  ];
  return group([at(100 - 100 * size, 292 - 292 * size, whole, size)], { filter: rimLight(look.rim) });
}
