import {
  backdrop,
  caption,
  comButton,
  digits,
  frame,
  group,
  image,
  type Part,
  part,
  row,
  type Sample,
  swords,
  titlePlate,
  view,
} from '../../../kit';
import { lineUp, orderBadge, secretLineUp, TEAM } from '../../../kit/teamArena';

const ROW = { x: 12, width: 726 };
const ENEMY_HERO = 84;
const ENEMY_HEROES = { x: 132, centerY: -1 };

const enemy = (i: number): Part =>
  frame('inset', { ...ROW, y: 164 + 104 * i, height: 100 }, [
    orderBadge(i + 1, { x: 44, centerY: 0 }),
    i < 2 ? lineUp(`box_enemy_${i}`, ENEMY_HERO, ENEMY_HEROES) : secretLineUp(ENEMY_HERO, ENEMY_HEROES),
  ]);

const member = (i: number): Part =>
  frame('rowNight', { ...ROW, y: 574 + 206 * i, height: 200 }, [
    orderBadge(i + 1, { x: 20, y: 22 }),
    caption(`lbl_name_${i}`, { fontSize: 26, x: 76, y: 12 }),
    row({ x: 76, y: 50, gap: 4 }, [swords(28), caption(`lbl_power_${i}`, { fontSize: 21, color: '#ffe9a8' })]),
    part('app/view/battleSet/comp/BattleHaloComp2', `halo_${i}`, { x: 436, y: 12, scaleX: 0.78, scaleY: 0.78 }),
    part(`${TEAM}JJCTeamTotemCom`, `totem_${i}`, { x: 534, y: 13, scaleX: 0.7, scaleY: 0.7 }),
    lineUp(`box_heroes_${i}`, 92, { x: 24, y: 94 }),
    image(`img_mask_${i}`, {
      src: 'pack/a__common/black.png',
      left: 4,
      right: 4,
      top: 4,
      bottom: 4,
      alpha: 0.5,
      visible: false,
    }),
    // The floating chat button covers the right edge of the first row.
    image(
      `btn_team_${i}`,
      { src: 'pack/jjc/jjc_btn_2.png', width: 64, height: 92, right: 46, centerY: 0, pressed: true },
      [caption({ text: '换位', fontSize: 22, centerX: 0, y: 14 })],
    ),
  ]);

export default view('app/view/jjc/formation/JJCTeamBattleSetView', [
  backdrop('bg/jjc_team.jpg'),
  group('box_content', { width: 750, height: 1334, anchorX: 0.5, anchorY: 0.5, centerX: 0, centerY: 0 }, [
    group({ left: 0, right: 0, y: 56, height: 34 }, [titlePlate(undefined, '布阵出战')]),
    caption('lbl_enemy', { fontSize: 30, color: '#ffb8a0', centerX: 0, y: 112 }),
    ...[0, 1, 2].map(enemy),
    frame('namePlate', { width: 460, height: 42, centerX: 0, y: 506 }, [
      row({ centerX: 0, centerY: -1 }, [swords(56), digits('com_power', { font: 'power' })]),
    ]),
    ...[0, 1, 2].map(member),
  ]),
  group('box_foot', { left: 0, right: 120, bottom: 0, height: 112 }, [
    frame('row', 'box_skip', { x: 20, width: 180, height: 56, centerY: 0 }, [
      part('app/view/battleSet/comp/BattleSkipCom', 'com_skip', { x: 14 }),
    ]),
    comButton('btn_fight', { kind: 'ComBigButton', text: '出战', state: 'yellow', width: 300, x: 225, centerY: 0 }),
  ]),
]);

export const sample: Sample = {
  lbl_enemy: '破晓之刃远征小队',
  com_power: '1012486',
  lbl_name_0: '芝士就是力量',
  lbl_power_0: '38.62万',
};
