import { BOSS_SPOTS } from '#formats/guildAdventure';
import {
  backdrop,
  comButton,
  FILL,
  goldCaption,
  group,
  image,
  type Part,
  panel,
  part,
  redDot,
  type Sample,
  sideArrow,
  sprite,
  view,
} from '../../../kit';

const bosses = BOSS_SPOTS.map(({ x, bottom }, i) =>
  part('app/view/guild/risk/GuildRiskBoss', `m_Boss${i + 1}`, { centerX: x - 375, bottom: bottom - 40 }),
);
const titles = BOSS_SPOTS.map(({ x, bottom }, i) =>
  part('app/view/guild/comp/GuildRiskLvComp', `m_BossLvComp${i + 1}`, { centerX: x - 375, bottom: bottom - 84 }),
);

const box = (place: number): Part =>
  group(`box${place}`, { x: (place - 1) * 128, width: 128, height: 128, mouseEnabled: true, pressed: true }, [
    image(`img_box${place}`, { src: 'pack/guild/risk/guild_risk_box_1.png', centerX: 0, y: 8 }),
    goldCaption(`lbl_box${place}`, { fontSize: 20, centerX: 0, y: 96 }),
  ]);

export default view('app/view/guild/risk/GuildRiskView', [
  backdrop('bg/guild_risk_bg.jpg'),
  group('box_scene', { ...FILL, mouseEnabled: false }),
  ...bosses.reverse(),
  ...titles,
  group('box_top', { left: 0, right: 0, top: 16, height: 110, mouseEnabled: true }, [
    image({ src: 'pack/teamCopy/teamCopy_bg_1.png', centerX: 0, y: 18 }),
    goldCaption('lbl_title', { fontSize: 34, centerX: 0, centerY: -7 }),
    sideArrow('btn_left', -1, { visible: false, centerX: -230, y: -6 }, [redDot('img_leftRed', { right: 0, top: 0 })]),
    sideArrow('btn_right', 1, { visible: false, centerX: 230, y: -6 }, [redDot('img_rightRed', { right: 0, top: 0 })]),
    sprite('help', 'btn_help', { right: 24, y: 24, pressed: true }),
  ]),
  comButton('btn_repair', { text: 5000099, state: 'yellow_small', right: 30, bottom: 266, visible: false }),
  panel('night', { width: 690, height: 136, centerX: 0, bottom: 118 }, [
    group({ x: 25, y: 2, width: 640, height: 128 }, [1, 2, 3, 4, 5].map(box)),
  ]),
]);

export const sample: Sample = {
  lbl_title: '第二章',
  btn_left: { visible: true },
  btn_repair: { visible: true },
  m_Boss1: { img_stamp: { visible: true } },
  ...Object.fromEntries([1, 2, 3, 4, 5].map(n => [`m_BossLvComp${n}`, { lbl_level: `第${n + 5}关` }])),
  ...Object.fromEntries([1, 2, 3, 4, 5].map(n => [`lbl_box${n}`, String(n + 5)])),
};
