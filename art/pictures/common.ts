import { at, linearXY, rect, type Svg } from '../draw/svg';
import { roundBadge } from '../icons/glyphIcon';
import { footGround } from '../kit/navigation';
import { pageGround } from '../scenery/page';
import { type Picture, picture } from './pictures';

const black = (): Svg => rect(0, 0, 16, 16, 0, { fill: '#070a18' });
/** Darkens the background behind a line of text. Has soft edges. */
const veil = (w: number, h: number): Svg =>
  rect(0, 0, w, h, 0, {
    fill: linearXY(0, 0, w, 0, [
      [0, '#0a0d1c', 0],
      [0.25, '#0a0d1c', 0.8],
      [0.75, '#0a0d1c', 0.8],
      [1, '#0a0d1c', 0],
    ]),
  });

/** Backgrounds that code loads by address. */
const commonPictures = (): Picture[] => [
  picture('a__common/bg.jpg', { width: 750, height: 1700 }, pageGround(750, 1700)),
  picture('a__common/itab_di.png', { width: 750, height: 126 }, footGround(750)),
  picture('a__common/com_tips_bg.png', { width: 560, height: 60 }, veil(560, 60)),
  /** Carries the sign of a suit. */
  picture(
    'aimages/warSpirit/warSpiritEquip_1.png',
    { width: 50, height: 50 },
    at(25, 25, roundBadge('plain-circle', '#44548c', 22, 0)),
    1.5,
  ),
  picture('a__com_main/black.png', { width: 16, height: 16 }, black()),
  picture('a__com_ui/black.png', { width: 16, height: 16 }, black()),
];

export default commonPictures;
