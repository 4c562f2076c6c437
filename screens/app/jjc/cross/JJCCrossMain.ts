import { comButton, image, type Place, part, type Sample } from '../../../kit';
import { CROSS, crossPage, iconButton, PICTURES } from '../../../kit/crossArena';

const PANELS = ['panel_melee', 'panel_diamond', 'panel_king'];
const PANEL_Y = 370;

/** The panels drop in one after the other. */
const entrance: NonNullable<Place['timelines']>[string] = {
  length: 600,
  tracks: PANELS.flatMap((node, i) => [
    {
      node,
      property: 'y',
      keys: [
        [0, PANEL_Y - 80],
        [300 + 150 * i, PANEL_Y, 'quad.out'],
      ],
    },
    {
      node,
      property: 'alpha',
      keys: [
        [0, 0],
        [300 + 150 * i, 1],
      ],
    },
  ]),
};

export default crossPage(
  'JJCCrossMainView',
  'jjc_cross',
  [
    image({ src: `${PICTURES}crest.png`, width: 380, height: 260, centerX: 0, y: 92 }),
    iconButton('btn_reward', 'rewards', '奖励', { x: 30, y: 226 }),
    iconButton('btn_king', 'kings', '历届王者', { right: 30, y: 226 }),
    ...PANELS.map((name, i) =>
      part<object>(`${CROSS}StagePanel`, name, {
        x: 13 + 244 * i,
        y: PANEL_Y,
        picture: `res/assets/aimages/jjc/cross_stage_${i + 1}.png`,
        ...(i === 0 && { title: '报名玩家可参与大乱斗' }),
      }),
    ),
    // A tap on these reaches the melee panel below.
    comButton('btn_sign', { width: 176, x: 43, y: 1014, visible: false, mouseEnabled: false }),
    image('img_signed', { src: `${PICTURES}signed.png`, width: 160, height: 88, x: 51, y: 1002, visible: false }),
  ],
  [],
  { entrance },
);

export const sample: Sample = { img_signed: { visible: true } };
