import { comButton, frame, image, item, note, rich, row, type Sample } from '../../kit';

export default item('app/view/stronger/StrongerResItemS', { width: 640, height: 150, ground: 'paper' }, [
  frame('insetPaper', { left: 14, right: 14, top: 0, bottom: 12 }),
  rich('lbl_name', { fontSize: 26, x: 36, y: 14, width: 400 }),
  rich('lbl_des', { fontSize: 21, color: 'note', wrap: false, x: 36, y: 52, maxWidth: 404 }),
  note({ text: '推荐', x: 36, y: 94 }),
  row(
    'box_stars',
    { gap: 0, x: 86, y: 90 },
    [1, 2, 3, 4, 5].map(() => image({ src: 'pack/a__com_main/com_star8.png', width: 30, height: 30 })),
  ),
  comButton('btn_go', { text: '前往', state: 'yellow_small', right: 32, centerY: -6 }),
]);

export const sample: Sample = { lbl_name: '战役挂机', lbl_des: '离线也有收益，关卡越高越多' };
