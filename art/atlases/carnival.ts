import { titleRibbon } from '../activity/parts';
import { festiveMask, PLUM, rosette } from '../carnival/fair';
import { type Colour, dark, light } from '../draw/colour';
import { line, shape, stroke } from '../draw/ink';
import { centred, type Sprite, type Sprites, sprite } from '../draw/sprite';
import { at, linear, path, rect, type Svg, times } from '../draw/svg';
import { text } from '../draw/text';
import { type IconName, icon } from '../icons/icon';
import { bronze } from '../kit/outline';
import { stamp } from '../kit/word';
import { glow } from '../scenery/sky';

const tabCaption = (name: IconName, words: string): Sprite =>
  sprite(150, 40, at(36, 20, icon(name, 36)) + text(62, 20, words, { size: 26, stroke: '#1f1536', edge: 3 }));

const pill = (colour: Colour): Sprite =>
  sprite(
    150,
    42,
    rect(2, 2, 146, 38, 19, { fill: linear([light(colour, 0.2), dark(colour, 0.3)]), ...line(2, light(colour, 0.5)) }),
  );

/** Parchment under the free rewards, and silk under the advanced ones. */
const levelRow = (): Svg =>
  rect(1, 1, 718, 128, 12, { fill: linear(['#fdf4dc', '#ecd6a4']) }) +
  path('M348 1H707a12 12 0 0 1 12 12V117a12 12 0 0 1 -12 12H348Z', { fill: linear(['#ffdcc8', '#f2a8b4']) }) +
  stroke('M107 12V118M348 2V128', '#a8784a', 2, 0.6) +
  rect(1, 1, 718, 128, 12, { fill: 'none', ...line(2, '#b5803f') });

const milestone = (): Svg =>
  rect(2, 2, 716, 112, 12, { fill: linear([light(PLUM, 0.2), '#b8305a'], 0), stroke: bronze(), strokeWidth: 4 }) +
  glow(650, 58, 54, '#fff0b0', 0.6) +
  at(650, 62, festiveMask('#f0ae38'));

const booth = (): Svg =>
  rect(4, 14, 212, 319, 12, { fill: linear(['#fdf4dc', '#ecd6a4']), ...line(2.4, '#8a5a2c') }) +
  times(6, i => shape(`M${2 + i * 36} 2h36V30a18 14 0 0 1 -36 0Z`, i % 2 ? '#fbeccb' : '#e0403c', 2, 90));

const crazyMoon = (): Sprites => ({
  cm_item1: tabCaption('gift', '奖励'),
  cm_item2: tabCaption('quest', '任务'),
  cm_item3: tabCaption('shop', '商店'),
  cm_tab1: pill('#4c3a88'),
  cm_tab2: pill('#d8702a'),
  cm_row: sprite(720, 130, levelRow()),
  cm_light: {
    ...sprite(60, 60, rect(2, 2, 56, 56, 10, { fill: '#ffd24a', fillOpacity: 0.3, ...line(4, '#ffb52e') })),
    stretches: true,
  },
  cm_medal: centred(118, 118, rosette()),
  cm_milestone: sprite(720, 116, milestone()),
  cm_pack: centred(76, 76, icon('gift', 72)),
  cm_ribbon: sprite(96, 38, at(0, 0, titleRibbon(), 0.8)),
  cm_booth: sprite(220, 335, booth()),
  cm_soldOut: centred(150, 76, stamp('已售罄', '#c8323e', 26), 10),
  cm_active: centred(170, 80, stamp('已激活', '#8df04e'), 10),
});

export default {
  crazyMoon,
  'activity/activityIcon': (): Sprites => ({
    carnival: centred(76, 80, at(0, 0, rosette(), 0.64) + at(0, 1, festiveMask('#f0ae38'), 0.74)),
  }),
};
