import { comButton, label, popup } from '../../kit';
import { MINE, minePart } from '../../kit/mine';

export default popup(`${MINE}MineRevengeView`, { title: 1150015, width: 680, height: 770 }, [
  minePart('comp/MineRoleInfoComp', 'com_role', { centerX: 0, y: 58 }),
  minePart('comp/MineRevengeComp', 'com_mines', { centerX: 0, y: 244 }),
  label('lbl_tips', { fontSize: 22, centerX: 0, y: 606 }),
  comButton('btn_revenge', { text: 1150015, state: 'yellow_small', width: 240, height: 68, centerX: 0, bottom: 46 }),
]);
