import {
  backdrop,
  caption,
  closeHint,
  column,
  comButton,
  FILL,
  group,
  image,
  part,
  type Sample,
  view,
} from '../../kit';

/** Place and turn of each card. */
const HOMES = [
  [112, 0, -3],
  [338, 0, 2],
  [0, 310, 3],
  [225, 310, -1],
  [450, 310, -3],
];

export default view('app/view/dungeon/DungeonPokerView', [
  backdrop('bg/dungeon_cards.jpg', '', { centerY: 0 }),
  // A tap beside the cards leaves them.
  group('box_beside', { ...FILL, mouseEnabled: true }),
  image({ src: 'pack/dungeon/cards_title.png', centerX: 0, centerY: -440 }),
  group(
    'box_cards',
    { width: 650, height: 590, centerX: 0, centerY: -60, mouseThrough: true },
    HOMES.map(([x, y, rotation], i) => part('app/view/dungeon/DungeonCard', `card${i + 1}`, { x, y, rotation })),
  ),
  column('box_all', { gap: 16, align: 'center', centerX: 0, centerY: 340, visible: false, mouseThrough: true }, [
    caption({ text: 1170024 }),
    comButton('btn_all', { kind: 'IconBigButton', text: 1170030, state: 'yellow', width: 320 }),
  ]),
  closeHint({ bottom: 120 }),
]);

export const sample: Sample = { box_all: { visible: true } };
