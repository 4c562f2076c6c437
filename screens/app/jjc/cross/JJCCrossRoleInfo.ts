import {
  column,
  comButton,
  frame,
  heading,
  image,
  label,
  type Part,
  part,
  popup,
  row,
  type Sample,
  swords,
} from '../../../kit';
import { ATHLETE, CROSS } from '../../../kit/crossArena';

const team = (number: number): Part =>
  frame('row', { left: 26, right: 26, y: 56 + 128 * number, height: 120 }, [
    image({ src: `pack/jjc/jjc_team_${number}.png`, width: 40, height: 40, x: 10, centerY: 0 }),
    part('app/view/jjc/ShownTeam', `team_${number}`, { x: 58, centerY: 0 }),
  ]);

export default popup(`${CROSS}JJCCrossRoleInfoView`, { title: '参赛阵容', width: 700, height: 690 }, [
  part('app/components/extend/HeadComp', 'head', { x: 44, y: 56, scaleX: 0.9, scaleY: 0.9 }),
  column({ x: 176, y: 72, gap: 10 }, [
    row({ gap: 12 }, [heading('lbl_name', { fontSize: 30 }), label('lbl_server', { color: 'info' })]),
    row({ gap: 4 }, [swords(32), label('lbl_power')]),
  ]),
  ...[1, 2, 3].map(team),
  comButton('btn_fight', {
    kind: 'IconButton',
    text: 1820062,
    state: 'yellow_small',
    width: 240,
    centerX: 0,
    bottom: 42,
  }),
]);

export const sample: Sample = { ...ATHLETE, lbl_server: '12' };
