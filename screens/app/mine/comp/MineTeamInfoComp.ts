import { column, comButton, frame, group, heading, image, item, label, note } from '../../../kit';
import { MINE, minePicture } from '../../../kit/mine';
import { headOf } from '../../../kit/teamCopy';

const BUTTON = { width: 170, height: 52 };

export default item(`${MINE}comp/MineTeamInfoComp`, { width: 210, height: 430, ground: 'paper' }, [
  frame('row'),
  group('box_role', { width: 210, height: 280, centerY: 0, visible: false }, [
    headOf('com_head', 110, { x: 50, y: 0 }),
    minePicture('mine_leader', 'img_leader', { x: 22, y: -22 }),
    heading('lbl_name', { fontSize: 24, centerX: 0, y: 120 }),
    note('lbl_server', { centerX: 0, y: 154 }),
    label('lbl_power', { fontSize: 21, color: 'orange', centerX: 0, y: 182 }),
    image('img_ready', { src: 'pack/teamCopy/ready.png', centerX: 0, y: 218 }),
  ]),
  column('box_controls', { gap: 4, centerX: 0, bottom: 14, visible: false }, [
    comButton('btn_handOver', { ...BUTTON, text: '转让队长', state: 'blue_small' }),
    comButton('btn_kick', { ...BUTTON, text: '踢出队伍', state: 'red_small' }),
  ]),
  group('box_invite', { width: 210, height: 200, centerY: 0 }, [
    image('img_add', { src: 'pack/teamArena/add.png', width: 110, height: 110, centerX: 0, y: 0, pressed: true }),
    comButton('btn_invite', { ...BUTTON, text: '呼朋唤友', state: 'yellow_small', centerX: 0, bottom: 0 }),
  ]),
  note('lbl_tips', { text: 1150045, fontSize: 22, centerX: 0, centerY: 0, visible: false }),
]);
