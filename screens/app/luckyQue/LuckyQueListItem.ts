import { item, label, row } from '../../kit';

export default item('app/view/luckyQue/LuckyQueListItemView', { width: 630, height: 30, ground: 'paper' }, [
  row(
    { x: 8, height: 30, gap: 6 },
    ['lbl_tag', 'lbl_name', 'lbl_text'].map(name => label(name, { fontSize: 21 })),
  ),
]);
