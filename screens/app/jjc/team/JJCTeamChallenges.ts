import { item, label, note, row, type Sample } from '../../../kit';
import { TEAM } from '../../../kit/teamArena';

export default item(`${TEAM}JJCTeamChallenges`, { width: 420, height: 40, ground: 'paper' }, [
  row({ centerY: 0, gap: 20 }, [
    row([label({ text: '挑战次数' }), label('lbl_count', { fontSize: 28, color: 'info' })]),
    row('box_clock', { visible: false }, [note({ text: '下一次' }), note('lbl_clock', { color: 'good' })]),
  ]),
]);

export const sample: Sample = { lbl_count: '4', box_clock: { visible: true }, lbl_clock: '01:59:42' };
