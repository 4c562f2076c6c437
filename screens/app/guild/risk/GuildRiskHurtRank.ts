import {
  guildList,
  ownStanding,
  PODIUM,
  podium,
  popup,
  SAMPLE_REWARDS,
  SAMPLE_STANDING,
  type Sample,
  sampleMembers,
} from '../../../kit';

export default popup('app/view/guild/risk/GuildRiskHurtRank', { title: 5000108, width: 680, height: 920 }, [
  podium(56),
  guildList('risk/GuildHurtRankItem', {
    width: 615,
    top: 56 + PODIUM,
    bottom: 108,
    emptyText: 5000192,
    emptyKind: 'ranks',
  }),
  ownStanding('lbl_rank', 'lbl_hurt', { bottom: 32 }),
]);

export const sample: Sample = {
  list: sampleMembers({ bar: { max: 10, value: 7, setText: '386.52万' }, rewards: { show: SAMPLE_REWARDS } }),
  ...SAMPLE_STANDING,
  lbl_hurt: '我的伤害：<color=#008409>128655000</color>',
};
