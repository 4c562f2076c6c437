import { digits, group, heading, item, label, note, panel, row, swords } from '../../../kit';
import { MINE } from '../../../kit/mine';
import { lineUp } from '../../../kit/teamArena';
import { headOf } from '../../../kit/teamCopy';

export default item(`${MINE}team/MineTeamRoleInfo`, { width: 700, height: 340, ground: 'paper' }, [
  panel('paper', { left: 0, right: 0, top: 0, bottom: 0, mouseEnabled: true }),
  headOf('com_head', 110, { x: 42, y: 38 }),
  heading('lbl_name', { fontSize: 30, x: 176, y: 44 }),
  note('lbl_id', { fontSize: 22, right: 44, y: 50 }),
  row('box_power', { x: 174, y: 92, gap: 4 }, [swords(44), digits('com_power', { font: 'power' })]),
  group('box_lineUp', { width: 700, height: 140, y: 164 }, [
    note({ text: '矿区阵容 · 点击英雄查看详情', centerX: 0 }),
    lineUp('box_heroes', 100, { centerX: 0, y: 36 }),
  ]),
  label('lbl_none', { text: '组队矿洞未设置阵容', centerX: 0, y: 220, visible: false }),
]);
