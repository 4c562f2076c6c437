import { digits, heading, item, note, panel, row, type Sample, swords } from '../../../kit';
import { lineUp, TEAM, teamHead } from '../../../kit/teamArena';

export default item(`${TEAM}JJCTeamRoleInfo`, { width: 700, height: 340, ground: 'paper' }, [
  panel('paper', { left: 0, right: 0, top: 0, bottom: 0, mouseEnabled: true }),
  teamHead('head', 110, { x: 42, y: 38 }),
  heading('lbl_name', { fontSize: 30, x: 176, y: 44 }),
  note('lbl_id', { fontSize: 22, right: 44, y: 50 }),
  row({ x: 174, y: 92, gap: 4 }, [swords(44), digits('com_power', { font: 'power' })]),
  note({ text: '防守阵容 · 点击英雄查看详情', centerX: 0, y: 164 }),
  lineUp('box_heroes', 100, { centerX: 0, y: 200, visible: false }),
]);

export const sample: Sample = { lbl_name: '芝士就是力量', lbl_id: 'ID:1003', com_power: '386240' };
