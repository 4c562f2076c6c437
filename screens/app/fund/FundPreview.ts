import { list, popup, type Sample } from '../../kit';

export default popup('app/view/fund/FundPreview', { title: '奖励预览', width: 680, height: 730 }, [
  // The window's cells at 0.8 of their size.
  list('list', {
    cell: 'app/view/fund/FundItem',
    columns: 6,
    gapX: 8,
    gapY: 8,
    width: 760,
    height: 790,
    scaleX: 0.8,
    scaleY: 0.8,
    x: 36,
    y: 62,
  }),
]);

export const sample: Sample = {
  list: Array.from({ length: 30 }, (_, i) => ({
    icon: { setItemJSON: { attr: 7, id: 0, num: 300 } },
    lbl_day: `第${i + 1}天`,
  })),
};
