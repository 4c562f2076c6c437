import { caption, group, image, part, rich, type Sample, tipsCard } from '../../kit';

const LINE = { src: 'pack/a__com_main/com_line.png', left: 0, right: 0, top: 0, height: 2 };

/** What gives it a price. */
const price = group('box_price', { width: 396, height: 48, visible: false }, [
  image(LINE),
  caption({ text: '花费:', fontSize: 23, color: '#cbd5f2', x: 0, y: 12 }),
  image('img_price', { width: 40, height: 40, x: 72, y: 7 }),
  caption('lbl_price', { fontSize: 23, x: 118, y: 12 }),
]);

export default tipsCard('app/view/tips/ItemTips', {
  body: [
    rich('lbl_des', { fontSize: 24, color: '#fffdf5', width: 396, leading: 7 }),
    caption('lbl_kind', { fontSize: 22, color: 'gold', visible: false }),
    part('app/components/extend/ItemTimeLimit', 'm_pTime', { visible: false }),
    group('box_giver', { width: 396, height: 36, visible: false }, [
      image(LINE),
      rich('lbl_giver', { fontSize: 23, color: '#cbd5f2', width: 396, y: 8 }),
    ]),
    price,
  ],
  panels: [part('app/view/tips/GiftPreviewTips', 'm_pGiftComp', { visible: false })],
});

export const sample: Sample = {
  itemIcon: { setItemJSON: { attr: 2, id: 11018, num: 0 } },
  lbl_name: { text: '石楠秘宝箱', color: '#EC8811' },
  lbl_num: '拥有：3',
  m_pPath: { visible: true },
  m_pGift: { visible: true },
  lbl_des: '从石楠丛里挖出的旧箱子，打开后随机获得一种珍宝，有机会得到五星英雄碎片。',
  m_pTime: { visible: true, lbl_time: '有效期剩余2天 03:12:45' },
  box_giver: { visible: true },
  lbl_giver: '浅汐送给你一份礼物',
  btn_1: { text: '赠送', visible: true },
  btn_2: { text: '使用', visible: true },
  m_pPathComp: { visible: true, list_path: ['沼地远征', '公会商店', '许愿泉'].map(lbl_name => ({ lbl_name })) },
};
