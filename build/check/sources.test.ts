import { expect, test } from 'vitest';
import { EFuncType } from '#enums/EFuncType';
import { tables } from '../../server/tables';
import { checkDefaultExports } from './defaults';
import { checkCodePictures, checkTablePictures } from './pictures';
import { say } from './problem';
import { checkSession } from './session';
import { withoutComments } from './sources';
import { checkButtons, checkOpeners } from './taps';
import { checkTextIds } from './textIds';

test.each<[string, string[]]>([
  ['L.getLan(1000001); L.getLanFM(1000002, 3);', ['1000002']],
  ['show(isOpen ? 1000001 : 1000003)', ['1000003']],
  ['const TITLES = { 1: 10000041 };', ['10000041']],
  ['const SHORT = 10001; L.getLan(SHORT);', ['10001']],
  ["L.getLan('1000005'); this.btn.lan = 77;", ['1000005', '77']],
  ['C.HeroCfg[1160105]; const MOST = 1_000_000; L.getLan(row.name);', []],
])('unknown text ids in `%s`', (text, unknown) => {
  const problems = checkTextIds([{ file: 'a.ts', text }], new Set([1000001]), new Set([1160105]));
  expect(problems.map(({ node }) => node)).toEqual(unknown);
});

test('what is commented out is not checked, and a path is no comment', () => {
  const text = "glob('./*.ts'); /** 1000009 */ open('ws://a'); // PathMgr.getCommon('old')\nclose();";
  expect(withoutComments({ file: 'a.ts', text }).text).toBe("glob('./*.ts'); open('ws://a');\nclose();");
});

test('seeds without a default export are named', () => {
  const text = 'export const shops: Seeds = {};\n';
  const sources = [
    { file: 'lost.ts', text },
    { file: 'found.ts', text: `${text}export default shops;` },
  ];
  expect(checkDefaultExports(sources).map(({ file }) => file)).toEqual(['lost.ts']);
});

test('a model or controller outside its session list is named', () => {
  const feature = (name: string) => [
    { file: 'model', text: `export class ${name}Model extends AModel {\n  static register(): void {}\n}` },
    { file: 'controller', text: `export class ${name}Ctrl extends Ctrl {}` },
  ];
  const lists = [
    { file: 'models.ts', text: "import { LateModel } from 'late';\nexport const MODELS = [MailModel];" },
    { file: 'controllers.ts', text: 'export const CONTROLLERS = [MailCtrl];' },
  ];
  expect(checkSession(feature('Mail'), lists)).toEqual([]);
  expect(checkSession(feature('Late'), lists).map(({ node }) => node)).toEqual(['LateModel', 'LateCtrl']);
});

test('a picture that nobody draws is named with the place of its name', () => {
  const drawn = new Set(['pack/a__common/com_btn.png', 'res/assets/aimages/bg.jpg']);
  const code = `PathMgr.getCommon('com_btn'); PathMgr.getAImages('bg.jpg'); image.src = 'pack/x.png'; PathMgr.getCommon('bnt');`;
  const named = checkCodePictures([{ file: 'a.ts', text: code }], drawn).map(({ node }) => node);
  expect(named).toEqual(['pack/a__common/bnt.png', 'pack/x.png']);
  expect(checkTablePictures(tables, drawn).map(say)).toContain(
    'server/tables/buttons.ts: MainUiBtnTempalte 206: btn: nobody draws pack/activity/activityIcon/mail.png',
  );
});

test('a button of the main screen needs a command or a tab', () => {
  const button = (solo: number, ...funId: EFuncType[]) => ({ ...tables.MainUiBtnTempalte.get(206)!, solo, funId });
  const sources = [{ file: 'a.ts', text: 'FuncDefinition.addFuncTabCfg(\n  F.Vip, SkinEnum.VipView);' }];
  const faults = (solo: number, func: EFuncType) => checkButtons([button(solo, func)], sources).length;
  expect([faults(0, EFuncType.Mail), faults(0, EFuncType.Vip)]).toEqual([0, 1]);
  expect([faults(1, EFuncType.Vip), faults(1, EFuncType.Mail)]).toEqual([0, 1]);
});

test('an opening notification that no controller routes is named', () => {
  const bodies = 'declare module {\n  interface Bodies {\n    [EEvent.MailView]: string;\n  }\n}\n';
  const post = { file: 'view.ts', text: `${bodies}R.notifyView(EEvent.MailView); R.notifyView(EEvent.ZeroReset);` };
  const route = { file: 'ctrl.ts', text: 'routes = { [EEvent.MailView]: this.opens(SkinEnum.MailView) };' };
  expect(checkOpeners([post]).map(say)).toEqual(['view.ts: EEvent.MailView: no controller opens a screen on it']);
  expect(checkOpeners([post, route])).toEqual([]);
});
