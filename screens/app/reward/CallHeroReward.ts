import { drawResult, type Sample } from '../../kit';

export default drawResult('app/view/reward/CallHeroReward', 'title_summon', { width: 641, height: 544 });

export const sample: Sample = {
  lbl_tips: '额外获得 虚空之尘 ×100',
  btn_sure: { visible: true },
  btn_callOne: { visible: true, text: '召唤1次', setItemJSON: { attr: 7, id: 0, num: 250 } },
  btn_callTen: { visible: true, text: '召唤10次', setItemJSON: { attr: 7, id: 0, num: 2200 } },
};
