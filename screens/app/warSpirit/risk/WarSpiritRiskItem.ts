import { caption, image, item, row, type Sample } from '../../../kit';

export default item('app/view/warSpirit/risk/WarSpiritRiskItem', { width: 130, height: 160, mouseEnabled: true }, [
  image('img_stage', { src: 'pack/warSpirit/ws_risk_item1.png', centerX: 0, bottom: 30 }),
  caption('lbl_name', { centerX: 0, y: 100 }),
  row(
    'box_stars',
    { gap: 0, centerX: 0, y: 130 },
    [1, 2, 3].map(() => image({ src: 'pack/a__com_main/com_star9.png', width: 30, height: 30 })),
  ),
  image('img_arrow', { src: 'pack/warSpirit/arrow.png', x: -30, y: -14 }),
]);

export const sample: Sample = { lbl_name: '10-10' };
