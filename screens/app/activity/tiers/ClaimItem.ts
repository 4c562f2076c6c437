import {
  claimButton,
  frame,
  group,
  item,
  label,
  progressBar,
  rewardRow,
  rich,
  SAMPLE_REWARDS,
  type Sample,
} from '../../../kit';

export default item('app/view/activity/tiers/ClaimItem', { width: 730, height: 180, ground: 'paper' }, [
  group('box_root', { left: 0, right: 0, top: 0, bottom: 0 }, [
    frame('row', 'm_imgBg'),
    frame('rowDone', 'img_done', { visible: false }),
    rich('m_lblDes', { fontSize: 26, wrap: false, x: 24, y: 16, maxWidth: 476 }),
    rewardRow('m_ListReward', { x: 24, y: 60, width: 460 }),
    label('m_lblProgress', { fontSize: 22, color: 'note', centerX: 251, y: 34, maxWidth: 212 }),
    progressBar('m_Progress', { width: 170, right: 29, y: 34, visible: false }),
    claimButton('btn_claim', { right: 34, y: 78 }),
  ]),
]);

export const sample: Sample = {
  m_lblDes: '活动期间在天梯赛和限时赛中累计获胜15次',
  m_lblProgress: '进度：1998/2000',
  m_ListReward: { show: SAMPLE_REWARDS },
};
