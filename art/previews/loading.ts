import { START } from '#formats/startPicture';
import { COLOUR } from '../draw/palette';
import { at, circle, rect, type Svg } from '../draw/svg';
import { text } from '../draw/text';
import { barFill, barTip, barTrack } from '../kit/bar';
import { inset } from '../kit/panel';
import { logo } from '../scenery/logo';
import { startPicture } from '../scenery/start';
import { labelled } from './labels';
import type { Preview } from './preview';

const HEIGHT = 1334;
const OFFSET = (HEIGHT - START.height) / 2;

const server = (): Svg =>
  at(145, 1040, [
    inset(460, 56, { corner: 14, opacity: 0.88 }),
    circle(33, 28, 8, { fill: '#6fe04a', stroke: '#0d2a12', strokeWidth: 3 }),
    text(53, 28, 'S12 石楠谷', { size: 25 }),
    text(207, 28, '火爆', { size: 20, fill: COLOUR.bad }),
    text(435, 28, '点击换区', { size: 22, fill: COLOUR.goldLight, anchor: 'end' }),
  ]);
const progress = (): Svg =>
  at(95, 1236, [barTrack(560, 24), at(3, 3, barFill(377, 18, 'gold')), at(377, 4, barTip(16))]);

/** The start screen while the game loads. */
const loading: Preview = {
  width: 750,
  height: HEIGHT,
  draw: () =>
    [
      rect(0, 0, 750, HEIGHT, 0, { fill: '#0b0d2a' }),
      at(0, OFFSET, startPicture()),
      at(34, 90, logo()),
      server(),
      at(225, 1116, labelled(300, 88, 'yellow', '开始游戏', 36)),
      progress(),
      text(375, 1280, '正在展开羊皮地图… 68%', {
        size: 21,
        anchor: 'middle',
        fill: '#e6ebfb',
        stroke: '#0b0d20',
        edge: 2.2,
      }),
    ].join(''),
};

export default loading;
