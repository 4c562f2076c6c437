import {
  caption,
  FILL,
  frame,
  group,
  image,
  part,
  redDot,
  row,
  type Sample,
  sprite,
  trialButton,
  view,
} from '../../kit';

const FLOOR = { width: 750, height: 406 };
const GAP = 4;
const SLOTS = [0, 1, 2];
const STACK = { width: 750, height: 3 * FLOOR.height + 2 * GAP, centerX: 0, bottom: 0 };
const MASONRY = { src: 'res/assets/superTask/task_top.png', width: 750, height: 400 };

/** Slot 0 is the lowest. */
const yOf = (slot: number): number => (2 - slot) * (FLOOR.height + GAP);

const floor = (name: string, slot: number, x: number) =>
  image(`${name}${slot}`, {
    src: `res/assets/superTask/task_bg${3 - slot}.jpg`,
    ...FLOOR,
    anchorX: 0.5,
    x: x * FLOOR.width,
    y: yOf(slot),
  });

export default view('app/view/superTask/SuperTaskSelectView', [
  frame('night', { mouseEnabled: true }),
  group('box_floors', STACK, [
    image({ ...MASONRY, y: -MASONRY.height }),
    image({ ...MASONRY, y: STACK.height }),
    ...SLOTS.flatMap(slot => [floor('floor', slot, -0.3), floor('floorCopy', slot, 0.7)]),
  ]),
  group('box_model', { ...FILL, mouseEnabled: false }),
  group('box_roads', { ...STACK, height: STACK.height + 108 }, [
    ...SLOTS.map(slot =>
      part('app/view/superTask/SuperTaskRoad', `road${slot}`, { y: 108 + yOf(slot), visible: false }),
    ),
    frame('inset', { x: 20, y: 26, width: 290, height: 56 }, [
      row({ centerX: 0, centerY: 0 }, [caption({ text: '挑战次数' }), caption('lbl_count', { color: 'good' })]),
    ]),
    sprite('help', 'btn_help', { x: 326, y: 30, pressed: true }),
    trialButton('btn_rank', 'rank', '排行', { right: 124, y: 2 }),
    trialButton('btn_acm', 'milestone', '里程碑', { right: 16, y: 2 }, [redDot('img_acmRed', { right: 4, top: 0 })]),
  ]),
]);

export const sample: Sample = {
  ...Object.fromEntries(SLOTS.map(slot => [`road${slot}`, { visible: true }])),
  lbl_count: '20/20',
};
