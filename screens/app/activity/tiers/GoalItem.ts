import {
  frame,
  item,
  label,
  overallGround,
  part,
  progressBar,
  rewardRow,
  rich,
  SAMPLE_REWARDS,
  type Sample,
} from '../../../kit';

export default item('app/view/activity/tiers/GoalItem', { width: 730, height: 150, ground: 'paper' }, [
  frame('row', 'm_imgBg'),
  frame('rowDone', 'img_done', { visible: false }),
  overallGround('m_imgAllTask', { visible: false }),
  part('app/view/activity/ActivityRibbon', 'm_RibbonComp', { x: -2, y: 12, width: 210 }),
  part('app/components/extend/HeroIcon', 'm_HeroIcon', { x: 20, y: 24, scaleX: 0.82, scaleY: 0.82, visible: false }),
  rich('m_lblDes', { wrap: false, x: 24, y: 60, maxWidth: 340 }),
  progressBar('m_Progress', { x: 24, y: 98, width: 280 }),
  label('m_lblProgress', { color: 'note', x: 24, y: 98 }),
  rewardRow('m_ListReward', { width: 340, right: 20, centerY: -2, align: 'right' }),
]);

export const sample: Sample = {
  m_RibbonComp: { text: '集结奖励' },
  m_lblDes: '活动期间召唤获得3名炽焰阵营的四星英雄',
  m_ListReward: { show: SAMPLE_REWARDS },
};
