import {
  backdrop,
  caption,
  closeHint,
  column,
  comButton,
  group,
  image,
  part,
  type Sample,
  sprite,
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
  sprite('black', 'img_mask', { left: 0, right: 0, top: 0, bottom: 0, alpha: 0.01, mouseEnabled: true }),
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
