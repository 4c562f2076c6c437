import {
  type ButtonOptions,
  button,
  caption,
  frame,
  group,
  image,
  list,
  type Part,
  part,
  redDot,
  row,
  type Sample,
  sprite,
  view,
} from '../../../kit';

/** Where the panel begins, below currencies and tabs; the bar of the main menu covers its foot. */
const PANEL = 181;
const MENU = 128;

const key = (name: string, text: string, color: ButtonOptions['color'] = 'blue', marks: Part[] = []) =>
  button(name, { text, color, width: 210, visible: false }, marks);

/** What single pages offer below their list. */
const keys = row('box_btn', { gap: 26, centerX: 0, bottom: MENU + 26 }, [
  key('img_heroSkin_tujian', '皮肤图鉴'),
  key('img_shenqi_tujian', '神器图鉴'),
  key('img_jump_equip', '装备合成'),
  key('img_ming_tujian', '铭文图鉴'),
  key('img_ming_resolve', '批量分解'),
  key('img_warSpirit_tujian', '战灵图鉴'),
  key('img_warSpirit_shop', '战灵商城'),
  key('img_hero_tujian', '一键领取', 'yellow', [redDot('img_red_tujian')]),
  key('img_equip_manager', '一键管理', 'yellow'),
]);

/** The hero page's line: capacity and sort order. */
const heroes = [
  group('box_bag_num', { x: 24, y: 290, width: 190, height: 44, mouseEnabled: true, visible: false }, [
    frame('inset'),
    caption('lbl_bag_num', { fontSize: 22, left: 16, centerY: 0 }),
    sprite('more', 'img_add', { right: 5, centerY: 0, width: 34, height: 34 }),
  ]),
  part('app/components/pop/TitleSplit', 'v_title', {
    x: 220,
    y: 294,
    width: 375,
    scaleX: 0.8,
    scaleY: 0.8,
    visible: false,
  }),
];

export default view('app/view/bag/verson2/BagTemplateView', [
  image('img_bg', { src: 'res/assets/a__common/bg.jpg', left: 0, right: 0, top: 0, bottom: 0, mouseEnabled: true }),
  image('img_top', { src: 'pack/heroBag/heroBag_top.png', slice: '0,0,20,0', left: 0, right: 0, top: 0, height: 96 }),
  group('box_page', { left: 0, right: 0, top: 0, bottom: 0 }, [
    frame('night', { left: 5, right: 5, top: PANEL, bottom: MENU - 64 }),
    image({ src: 'res/assets/aimages/hero/heroBag_moor.png', width: 712, height: 560, centerX: 0, bottom: MENU }),
    list('topTab', {
      cell: 'app/view/bag/verson2/HeroBagTab',
      direction: 'horizontal',
      rows: 1,
      gapX: 12,
      x: 16,
      y: 100,
      width: 734,
      height: 86,
      selectEnable: true,
    }),
    part('app/components/extend/TypeSelectList2', 'm_pSortList', { centerX: 0, y: 200 }),
    ...heroes,
    group('box_child', { left: 24, right: 24, top: 292, bottom: MENU }),
    keys,
    part('app/components/extend/ComCombo', 'combo', { x: 524, y: 286, visible: false }),
  ]),
]);

const tab = (lbl_tab: string, selected = false) => ({
  lbl_tab: { text: lbl_tab, color: selected ? '#f5f1e0' : '#cbcce1' },
  img_bg: { src: `pack/heroBag/heroBag_tab${selected ? 1 : 2}.png` },
});
export const sample: Sample = {
  topTab: [tab('碎片', true), tab('道具'), tab('装备'), tab('神器'), tab('铭文'), tab('战灵')],
  m_pSortList: { init: 1 },
};
