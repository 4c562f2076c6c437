import { caption, frame, group, image, type Part, part, row, type Sample } from '../../../kit';
import { EDITOR_SAMPLE, rowsEditor, slotRow } from '../../../kit/rowsEditor';

const PARTS = 'app/view/battleSet/comp/';
const SCALE = 1.14;
const STEP = 84 * SCALE;

const line = (number: number, text: string, more: Part[] = []): Part =>
  frame('rowNight', { width: 604, height: 180, y: 186 * (number - 1) }, [
    row({ x: 16, y: 12 }, [
      image({ src: `pack/jjc/jjc_team_${number}.png`, width: 40, height: 40 }),
      caption({ text, color: '#ffe9a8' }),
    ]),
    slotRow(`row_${number}`, { x: 17, y: 64, scaleX: SCALE, scaleY: SCALE }),
    ...more,
  ]);

const lenses = [0, 1, 2, 3, 4, 5].map(i =>
  group(
    `img_see_${i}`,
    { x: Math.round(72 + STEP * i), y: 126, width: 44, height: 44, mouseEnabled: true, pressed: true },
    [image({ src: 'pack/battleSet/bs_lens.png', width: 34, height: 34, centerX: 0, centerY: 0 })],
  ),
);

export default rowsEditor('JJCTimeBattleSetView', 'jjc_timed', [
  line(1, '主力阵容', lenses),
  line(2, '替补阵容：同位置的主力倒下后登场'),
  frame('rowNight', { x: 610, width: 120, height: 366 }, [
    part(`${PARTS}BattleHaloComp2`, 'com_halo', { centerX: 0, y: 44 }),
    part(`${PARTS}BattleTotemCom`, 'com_totem', { centerX: 0, y: 206 }),
  ]),
]);

export const sample: Sample = EDITOR_SAMPLE;
