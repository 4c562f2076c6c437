import { comButton, frame, group, heading, item, note } from '../../../../kit';
import { MINE, minePicture } from '../../../../kit/mine';
import { headOf } from '../../../../kit/teamCopy';

export default item(`${MINE}comp/team/MineTeamCfgComp`, { width: 200, height: 300, ground: 'paper' }, [
  frame('row'),
  group('box_role', { width: 200, height: 170, centerY: 0 }, [
    headOf('com_head', 100, { x: 50, y: 4 }),
    minePicture('mine_leader', 'img_leader', { x: 22, y: -18 }),
    heading('lbl_name', { fontSize: 24, centerX: 0, y: 112 }),
    note('lbl_level', { centerX: 0, y: 146 }),
  ]),
  comButton('btn_handOver', { text: '转让队长', state: 'blue_small', centerX: 0, bottom: 20 }),
]);
