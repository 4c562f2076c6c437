import { caption, frame, item, type Part, type Sample } from '../../../kit';
import { CROSS, path, playerCard, resultButton } from '../../../kit/crossArena';

const CARD_Y = [62, 154];
const MIDDLE_Y = 108;

const match = (name: string, x: number, first: number): Part =>
  frame('inset', { x, width: 358, height: 216 }, [
    ...CARD_Y.flatMap((y, i) => path(`path_${first + i}`, [230, y], [292, MIDDLE_Y])),
    ...CARD_Y.map((y, i) => playerCard(`card_${first + i}`, { x: 14, y: y - 44 })),
    resultButton(`btn_${name}`, 292, MIDDLE_Y),
    caption(`lbl_${name}`, { fontSize: 22, color: '#ffe9a8', centerX: 113, y: 16 }),
  ]);

export default item(`${CROSS}JJCCrossDiamondListItemView`, { width: 726, height: 216, ground: 'night' }, [
  match('left', 0, 1),
  match('right', 368, 3),
]);

export const sample: Sample = { lbl_left: '第1场', lbl_right: '第2场' };
