import { comButton, frame, heading, image, item, label, note, row, type Sample } from '../../../kit';
import { TEAM, teamHeads } from '../../../kit/teamArena';

export default item(`${TEAM}JJCTeamRecordListItem`, { width: 630, height: 146, ground: 'paper' }, [
  frame('row'),
  image('img_result', { src: 'pack/jjc/jjc_win_1.png', x: 12, centerY: -2 }),
  row({ x: 94, y: 12 }, [heading('lbl_name'), note({ text: 5000207 }), label('lbl_point')]),
  teamHeads(70, { x: 94, y: 58 }),
  note('lbl_time', { right: 24, y: 18 }),
  image('btn_replay', { src: 'pack/jjc/replay.png', width: 64, height: 64, right: 18, y: 60, pressed: true }),
  comButton('btn_revenge', { text: 1150015, state: 'yellow_small', width: 150, right: 94, y: 64 }),
]);

export const sample: Sample = { lbl_name: '破晓之刃远征小队', lbl_point: '+18', lbl_time: '23小时前' };
