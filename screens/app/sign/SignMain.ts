import { activityPage, caption, image, list, PAGE_PICTURE, panel, row, type Sample, sprite } from '../../kit';

export default activityPage('app/view/sign/SignMainView', [
  image({ src: 'res/assets/aimages/activity/activityBg/sign_header.jpg', ...PAGE_PICTURE, height: 280 }),
  sprite('help', 'btn_help', { x: 306, y: 30, pressed: true }),
  caption({ text: '每天登录领取一份礼物，\n错过的日子不会作废。', fontSize: 24, x: 100, y: 108 }),
  row({ x: 100, y: 196 }, [
    caption({ text: '已签到', fontSize: 24 }),
    caption('lbl_signed', { fontSize: 30, color: '#8dff5a' }),
  ]),
  panel('paper', { left: 8, right: 8, top: 260, bottom: 4 }, [
    list('list_day', {
      cell: 'app/view/sign/SignItemView',
      columns: 5,
      gapX: 4,
      gapY: 4,
      width: 681,
      centerX: 0,
      top: 24,
      bottom: 24,
    }),
  ]),
]);

export const sample: Sample = {
  lbl_signed: '7/30',
  list_day: Array.from({ length: 30 }, (_, i) => ({
    lbl_day: String(i + 1),
    icon: { setItemJSON: { attr: 7, id: 0, num: 60 } },
    box_claimed: { visible: i < 6 },
    box_again: { visible: i === 6 },
    box_time: { visible: i === 7 },
    lbl_time: '13:59:58',
  })),
};
