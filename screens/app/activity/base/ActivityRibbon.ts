import { caption, image, item, type Sample } from '../../../kit';

export default item('app/view/activity/ActivityRibbon', { width: 180, height: 46 }, [
  image('img_ribbon', {
    src: 'pack/activity/base/activity_titleBg.png',
    slice: '0,56,0,12',
    left: 0,
    right: 0,
    top: 0,
    bottom: 0,
  }),
  caption('m_lblAllTask', { fontSize: 22, strokeColor: '#4e0f1c', centerX: -12, centerY: -3, maxWidth: 150 }),
]);

export const sample: Sample = { m_lblAllTask: '集结奖励' };
