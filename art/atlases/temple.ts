import { band, gem, line, shape, stroke } from '../draw/ink';
import { centred, type Sprites, sprite } from '../draw/sprite';
import { at, circle, linear, path, radialXY, type Svg } from '../draw/svg';
import { goldText, text } from '../draw/text';
import { figure } from '../heroes/figure';
import { heroNamed } from '../heroes/roster';
import { cutCorners } from '../kit/outline';
import { rays } from '../scenery/sky';
import { seller } from '../shop/shopkeeper';
import { bloodDrop } from '../temple/hall';
import { MERCHANTS } from '../temple/merchants';

const GOLD = '#e0ac55';
const CARD_EDGE = cutCorners(5, 5, 190, 270, 16);

const card = (fill: string, inner: string, face: Svg = ''): Svg =>
  path(CARD_EDGE, { fill: '#140818', opacity: 0.45, transform: 'translate(5 9)' }) +
  path(CARD_EDGE, { fill }) +
  face +
  stroke(cutCorners(17, 17, 166, 246, 11), inner, 2) +
  band(CARD_EDGE, GOLD, 5);

const cardBack = (): Svg =>
  card(
    radialXY(100, 120, 170, ['#b82a48', '#4a1236']),
    GOLD,
    rays(100, 126, 84, '#ffb08a', 12, 0.3) +
      stroke('M100 36L170 126L100 216L30 126Z', GOLD, 3) +
      circle(100, 126, 44, { fill: '#2f1030', ...line(4, GOLD) }) +
      at(100, 125, bloodDrop(28)) +
      [
        [34, 34],
        [166, 34],
        [34, 246],
        [166, 246],
      ]
        .map(([x, y]) => gem(x, y, 6, '#ffcf5a'))
        .join(''),
  );

const flag = (): Svg =>
  shape('M24 14H396V112L330 104L270 130L210 144L150 130L90 104L24 112Z', '#8f1c38', 3.5, 90) +
  stroke('M36 26V98L91 92L153 118L210 131L267 118L329 92L384 98V26Z', GOLD, 2.5) +
  band('M12 14H408', GOLD, 8) +
  gem(12, 14, 9, '#d8324a') +
  gem(408, 14, 9, '#d8324a') +
  at(210, 110, bloodDrop(12));

/** Lies around a hero's card, 10 beyond it on the sides. */
const chosen = (): Svg =>
  stroke(cutCorners(8, 20, 138, 182, 14), '#ffd867', 13, 0.35) +
  stroke(cutCorners(8, 20, 138, 182, 14), '#fff0a8', 4) +
  shape('M43 4H111L118 17L111 30H43L36 17Z', '#d8324a', 2.5) +
  text(77, 17, '出战', { size: 19, anchor: 'middle', fill: '#fff3cf' });

/** The guardian of the closed temple. */
const sleeper = (): Svg =>
  at(170, 216, figure(heroNamed('赤獠'), 'doze', { scale: 0.96 })) +
  stroke('M250 66h17l-17 20h17M280 34h22l-22 26h22M318 -2h27l-27 31h27', '#fff3cf', 5);

const dungeon = (): Sprites => ({
  dungeon_card1: sprite(200, 280, cardBack(), 8),
  dungeon_card2: sprite(
    200,
    280,
    card(linear(['#fdf4dc', '#e8cf9f']), '#b88848', rays(100, 118, 84, '#f2ae3c', 12, 0.3)),
    8,
  ),
  dungeon_flag: sprite(420, 150, flag()),
  sleeper: sprite(350, 236, sleeper(), 50),
  chosen: sprite(154, 210, chosen()),
  cards_title: centred(
    440,
    110,
    goldText(0, 0, '命运之牌', { size: 72 }) + at(-186, 2, bloodDrop(22)) + at(186, 2, bloodDrop(22)),
  ),
  keeper: sprite(400, 260, at(200, 0, seller(MERCHANTS[2], 'crystal_ball'), 1.3)),
});

export default { dungeon };
