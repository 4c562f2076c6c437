import {
  guildList,
  ownStanding,
  PODIUM,
  podium,
  popup,
  SAMPLE_STANDING,
  type Sample,
  sampleMembers,
} from '../../../kit';

export default popup('app/view/guild/explore/GuildExploreRank', { title: 5000258, width: 700, height: 980 }, [
  podium(56),
  guildList('explore/GuildExploreRankItem', {
    width: 640,
    top: 56 + PODIUM,
    bottom: 108,
    emptyText: '本周还没有人获得积分',
    emptyKind: 'ranks',
  }),
  ownStanding('lbl_rank', 'lbl_point', { bottom: 32 }),
]);

export const sample: Sample = {
  list: sampleMembers({ lbl_point: '1280' }),
  ...SAMPLE_STANDING,
  lbl_point: '我的积分：<color=#008409>1280</color>',
};
