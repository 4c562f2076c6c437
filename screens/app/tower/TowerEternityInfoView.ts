import { comButton, floorContents, frame, list, note, popup, row, type Sample } from '../../kit';

export default popup('app/view/tower/TowerEternityInfoView', { title: 90131083, width: 700, height: 800 }, [
  floorContents([
    frame('inset', { width: 630, height: 162 }, [
      list('list_star', { cell: 'app/components/extend/BattleStarItem', width: 600, height: 150, x: 15, y: 6 }),
    ]),
  ]),
  note('lbl_tips', { text: 1083008, centerX: 0, bottom: 124 }),
  row({ gap: 40, centerX: 0, bottom: 36 }, [
    comButton('btn_sweep', { text: '扫荡', kind: 'ComBigButton', state: 'yellow' }),
    comButton('btn_fight', { text: 3000001, kind: 'ComBigButton', state: 'blue' }),
  ]),
]);

export const sample: Sample = {
  title1: { setTextCon: '本关敌人' },
  title2: { setTextCon: '挑战奖励' },
  lbl_power: '12.48万',
};
