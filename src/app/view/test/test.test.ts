import '#generated/views';
import { beforeEach, expect, test, vi } from 'vitest';
import { DemoCtrl } from '#app/controllers/DemoCtrl';
import { ChatModel } from '#app/model/ChatModel';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { clock, type Node, type TextInput } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import '../../../../tests/stage';
import { click } from '../../../../tests/click';
import type { DemoTween } from './DemoTween';
import type { GMView } from './GMView';

DemoCtrl.register();

/** What was said in the world's chat. */
let chatLines: string[];
beforeEach(() => {
  vi.restoreAllMocks();
  chatLines = [];
  vi.spyOn(ChatModel, 'sendChatGroup').mockImplementation((_, text) => void chatLines.push(text));
  ViewMgr.close(true);
});

function open<View>(name: EEvent): View {
  R.notifyView(name);
  clock.tick(100);
  return ViewMgr.view as View;
}

/** Types into the console's fields and presses a button, even if it is scrolled out of view. */
function press(view: GMView, key: string, typed: Record<string, string> = {}): void {
  const parts = view as unknown as Record<string, TextInput & Node>;
  for (const [name, text] of Object.entries(typed)) parts[`txt_${name}`].text = text;
  click(parts[`btn_${key}`]);
}

const prop = Object.values(C.PropCfg).find(row => row?.name)!;

test.each<[key: string, typed: Record<string, string>, kind: [1 | 2, number] | null, command: string[]]>([
  ['add1', { id1: '11007' }, null, ['@addItem 2 11007 99999999']],
  ['add1', { id1: L.getLan(prop.name), num1: '3' }, null, [`@addItem 2 ${prop.id} 3`]],
  ['add1', { id1: '无名之物' }, null, []],
  ['add1', { id1: '1001' }, [1, 3], ['@addGuise  1001 ']],
  ['add2', { id2: '', num2: '500' }, [2, 3], ['@addItem 7 0 500']],
  ['铭魂', {}, null, ['@addItem 2 11047 100000000']],
  ['level', {}, null, ['@lv 100']],
  ['level', { level: '12a' }, null, []],
  ['lucky', { lucky: '3' }, null, []],
  ['answer', { answer: '0' }, null, ['@answer 0']],
  ['jjc', {}, null, ['@arenaResetData1']],
])('key %s with %o sends a command', (key, typed, kind, command) => {
  const view = open<GMView>(EEvent.Demo_GMView);
  if (kind) view[`com_kind${kind[0]}`].list.selectedIndex = kind[1];
  press(view, key, typed);
  expect(chatLines).toEqual(command);
});

test('functions can be switched on and off until the tables load again', () => {
  const row = C.FunctionOpenCfg[EFuncType.Tower]!;
  press(open<GMView>(EEvent.Demo_GMView), 'funOpen', { func: String(EFuncType.Tower), switch: '0' });
  expect(row.defaultBtn).toBe(0);
});

test('a test movement ends at the entered position, on any curve', () => {
  const view = open<DemoTween>(EEvent.Demo_TweenView);
  expect(view.list_ease.array).toHaveLength(37);
  view.list_ease.selectedIndex = 20;
  view.txt_target.text = '120';
  click(view.btn_run);
  expect(view.img_sample.x).toBe(-500);
  clock.tick(300);
  expect(view.img_sample.x).toBe(120);
});
