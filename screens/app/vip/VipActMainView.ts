import { caption, countdown, image, popup, rewardRow, rich, type Sample, sprite } from '../../kit';

export default popup('app/view/vip/VipActMainView', { title: 'VIP礼', width: 680, height: 690 }, [
  image({
    src: 'res/assets/aimages/activity/activityBg/vipAct_banner.jpg',
    width: 620,
    height: 280,
    centerX: 0,
    y: 48,
  }),
  caption({ text: '还需在线', x: 62, y: 170 }),
  countdown('lbl_time', { fontSize: 44, color: '#8df05a', stroke: 4, strokeColor: '#0b0d20', x: 60, y: 204 }),
  rich('lbl_tips', { text: 90921004, fontSize: 22, align: 'center', width: 580, centerX: 0, y: 346 }),
  rewardRow('rewards', { align: 'center', left: 40, right: 40, y: 418, height: 121 }),
  image('btn_claim', {
    src: 'pack/vip/vip_expGet2.png',
    width: 240,
    height: 80,
    centerX: 0,
    bottom: 40,
    pressed: true,
  }),
  sprite('close', 'btn_close', { right: -10, top: -14, pressed: true }),
]);

export const sample: Sample = { lbl_time: '00:29:59', rewards: { show: [{ attr: 12, id: 0, num: 60 }] } };
