import { comButton, frame, group, image, item, rewardRow, rich, type Sample, scroll } from '../../kit';

export default item('app/view/mail/MailInfoView', { width: 642, height: 566, ground: 'paper' }, [
  scroll('panel_text', { x: 34, y: 24, width: 574, height: 280 }, [
    group('box_rules', { width: 574, height: 1 }),
    rich('lbl_content', { x: 2, y: 0, width: 570, lineHeight: 38 }),
  ]),
  frame('insetPaper', 'box_rewards', { x: 20, y: 318, width: 602, height: 138, visible: false }, [
    rewardRow('rewards', { left: 14, right: 14, y: 18, height: 104, align: 'center' }),
  ]),
  comButton('btn_claim', { text: '领取', state: 'yellow_small', width: 180, centerX: 0, y: 476, visible: false }),
  image('img_claimed', {
    src: 'pack/a__com_main/com_has_get.png',
    width: 160,
    height: 90,
    centerX: 0,
    y: 462,
    visible: false,
  }),
]);

export const sample: Sample = {
  lbl_content: '亲爱的旅人：<br>本周的竞技场已经落幕，奖励随信附上，请及时领取。',
  btn_claim: { visible: true },
};
