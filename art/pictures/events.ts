import { band, line } from '../draw/ink';
import { at, circle, group, path, rect, type Svg } from '../draw/svg';
import { goldText } from '../draw/text';
import { hero, inHand } from '../heroes/hero';
import { bronze } from '../kit/outline';
import { landscape } from '../offers/scenery';
import { type Picture, picture } from './pictures';

const border = (width: number, height: number): Svg =>
  rect(3, 3, width - 6, height - 6, 0, { fill: 'none', stroke: bronze(), strokeWidth: 6 }) +
  rect(7, 7, width - 14, height - 14, 0, { fill: 'none', ...line(2, '#2a1710') });

/** Three friends, and the letter that brought them together. */
const friends = (): Svg =>
  landscape(600, 220, { sky: '#2f6a8a', light: '#ffd890' }, 450) +
  at(516, 208, hero('赤獠', 0.54, 'cheer', { holds: '' })) +
  at(322, 208, hero('浅汐', 0.66, 'cheer', { turn: 20, holds: '' })) +
  at(428, 212, hero('烬羽', 0.64, 'lift', { holds: inHand('mail', 82) }));

/** The old mage, beside a slate for the question. */
const quizStage = (): Svg =>
  landscape(650, 280, { sky: '#46308a', light: '#ffb0d0' }, 540) +
  rect(20, 20, 420, 240, 14, { fill: '#141034', fillOpacity: 0.72, ...line(3, '#f0bd55') }) +
  at(556, 274, hero('星杖翁', 0.8, 'offer', { holds: inHand('book', 92) })) +
  at(618, 56, goldText(0, 0, '?', { size: 64 }), 1, 16);

/** Stand alone on parchment. */
const asker = (): Svg =>
  at(110, 142, hero('星杖翁', 0.44, 'offer', { holds: inHand('book', 96) })) +
  at(164, 44, goldText(0, 0, '?', { size: 44 }), 1, 14);
const winner = (): Svg => at(100, 142, hero('浅汐', 0.5, 'cheer', { turn: -20, holds: inHand('cup', 104) }));

const twoSheets = (): Svg =>
  rect(7, 5, 26, 30, 4, { fill: '#c9d2e6', ...line(2.4) }) + rect(16, 13, 26, 30, 4, { fill: '#fffaea', ...line(2.4) });

const joinedDots = (): Svg =>
  band('M36 10L12 24L36 38', '#fffaea', 3) +
  [circle(36, 10, 7), circle(12, 24, 7), circle(36, 38, 7)]
    .map(dot => group(dot, { fill: '#fffaea', ...line(2.4) }))
    .join('');

const playSign = (): Svg =>
  rect(4, 8, 40, 32, 7, { fill: '#fffaea', ...line(2.4) }) + path('M19 16L33 24L19 32Z', { fill: '#2a3558' });

export default (): Picture[] => [
  picture('aimages/share/header.png', { width: 600, height: 220 }, friends() + border(600, 220)),
  picture('aimages/luckyQue/stage.png', { width: 650, height: 280 }, quizStage() + border(650, 280)),
  picture('aimages/luckyQue/asker.png', { width: 200, height: 150 }, asker(), 1.5),
  picture('aimages/luckyQue/winner.png', { width: 200, height: 150 }, winner(), 1.5),
  picture('buttonIcon/buttonIcon_adv.png', { width: 48, height: 48 }, playSign()),
  picture('buttonIcon/buttonIcon_copy.png', { width: 48, height: 48 }, twoSheets()),
  picture('buttonIcon/buttonIcon_share.png', { width: 48, height: 48 }, joinedDots()),
];
