import { beforeEach, expect, test, vi } from 'vitest';
import { MsgTips } from '#app/components/pop/MsgTips';
import { RoleData } from '#app/data/RoleData';
import { TowerData } from '#app/data/TowerData';
import { GameConst } from '#client/GameConst';
import { AView } from '#core/base/AView';
import { followers } from '#core/config/followers';
import { _R } from '#core/observer/_R';
import { Observer } from '#core/observer/Observer';
import { R } from '#core/R';
import { ViewInfo } from '#core/view/ViewInfo';
import { ViewMgr } from '#core/view/ViewMgr';
import { Stage } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Condition } from '#formats/records/forms';
import { rows } from '../../../tests/rows';
import { FuncUtils } from './FuncUtils';

const FUNCTION = 5;
const toasts: string[] = [];
vi.spyOn(MsgTips, 'tipsError').mockImplementation(text => toasts.push(text));
vi.spyOn(MsgTips, 'tipsInfo').mockImplementation(() => {});

const open = (row: object, functionId = FUNCTION) =>
  rows('FunctionOpenCfg', { functionId, defaultBtn: 1, con: [], ...row });

beforeEach(() => {
  toasts.length = 0;
  followers.clear();
  RoleData.clear();
  RoleData.level = 30;
  TowerData.curLevel = 7;
  Object.assign(GameConst, { platform: 'here', IsTrial: false, _isPay: true });
  open({});
});

const HERO = { level: 10, star: 5, cardId: 1 };

test.each<[string, Condition[], typeof HERO | undefined, boolean]>([
  ['no condition', [], undefined, true],
  ['one of two', [{ lv: 31 }, { lv: 30 }], undefined, true],
  ['a record of which one part fails', [{ lv: 30, vip: 1 }], undefined, false],
  ['a star without a hero', [{ lv: 30, cardStar: 6 }], undefined, true],
  ['a star that the hero lacks', [{ cardStar: 6 }], HERO, false],
  ['only the level, where both are asked', [{ cardLv: 10, cardStar: 6 }], HERO, true],
  ['a guild', [{ guild: 1 }], undefined, false],
  ['a cleared floor', [{ tower: 7 }], undefined, true],
  ['the floor above', [{ tower: 8 }], undefined, false],
])('conditions: %s', (_, list, hero, met) => {
  expect(FuncUtils.checkCondiList(list, hero)).toBe(met);
});

test.each<[string, object, object[], boolean]>([
  ['by itself', {}, [], true],
  ['off by itself', { defaultBtn: 0 }, [], false],
  ['off on this platform', {}, [{ id: 1, plat: 'here', type: 1, btn: 0 }], false],
  ['on here, though off by itself', { defaultBtn: 0 }, [{ id: 1, plat: 'here', type: 1, btn: 1 }], true],
  [
    'by the first row',
    {},
    [
      { id: 2, plat: 'here', type: 1 },
      { id: 1, plat: 'here', type: 1, btn: 1 },
    ],
    true,
  ],
  [
    'off elsewhere',
    {},
    [
      { id: 1, plat: 'there', type: 1 },
      { id: 2, plat: 'here', type: 2 },
    ],
    true,
  ],
])('a function is switched on: %s', (_, row, switches, isOpen) => {
  open(row);
  rows('FunOpenBtnCfg', ...switches.map(one => ({ functionId: FUNCTION, ...one })));
  expect(FuncUtils.FuncOpen(FUNCTION)).toBe(isOpen);
});

test('a locked function may show its button, but not one for payments where none are possible', () => {
  open({ con: [{ lv: 31 }], showBtn: 1 });
  expect([FuncUtils.FuncOpen(FUNCTION, true), FuncUtils.FuncBtnShow(FUNCTION), toasts.length]).toEqual([
    false,
    true,
    1,
  ]);
  open({ isPurFun: 1, showBtn: 1 });
  GameConst._isPay = false;
  expect([FuncUtils.FuncOpen(FUNCTION, true), FuncUtils.FuncBtnShow(FUNCTION), toasts.length]).toEqual([
    false,
    false,
    1,
  ]);
  FuncUtils.FuncOpen(77);
  expect(toasts.at(-1)).toBe('77功能配置不存在!');
});

test("a jump opens its screen with the row's parameters, and switches pages only when all views are closed", () => {
  const notified: unknown[] = [];
  const onNotified = (note: { getBody(): unknown }) => void notified.push(note.getBody());
  for (const name of [EEvent.MeunSelect, '7'])
    R.router.registerObserver(name, new Observer(onNotified, { hashCode: -1 }));
  const close = vi.spyOn(ViewMgr, 'close');
  const parameter = { btnType: 3 };
  const functionId = FUNCTION;
  rows(
    'InterfaceIdCfg',
    { id: 1, interfaceId: 7, functionId, parameter: null },
    { id: 2, interfaceId: Number(EEvent.MeunSelect), functionId, parameter },
    { id: 3, interfaceId: 7, functionId: EFuncType.Shop },
  );
  expect([FuncUtils.funJump(1, 'mine'), close.mock.calls.length]).toEqual([true, 0]);
  expect([FuncUtils.funJump(2), close.mock.calls.length]).toEqual([true, 1]);
  expect(notified).toEqual([{ cusParams: 'mine' }, { btnType: 3, cusParams: undefined }]);
  expect(parameter).toEqual({ btnType: 3 });
  expect([FuncUtils.funJump(3), FuncUtils.jumpByFunId(99)]).toEqual([false, false]);
});

test('a chain of jumps continues when a view has opened, or at once if it is open already', () => {
  _R.startup(new Stage());
  const shown = R.app.popLayer.addChild(new AView());
  shown.name = 'shown';
  const record = Object.assign(new ViewInfo(''), { name: 'shown' });
  const notified: string[] = [];
  const onNotified = (name: string) => {
    notified.push(name);
    if (name === 'window') ViewMgr.popView(record);
  };
  const names = { page: Number(EEvent.MeunSelect), window: 21, loading: 22 };
  for (const [name, id] of Object.entries(names))
    R.router.registerObserver(String(id), new Observer(() => onNotified(name), { hashCode: -id }));
  const jumps = Object.values(names).map((interfaceId, id) => ({ id, interfaceId, functionId: FUNCTION }));
  rows('InterfaceIdCfg', ...jumps, { id: 3, functionId: EFuncType.Shop });

  FuncUtils.funJump2Arr([0, 1, 2, 0]);
  expect(notified).toEqual(['page', 'window', 'loading']);
  ViewMgr.addView(new AView());
  expect(notified).toEqual(['page', 'window', 'loading', 'page']);
  // After a refusal no later view leads on.
  expect([FuncUtils.funJump2Arr([3, 0]), ViewMgr.addHandler]).toEqual([false, null]);
});

test('the red point tree places functions below their parent function', () => {
  expect(FuncUtils.tree?.getNode(FUNCTION)?.parent).toBe(FuncUtils.tree?.root);
  rows(
    'FunctionOpenCfg',
    { functionId: 7, parentFunId: 5 },
    { functionId: 6, parentFunId: 5 },
    { functionId: 8, parentFunId: 9 },
  );
  const below = (key: number) => FuncUtils.tree?.getNode(key)?.children.map(({ data }) => data);
  expect([below(5), below(0), FuncUtils.tree?.getNode('8')?.parent]).toEqual([[7, 6], [5], null]);
  followers.clear();
  expect(FuncUtils.tree).toBeNull();
});
