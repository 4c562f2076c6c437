import { caption, item, itemRed, part, type Sample } from '../../kit';

export default item('app/view/heroCompose/HeroMaterialComp', { width: 121, height: 152, mouseEnabled: true }, [
  part('app/components/extend/HeroIcon', 'icon', { anchorX: 0.5, anchorY: 1, x: 60, y: 121, mouseEnabled: false }),
  caption('lbl_num', { fontSize: 24, right: 10, top: 7 }),
  caption('lbl_name', { fontSize: 21, centerX: 0, y: 124, maxWidth: 116 }),
  itemRed({ top: -14 }),
]);

export const sample: Sample = { icon: { setHeroCardId: 1160105 }, lbl_num: '1/2', lbl_name: '烬羽' };
