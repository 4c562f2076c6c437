import { caption, comButton, FILL, group, image, item, note, part, rich, type Sample } from '../../kit';

export default item('app/view/roleSet/SpHeadDetailView', { width: 600, height: 380, ground: 'paper' }, [
  part('app/view/tips/GetPathView', 'com_path', { centerX: 0, y: 372, visible: false }),
  group('box_main', { width: 600, height: 380 }, [
    part('app/components/pop/PopUpComp', 'popUp', FILL),
    group({ x: 48, y: 62, width: 150, height: 150 }, [image('img_frame', FILL), image('img_head', FILL)]),
    caption('lbl_name', { fontSize: 30, x: 228, y: 60, maxWidth: 250 }),
    note('lbl_days', { fontSize: 22, x: 228, y: 108 }),
    rich('lbl_way', { fontSize: 22, width: 320, color: 'note', x: 228, y: 144 }),
    image('btn_path', { src: 'pack/a__com_ui/com_path.png', width: 50, height: 50, right: 44, y: 56, pressed: true }),
    note('lbl_time', { fontSize: 22, color: 'good', centerX: 0, y: 234 }),
    comButton('btn_change', { width: 200, centerX: 0, bottom: 40 }),
  ]),
]);

export const sample: Sample = {
  popUp: { showClose: null },
  img_frame: { src: 'pack/itemFrame/item_frame_5.png' },
  img_head: { src: 'res/assets/icon/itemIcon/head_sp2.png' },
  lbl_name: { text: '冬夜雪冠', color: '#ec8811' },
  lbl_days: '使用期限：15天',
  lbl_way: '签到第18天获得',
  lbl_time: '2天 03:04:05后到期',
  btn_change: { text: '使用', currentState: 'yellow_small' },
};
