import {
  caption,
  FILL,
  frame,
  group,
  image,
  label,
  list,
  type Part,
  part,
  redDot,
  type Sample,
  SCENERY,
  script,
  view,
} from '../../kit';
import { lens } from '../../kit/heroGrowth';
import { upgradeSample } from './HeroUpgrade';

/** Of the buttons at the right edge. Notices scroll by between the second and the third. */
const sideY = (place: number): number => (place < 2 ? 46 : 102) + 78 * place;

/** The buttons at the right edge; the shown ones close ranks. */
export const side = (name: string, picture: string, words: string, place: number, children: Part[] = []): Part =>
  group(name, { width: 64, height: 76, x: 670, y: sideY(place), mouseEnabled: true, pressed: true }, [
    image({ src: `pack/hero/${picture}.png`, width: 64, height: 68 }),
    ...children,
    caption({ text: words, fontSize: 18, centerX: 0, y: 52 }),
  ]);
export const bulletButton = (place: number): Part =>
  part('app/view/hero/discuss/DanMuButton', 'btn_danmu', { x: 670, y: sideY(place) });
const sign = (name: string): Part => image(name, { width: 38, height: 38, centerX: 0, centerY: -7 });

export const nameAndStars = [
  part('app/view/hero/comp/HeroNameComp', 'com_name', { centerX: 0, y: 92 }),
  part('app/components/extend/HeroStarComp', 'com_star', { scaleX: 1.2, scaleY: 1.2, centerX: 0, y: 170 }),
];

const top = group('box_top', { left: 0, right: 0, top: 0, height: 600 }, [
  ...nameAndStars,
  group('box_side', { width: 750, height: 600, anchorX: 1, right: 0 }, [
    side('btn_growth', 'hero_growth', '成长', 0, [redDot('img_growthRed')]),
    side('btn_lock', 'hero_key', '锁定', 1, [sign('img_lock')]),
    side('btn_discuss', 'hero_talk', '评论', 2),
    side('btn_share', 'hero_share', '分享', 3),
    bulletButton(4),
  ]),
]);

/** Bonds and casting. */
export const own = (name: string, words: string, y: number): Part =>
  group(`btn_${name}`, { width: 76, height: 92, x: 10, y, mouseEnabled: true, pressed: true }, [
    image({ src: `pack/hero/hero_${name}.png`, width: 76, height: 78 }),
    caption({ text: words, fontSize: 20, centerX: 0, y: 62 }),
    redDot(`img_${name}Red`),
  ]);

const arrow = (name: string, scaleX: number, place: object): Part =>
  group(name, { width: 64, height: 96, bottom: 744, mouseEnabled: true, pressed: true, ...place }, [
    image({ src: 'pack/hero/hero_arrow.png', width: 44, height: 78, anchorX: 0.5, scaleX, x: 32, centerY: 0 }),
  ]);

const info = group('box_info', { x: 28, y: 20, width: 682, height: 52 }, [
  image('img_job', { width: 46, height: 46, x: 0, centerY: 0, scripts: [script('core/script/SHeroJobClick')] }),
  label('lbl_job', { fontSize: 25, x: 56, centerY: 0 }),
  label('lbl_lvName', { text: '等级：', fontSize: 25, color: 'note', x: 274, centerY: 0 }),
  label('lbl_level', { fontSize: 26, x: 349, centerY: 0 }),
  lens('btn_attr', { right: 0, centerY: 0, anchorX: 0.5, anchorY: 0.5 }),
]);

const page = {
  ...group({ x: 6, width: 738, bottom: 106, height: 474 }, [
    frame('paper', { mouseEnabled: true }),
    image('img_tabBg', { left: 18, right: 18, top: 18, bottom: 14, visible: false }),
    group('box_content', { left: 0, right: 0, top: 80, height: 388 }, [
      part('app/view/hero/HeroUpgradeView', 'upgradeView'),
    ]),
    info,
  ]),
  ground: 'paper' as const,
};

export const bottom = group('box_bottom', { left: 0, right: 0, bottom: 0, height: 660 }, [
  page,
  part('app/view/hero/comp/HeroPowerComp', 'com_power', { centerX: 0, bottom: 588 }),
]);

const tabs = group('box_tab', { left: 0, width: 640, height: 100, bottom: 0 }, [
  list('list_tab', {
    cell: 'app/view/hero/HeroMainTabItem',
    direction: 'horizontal',
    rows: 1,
    gapX: 4,
    x: 12,
    y: 8,
    width: 624,
    height: 71,
  }),
]);

export const hall = [
  image('img_bgOld', { ...SCENERY, visible: false }),
  image('img_bg', { ...SCENERY, mouseEnabled: true }),
  group('box_model', FILL),
  group('point_model', { width: 10, height: 10, centerX: 0, bottom: 678 }),
];

export const arrows = [arrow('btn_left', -1, { left: 8 }), arrow('btn_right', 1, { right: 8 })];

export default view('app/view/hero/HeroMainView', [
  ...hall,
  top,
  group('box_own', { left: 0, top: 0, width: 100, height: 320 }, [
    own('fetter', '羁绊', 100),
    own('spirit', '铸魂', 260),
  ]),
  ...arrows,
  bottom,
  tabs,
]);

export const sample: Sample = {
  img_bg: { src: 'res/assets/aimages/bg/hero_bg_team_1.jpg' },
  point_model: [{ type: 'Figure', width: 10, height: 5, zoom3D: 1.06 }],
  com_name: {
    img_bg: { width: 240 },
    img_team: { src: 'pack/heroType/heroType_1.png', centerX: -51 },
    lbl_name: '烬羽',
  },
  com_star: { setData: 8 },
  img_lock: { src: 'pack/a__com_ui/com_unlock.png' },
  com_power: { lbl_power: '1286400' },
  img_job: { src: 'pack/heroType/heroJob_1.png' },
  lbl_job: '战士',
  lbl_level: '240/260',
  upgradeView: upgradeSample,
  list_tab: ['培养', '装备', '觉醒', '皮肤', '铭文', '战灵'].map((lbl_text, i) => ({
    lbl_text,
    img_sel: { visible: i === 0 },
  })),
};
