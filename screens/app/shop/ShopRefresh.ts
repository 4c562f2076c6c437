import { column, comButton, item, note, type Sample } from '../../kit';

export default item('app/view/shop/ShopRefresh', { width: 320, height: 100, ground: 'night' }, [
  column({ centerX: 0, centerY: 0, gap: 8, align: 'center' }, [
    comButton('btn_refresh_pay', { kind: 'IconButton', text: 1040006, state: 'blue_small', width: 250 }),
    note('lbl_refresh_time', { fontSize: 21 }),
  ]),
]);

export const sample: Sample = { lbl_refresh_time: '01:30:45 后获得免费刷新' };
