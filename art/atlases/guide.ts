import { stroke } from '../draw/ink';
import { centred, type Sprite, type Sprites, sprite } from '../draw/sprite';
import { at, circle, linearXY, path, rect, type Svg, times } from '../draw/svg';
import { GUIDE, type GuidePiece } from '../heroes/guide';
import { roundBadge } from '../icons/glyphIcon';
import { bubble } from '../kit/panel';
import { nibOrnament } from '../kit/plate';
import { pointingHand } from '../kit/pointer';
import { SHOPKEEPER, seller } from '../shop/shopkeeper';

/** Scale of the guide's figure: the game shows it larger than the other heroes. */
export const FINE = 1.25;

/** One part of the guide's figure. Mirrored, so that the figure looks towards its speech. */
function piece(name: GuidePiece): Sprite {
  const { box, draw } = GUIDE[name];
  const [x, y, width, height] = box;
  return sprite(width * FINE, height * FINE, at((x + width) * FINE, -y * FINE, draw(), [-FINE, FINE]));
}

/** Dark background of the guide's speech: fades in at one side, and reaches the screen's edge at the other. */
function story(w: number, h: number): Svg {
  const across = (colour: string, strength: number): string =>
    linearXY(0, 0, w, 0, [
      [0, colour, 0],
      [0.22, colour, strength],
      [1, colour, strength],
    ]);
  return (
    rect(0, 12, w, h - 12, 0, { fill: across('#141c36', 0.96) }) +
    times(12, i => rect(0, 12, w, 8 * (i + 1), 0, { fill: across('#4a5fa0', 0.035) })) +
    rect(0, 8, w, 7, 0, { fill: across('#5a3a1c', 1) }) +
    rect(0, 9.5, w, 3.5, 0, { fill: across('#f0bd55', 1) }) +
    rect(0, 20, w, 1.4, 0, { fill: across('#cbb362', 0.4) }) +
    at(w - 118, 11, nibOrnament(0.72), 1, 90)
  );
}

/** The skip button, at the screen's right edge. */
const flag = (w: number, h: number): Svg => {
  const layer = (i: number): string => `M${22 + i} ${i}H${w}V${h - i}H${22 + i}L${4 + i * 1.5} ${h / 2}Z`;
  return (
    path(layer(0), { fill: '#120c1c', opacity: 0.85 }) +
    path(layer(1.6), { fill: linearXY(0, 0, 0, h, ['#f2cd82', '#b07c3a', '#7d4f22']) }) +
    path(layer(4), { fill: linearXY(0, 0, 0, h, ['#41558f', '#1b2549']) })
  );
};

/** Marks the target: golden corners on a thin line. */
const corners = (size: number): Svg => {
  const near = 5;
  const far = size - 5;
  const arm = 15;
  const brackets =
    `M${near} ${near + arm}V${near}H${near + arm}M${far - arm} ${near}H${far}V${near + arm}` +
    `M${far} ${far - arm}V${far}H${far - arm}M${near + arm} ${far}H${near}V${far - arm}`;
  const edge = rect(near, near, size - 10, size - 10, 0, {
    fill: 'none',
    stroke: '#fbeb9f',
    strokeWidth: 1.6,
    opacity: 0.5,
  });
  return (
    edge + stroke(brackets, '#3a2410', 9) + stroke(brackets, '#f0bd55', 5.4) + stroke(brackets, '#fff3c4', 1.8, 0.8)
  );
};

const chevrons = (): Svg => {
  const two = 'M-8 -8L0 0L-8 8M2 -8L10 0L2 8';
  return stroke(two, '#120c1c', 8) + stroke(two, '#fbeb9f', 4);
};

/** The guide's pictures: figure, speech, finger, and the dark mask around the target. */
const guide = (): Sprites => ({
  guide_1: { ...sprite(96, 72, bubble(96, 72)), stretches: true },
  guide_2: { ...sprite(630, 226, story(630, 226)), stretches: true },
  guide_4: centred(26, 26, stroke('M-7 -5L0 4L7 -5', '#120c1c', 9) + stroke('M-7 -5L0 4L7 -5', '#fbeb9f', 5)),
  guide_5: { ...sprite(56, 56, corners(56)), stretches: true },
  guide_7: { ...sprite(32, 32, rect(0, 0, 32, 32, 0, { fill: '#070a18', opacity: 0.72 })), stretches: true },
  guide_8: { ...sprite(60, 52, flag(60, 52)), stretches: true },
  guide_9: centred(28, 28, chevrons()),
  dice: centred(
    76,
    76,
    circle(0, 3, 36, { fill: '#3a1f10', opacity: 0.3 }) +
      roundBadge('perspective-dice-six-faces-random', '#3f8fea', 34, 1.35),
  ),
  ...Object.fromEntries((Object.keys(GUIDE) as GuidePiece[]).map(name => [`mz_${name}`, piece(name)])),
  hand: sprite(116, 160, at(52, 10, pointingHand())),
  shopkeeper: sprite(400, 340, at(178, 0, seller(SHOPKEEPER, 'gift', 'greet'), 1.4)),
});

export default { guide };
