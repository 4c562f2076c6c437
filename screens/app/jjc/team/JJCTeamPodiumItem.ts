import { caption, group, item, part, row, type Sample, swords } from '../../../kit';
import { SAMPLE_TEAM, TEAM, teamHead } from '../../../kit/teamArena';

const LINE = { centerX: 0, gap: 4 };

export default item(`${TEAM}JJCTeamPodiumItem`, { width: 236, height: 380 }, [
  part('app/components/ranking/RankBadge', 'badge', { centerX: 0, y: -10 }),
  group('box_heads', { x: 36, y: 84, width: 164, height: 130 }, [
    teamHead('', 74, { x: 45, y: 0 }),
    teamHead('', 68, { x: 2, y: 62 }),
    teamHead('', 68, { x: 94, y: 62 }),
  ]),
  caption('lbl_name', { fontSize: 23, centerX: 0, y: 220 }),
  row({ ...LINE, y: 252 }, [
    caption('lbl_server', { fontSize: 17, color: '#bfe3ff' }),
    swords(24),
    caption('lbl_power', { fontSize: 19 }),
  ]),
  row({ ...LINE, y: 282 }, [
    caption({ text: 5000207, fontSize: 19 }),
    caption('lbl_point', { fontSize: 30, color: '#ffe08a' }),
  ]),
]);

export const sample: Sample = { ...SAMPLE_TEAM, badge: { rank: 1 } };
