import { frame, heading, item, list, type Sample } from '../../kit';

const ROW = 'app/view/tips/PathItem';

export default item('app/view/tips/GetPathView', { width: 520, height: 240, ground: 'paper' }, [
  frame('paper', { mouseEnabled: true }),
  heading({ text: '获取途径', centerX: 0, y: 26 }),
  list('list_path', { cell: ROW, width: 440, centerX: 0, top: 72, bottom: 20, gapY: 10, visible: false }),
]);

export const sample: Sample = { list_path: ['集市', '许愿池', '无尽之塔'].map(lbl_name => ({ lbl_name })) };
