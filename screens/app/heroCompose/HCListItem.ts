import { group, image, item, itemRed, part, type Sample, sprite } from '../../kit';

export default item('app/view/heroCompose/HCListItem', { width: 121, height: 144, mouseEnabled: true }, [
  group('box_light', { x: 60, y: 60, scaleX: 0.6, scaleY: 0.6, mouseEnabled: false }),
  part('app/components/extend/HeroIcon', 'icon', { mouseEnabled: false }),
  group('box_selected', { width: 121, height: 121, visible: false }, [
    sprite('black', { x: 7, y: 7, width: 107, height: 107, alpha: 0.55 }),
    image({ src: 'pack/battleSet/bs_g.png', centerX: 0, centerY: 0 }),
  ]),
  part('app/components/base/Progress', 'progress', { width: 113, x: 4, y: 120 }),
  itemRed({ right: -2, top: -2 }),
]);

export const sample: Sample = { icon: { setHeroCardId: 1160106 }, progress: { max: 6, value: 4, setText: '' } };
