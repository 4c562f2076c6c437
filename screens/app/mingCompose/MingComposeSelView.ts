import { comButton, frame, label, part, popup } from '../../kit';
import { gearGrid } from '../../kit/gear';

export default popup('app/view/ming/compose/MingComposeSelView', { title: 2027008, height: 900 }, [
  ...gearGrid('app/view/ming/compose/MingComposeSelItem', 66, 570, { emptyText: '没有这个品质的铭文' }),
  frame('rowNight', { width: 574, height: 78, centerX: 0, y: 644 }),
  label('lbl_count', { centerX: 0, y: 736 }),
  comButton('btn_sure', { text: 2027009, kind: 'ComBigButton', state: 'yellow', centerX: 0, bottom: 40 }),
  part('app/components/extend/sort/SortComp', 'com_sort', { centerX: 0, y: 652 }),
]);
