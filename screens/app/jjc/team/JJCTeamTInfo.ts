import { comButton, heading, note, part, popup, row, type Sample, swords } from '../../../kit';
import { TEAM } from '../../../kit/teamArena';

export default popup(`${TEAM}JJCTeamTInfo`, { title: '队伍信息', width: 690, height: 740 }, [
  row({ x: 40, y: 62 }, [heading('lbl_name', { fontSize: 30 }), note('lbl_server')]),
  row({ right: 40, y: 62 }, [swords(38), heading('lbl_power', { fontSize: 28, color: 'gold' })]),
  heading({ text: '出战阵容', fontSize: 24, centerX: 0, y: 120 }),
  part(`${TEAM}JJCTeamTMembers`, 'com_members', { x: 30, y: 160, visible: false }),
  comButton('btn_fight', { kind: 'ComBigButton', text: 1100016, state: 'yellow', width: 280, centerX: 0, bottom: 34 }),
]);

export const sample: Sample = {
  lbl_name: '破晓之刃远征小队',
  lbl_server: 'S.1',
  lbl_power: '1386240',
  com_members: { visible: true },
};
