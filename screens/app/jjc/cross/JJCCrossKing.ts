import { caption, frame, image, item, label, type Part, type Sample } from '../../../kit';
import { CROSS, PICTURES, path, playerCard, resultButton } from '../../../kit/crossArena';

const CARD = { width: 216, height: 88 };
/** The middle of each card of a side, of the two matches between them, and of the semi-final. */
const CARD_Y = [110, 210, 330, 430];
const MATCH_Y = [160, 380];
const MIDDLE_Y = 270;
const CENTRE = 375;

/** Distances from the edge of the left side; the right side mirrors them. */
const CARD_X = 6;
const MATCH_X = 256;
const SEMI_X = 308;

function side(index: 0 | 1): Part[] {
  const at = (x: number) => (index ? 2 * CENTRE - x : x);
  const cardEnd = at(CARD_X + CARD.width);
  return [
    ...CARD_Y.flatMap((y, i) => path(`path_a${4 * index + i + 1}`, [cardEnd, y], [at(MATCH_X), MATCH_Y[i >> 1]])),
    ...MATCH_Y.flatMap((y, i) => path(`path_b${2 * index + i + 1}`, [at(MATCH_X), y], [at(SEMI_X), MIDDLE_Y])),
    ...path(`path_c${index + 1}`, [at(SEMI_X), MIDDLE_Y], [CENTRE, MIDDLE_Y]),
    ...CARD_Y.map((y, i) =>
      playerCard(`card_${4 * index + i + 1}`, { x: Math.min(at(CARD_X), cardEnd), y: y - CARD.height / 2 }),
    ),
    ...MATCH_Y.map((y, i) => resultButton(`btn_${'ABCD'[2 * index + i]}`, at(MATCH_X), y)),
    resultButton(index ? 'btn_right' : 'btn_left', at(SEMI_X), MIDDLE_Y),
  ];
}

export default item(`${CROSS}JJCCrossKingView`, { width: 750, height: 530, ground: 'night' }, [
  image({ src: `${PICTURES}trophy.png`, centerX: 0, y: 22 }),
  ...side(0),
  ...side(1),
  resultButton('btn_final', CENTRE, MIDDLE_Y),
  frame('rowNight', 'box_vacant', { ...CARD, centerX: 0, y: 6 }, [
    label({ text: '虚位以待', fontSize: 28, color: 'gold', centerX: 0, centerY: 0 }),
  ]),
  playerCard('card_winner', { centerX: 0, y: 6, visible: false }),
  ...[1, 2, 3].map(round =>
    caption(`lbl_time_${round}`, { fontSize: 21, color: '#cfe4ff', centerX: 240 * (round - 2), y: 494 }),
  ),
]);

export const sample: Sample = {
  lbl_time_1: '八强赛：周六 10:00',
  lbl_time_2: '四强赛：周六 14:00',
  lbl_time_3: '决赛：周六 20:00',
};
