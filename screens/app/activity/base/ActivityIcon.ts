import { caption, group, image, item, redPoint, type Sample, twoLines } from '../../../kit';

/** The banner's top hangs behind the rail, outside the cell. */
const BANNER_Y = -66;
const LIGHT = { x: 70, y: 52, scaleX: 0.7, scaleY: 0.7, visible: false };

export default item('app/view/activity/ActivityIcon', { width: 140, height: 184, mouseEnabled: true }, [
  image({ src: 'pack/activity/base/activity_baseFlog.png', y: BANNER_Y }),
  image('img_selected', { src: 'pack/activity/base/activity_baseFlog_on.png', y: BANNER_Y, visible: false }),
  group('box_selectedLight', LIGHT),
  image('m_imgIcon', { width: 88, height: 88, x: 26, y: 6, pressed: true }),
  group('box_attentionLight', LIGHT),
  caption('m_lblName', { ...twoLines(24, 120), color: '#ededd9', strokeColor: '#53119b', y: 97 }),
  redPoint('m_imgRedPoint', { right: 6, top: 6 }),
]);

export const sample: Sample = {
  m_imgIcon: { src: 'pack/activity/funcTabIcon/fac_tabIcon_1810.png' },
  m_lblName: '限时英雄召唤盛典',
};
