import { list, popup, type Sample } from '../../kit';

export default popup('app/view/shengWu/ShengWuPreview', { title: 2200008, width: 716, height: 900 }, [
  list('list', {
    cell: 'app/view/shengWu/ShengWuPreviewListItem',
    width: 660,
    gapY: 6,
    centerX: 0,
    top: 60,
    bottom: 32,
  }),
]);

export const sample: Sample = {
  list: [1, 2, 3].map(grade => ({ lbl_title: `不熄之炬${grade}阶`, lbl_name0: '生命', lbl_value0: '+18.0%' })),
};
