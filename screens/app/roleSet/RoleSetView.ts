import {
  caption,
  digits,
  frame,
  group,
  heading,
  image,
  item,
  note,
  part,
  redPoint,
  rich,
  row,
  type Sample,
} from '../../kit';

const head = group({ x: 44, y: 62, width: 132, height: 132 }, [
  part('app/components/extend/HeadComp', 'com_head', { width: 132, height: 132 }),
  group({ left: 8, right: 8, bottom: 8, height: 30, mouseEnabled: false }, [
    image({ src: 'pack/a__com_main/black.png', left: 0, right: 0, top: 0, bottom: 0, alpha: 0.62 }),
    caption({ text: 1880042, fontSize: 19, centerX: 0, centerY: 0 }),
  ]),
  redPoint('headRed'),
]);

const name = row({ x: 206, y: 54, gap: 14 }, [
  heading('lbl_name', { fontSize: 32 }),
  image('btn_rename', { src: 'res/assets/icon/itemIcon/quill.png', width: 52, height: 52, pressed: true }),
]);

const vip = group({ right: 44, y: 56, width: 124, height: 46 }, [
  image('img_vip', { left: 0, right: 0, top: 0, bottom: 0 }),
  caption('lbl_vip', { fontSize: 25, x: 76, centerY: 0, strokeColor: '#3a1a08' }),
]);

const field = (name: string, y: number) =>
  frame('insetPaper', { x: 44, y, width: 326, height: 52 }, [
    rich(name, { fontSize: 22, wrap: false, color: 'note', left: 18, centerY: 0 }),
  ]);

const power = frame('inset', { x: 382, width: 264, y: 222, height: 180 }, [
  image({ src: 'res/assets/icon/itemIcon/swords.png', width: 84, height: 84, centerX: 0, y: 14 }),
  digits('lbl_power', { font: 'power', centerX: 0, y: 106 }),
]);

export default item('app/view/roleSet/RoleSetView', { width: 690, height: 700, ground: 'paper' }, [
  frame('paper', { mouseEnabled: true }),
  head,
  name,
  vip,
  rich('lbl_level', { fontSize: 24, wrap: false, color: 'note', x: 208, y: 114 }),
  part('app/components/base/Progress', 'pro_exp', { x: 206, y: 156, width: 440, height: 30 }),
  field('lbl_guild', 222),
  field('lbl_id', 286),
  field('lbl_server', 350),
  power,
  part('app/components/pop/TitleSplit', 'com_defence', { centerX: 0, y: 436 }),
  row('box_heroes', { centerX: 0, y: 508, gap: 10 }),
  note('lbl_noHeroes', { text: '还没有布置防守阵容', fontSize: 22, centerX: 0, y: 546 }),
]);

export const sample: Sample = {
  com_head: { setHead: 10002, setHeadFrameId: 4 },
  lbl_name: '沼地的旅人',
  lbl_vip: '12',
  img_vip: { src: 'pack/vipIcon/icon_vip_4.png' },
  lbl_level: '等级：<color=91523c>128</color>',
  pro_exp: { max: 81_920, value: 42_300, setText: '' },
  lbl_guild: '公会：<color=91523c>羽毛与灯笼的家</color>',
  lbl_id: '编号：<color=91523c>100234</color>',
  lbl_server: '服务器：<color=91523c>12</color>',
  lbl_power: '128.4万',
  com_defence: { setTextCon: '竞技场防守阵容' },
};
