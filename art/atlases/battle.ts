import { medalRing } from '../battle/beasts';
import { chart, roundPlate, skipButton, speedButton } from '../battle/buttons';
import { fighterBars } from '../battle/fighterBar';
import { outcomes } from '../battle/outcome';
import { banner, battleNumbers, label } from '../battle/words';
import { CAMPS } from '../draw/palette';
import { centred, type Sprites, sprite } from '../draw/sprite';
import { at, linearXY, path, rect, type Svg } from '../draw/svg';
import { campMark } from '../heroes/portrait';
import { icon } from '../icons/icon';
import { cutCorners } from '../kit/outline';
import { glow } from '../scenery/sky';

/** Bars and camp marks above the units. A separate atlas, so that they all draw from one texture. */
export const battleBar = (): Sprites => ({
  ...fighterBars(),
  ...Object.fromEntries(CAMPS.slice(1).map((_, i) => [`a_heroType_${i + 1}`, centred(30, 30, campMark(i + 1, 13))])),
});

export const battleNum = (): Sprites => battleNumbers();

/** Gradient behind the controls over the battlefield. Dark at its upper edge. */
const dusk = (): Svg =>
  rect(0, 0, 16, 150, 0, {
    fill: linearXY(0, 0, 0, 150, [
      [0, '#0a0d22', 0.9],
      [0.5, '#0a0d22', 0.55],
      [1, '#0a0d22', 0],
    ]),
  });

/** Behind the fighter who did most. */
const best = (): Svg =>
  path(cutCorners(1, 0, 357, 94, 10), {
    fill: linearXY(0, 0, 358, 0, [
      [0, '#ffc42e', 0.95],
      [0.6, '#ffdf7e', 0.8],
      [1, '#ffefb8', 0],
    ]),
  }) +
  glow(318, 47, 44, '#fffbe0', 0.9) +
  at(318, 45, icon('crown', 64));

/** Controls of the battle screen, and its result. */
export const battle = (): Sprites => ({
  battle_bg9: sprite(120, 32, label()),
  battle_bg10: sprite(300, 52, banner()),
  battle_dusk: { ...sprite(16, 150, dusk()), stretches: true },
  battle_medal: centred(90, 90, medalRing()),
  battle_round: sprite(192, 90, roundPlate()),
  battle_speed: centred(80, 84, speedButton()),
  battle_skip: centred(80, 84, skipButton()),
  battle_info: centred(64, 60, chart()),
  battle_best: sprite(358, 94, best()),
  battle_vs: centred(100, 100, icon('swords', 96)),
  ...outcomes(),
});

export default { battle, battleBar, battlenum: battleNum };
