import { list, popup, type Sample } from '../../kit';

export default popup('app/view/tips/PushItemPreview', { width: 600, height: 240 }, [
  list('list', {
    cell: 'app/view/bag/comp/RewardItem',
    columns: 4,
    gapX: 8,
    gapY: 8,
    width: 508,
    centerX: 0,
    top: 70,
    height: 121,
  }),
]);

export const sample: Sample = {
  popUp: { title: '奖励预览' },
  list: [11003, 11007, 11008, 11010, 11018].map(id => ({ icon: { setItemJSON: { attr: 2, id, num: 5 } } })),
};
