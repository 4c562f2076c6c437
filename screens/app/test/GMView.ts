import {
  button,
  comButton,
  frame,
  group,
  image,
  input,
  item,
  label,
  type Part,
  part,
  type Sample,
  scroll,
} from '../../kit';

const ROW = 72;
const GAP = 8;

const word = (text: string, x: number, width?: number): Part =>
  label({ text, fontSize: 20, color: 'text', x, centerY: 0, ...(width && { width, wrap: true }) });
const key = (name: string, text = '发送'): Part => button(`btn_${name}`, { text, right: 0, centerY: 0 });

/** Says what one field is for, and has a button. */
const field = (text: string, name: string, caption?: string): Part[] => [
  word(text, 0, 176),
  input(`txt_${name}`, { x: 184, width: 300, centerY: 0 }),
  key(name, caption),
];

/** The kind drops down from the line before. */
const goods = (name: string): Part[] => [
  word('id', 0),
  input(`txt_id${name}`, { x: 28, width: 180, centerY: 0 }),
  word('数量', 220),
  input(`txt_num${name}`, { x: 270, width: 214, centerY: 0, prompt: '99999999', digitsOnly: true }),
  key(`add${name}`),
];

const gifts = (...names: string[]): Part[] =>
  names.map((name, i) => button(`btn_${name}`, { text: `1亿${name}`, x: i * 224, width: 212, centerY: 0 }));

const LINES: Part[][] = [
  [
    word('跨服竞技场', 0),
    image('img_state', { right: 176, centerY: 0 }),
    comButton('btn_jjc', { text: '发送', state: 'yellow_small', right: 0, centerY: 0 }),
  ],
  [],
  goods('1'),
  [],
  goods('2'),
  gifts('绿魂', '紫魂', '兽血结晶'),
  gifts('龙血结晶', '水晶粉末', '铭魂'),
  field('等级', 'level'),
  field('播放战报', 'battle'),
  [word('场景', 0), input('txt_scene', { x: 184, width: 300, centerY: 0, digitsOnly: true })],
  field('话题竞猜(1:预告,2:开始)', 'lucky'),
  field('在线答题(0:预告,1:开始)', 'answer'),
  field('帧率面板(0:关,1:开)', 'stat', '设置'),
  field('指引开启(0:关,1:开)', 'guide'),
  field('图鉴展示头像(0:关,1:开)', 'tujian'),
  field('查看英雄属性', 'heroAttr'),
  field('竞技场报名人数', 'signUp'),
  field('获得N小时挂机收益', 'hangUp'),
  field('跳转VIP任务(组)', 'vipTask'),
  [
    word('前端功能开启 (0:关,1:开)', 0, 176),
    input('txt_func', { x: 184, width: 180, centerY: 0, prompt: '功能id' }),
    input('txt_switch', { x: 376, width: 108, centerY: 0, prompt: '1' }),
    key('funOpen'),
  ],
];

const combo = (name: string, line: number, x = 0): Part =>
  part('app/components/extend/ComCombo', name, { x, y: line * ROW + GAP });

export default item('app/view/test/GMView', { width: 720, height: 1180, ground: 'paper' }, [
  frame('paper', { mouseEnabled: true }),
  scroll('panel', { left: 30, right: 30, top: 30, bottom: 110 }, [
    group({ width: 660, height: LINES.length * ROW }, [
      ...LINES.map((parts, i) => group({ y: i * ROW, width: 660, height: ROW - GAP }, parts)),
      // The drop-down covers the lines below.
      combo('com_kind2', 3),
      combo('com_kind1', 1),
      combo('com_jjc', 0, 184),
    ]),
  ]),
  button('btn_close', { text: '关闭', centerX: 0, bottom: 30 }),
]);

const kinds = (...arr: string[]) => ({ setData: { arr, index: 0 } });
export const sample: Sample = {
  com_jjc: kinds('0-重置数据 *'),
  com_kind1: kinds('道具', '装备'),
  com_kind2: kinds('英雄', '法宝'),
};
