import {
  belowTabs,
  caption,
  comButton,
  FILL,
  frame,
  group,
  image,
  type Part,
  part,
  rich,
  type Sample,
} from '../../kit';
import { heroChoices } from '../../kit/heroChoice';
import { altarPage, altarPanel, arrowRight, costBox, filter, heroList } from '../../kit/heroGrowth';

const slot = (name: 'Old' | 'New', centerX: number, text: number): Part =>
  belowTabs({ width: 158, height: 200, centerX, bottom: 850 }, [
    group(`box_${name.toLowerCase()}`, { ...FILL, mouseEnabled: true }, [
      caption({ text, fontSize: 26, color: 'gold', centerX: 0 }),
      part('app/components/extend/HeroIcon', `icon_${name.toLowerCase()}`, {
        y: 40,
        scaleX: 1.3,
        scaleY: 1.3,
        mouseEnabled: false,
      }),
      image(`img_add${name}`, { src: 'pack/hero/hero_add.png', width: 78, height: 78, centerX: 0, y: 76 }),
    ]),
  ]);

const tab = (name: string, text: number, x: number): Part =>
  frame('navTab', `tab_${name}`, { width: 200, height: 56, x, y: 20, mouseEnabled: true }, [
    frame('navTabOn', `img_${name}On`),
    caption({ text, centerX: 0, centerY: -2 }),
  ]);

export default altarPage('app/view/hero/HeroChangeView', 'bg_1012', [
  slot('Old', -170, 1012010),
  arrowRight('img_arrow', { width: 66, height: 60, centerX: 0, bottom: 900 }),
  slot('New', 170, 1012009),
  rich('lbl_old', {
    color: '#fffdf5',
    stroke: 3,
    strokeColor: '#0b0d20',
    align: 'center',
    width: 100,
    height: 30,
    centerX: -170,
    bottom: 812,
  }),
  part('app/view/heroCompose/HeroMaterialComp', 'com_material', { x: 56, bottom: 590 }),
  costBox({ x: 206, bottom: 624 }),
  comButton('btn_change', { text: 1012011, kind: 'ComBigButton', state: 'yellow', width: 200, x: 460, bottom: 626 }),
  altarPanel(470, [
    tab('targets', 1012009, 26),
    tab('own', 1012010, 234),
    heroList('app/view/hero/HeroChangeListItem', 1012003, { y: 86, height: 300 }),
    filter({ y: 390 }),
  ]),
]);

export const sample: Sample = {
  icon_new: { setHeroCardId: 1460110 },
  icon_old: { setDefaultIcon: null },
  img_addNew: { visible: false },
  img_ownOn: { visible: false },
  lbl_old: '0/1',
  com_material: { icon: { setHeroCardId: 1460105 }, lbl_num: '2/2', lbl_name: '焚语' },
  icon_cost: { setItemJSON: { attr: 2, id: 11005, num: 0 } },
  lbl_costName: '虚空之尘',
  lbl_cost: '1200/100',
  list: heroChoices([1160110, 2460110, 3360110, 4560110, 5160110, 1260210, 1460110]),
};
