import { item, list, type Sample } from '../../kit';
import { foldFrame } from '../../kit/tips';

export default item('app/view/tips/GiftPreviewTips', { width: 500, height: 290 }, [
  ...foldFrame({ name: 'lbl_title', text: 4000116 }),
  list('list', {
    cell: 'app/view/tips/GiftPreviewItem',
    columns: 4,
    width: 440,
    centerX: 0,
    top: 76,
    bottom: 28,
    gapX: 17,
    gapY: 13,
    headroom: 12,
  }),
]);

const gift = (attr: number, id: number, num: number) => ({ icon: { setItemJSON: { attr, id, num } } });
export const sample: Sample = {
  list: [gift(2, 1160105, 1), gift(2, 11003, 1), gift(2, 11018, 40), gift(7, 0, 200), gift(2, 11007, 60)],
};
