import { caption, group, image, item, part, type Sample } from '../../kit';

export default item('app/view/fund/FundItem', { width: 120, height: 150, ground: 'night' }, [
  image('img_bg', { src: 'pack/fund/fund_day1.png', width: 120, height: 150, mouseEnabled: true }),
  group('box_light', { width: 120, height: 120 }),
  part('app/components/extend/ItemIcon', 'icon', { x: 10, y: 10, scaleX: 0.83, scaleY: 0.83 }),
  caption('lbl_day', { fontSize: 22, strokeColor: '#5d3600', centerX: 0, y: 114 }),
]);

export const sample: Sample = { icon: { setItemJSON: { attr: 7, id: 0, num: 300 } }, lbl_day: '第30天' };
