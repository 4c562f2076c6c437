import { column, comButton, frame, panel, part, row, type Sample, view } from '../kit';

// The common controls whose look code changes: npm run gallery -- Buttons

const STATES = ['yellow', 'blue', 'red', 'gray'] as const;
const KINDS = ['IconButton', 'IconBigButton', 'ImageButton', 'ImageBigButton'] as const;
const KIT = 'app/components/';

export default view('View', [
  frame('night'),
  column({ centerX: 0, top: 30, gap: 16, align: 'center' }, [
    row(STATES.map(state => comButton(`small_${state}`, { text: '领取', state: `${state}_small` }))),
    row(STATES.map(state => comButton('', { text: '一键领取', state, kind: 'ComBigButton', width: 164 }))),
    ...KINDS.map(kind =>
      row([
        comButton(`${kind}0`, { text: '召唤一次', kind }),
        comButton(`${kind}1`, { text: '刷新', kind, state: 'blue' }),
      ]),
    ),
    row({ gap: 24 }, [part(`${KIT}extend/DiscountBtn`, 'price'), part(`${KIT}extend/DiscountBtn`, 'coupon')]),
  ]),
  panel('paper', { left: 24, right: 24, top: 630, bottom: 30 }, [
    column({ x: 30, y: 30, gap: 20 }, [
      part(`${KIT}base/NumSelector`, 'num'),
      part(`${KIT}base/ACheckBox`, 'check'),
      part(`${KIT}base/Progress`, 'bar'),
      part(`${KIT}base/Progress`, 'full'),
      part(`${KIT}extend/ComCombo`, 'combo'),
    ]),
    part(`${KIT}extend/NumInput`, 'keys', { right: -10, y: 200 }),
  ]),
]);

const gems = { attr: 7, id: 0, num: 100 };
const coins = { attr: 6, id: 0, num: 123456 };

export const sample: Sample = {
  small_yellow: { img_redpoint: { visible: true } },
  IconButton0: { setItemJSON: gems },
  IconButton1: { _normal: true, setItemJSON: coins },
  IconBigButton0: { _normal: true, setItemJSON: gems },
  IconBigButton1: { setItemJSON: coins },
  num: { ignoreMax: true, value: 123456 },
  check: { text: '今日不再提示', check: true },
  bar: { max: 100, value: 62, setText: '' },
  full: { max: 100, value: 120, setText: '已满', color: 'gold' },
  combo: { setData: { arr: ['最高战力', '最近登录', '等级'], index: 1 } },
  coupon: {
    lab_normalCost: '￥648',
    lab_couponCost: '￥618',
    box_normal: { visible: false },
    box_coupon: { visible: true },
  },
  price: { lab_cost: '￥30' },
};
