import { backdrop, extendedHeader, FILL, group, list, redDot, type Sample, towerButton, view } from '../../../kit';
import { fightCounter } from '../../../kit/warSpirits';

export default view('app/view/warSpirit/risk/WarSpiritRiskEnter', [
  backdrop('warSpirit/risk_bg.jpg'),
  group('box_page', FILL, [
    extendedHeader({ src: 'res/assets/aimages/warSpirit/risk_head.png', width: 750, height: 330, centerX: 0 }),
    towerButton('btn_rank', 'rank', '排行', { right: 14, top: 86 }, [redDot('img_rankRed', { right: 2, top: 0 })]),
    fightCounter({ centerX: 0, top: 272 }),
    list('list', {
      cell: 'app/view/warSpirit/risk/WarSpiritRiskEnterItem',
      gapY: 12,
      width: 660,
      centerX: 0,
      top: 346,
      bottom: 110,
    }),
  ]),
]);

export const sample: Sample = { lbl_fights: '10', list: [{ lbl_title: '第一章', lbl_stars: '27/30' }] };
