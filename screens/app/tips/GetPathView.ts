import { item, list, type Sample } from '../../kit';
import { foldFrame } from '../../kit/tips';

export default item('app/view/tips/GetPathView', { width: 500, height: 270, ground: 'night' }, [
  ...foldFrame({ text: '获取途径' }),
  list('list_path', {
    cell: 'app/view/tips/PathItem',
    width: 440,
    centerX: 0,
    top: 72,
    bottom: 28,
    gapY: 10,
  }),
]);

export const sample: Sample = { list_path: ['集市', '许愿池', '无尽之塔'].map(lbl_name => ({ lbl_name })) };
