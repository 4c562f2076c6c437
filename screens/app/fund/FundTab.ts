import { group, image, item, label, part, type Sample } from '../../kit';

export default item('app/view/fund/FundTab', { width: 120, height: 120, ground: 'night' }, [
  group('box_main', { width: 112, height: 104, x: 60, y: 62, anchorX: 0.5, anchorY: 0.5, scaleX: 0.9, scaleY: 0.9 }, [
    image('img_bg', { src: 'pack/fund/fund_tab.png', width: 112, height: 104 }),
    label('lbl_name', { fontSize: 20, centerX: 0, y: 66, maxWidth: 98 }),
    part('app/components/redPoint/RedPoint', 'red', { right: -2, top: -2 }),
  ]),
]);

export const sample: Sample = { lbl_name: '328元基金' };
