import {
  activityPage,
  caption,
  comButton,
  digits,
  frame,
  goldCaption,
  group,
  heading,
  image,
  label,
  list,
  PAGE_PICTURE,
  panel,
  part,
  rewardRow,
  rich,
  type Sample,
  scroll,
} from '../../kit';

const header = group({ width: 750, height: 280 }, [
  image({ src: 'res/assets/aimages/activity/activityBg/vip_header.jpg', ...PAGE_PICTURE, height: 280 }),
  digits('fnt_level', { font: 'vip1', x: 310, y: 34 }),
  caption({ text: 1810001, fontSize: 22, x: 100, y: 100 }),
  part('app/components/base/Progress', 'bar_exp', { width: 340, x: 30, y: 144 }),
  comButton('btn_charge', { text: '充值', state: 'yellow_small', x: 30, y: 192 }),
  comButton('btn_shop', { state: 'blue_small', x: 208, y: 192 }),
]);

const details = panel('paper', { left: 152, right: 10, top: 286, bottom: 166 }, [
  image({ src: 'pack/vip/crest.png', width: 260, height: 260, alpha: 0.1, centerX: 0, centerY: -30 }),
  frame('plate', { width: 250, height: 68, x: 22, y: 18 }, [
    digits('fnt_selected', { font: 'vip', align: 'right', x: 40, width: 78, centerY: -2 }),
    goldCaption({ text: '特权', fontSize: 26, x: 126, centerY: -3 }),
  ]),
  scroll('panel_privileges', { left: 32, right: 176, top: 98, bottom: 184 }, [
    rich('lbl_privileges', { fontSize: 22, leading: 8, width: 376 }),
  ]),
  group('box_unlock', { width: 140, height: 170, right: 28, top: 98 }, [
    part('app/components/extend/ItemIcon', 'icon_unlock', { centerX: 0 }),
    label({ text: 1810008, fontSize: 22, color: 'violet', centerX: 0, y: 128 }),
  ]),
  frame('insetPaper', { left: 22, right: 22, bottom: 22, height: 152 }, [
    heading({ text: 1810009, fontSize: 24, color: 'gold', x: 18, y: 10 }),
    rewardRow('rewards', { x: 16, y: 50, width: 368, height: 86 }),
    comButton('btn_claim', { text: '领取', state: 'yellow_small', width: 136, right: 14, y: 64 }),
    image('img_claimed', { src: 'pack/a__com_main/com_has_get.png', right: 14, centerY: 14, visible: false }),
  ]),
]);

const monthCard = panel('night', 'box_card', { left: 10, right: 10, bottom: 6, height: 154 }, [
  label({ text: 1810002, fontSize: 22, color: 'gold', x: 30, y: 16 }),
  rewardRow('cardBonus', { x: 30, y: 52, width: 320, height: 84 }),
  comButton('btn_card', { state: 'blue_small', width: 200, right: 30, y: 62 }),
  comButton('btn_cardDetails', { text: '查看详情', state: 'blue_small', width: 200, right: 30, y: 62, visible: false }),
]);

export default activityPage('app/view/vip/VipView', [
  header,
  list('list_level', {
    cell: 'app/view/vip/VipLevelItem',
    selectEnable: true,
    gapY: 6,
    x: 12,
    width: 134,
    top: 292,
    bottom: 170,
  }),
  details,
  monthCard,
]);

export const sample: Sample = {
  fnt_level: 'v15',
  fnt_selected: 'v15',
  btn_shop: { text: 'VIP商店' },
  btn_card: { text: '激活白银月卡' },
  lbl_privileges: '日常副本每天可购买3次<br>挂机收益增加25%',
  list_level: [1, 2, 3].map(level => ({ lbl_level: `VIP${level}`, lbl_des: '挂机收益' })),
  rewards: { show: [{ attr: 7, id: 0, num: 500 }] },
};
