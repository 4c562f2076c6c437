import { column, comButton, frame, heading, item, note, part, rich, type Sample } from '../../kit';

export default item('app/view/roleSet/RoleBorderItem', { width: 630, height: 160, ground: 'paper' }, [
  frame('row'),
  part('app/components/extend/HeadComp', 'com_head', { width: 104, height: 104, x: 24, y: 32 }),
  column({ x: 150, y: 28, gap: 8 }, [
    heading('lbl_name'),
    rich('lbl_time', { fontSize: 20, color: 'note', width: 300 }),
    note('lbl_way', { fontSize: 20, width: 300, wrap: true, maxLines: 2 }),
  ]),
  part('app/components/base/ACheckBox', 'check_wear', { right: 46, centerY: -2, width: 40, scaleX: 1.4, scaleY: 1.4 }),
  comButton('btn_act', { right: 22, centerY: -2, width: 140 }),
]);

export const sample: Sample = {
  com_head: { setHeadImg: '', setHeadFrameId: 4 },
  lbl_name: '紫菀之环',
  lbl_time: '有效期:永久',
  lbl_way: '在竞技场赢得荣誉',
  check_wear: { visible: false },
  btn_act: { text: '激活', currentState: 'yellow_small' },
};
