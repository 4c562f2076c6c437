import { label, type Sample, tipsCard } from '../../kit';

export default tipsCard('app/view/ming/MingWear', {
  body: [
    label('lbl_attrs', { color: '#5dd035', leading: 7 }),
    label({ text: '附加技能', color: '#fff299' }),
    label('lbl_skill', { wrap: true, width: 396 }),
    label('lbl_hint', { fontSize: 22, color: '#cbd5f2' }),
  ],
});

export const sample: Sample = {
  lbl_name: '勇气铭文',
  lbl_attrs: '攻击 +120',
  lbl_skill: '造成的伤害提高5%。',
  lbl_hint: '英雄达到8星后可以镶嵌',
  btn_2: { visible: true, text: '镶嵌' },
};
