import { label, tipsCard } from '../../kit';

export default tipsCard('app/view/ming/MingInfo', {
  body: [
    label('lbl_star', { fontSize: 22, color: '#cbd5f2' }),
    label('lbl_attrs', { color: '#5dd035', leading: 7 }),
    label('lbl_skillTitle', { color: '#fff299' }),
    label('lbl_skill', { wrap: true, width: 396 }),
  ],
  extraButton: 'btn_compose',
});
