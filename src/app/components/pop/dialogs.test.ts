import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ComCtrl } from '#app/controllers/ComCtrl';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { ViewInfo } from '#core/view/ViewInfo';
import { ViewMgr } from '#core/view/ViewMgr';
import { clock } from '#engine';
import { ButtonState } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { PopEnum } from '#enums/view';
import { stage, tap, tapAt } from '../../../../tests/stage';
import type { GameRulesView } from './GameRulesView';
import type { DialogData, InfoDialog } from './InfoDialog';
import type { SelectNumData, SelectNumDialog } from './SelectNumDialog';
import { TitleSplit } from './TitleSplit';

ComCtrl.register();
const calls: unknown[] = [];
const record =
  (word: string) =>
  (...args: unknown[]) =>
    void calls.push(word, ...args.filter(each => typeof each !== 'object'));

const top = <T = InfoDialog>() => ViewMgr.view as unknown as T;
const step = () => clock.tick(50);
/** Opens a dialog, and gives the player time to read it. */
const ask = (data: DialogData) => {
  R.notifyView(EEvent.Tips, data);
  clock.tick(500);
  return top();
};
/** Once the window has been seen. */
const tapBeside = () => {
  clock.tick(300);
  tapAt(375, 20);
};
const names = () => ViewMgr.openViews.map(view => (view as InfoDialog).lblContent?.text);

beforeEach(() => {
  calls.length = 0;
});
afterEach(() => {
  ViewMgr.close(true);
  ViewMgr.clear();
});

test('each button runs its handler and closes the dialog; a tap outside only closes it', () => {
  const data: DialogData = { state: 'twoBtn', confirmHandler: record('yes'), cancelHandler: record('no') };
  tap(ask(data).btnConfirm);
  tap(ask(data).btnCancel);
  ask(data);
  tapBeside();
  expect([calls, ViewMgr.view]).toEqual([['yes', 'no'], null]);
});

test('a dialog shows only the elements that are set', () => {
  const full = ask({
    content: 'a\nb',
    content2: 'c',
    state: 'twoBtn',
    check: false,
    checkBoxText: '不再提示',
    title: '重置',
    cost: { attr: RoleAttrEnum.Gold, id: 0, num: 30 },
    cancelState: ButtonState.BlueSmall,
    checkBoxHandler: record('check'),
  });
  expect(full.com_title.lbl_title.text).toBe('重置');
  expect([full.btnConfirm.centerX, full.btnCancel.centerX, full.item_costNum.text]).toEqual([120, -120, 'x30']);
  expect([full.btnCancel.currentState, full.btnConfirm.lbl_num.visible]).toEqual([ButtonState.BlueSmall, false]);
  tap(full.checkBox);
  tap(full.checkBox);
  expect(calls).toEqual(['check', false, 'check', true, 'check', false]);
  const tall = full.height;

  const plain = ask({ content: 'a' });
  expect([plain.btnConfirm.centerX, plain.btnCancel.visible, plain.checkBox.visible]).toEqual([0, false, false]);
  expect([plain.box_cost.visible, plain.lblContent2.visible, plain.com_title.lbl_title.text]).toEqual([
    false,
    false,
    '提示',
  ]);
  expect(plain.height).toBeLessThan(tall);
});

test("a dialog opened by another dialog's handler stays open", () => {
  tap(ask({ content: 'first', confirmHandler: () => R.notifyView(EEvent.Tips, { content: 'second' }) }).btnConfirm);
  step();
  expect(names()).toEqual(['second']);
});

test('a dialog with `insists` is always shown, stays on top, and closes only by its button', () => {
  R.notifyView(EEvent.Tips, { content: 'other' });
  R.notifyView(EEvent.Tips, { content: 'dropped' });
  R.notifyView(EEvent.Tips, { content: 'offline', insists: true, confirmHandler: record('leave') });
  step();
  expect(names()).toEqual(['other', 'offline']);

  tapBeside();
  ViewMgr.history();
  expect(names()).toEqual(['other', 'offline']);
  ViewMgr.popView(new ViewInfo(PathMgr.getComSkin('InfoDialog'), { content: 'jump' }, PopEnum.Full));
  step();
  expect(names()).toEqual(['other', 'jump', 'offline']);
  expect(stage.childNamed('popUp')!.children.at(-1)).toBe(ViewMgr.view);
  ViewMgr.close();
  expect([names(), ViewMgr.view?.visible]).toEqual([['offline'], true]);

  tap(top().btnConfirm);
  expect([calls, ViewMgr.view]).toEqual([['leave'], null]);
});

test('a dialog opens even while input is locked', () => {
  R.app.popLayer.mouseEnabled = false;
  tap(ask({ confirmHandler: record('yes') }).btnConfirm);
  expect(calls).toEqual(['yes']);
});

test('the cost follows the number that is chosen', () => {
  const data: SelectNumData = {
    showItem: { attr: RoleAttrEnum.Diamond, id: 0, num: 1 },
    costItem: { attr: RoleAttrEnum.Gold, id: 0, num: 50 },
    selectLimit: 5,
    numInput: true,
    handler: record('buy'),
  };
  const open = (more: SelectNumData) => {
    R.notifyView(EEvent.SelectNumDialog, { ...data, ...more });
    step();
    return top<SelectNumDialog>();
  };
  const view = open({});
  const cost = () => view.myObj.lbl.text;
  expect(cost()).toBe('50');
  for (let i = 0; i < 3; i++) tap(view.m_Selector.m_BtnAdd);
  expect(cost()).toBe('200');
  tap(view.m_BtnBuy);
  expect([calls, ViewMgr.view]).toEqual([['buy', 4], null]);

  const free = open({ selectLimit: 0 });
  tap(free.m_Selector.m_input);
  for (const key of [free.m_inputNum.num_9, free.m_inputNum.num_0, free.m_inputNum.num_sure]) tap(key);
  expect([free.m_Selector.value, free.m_inputNum.visible]).toEqual([90, false]);
  expect(open({ costItem: { attr: 0, id: 0, num: 0 } }).myObj.visible).toBe(false);
});

test('a rules window ignores taps outside until it has opened', () => {
  const open = (data: unknown) => {
    ViewMgr.popView(new ViewInfo(PathMgr.getComSkin('GameRulesView'), data, PopEnum.Tips));
    step();
    return top<GameRulesView>();
  };
  const view = open({ title: 1850002, content: 1850003 });
  expect(view.m_tipcom.m_LabelTitle.text).toBe('签到规则');
  tapBeside();
  expect(ViewMgr.view).toBe(view);
  ViewMgr.history();
  expect(ViewMgr.IsClickMaskClose).toBe(true);
  open({ title: 1850002, content: 1850003 });
  clock.tick(600);
  tapBeside();
  expect(ViewMgr.view).toBeNull();
  expect(open(-1).m_tipcom.m_LabelTitle.text).toBe('');
  expect(open({ title: 0, content: 1850003 }).m_tipcom.m_LabelTitle.text).toBe('');
  expect(open({ title: 1850002, content: 0 }).lbl_rules.text).toBe('');
});

test('the lines beside a section title leave room for its text', () => {
  const title = stage.addChild(new TitleSplit());
  title.setText('');
  expect(title.img_lineR.centerX).toBe(100);
  title.setTextCon('四字标题', 30);
  expect([title.img_lineL.centerX, title.img_lineR.centerX]).toEqual([-160, 160]);
});

vi.spyOn(console, 'error').mockImplementation(() => {});
