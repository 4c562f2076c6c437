import { CAMPS, COLOUR, JOB_GLYPHS, QUALITY } from '../draw/palette';
import { at, path, rect, type Svg } from '../draw/svg';
import { text } from '../draw/text';
import { campMark, heroCard, jobMark, roundHead } from '../heroes/portrait';
import { ROSTER } from '../heroes/roster';
import { glyphIcon, type Materials } from '../icons/glyphIcon';
import { ICON, type IconName, icon } from '../icons/icon';
import { activity } from '../kit/activity';
import { BAR, type BarKind, barFill, barTip, barTrack } from '../kit/bar';
import type { ButtonKind } from '../kit/button';
import { back, checkBox, close, MINUS, PLUS, plus, stepButton, tick, toggle } from '../kit/control';
import { DIGIT, type DigitKind, digits } from '../kit/digits';
import { cutCorners } from '../kit/outline';
import { inset, panelDark, panelLight, row } from '../kit/panel';
import { namePlate, nibOrnament, titlePlate } from '../kit/plate';
import { redPoint, type StarKind, star, stars } from '../kit/point';
import { itemFrame } from '../kit/quality';
import { navTab, tab } from '../kit/tab';
import { labelled, onTab } from './labels';
import type { Preview } from './preview';

const heading = (y: number, words: string): Svg =>
  text(30, y, words, { size: 26, face: 'serif', fill: COLOUR.goldLight }) +
  path(`M${46 + words.length * 27} ${y}H1470`, { stroke: COLOUR.gold, strokeWidth: 1.5, opacity: 0.45 });
const each = <T>(things: readonly T[], x: number, y: number, step: number, draw: (thing: T, i: number) => Svg): Svg =>
  things.map((thing, i) => at(x + i * step, y, draw(thing, i))).join('');

const buttons = (): Svg =>
  each<ButtonKind>(['yellow', 'blue', 'red', 'gray'], 30, 62, 232, (kind, i) => {
    const big = labelled(214, 80, kind, ['开始', '升级', '取消', '已领取'][i]);
    return big + at(0, 94, labelled(144, 60, kind, ['领取', '前往', '拒绝', '未达成'][i]));
  }) +
  at(1010, 102, back()) +
  at(1100, 100, close()) +
  at(1190, 98, activity('gift')) +
  at(1250, 62, navTab(146, 62, true)) +
  at(1250, 140, navTab(146, 62, false));

const frames = (): Svg =>
  at(30, 300, panelDark(300, 190)) +
  at(350, 300, panelLight(300, 190)) +
  at(670, 300, row(260, 56)) +
  at(670, 366, row(260, 56, 'done')) +
  at(670, 432, row(260, 56, 'night')) +
  at(950, 300, inset(200, 48)) +
  at(950, 362, inset(200, 48, { light: true })) +
  at(962, 424, inset(188, 36, { opacity: 0.92 })) +
  at(968, 442, icon('coin', 38)) +
  at(1137, 442, plus()) +
  at(1180, 296, titlePlate(290)) +
  at(1265, 380, namePlate(120)) +
  at(1190, 436, tab(134, 56, true) + onTab(134, 54, '日常', true)) +
  at(1330, 442, tab(134, 50, false) + onTab(134, 50, '成就', false));

const values = (): Svg =>
  each(Object.keys(BAR) as BarKind[], 30, 576, 240, (kind, i) => {
    const width = [180, 140, 100, 70, 160, 210][i];
    return barTrack(220, 26) + at(3, 3, barFill(width, 20, kind)) + at(width, 4, barTip(18));
  }) +
  each(Object.keys(DIGIT) as DigitKind[], 140, 654, 244, (kind, i) =>
    digits(0, 0, ['1286400', '-12480', '38920', '+9600', '0123456', '12连败'][i], kind, 44),
  );

const THINGS: readonly (readonly [string, Materials])[] = [
  ['broadsword', ['steel', 'gold', 0.68]],
  ['leather-armor', 'leather'],
  ['shoulder-armor', 'ruby'],
  ['metal-boot', 'steel'],
  ['fire-gem', 'ember'],
  ['tied-scroll', 'paper'],
  ['feathered-wing', 'rose'],
  ['rune-stone', 'sea'],
];
const qualities = (): Svg =>
  each(QUALITY, 34, 782, 152, (_, q) => itemFrame(q, at(52, 50, glyphIcon(...THINGS[q], { size: 76 })))) +
  each(QUALITY, 34, 944, 152, (_, q) => heroCard({ ...ROSTER[[19, 18, 16, 12, 8, 3, 1, 0][q]], quality: q })) +
  at(1314, 1010, roundHead(ROSTER[0])) +
  at(1430, 1010, roundHead(ROSTER[1], '#9a58ee'));

const smallThings = (): Svg =>
  each(CAMPS.slice(1), 64, 1240, 74, (_, i) => campMark(i + 1, 28)) +
  each(JOB_GLYPHS.slice(1), 532, 1240, 66, (_, i) => jobMark(i + 1, 24)) +
  at(900, 1240, redPoint()) +
  each<StarKind>(['gold', 'red', 'violet', 'off'], 1010, 1240, 42, kind => star(kind, 1.3)) +
  at(1240, 1240, stars(3, 5)) +
  at(1360, 1240, nibOrnament(1.3)) +
  each([checkBox() + tick(), checkBox()], 40, 1322, 60, thing => thing) +
  each([toggle(true), toggle(false)], 290, 1321, 96, thing => thing) +
  at(536, 1319, inset(148, 40, { light: true })) +
  each([stepButton(MINUS), stepButton(PLUS)], 500, 1316, 174, thing => thing);

/** Every element on its own, on a neutral ground. */
const kit: Preview = {
  width: 1500,
  height: 1780,
  draw: () =>
    [
      rect(0, 0, 1500, 1780, 0, { fill: '#4a5b90' }),
      ...['按钮', '底框与标题', '进度与数值', '品质', '阵营 · 职业 · 小件', '图标'].map((words, i) =>
        heading([34, 272, 546, 746, 1182, 1420][i], words),
      ),
      buttons(),
      frames(),
      values(),
      qualities(),
      smallThings(),
      ...(Object.keys(ICON) as IconName[]).map((name, i) =>
        at(72 + (i % 14) * 104, 1490 + Math.floor(i / 14) * 104, icon(name, 80)),
      ),
      ...Object.values(COLOUR).map((colour, i) =>
        at(30 + i * 62, 1700, path(cutCorners(0, 0, 56, 40, 8), { fill: colour, stroke: '#101524', strokeWidth: 2 })),
      ),
    ].join(''),
};

export default kit;
