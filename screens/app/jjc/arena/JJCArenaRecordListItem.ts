import { arenaPlayer, comButton, frame, image, item, label, note, row, type Sample } from '../../../kit';

export default item('app/view/jjc/arena/JJCArenaRecordListItemView', { width: 630, height: 136, ground: 'paper' }, [
  frame('row'),
  image('img_result', { src: 'pack/jjc/jjc_win_1.png', x: 12, centerY: -2 }),
  ...arenaPlayer(90, { y: 16 }),
  row({ x: 184, y: 88 }, [note({ text: '积分' }), label('lbl_point')]),
  note('lbl_time', { right: 24, y: 16 }),
  image('btn_replay', { src: 'pack/jjc/replay.png', width: 64, height: 64, right: 18, y: 52, pressed: true }),
  comButton('btn_fight', { kind: 'IconButton', text: '战斗', state: 'yellow_small', width: 170, right: 94, y: 56 }),
]);

export const sample: Sample = {
  lbl_name: '芝士就是力量',
  lbl_power: '38.62万',
  lbl_point: '+18',
  lbl_time: '23小时前',
};
