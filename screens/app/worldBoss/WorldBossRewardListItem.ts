import { frame, heading, image, item, part, rewardRow, type Sample } from '../../kit';

export default item('app/view/worldBoss/WorldBossRewardListItemView', { width: 630, height: 106, ground: 'paper' }, [
  frame('row'),
  image('img_tint', { src: 'pack/a__com_ui/rank_tint.png', x: 2, y: 2, visible: false }),
  part('app/components/ranking/RankBadge', 'badge', { x: 54, y: 6 }),
  heading('lbl_places', { fontSize: 30, align: 'center', x: 10, width: 180, centerY: -2 }),
  rewardRow('rewards', { right: 24, width: 300, y: 9, height: 86, align: 'right' }),
]);

export const sample: Sample = {
  badge: { visible: false },
  lbl_places: '11 - 20',
  rewards: { show: [{ attr: 7, id: 0, num: 50 }] },
};
