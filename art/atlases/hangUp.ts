import { steppingStone } from '../campaign/chapterLandscape';
import { stageDot } from '../campaign/chapterMap';
import { flyingCoin, idleChest } from '../campaign/chest';
import {
  BANNER,
  bottomGradient,
  columnGround,
  FIGHT_BUTTON,
  fightButton,
  gainArrow,
  keyRing,
  rewardBanner,
  speechBubble,
  viewRing,
} from '../campaign/parts';
import { beacon, blade, mapPin, numberPlate, plinth, prizeBubble, ring, STAGE_MARKERS } from '../campaign/stages';
import { centred, type Sprites, sprite } from '../draw/sprite';
import { at, type Svg } from '../draw/svg';
import { figure } from '../heroes/figure';
import { ROSTER } from '../heroes/roster';
import { glyphIcon } from '../icons/glyphIcon';
import { icon } from '../icons/icon';

/** A sprite whose drawing stands at the middle of the lower edge. */
const standing = (width: number, height: number, art: Svg, room = 0) =>
  sprite(width, height, at(width / 2, height - 8, art), room);

/** The campaign's page and its map. */
export const hangUp = (): Sprites => ({
  ...Object.fromEntries(Object.entries(STAGE_MARKERS).map(([name, draw]) => [name, standing(100, 110, draw(), 6)])),
  step: sprite(18, 14, steppingStone(9, 6, true)),
  // Nothing but light: it is shown larger.
  beacon: sprite(75, 78, at(37.5, 62.5, beacon(), 1 / 4)),
  pin: standing(124, 44, ring() + mapPin('#e9bb5c'), 16),
  friendPin: standing(60, 44, mapPin('#7fb8ff')),
  friendBase: standing(90, 40, plinth('#3f8fea', 33)),
  prize: standing(96, 106, prizeBubble()),
  number: { ...sprite(40, 30, numberPlate(40)), stretches: true },
  dot: sprite(16, 16, stageDot()),

  keyRed: sprite(FIGHT_BUTTON.width, FIGHT_BUTTON.height, fightButton(true)),
  keyPlain: sprite(FIGHT_BUTTON.width, FIGHT_BUTTON.height, fightButton(false)),
  round: centred(84, 86, keyRing()),
  guide: centred(84, 86, keyRing() + at(0, -2, icon('book', 56))),
  fast: centred(84, 86, keyRing() + at(0, -2, glyphIcon('hourglass', 'gold', { size: 54 }))),
  view: centred(94, 94, viewRing()),
  cloth: sprite(BANNER.width, BANNER.height, rewardBanner(), 4),
  call: sprite(200, 60, speechBubble()),
  shade: { ...sprite(20, 264, bottomGradient()), stretches: true },
  column: { ...sprite(110, 60, columnGround()), stretches: true },
  arrow: sprite(50, 40, gainArrow()),

  ...Object.fromEntries([0, 1, 2, 3].map(filling => [`chest${filling}`, standing(210, 160, idleChest(filling))])),
  versus: centred(52, 48, icon('swords', 50)),
  clock: centred(44, 44, glyphIcon('stopwatch', 'gold', { size: 42 })),
  coin: centred(44, 44, flyingCoin()),
  blade: centred(44, 108, blade()),
  // Figures look left; this one goes to the right.
  walker: sprite(150, 128, at(75, 124, figure(ROSTER[0], 'run', { scale: 0.42, turn: 50 }))),
});

export default { a__hangUp: hangUp };
