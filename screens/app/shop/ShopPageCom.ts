import { image, item, row, type Sample } from '../../kit';

const arrow = (side: string) =>
  image(`btn_${side}`, { src: `pack/shop/arrow_${side}.png`, width: 60, height: 60, pressed: true });

export default item('app/view/shop/ShopPageCom', { width: 300, height: 60 }, [
  row({ gap: 4, centerX: 0, height: 60 }, [arrow('left'), row('box_points', { gap: 6, height: 30 }), arrow('right')]),
]);

export const sample: Sample = {
  box_points: [true, false].map(selected => ({
    type: 'app/view/shop/ShopPagePoint',
    img_selected: { visible: selected },
  })),
};
