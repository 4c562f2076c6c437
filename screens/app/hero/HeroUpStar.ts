import { comButton, frame, image, item, label, type Part, part, rich, row, type Sample } from '../../kit';
import { arrowRight } from '../../kit/heroGrowth';

const stars = (name: string, centerX: number): Part =>
  part('app/components/extend/HeroStarComp', name, { scaleX: 1.2, scaleY: 1.2, centerX, centerY: 0 });

export default item('app/view/hero/upStar/HeroUpStarView', { width: 738, height: 388, ground: 'paper' }, [
  frame('inset', { width: 480, height: 56, centerX: 0, y: -56 }, [
    stars('com_starOld', -125),
    arrowRight('img_arrow', { centerX: 0, centerY: 0 }),
    stars('com_starNew', 125),
  ]),
  rich('lbl_des', { fontSize: 22, align: 'center', width: 660, centerX: 0, y: 8 }),
  row({ gap: 60, height: 90, centerX: 0, y: 42 }, [
    row('box_skill', { gap: 12 }, [
      part('app/components/extend/HeroSkillIconView', 'com_skillOld'),
      arrowRight('img_better', { width: 33, height: 30 }),
      part('app/components/extend/HeroSkillIconView', 'com_skillNew'),
    ]),
    row('box_ming', [
      image('img_ming', { width: 72, height: 72 }),
      label('lbl_ming', { fontSize: 22, color: 'violet' }),
    ]),
  ]),
  ...[1, 2, 3].map(i =>
    part('app/view/heroCompose/HeroMaterialComp', `com_heroMaterial_${i}`, { centerX: 150 * (i - 2), y: 142 }),
  ),
  comButton('btn_upStar', { text: 2021011, kind: 'IconButton', state: 'yellow_small', width: 270, centerX: 0, y: 302 }),
  comButton('btn_more', { text: '更多英雄', state: 'blue_small', right: 36, y: 302 }),
]);

export const sample: Sample = {
  com_starOld: { setData: 5 },
  com_starNew: { setData: 6 },
  lbl_des: '等级上限与全部基础属性提升，开启一个天赋位',
  img_ming: { src: 'pack/heroGrowth/ming_1.png' },
  lbl_ming: '解锁铭文1被动效果',
};
