import {
  backdrop,
  caption,
  column,
  comButton,
  edgeButton,
  FILL,
  group,
  image,
  list,
  panel,
  part,
  type Sample,
  track,
  view,
} from '../../kit';

const FOOT = 118;
const entrance = { length: 300, tracks: [track('box_bottom', 'bottom', [FOOT - 100, FOOT], 300)] };
const BUTTON = { bottom: 496 };

export default view(
  'app/view/xukongFZ/XuKongChange',
  [
    backdrop('bg/xukong_bg.jpg', 'img_bg', { centerY: 0 }),
    part('app/view/xukongFZ/XuKongHeroSide', 'side_old', { centerX: -176, centerY: -190 }),
    part('app/view/xukongFZ/XuKongHeroSide', 'side_new', { centerX: 176, centerY: -190 }),
    image({ src: 'pack/xukong/arrow.png', width: 80, height: 60, centerX: 0, centerY: -140 }),
    group('box_model', FILL),
    group('box_top', { left: 0, right: 0, top: 0, height: 220 }, [
      column({ x: 2, y: 96 }, [edgeButton('btn_rule', 'book', '规则')]),
    ]),
    caption('lbl_hint', { text: '在下方选择要替换的英雄', fontSize: 26, color: 'gold', centerX: 0, bottom: 516 }),
    comButton('btn_change', { kind: 'IconBigButton', text: 1030005, state: 'yellow', centerX: 0, ...BUTTON }),
    comButton('btn_cancel', { kind: 'ComBigButton', text: 1030006, state: 'blue', centerX: -150, ...BUTTON }),
    comButton('btn_save', { kind: 'ComBigButton', text: 1030007, state: 'yellow', centerX: 150, ...BUTTON }),
    panel('night', 'box_bottom', { left: 10, right: 10, bottom: FOOT, height: 362 }, [
      list('list_camp', {
        cell: 'app/view/xukongFZ/XuKongCampItem',
        direction: 'horizontal',
        gapX: 20,
        width: 400,
        height: 64,
        centerX: 0,
        y: 16,
      }),
      list('list_hero', {
        cell: 'app/view/xukongFZ/XuKongChangeItem',
        columns: 6,
        gapX: 8,
        gapY: 8,
        width: 676,
        centerX: 0,
        top: 90,
        bottom: 18,
        emptyText: 1030016,
        emptyKind: 'heroes',
      }),
    ]),
  ],
  { entrance },
);

export const sample: Sample = {
  btn_cancel: { visible: false },
  btn_save: { visible: false },
  btn_change: { visible: false },
  list_hero: [{ icon: { setData: { cardId: 1160105, star: 5, level: 80 } } }],
};
