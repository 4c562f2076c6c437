import { column, frame, heading, item, note, part, type Sample, sprite } from '../../kit';

export default item('app/view/chat/ChatFriendListItem', { width: 583, height: 120, ground: 'paper' }, [
  frame('row'),
  part('app/components/extend/HeadComp', 'head', { x: 18, y: 12, scaleX: 0.78, scaleY: 0.78 }),
  column({ x: 132, centerY: -2, gap: 6 }, [heading('lbl_name'), note('lbl_state', { fontSize: 22 })]),
  sprite('more', 'btn_add', { width: 60, height: 60, right: 28, centerY: -2, pressed: true }),
]);

export const sample: Sample = { head: { setHead: 10001 }, lbl_name: '芝士就是力量', lbl_state: '在线' };
