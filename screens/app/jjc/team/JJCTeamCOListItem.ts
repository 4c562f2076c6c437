import { arenaPoints, frame, image, item, type Sample } from '../../../kit';
import { SAMPLE_TEAM, TEAM, teamFacts, teamHeads } from '../../../kit/teamArena';

export default item(`${TEAM}JJCTeamCOListItem`, { width: 630, height: 132, ground: 'paper' }, [
  frame('row'),
  teamHeads(76, { x: 20, y: 28 }),
  ...teamFacts(284, 28),
  arenaPoints({ right: 58 }, 5000207),
  image({ src: 'pack/teamArena/next.png', right: 16, centerY: -2 }),
]);

export const sample: Sample = SAMPLE_TEAM;
