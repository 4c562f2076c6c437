import { caption, frame, image, type Part, part, type Sample, sprite } from '../../../kit';
import { EDITOR_SAMPLE, rowsEditor, slotRow } from '../../../kit/rowsEditor';

const PARTS = 'app/view/battleSet/comp/';

const team = (number: number): Part =>
  frame('rowNight', { width: 730, height: 118, y: 124 * (number - 1) }, [
    slotRow(`row_${number}`, { x: 80, centerY: 0 }),
    part(`${PARTS}BattleHaloComp2`, `halo_${number}`, { x: 586, y: 27, scaleX: 0.68, scaleY: 0.68 }),
    part(`${PARTS}BattleTotemCom`, `totem_${number}`, { x: 657, y: 27, scaleX: 0.62, scaleY: 0.62 }),
    sprite('black', `img_mask_${number}`, { x: 76, y: 4, width: 650, height: 110, alpha: 0.6, visible: false }),
    image(
      `btn_team_${number}`,
      { src: 'pack/jjc/jjc_btn_2.png', width: 64, height: 92, x: 9, centerY: 0, pressed: true },
      [caption({ text: `${number}队`, fontSize: 24, centerX: 0, y: 12 })],
    ),
  ]);

export const threeTeams = (): Part[] => [1, 2, 3].map(team);

export default rowsEditor('JJCBattleSetView', 'jjc_cross', threeTeams());

export const sample: Sample = EDITOR_SAMPLE;
