import { beforeEach, expect, test, vi } from 'vitest';
import { MsgTips } from '#app/components/pop/MsgTips';
import { RoleData } from '#app/data/RoleData';
import { L } from '#core/config/L';
import { clock } from '#engine';
import { drawing } from '#engine/draw/index';
import { ButtonState } from '#enums/ComEnums';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { stage, tap, tapAt } from '../../../../tests/stage';
import { NumSelector } from '../base/NumSelector';
import { Progress } from '../base/Progress';
import { ComButton } from './ComButton';
import { ComCombo } from './ComCombo';
import { IconButton } from './IconButton';
import { NumInput } from './NumInput';

const tips = vi.spyOn(MsgTips, 'tipsError').mockImplementation(() => {});
beforeEach(() => {
  tips.mockClear();
  for (const child of [...stage.children]) if (!child.name) child.destroy();
});
const toasts = () => tips.mock.calls.map(([text]) => text);

test('a button keeps the text and state that are set before it is on the stage', () => {
  const button = new ComButton();
  Object.assign(button, { text: '领取', currentState: ButtonState.RedSmall, redPoint: true });
  stage.addChild(button);
  expect(button.lbl_text).toMatchObject({ text: '领取', strokeColor: '#4E0808' });
  expect([button.img_bg.src, button.img_redpoint.visible]).toEqual(['pack/a__common/com_btn3.png', false]);
  button.redPoint = true;
  button.currentState = 'green' as ButtonState;
  expect([button.img_bg.src, button.img_redpoint.visible]).toEqual(['pack/a__common/com_btn3.png', true]);
});

test('a button of any width shrinks and pops in around its middle', () => {
  const pivot = vi.spyOn(drawing().group(), 'pivot');
  const button = stage.addChild(new ComButton());
  button.width = 300;
  button.playInTw();
  clock.tick(50);
  const { width, zoom } = button.box_main;
  const drawnMiddle = (width / 2 - pivot.mock.lastCall![0]) * zoom;
  expect([width, drawnMiddle]).toEqual([300, expect.closeTo(150)]);
});

test.each([
  [100, 0, '#fffdf5'],
  [99, 0, '#ff523b'],
  [100, 1, '#ff523b'],
])('with %d gold, a cost of 100 plus %d is %s', (owned, extra, colour) => {
  RoleData.propDict[RoleAttrEnum.Gold] = owned;
  const button = stage.addChild(new IconButton());
  button.setItemJSON({ attr: RoleAttrEnum.Gold, id: 0, num: 100 }, extra);
  expect(button.lbl_num).toMatchObject({ text: '100', color: colour, visible: true });
  button.hideItem();
  expect([button.lbl_num.visible, button.lbl_text.centerX, button.item]).toEqual([false, 0, {}]);
});

test('a long cost pushes the caption on, also while the button pops in', () => {
  const button = stage.addChild(new IconButton());
  button.text = '召唤10次';
  const placeAt = (scale: number): number => {
    button.box_main.setScale(scale);
    button.setItemJSON({ attr: RoleAttrEnum.Gold, id: 0, num: 2200 });
    return button.lbl_text.centerX!;
  };
  const atRest = placeAt(1);
  expect(atRest).toBeGreaterThan(23);
  expect([placeAt(0.5), placeAt(1.1)]).toEqual([atRest, atRest]);
});

test('a number selector stays within its bounds and shows why', () => {
  const counts: unknown[] = [];
  const number = stage.addChild(new NumSelector());
  tap(number.m_BtnAdd);
  number.init(1, 5, 4, more => counts.push(more, number.value));
  for (let i = 0; i < 2; i++) tap(number.m_BtnAdd);
  expect([counts, toasts()]).toEqual([[true, 5, true, 5], [L.getLan(6011106)]]);
  number.ignoreMax(true);
  number.value = 1;
  tap(number.m_BtnSub);
  expect([number.value, toasts().at(-1)]).toEqual([1, L.getLan(6011105)]);
  number.value = 123456;
  expect([number.m_input.text, counts.slice(-2)]).toEqual(['12.34万', [undefined, 123456]]);
});

test('a typed number is applied when the input loses the focus', () => {
  const number = stage.addChild(new NumSelector());
  number.init(1, 500_000, 123_456, null, true);
  const type = (text?: string) => {
    number.m_input.emit('focus');
    if (text !== undefined) number.m_input.text = text;
    number.m_input.emit('blur');
    return number.value;
  };
  // Focusing the field keeps the value, although it is shown in short form.
  expect([type(), toasts()]).toEqual([123_456, []]);
  expect([type('20'), type('x'), type('')]).toEqual([20, 20, 1]);
  expect(toasts()).toEqual(['请输入有效数字', L.getLan(6011105)]);
});

test('the keypad reports the typed number, up to its maximum', () => {
  const counts: number[] = [];
  const keys = stage.addChild(new NumInput());
  keys.initInput(1, 50, number => counts.push(number));
  for (const key of [keys.num_0, keys.num_6, keys.num_0, keys.num_clear, keys.num_7]) tap(key);
  expect([counts, toasts()]).toEqual([[6, 50, 1, 7], ['最大数量为:50']]);
  keys.initInput(1, -1, number => counts.push(number));
  tap(keys.num_0);
  expect(counts.at(-1)).toBe(70);
  tap(keys.num_sure);
  expect(keys.visible).toBe(false);
});

test('a bar fills up to its maximum and no further', () => {
  const bar = stage.addChild(new Progress());
  const widthAt = (value: number) => {
    bar.value = value;
    return bar.proBar.width;
  };
  bar.max = 4;
  expect([widthAt(1), widthAt(4), widthAt(9), widthAt(0)]).toEqual([73.5, 294, 294, 0]);
  bar.width = 106;
  expect(widthAt(2)).toBe(50);
});

test('a drop-down list closes at a press outside', () => {
  const chosen: number[] = [];
  const combo = stage.addChild(new ComCombo());
  combo.setData({ arr: ['a', 'b', 'c'], index: 1, handle: index => chosen.push(index) }, stage);
  expect([combo.label.text, chosen, combo.isOpenList]).toEqual(['b', [1], false]);
  tap(combo.img_combo);
  expect(combo.isOpenList).toBe(true);
  tap(combo.list.getCell(2)!);
  expect([combo.label.text, chosen, combo.isOpenList]).toEqual(['c', [1, 2], false]);
  tap(combo.img_combo);
  tapAt(700, 1200);
  expect([combo.isOpenList, chosen]).toEqual([false, [1, 2]]);
});
