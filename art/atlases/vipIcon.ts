import type { Colour } from '../draw/colour';
import { dark, light } from '../draw/colour';
import { gem } from '../draw/ink';
import { type Sprite, type Sprites, sprite } from '../draw/sprite';
import { linearXY, path } from '../draw/svg';
import { text } from '../draw/text';
import { bronze, pointedEnds } from '../kit/outline';

/** From the first levels to the highest. */
const TIERS: readonly Colour[] = ['#ec8811', '#3a88ee', '#9a58ee', '#e63b36', '#d9a520'];
const W = 124;
const H = 46;
const POINT = 14;

/** A plate that says VIP; the game writes the level on its right half. */
const badge = (colour: Colour): Sprite => {
  const table = [light(colour, 0.45), [0.48, colour], [0.52, dark(colour, 0.18)], dark(colour, 0.42)] as const;
  return sprite(
    W,
    H,
    path(pointedEnds(W, H, POINT, 0), { fill: '#1d100c' }) +
      path(pointedEnds(W, H, POINT, 1.6), { fill: bronze() }) +
      path(pointedEnds(W, H, POINT, 5), { fill: dark(colour, 0.72) }) +
      path(pointedEnds(W, H, POINT, 6.4), { fill: linearXY(0, 0, 0, H, [...table]) }) +
      path(`M${POINT + 10} 8.6H${W - POINT - 10}`, { stroke: '#fff', strokeWidth: 1.6, opacity: 0.55 }) +
      gem(5, H / 2, 4.5, '#fbeb9f') +
      gem(W - 5, H / 2, 4.5, '#fbeb9f') +
      text(50, H / 2, 'VIP', { size: 24, face: 'serif', anchor: 'middle', stroke: dark(colour, 0.75), edge: 2.6 }),
  );
};

const vipIcons = (): Sprites => Object.fromEntries(TIERS.map((colour, i) => [`icon_vip_${i + 1}`, badge(colour)]));

export default { vipIcon: vipIcons };
