import { caption, group, item, part, row, type Sample, swords } from '../../../kit';
import { SAMPLE_TEAM, TEAM, teamHead } from '../../../kit/teamArena';

const LINE = { centerX: 0, gap: 4 };

export default item(`${TEAM}JJCTeamPodiumItem`, { width: 236, height: 380 }, [
  part('app/components/ranking/RankBadge', 'badge', { centerX: 0, y: -10 }),
  group('box_heads', { x: 36, y: 84, width: 164, height: 130 }, [
    teamHead('', 64, { x: 50, y: 0 }),
    teamHead('', 64, { x: 14, y: 68 }),
    teamHead('', 64, { x: 86, y: 68 }),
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
