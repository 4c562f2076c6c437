import { healthBar, memberCell, rewardRow, SAMPLE_REWARDS, type Sample, sampleMembers } from '../../../kit';

export default memberCell(
  'risk/GuildHurtRankItem',
  { width: 615, height: 120 },
  [healthBar({ width: 170 })],
  [rewardRow('rewards', { right: 12, width: 210, height: 64, centerY: -2, align: 'right' })],
);

export const sample: Sample = sampleMembers({ bar: { max: 10, value: 7 }, rewards: { show: SAMPLE_REWARDS } })[0];
