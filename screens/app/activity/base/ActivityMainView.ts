import { extendedHeader, FILL, group, image, list, part, type Sample, view } from '../../../kit';

export default view('app/view/activity/ActivityMainView', [
  image('m_imgBg', { src: 'res/assets/aimages/activity/activityBg/act_baseBg.jpg', ...FILL, mouseEnabled: true }),
  group('m_BoxMain', FILL, [
    group('m_BoxChild', { ...FILL, top: 250, bottom: 47 }),
    list('list_tab', {
      cell: 'app/view/activity/ActivityIcon',
      direction: 'horizontal',
      left: 6,
      right: 0,
      y: 66,
      height: 184,
    }),
    // Its upper part shows only beside a notch.
    extendedHeader({ src: 'pack/activity/base/activity_baseiconBase.png', left: 0, right: 0, y: -60, height: 126 }),
  ]),
  part('app/view/main/MainCoinList', 'm_CoinList', { x: 20, y: 10 }),
]);

export const sample: Sample = {
  list_tab: ['VIP', '冒险之路'].map((m_lblName, i) => ({
    m_lblName,
    m_imgIcon: { src: `pack/activity/funcTabIcon/fac_tabIcon_${1810 + 2 * i}.png` },
    img_selected: { visible: i === 0 },
  })),
};
