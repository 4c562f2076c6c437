import { label, note, redDot, type Sample, towerButton, towerScreen } from '../../kit';

export default towerScreen('app/view/tower/TowerEternityView', {
  title: 90131083,
  sky: 'tower_bg2',
  cell: 'app/view/tower/TowerEternityItem',
  top: [
    towerButton('btn_rew', 'rewards', '成就奖励', { left: 10, y: 16 }, [redDot('img_rewRed', { right: 2, top: 0 })]),
    towerButton('btn_starCheck', 'filter', '星级筛选', { left: 10, y: 260 }),
    towerButton('btn_shop', 'shop', '永恒商店', { right: 10, y: 260 }),
  ],
  counter: [label('lbl_num', { fontSize: 26, x: 24, y: 10 }), note('lbl_remain', { x: 24, y: 46 })],
});

export const sample: Sample = {
  m_pList: [12, 11, 10, 9].map(lbl_level => ({ lbl_level: String(lbl_level), img_door: { visible: lbl_level > 10 } })),
  lbl_num: '挑战次数：5',
  lbl_remain: '今日还可购买3次',
};
