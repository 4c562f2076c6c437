import { caption, group, image, item, redPoint, type Sample } from '../../../kit';

const LIGHT = { x: 70, y: 118, scaleX: 0.7, scaleY: 0.7, visible: false };

export default item('app/view/activity/ActivityIcon', { width: 140, height: 250, mouseEnabled: true }, [
  image({ src: 'pack/activity/base/activity_baseFlog.png' }),
  image('img_selected', { src: 'pack/activity/base/activity_baseFlog_on.png', visible: false }),
  group('box_selectedLight', LIGHT),
  image('m_imgIcon', { width: 88, height: 88, x: 26, y: 72, pressed: true }),
  group('box_attentionLight', LIGHT),
  caption('m_lblName', { color: '#ededd9', strokeColor: '#53119b', centerX: 0, y: 162 }),
  redPoint('m_imgRedPoint', { right: 6, top: 72 }),
]);

export const sample: Sample = {
  m_imgIcon: { src: 'pack/activity/funcTabIcon/fac_tabIcon_1810.png' },
  m_lblName: '贵族之路',
};
