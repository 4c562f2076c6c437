import { comButton, floorContents, popup, type Sample } from '../../kit';

export default popup('app/view/tower/TowerInfoView', { title: 1080006, width: 700, height: 590 }, [
  floorContents(),
  comButton('btn_video', { text: '录像', state: 'blue_small', left: 40, bottom: 46 }),
  comButton('btn_fight', { text: 3000001, kind: 'ComBigButton', state: 'yellow', centerX: 0, bottom: 36 }),
]);

export const sample: Sample = {
  title1: { setTextCon: '敌方阵容' },
  title2: { setTextCon: '挑战奖励' },
  lbl_power: '12.48万',
};
