import {
  activityHeader,
  activityPage,
  column,
  comButton,
  group,
  image,
  list,
  overallGround,
  panel,
  progressBar,
  rewardRow,
  rich,
} from '../../../kit';

export default activityPage('app/view/activity/dayCharge/DayChargeView', [
  activityHeader(),
  group('box_main', { left: 10, right: 10, top: 260, bottom: 0 }, [
    list('list_days', {
      cell: 'app/view/activity/dayCharge/DayChargeItem',
      direction: 'horizontal',
      left: 15,
      right: 0,
      y: 4,
      height: 77,
    }),
    panel('paper', { left: 0, right: 0, top: 74, bottom: 216 }, [
      column({ centerX: 0, centerY: 0, gap: 22, align: 'center' }, [
        rich('lbl_day', { fontSize: 32, align: 'center', width: 600, height: 42 }),
        progressBar('pro_day', { width: 440, height: 30 }),
        rewardRow('rewards_day', { width: 640, height: 121, align: 'center' }),
        group({ width: 300, height: 84 }, [
          comButton('btn_charge', { text: 6013005, kind: 'ComBigButton', state: 'yellow', centerX: 0, visible: false }),
          image('img_claimed', { src: 'pack/a__com_main/com_has_get.png', centerX: 0, centerY: 0, visible: false }),
        ]),
      ]),
    ]),
    group({ left: 0, right: 0, bottom: 30, height: 176 }, [
      overallGround('img_ground'),
      rich('lbl_overall', { fontSize: 28, color: '#ffffff', x: 28, y: 40, width: 330 }),
      progressBar('pro_overall', { x: 28, y: 100, width: 290 }),
      rewardRow('rewards_overall', { width: 340, right: 30, centerY: -2, align: 'right' }),
    ]),
  ]),
]);
