import { image, item, label, type Sample, sprite } from '../../../kit';

export default item('app/view/activity/dayCharge/DayChargeItem', { width: 100, height: 77, mouseEnabled: true }, [
  image('img_tab', { src: 'pack/activity/dayCharge/dayCharge_tab1.png', width: 100, height: 77, y: 13 }, [
    label('lbl_day', { centerX: 0, y: 18, maxWidth: 84 }),
    sprite('tick', 'img_met', { centerX: 0, y: 14, visible: false }),
  ]),
]);

export const sample: Sample = { lbl_day: '第三天' };
