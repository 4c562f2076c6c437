import { comButton, heading, note, part, popup, type Sample } from '../../kit';

export default popup('app/view/dungeon/DungeonBuyTips', { title: '提示', width: 560, height: 430 }, [
  part('app/components/extend/ItemIcon', 'icon', { centerX: 0, y: 70 }),
  heading('lbl_question', { centerX: 0, y: 214 }),
  note('lbl_effect', { fontSize: 22, color: 'good', centerX: 0, y: 258 }),
  comButton('btn_cancel', { text: '取消', state: 'red_small', centerX: -120, bottom: 44 }),
  comButton('btn_confirm', { text: '确定', state: 'yellow_small', centerX: 120, bottom: 44 }),
]);

export const sample: Sample = {
  icon: { setItemJSON: { attr: 2, id: 11034, num: 0 } },
  lbl_question: '是否使用生命蜜露补给',
  lbl_effect: '恢复出战英雄的全部生命',
};
