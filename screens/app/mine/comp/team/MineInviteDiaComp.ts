import { comButton, frame, heading, item, label, type Sample } from '../../../../kit';
import { MINE, minePicture } from '../../../../kit/mine';

export default item(
  `${MINE}comp/team/MineInviteDiaComp`,
  { width: 470, height: 164, mouseEnabled: true, ground: 'night' },
  [
    frame('night'),
    minePicture('mine_icon1', '', { x: 20, centerY: 0 }),
    heading({ text: 1150086, fontSize: 24, color: 'gold', x: 120, y: 20 }),
    label('lbl_text', { fontSize: 19, x: 120, y: 56 }),
    comButton('btn_refuse', { text: 1150084, state: 'red_small', width: 140, height: 52, x: 120, y: 92 }),
    comButton('btn_agree', { text: 1150083, state: 'yellow_small', width: 140, height: 52, x: 280, y: 92 }),
  ],
);

export const sample: Sample = { lbl_text: '芝士就是力量邀请你加入矿洞队伍' };
