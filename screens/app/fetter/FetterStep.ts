import { frame, item, label, row } from '../../kit';

export default item('app/view/fetter/FetterStep', { width: 590, height: 96, ground: 'paper' }, [
  frame('row'),
  row({ gap: 0, x: 24, y: 14 }, [label('lbl_title'), label('lbl_count')]),
  label('lbl_attrs', { fontSize: 22, x: 24, y: 52, maxWidth: 546 }),
]);
