import { arenaPlayer, frame, group, heading, type Part, part, popup, type Sample } from '../../../kit';

const team = (name: string, text: string, y: number): Part =>
  frame('row', { left: 30, right: 30, y, height: 160 }, [
    heading({ text, x: 24, y: 12 }),
    part('app/view/jjc/ShownTeam', name, { centerX: 0, y: 52 }),
  ]);

export default popup('app/view/jjc/time/JJCTimeRoleInfo', { title: '防守阵容', width: 680, height: 540 }, [
  group({ left: 30, right: 30, y: 56, height: 104 }, arenaPlayer(18)),
  team('team_main', '主力阵容', 166),
  team('team_reserve', '替补阵容', 336),
]);

export const sample: Sample = { lbl_name: '芝士就是力量', lbl_power: '386.24万' };
