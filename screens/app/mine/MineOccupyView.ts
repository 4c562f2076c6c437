import { comButton, note, popup } from '../../kit';
import { MINE, mineBanner, minePart } from '../../kit/mine';

export default popup(`${MINE}MineOccupyView`, { title: '水晶矿', width: 680, height: 560 }, [
  mineBanner(),
  minePart('comp/MineRoleInfoComp', 'com_role', { centerX: 0, y: 230 }),
  note({ text: '击败怪物即可占领，出战的英雄会留下守矿', fontSize: 22, centerX: 0, y: 396 }),
  comButton('btn_attack', { text: 1150037, state: 'yellow_small', width: 240, height: 68, centerX: 0, bottom: 46 }),
]);
