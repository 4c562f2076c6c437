import { idleChest } from '../campaign/chest';
import { gem, line, shape } from '../draw/ink';
import { centred, type Sprites, sprite } from '../draw/sprite';
import { at, circle, path } from '../draw/svg';
import { floorIsles } from '../expedition/floors';
import { airship } from '../expedition/void';
import { hero } from '../heroes/hero';
import { glyphIcon } from '../icons/glyphIcon';
import { icon } from '../icons/icon';
import { cutCorners } from '../kit/outline';
import { glow, rays } from '../scenery/sky';
import { roundButton } from './tower';

const closedChest = (size: number) =>
  centred(size, size, glow(0, 0, size / 2, '#ffd867', 0.5) + icon('chest', size * 0.9));
const openChest = (size: number) => sprite(size, size, at(size / 2, size * 0.86, idleChest(0), size / 205));

const yuanZheng = (): Sprites => ({
  ...Object.fromEntries(
    floorIsles().map((isle, i, { length }) => {
      // The citadel, the goal.
      const size = i + 1 < length ? 150 : 270;
      return [`isle_${i + 1}`, sprite(size, size, at(size / 2, size / 2, isle, size / 150))];
    }),
  ),
  // Nothing but light: it is shown larger.
  next: centred(100, 100, glow(0, 0, 50, '#ffd867') + rays(0, 0, 50, '#fff3b0', 12, 0.7)),
  ship: sprite(
    130,
    100,
    at(72, 62, airship('#f0e0c0') + at(-4, 34, hero('晴翼', 0.5, 'point', { turn: 30 })), 0.52),
    10,
  ),
  dot: centred(24, 24, circle(0, 0, 6, { fill: '#b8b4dc', opacity: 0.55 })),
  dot_lit: centred(24, 24, glow(0, 0, 12, '#ffd867') + gem(0, 0, 6, '#ffd24a')),
  arrow: centred(56, 60, shape('M-11 -26H11V-2H24L0 26L-24 -2H-11Z', '#ffc93c', 4)),
  selected: sprite(690, 250, path(cutCorners(5, 5, 680, 240, 20), { fill: 'none', ...line(8, '#8dff7a') })),
  yuanZheng_box: closedChest(112),
  yuanZheng_box_open: openChest(112),
  yuanZheng_box2: closedChest(84),
  yuanZheng_box_open2: openChest(84),
  shop: roundButton(icon('shop', 62)),
  assist: roundButton(icon('helm', 62)),
  rebirth: roundButton(glyphIcon('angel-wings', 'gold', { size: 60, upright: true })),
});

export default { yuanZheng };
