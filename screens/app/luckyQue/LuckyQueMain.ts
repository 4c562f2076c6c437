import {
  caption,
  column,
  countdown,
  frame,
  group,
  heading,
  image,
  label,
  list,
  note,
  part,
  popup,
  sprite,
} from '../../kit';

const VIEWS = 'app/view/luckyQue/';

export default popup(`${VIEWS}LuckyQueMainView`, { title: 1301003, width: 710, height: 1100 }, [
  image({ src: 'res/assets/aimages/luckyQue/stage.png', width: 650, height: 280, centerX: 0, y: 48 }),
  caption('lbl_counter', { color: '#ffe08a', x: 66, y: 264 }),
  countdown('lbl_time', { fontSize: 26, color: '#8df04e', stroke: 3, strokeColor: '#0b0d20', right: 256, y: 262 }),
  caption('lbl_question', {
    text: '猜中幸运答案，\n赢取钻石和金币',
    fontSize: 28,
    wrap: true,
    width: 390,
    x: 66,
    y: 152,
  }),
  label('lbl_score', { fontSize: 26, x: 44, y: 352 }),
  group({ x: 200, y: 348 }, [heading('lbl_gain', { text: '+1', fontSize: 32, color: 'good', visible: false })]),
  image('btn_reward', {
    src: 'res/assets/icon/itemIcon/chest.png',
    width: 64,
    height: 64,
    right: 110,
    y: 334,
    pressed: true,
  }),
  sprite('help', 'btn_help', { right: 44, y: 344, pressed: true }),
  column('box_idle', { centerX: 0, y: 520, align: 'center' }, [
    heading({ text: '答题还没有开始', fontSize: 32 }),
    note({ text: '开始时间请查看活动预告', fontSize: 24 }),
  ]),
  column(
    'box_answers',
    { x: 40, y: 406, visible: false },
    [1, 2, 3, 4].map(number => part(`${VIEWS}LuckyQueAnswerItemView`, `answer${number}`, {})),
  ),
  frame('insetPaper', { left: 30, right: 30, y: 790, height: 276 }),
  list('list', { cell: `${VIEWS}LuckyQueListItemView`, gapY: 2, width: 630, height: 254, centerX: 0, y: 801 }),
]);
