import { caption, comButton, frame, heading, image, note, part, popup, row, type Sample } from '../../../kit';
import { TEAM } from '../../../kit/teamArena';

export default popup(`${TEAM}JJCTeamMyTeam`, { title: 1093016, width: 700, height: 790 }, [
  heading('lbl_name', { x: 40, y: 58 }),
  row({ right: 40, y: 62, gap: 16 }, [note('lbl_server', { fontSize: 22 }), note('lbl_id', { fontSize: 22 })]),
  image({ src: 'res/assets/aimages/jjc/team_camp.png', width: 648, height: 560, centerX: 0, y: 102 }),
  ...[0, 1, 2].map(i => part(`${TEAM}JJCTeamSeat`, `seat_${i}`, { x: 38 + 210 * i, y: 118 })),
  frame('namePlate', { width: 360, height: 42, centerX: 0, y: 602 }, [
    row({ centerX: 0, centerY: -1 }, [caption({ text: '队伍战力' }), caption('lbl_power', { color: '#ffe9a8' })]),
  ]),
  row({ centerX: 0, bottom: 42, gap: 20 }, [
    comButton('btn_leave', { text: 1093022, state: 'red_small', width: 190 }),
    comButton('btn_recruit', { text: '招募', state: 'blue_small', width: 190 }),
    comButton('btn_ready', { text: 1091031, state: 'yellow_small', width: 190 }),
  ]),
]);

export const sample: Sample = {
  lbl_name: '名字：破晓之刃',
  lbl_server: 'S.1',
  lbl_id: 'ID： 10286',
  lbl_power: '138.62万',
};
