import { belowTabs, caption, comButton, frame, image, list, part, rich, type Sample } from '../../kit';
import { heroChoices } from '../../kit/heroChoice';
import { altarPage, altarPanel, costBox, filter, heroList, lens, refundSample } from '../../kit/heroGrowth';

export default altarPage('app/view/hero/HeroFallBackView', 'bg_1013', [
  belowTabs({ width: 158, height: 158, centerX: 0, bottom: 900 }, [
    part('app/components/extend/HeroIcon', 'icon_hero', { scaleX: 1.3, scaleY: 1.3 }),
    image('img_add', { src: 'pack/hero/hero_add.png', width: 78, height: 78, centerX: 0, centerY: 0 }),
  ]),
  rich('lbl_hero', {
    color: '#fffdf5',
    stroke: 3,
    strokeColor: '#0b0d20',
    align: 'center',
    width: 100,
    height: 30,
    centerX: 0,
    bottom: 862,
  }),
  lens('btn_preview', { centerX: 150, bottom: 946 }),
  caption('lbl_hint', { text: '在下方选择英雄，查看返还的英雄', fontSize: 22, centerX: 0, bottom: 706 }),
  frame('inset', 'box_back', { width: 560, height: 160, centerX: 0, bottom: 640 }, [
    list('list_back', {
      cell: 'app/view/hero/choice/HeroResPreviewItem',
      direction: 'horizontal',
      rows: 1,
      width: 408,
      height: 150,
      centerX: 0,
      y: 6,
    }),
  ]),
  costBox({ x: 130, bottom: 540 }),
  comButton('btn_back', { text: 1013006, kind: 'ComBigButton', state: 'yellow', x: 384, bottom: 542 }),
  altarPanel(412, [
    heroList('app/view/hero/HeroFallBackListItem', 1013003, { y: 28, height: 290 }),
    filter({ y: 328 }),
  ]),
]);

export const sample: Sample = {
  icon_hero: { setHeroCardId: 1160110 },
  img_add: { visible: false },
  lbl_hint: { visible: false },
  lbl_hero: '1/1',
  list_back: refundSample,
  icon_cost: { setItemJSON: { attr: 2, id: 11005, num: 0 } },
  lbl_costName: '虚空之尘',
  lbl_cost: '1200/50',
  list: heroChoices([1160110, 2460110, 3360110, 4560110, 5160110, 1260210, 1460110]),
};
