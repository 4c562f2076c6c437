import { expect, test } from 'vitest';
import { checkDefaultExports } from './defaults';
import { checkSession } from './session';
import { checkTextIds } from './textIds';

test.each<[string, string[]]>([
  ['L.getLan(1000001); L.getLanFM(1000002, 3);', ['1000002']],
  ['show(isOpen ? 1000001 : 1000003)', ['1000003']],
  ['const TITLES = { 1: 10000041 };', ['10000041']],
  ['const SHORT = 10001; L.getLan(SHORT);', ['10001']],
  ["L.getLan('1000005'); this.btn.lan = 77;", ['1000005', '77']],
  ['C.HeroCfg[1160105]; const MOST = 1_000_000; L.getLan(row.name); // 1000009', []],
])('unknown text ids in `%s`', (text, unknown) => {
  const problems = checkTextIds([{ file: 'a.ts', text }], new Set([1000001]), new Set([1160105]));
  expect(problems.map(({ node }) => node)).toEqual(unknown);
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
