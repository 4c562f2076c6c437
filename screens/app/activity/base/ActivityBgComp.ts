import { caption, image, item, row, type Sample } from '../../../kit';

export default item('app/view/activity/ActivityBgComp', { width: 750, height: 280 }, [
  image('m_imgBg', { centerX: 0 }),
  caption('m_lblDesc', { color: '#ffffff', strokeColor: '#1e1c1a', wrap: true, x: 30, y: 115, width: 352 }),
  caption('m_lblRound', { fontSize: 22, color: '#fbeb9f', x: 30, bottom: 66, visible: false }),
  row('m_BoxTime', { x: 30, bottom: 28 }, [
    image({ src: 'pack/activity/loginActivity/loginActivity_time.png', width: 30, height: 30 }),
    caption('m_lblTime', { fontSize: 22, color: '#8df05a' }),
  ]),
]);

export const sample: Sample = { m_lblDesc: '召集英雄，达成星级目标即可获得奖励。', m_lblTime: '6天 05:42:18' };
