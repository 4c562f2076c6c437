import { arenaPoints, frame, item, part, type Sample } from '../../../kit';
import { SAMPLE_TEAM, TEAM, teamFacts, teamHeads } from '../../../kit/teamArena';

export default item(`${TEAM}JJCTeamRankListItem`, { width: 694, height: 100, ground: 'paper' }, [
  frame('row'),
  part('app/components/ranking/RankBadge', 'badge', { x: -4, y: 3 }),
  teamHeads(68, { x: 84, y: 16 }),
  ...teamFacts(326, 14),
  arenaPoints({ right: 28 }, 5000207),
]);

export const sample: Sample = { ...SAMPLE_TEAM, badge: { rank: 4 } };
