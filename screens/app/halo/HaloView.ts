import { column, frame, heading, image, list, type Part, row, sprite, view } from '../../kit';
import { arrowRight } from '../../kit/heroGrowth';

const LIST = { width: 654, centerX: 0, top: 190, bottom: 300 };
const camp = (team: number): Part[] => [
  ...(team > 1 ? [arrowRight(`img_arrow${team}`)] : []),
  image({ src: `pack/heroType/heroType_${team}.png`, width: 56, height: 56 }),
];

export default view('app/view/halo/HaloView', [
  frame('night', { mouseEnabled: true }),
  list('tab_list', {
    cell: 'app/view/halo/HaloTabItem',
    direction: 'horizontal',
    rows: 1,
    selectEnable: true,
    gapX: 8,
    width: 276,
    height: 74,
    x: 48,
    y: 96,
  }),
  list('campList', LIST),
  list('careerList', { ...LIST, cell: 'app/view/halo/HaloCareerItem', gapY: 8 }),
  column('box_active', { align: 'center', centerX: 0, bottom: 200 }, [
    image({ src: 'pack/hero/hero_divider.png', width: 560, height: 24 }),
    heading({ text: '已激活光环', color: 'gold' }),
  ]),
  column('box_des', { align: 'center', gap: 20, centerX: 0, centerY: 0, visible: false }, [
    heading({ text: '阵营克制额外增加30%伤害' }),
    row([1, 2, 3, 4, 5, 6].flatMap(camp)),
    heading({ text: 'x1.3', color: 'gold' }),
  ]),
  sprite('back', 'img_close', { right: 18, bottom: 14, pressed: true }),
]);
