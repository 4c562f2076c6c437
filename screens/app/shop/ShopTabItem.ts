import { caption, group, image, item, itemRed, type Sample } from '../../kit';

export default item('app/view/shop/ShopTabItem', { width: 150, height: 150, mouseEnabled: true }, [
  image({ src: 'pack/shop/divider.png', width: 4, height: 122, right: 0, y: 20 }),
  image('img_selected', { src: 'pack/shop/tab_on.png', width: 150, height: 150, visible: false }),
  group('box_light', { x: 75, y: 62 }),
  image('img_icon', { width: 100, height: 100, anchorX: 0.5, anchorY: 0.5, scaleX: 0.85, scaleY: 0.85, x: 75, y: 72 }),
  caption('lbl_name', { fontSize: 24, color: '#d9def0', centerX: 0, y: 113, maxWidth: 130 }),
  itemRed({ right: 14, top: 16 }),
]);

export const sample: Sample = { img_icon: { src: 'pack/shop/tab_market.png' }, lbl_name: '虚空远征兑换商店' };
