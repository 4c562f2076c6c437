import { comButton, group, image, type Part, part, type Sample, titlePlate } from '../../../kit';
import { ATHLETE, CROSS, crossPage, PICTURES } from '../../../kit/crossArena';

/** The feet stand on the platforms of the background. */
const figure = (name: string, x: number, y: number): Part =>
  part(`${CROSS}JJCCrossKingRankItem`, name, { x: x - 110, y: y - 270, visible: false });

const arrow = (name: string, picture: string, centerX: number): Part =>
  image(name, {
    src: `${PICTURES}${picture}.png`,
    width: 72,
    height: 72,
    centerX,
    y: 64,
    visible: false,
    pressed: true,
  });

export default crossPage(
  'JJCCrossKingRankView',
  'jjc_kings',
  [
    group('box_scene'),
    group({ left: 0, right: 0, y: 100, height: 34 }, [titlePlate('lbl_title', '')]),
    arrow('btn_left', 'previous', -230),
    arrow('btn_right', 'next', 230),
    figure('item_1', 375, 520),
    figure('item_2', 375, 1010),
    figure('item_3', 130, 950),
    figure('item_4', 620, 950),
  ],
  [comButton('btn_more', { text: 1091060, state: 'blue_small', width: 240, centerX: 0, bottom: 26 })],
);

export const sample: Sample = {
  lbl_title: '第12届王者',
  btn_left: { visible: true },
  item_1: { visible: true, ...ATHLETE },
};
