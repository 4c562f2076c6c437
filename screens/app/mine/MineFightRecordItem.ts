import { comButton, frame, image, item, note, rich, type Sample } from '../../kit';
import { MINE, minePicture } from '../../kit/mine';
import { headOf } from '../../kit/teamCopy';

export default item(`${MINE}MineFightRecordItem`, { width: 630, height: 140, ground: 'paper' }, [
  frame('row'),
  minePicture('log_win', 'img_result', { x: 14, centerY: -2 }),
  headOf('com_head', 88, { x: 68, y: 24 }),
  rich('lbl_text', { fontSize: 22, leading: 4, x: 170, y: 22, width: 250 }),
  note('lbl_time', { fontSize: 18, x: 170, y: 98 }),
  comButton('btn_revenge', { text: 1150015, state: 'yellow_small', width: 116, right: 86, centerY: 0 }),
  image('btn_replay', { src: 'pack/jjc/replay.png', width: 64, height: 64, right: 16, centerY: -2, pressed: true }),
]);

export const sample: Sample = {
  com_head: { setHead: 10005 },
  lbl_text: '你进攻芝士就是力量的水晶矿，未能得手',
  lbl_time: '2030-12-21 20:15:08',
};
