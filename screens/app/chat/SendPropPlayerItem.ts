import { column, comButton, frame, heading, item, note, part, type Sample } from '../../kit';

export default item('app/view/chat/gifts/SendPropPlayerItem', { width: 580, height: 127, ground: 'paper' }, [
  frame('row'),
  part('app/components/extend/HeadComp', 'head', { x: 18, y: 14, scaleX: 0.8, scaleY: 0.8, mouseEnabled: false }),
  column({ x: 134, centerY: -2, gap: 6 }, [heading('lbl_name'), note('lbl_state', { fontSize: 22 })]),
  comButton('btn_give', { text: '赠送', state: 'yellow_small', width: 140, right: 24, centerY: 0 }),
]);

export const sample: Sample = { head: { setHead: 10001 }, lbl_name: '芝士就是力量', lbl_state: '在线' };
