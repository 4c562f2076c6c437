import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path/posix';
import { expect, test } from 'vitest';

/**
 * What each folder may import, as in docs/architecture.md. A subfolder may have rules of its own. Every folder may
 * import the formats.
 */
const MAY: Record<string, readonly string[]> = {
  'src/formats': ['src/enums'],
  'src/enums': [],
  'src/engine': [],
  'src/adapter': ['src/engine', 'src/client'],
  'src/client': ['src/engine', 'src/enums', 'src/adapter', 'src/core/observer', 'src/generated', 'page/conf/settings'],
  'src/core': ['src/engine', 'src/enums', 'src/client', 'src/generated'],
  'src/app': ['src/engine', 'src/enums', 'src/client', 'src/core', 'src/generated'],
  screens: [],
  art: [],
  'art/fonts': ['server/tables'],
  'art/Workers.ts': ['build/load.mjs'],
  'art/look': ['src/engine', 'tests'],
  page: [],
  server: ['src/enums'],
  'server/game/TestClient.ts': ['src/generated'],
  'server/hosts': ['page', 'build'],
  'server/start.ts': ['build'],
};

const sources = execFileSync('git', ['ls-files'], { encoding: 'utf8' })
  .split('\n')
  .filter(file => file.endsWith('.ts') && !file.endsWith('.test.ts'));

const isIn = (path: string, folder: string): boolean => path === folder || path.startsWith(`${folder}/`);
const folderOf = (file: string): string | undefined =>
  Object.keys(MAY)
    .filter(folder => isIn(file, folder))
    .sort((a, b) => b.length - a.length)[0];

function importsOf(file: string): string[] {
  const code = readFileSync(file, 'utf8');
  const isSource = file.startsWith('src/');
  return [...code.matchAll(/^(?:import|export)( type)? (?:[^;'=]* from )?'([#.][^']+)'/gm)]
    .filter(([, type]) => isSource || !type)
    .map(([, , path]) => (path.startsWith('#') ? `src/${path.slice(1)}` : join(dirname(file), path)));
}

// Outside `src/`, type-only imports are always allowed.
test('every folder follows the import rules', () => {
  const strangers = sources.flatMap(file => {
    const folder = folderOf(file);
    if (!folder) return [];
    const whole = folder.startsWith('src/') ? folder : folder.split('/')[0];
    const open = ['src/formats', whole, ...MAY[whole], ...MAY[folder]];
    return importsOf(file)
      .filter(path => !open.some(each => isIn(path, each)))
      .map(path => `${file}: ${path}`);
  });
  expect(strangers).toEqual([]);
});

test('only the platform layer imports the drawing packages', () => {
  const known = sources.filter(file => /from '(pixi\.js|three)/.test(readFileSync(file, 'utf8')));
  expect(known.filter(file => file.startsWith('src/') && !file.startsWith('src/engine/'))).toEqual([]);
});

test('the client imports only types from the message descriptions', () => {
  const value = /^(?:import|export) (?!type )[^;]*'#formats\/(?:schema|messages[^']*)'/m;
  const client = sources.filter(file => file.startsWith('src/'));
  expect(client.filter(file => value.test(readFileSync(file, 'utf8')))).toEqual([]);
});

test('features send their requests by the typed `sendMsg`', () => {
  const features = sources.filter(file => file.startsWith('src/app/'));
  const untyped = /ServiceBuilder\.(sendMessage|newClazz|addProto|registerModel)\(|\.sendData\(/;
  expect(features.filter(file => untyped.test(readFileSync(file, 'utf8')))).toEqual([]);
});

test('features have one way to show toasts and to ask', () => {
  const others = /ports\.toasts\.|MsgTips\.tips\w+\(L\.getLan\(|EEvent\.Tips, \{[^}]*state: 'twoBtn'/;
  const features = sources.filter(file => isIn(file, 'src/app') && !/\/(?:askToConfirm|MsgTips)\.ts$/.test(file));
  expect(features.filter(file => others.test(readFileSync(file, 'utf8')))).toEqual([]);
});

const CLOSED: Record<string, readonly string[]> = {
  'src/app/data': ['src/app/model', 'src/app/view', 'src/app/controllers'],
  'src/app/model': ['src/app/view', 'src/app/controllers'],
  'src/app/manager': ['src/app/model', 'src/app/view', 'src/app/controllers'],
};

test('stores, models and managers import nothing that depends on them', () => {
  const found = Object.entries(CLOSED).flatMap(([folder, closed]) =>
    sources
      .filter(file => isIn(file, folder))
      .flatMap(file => importsOf(file).map(path => ({ file, path })))
      .filter(({ path }) => closed.some(each => isIn(path, each)))
      .map(({ file, path }) => `${file}: ${path}`),
  );
  expect(found).toEqual([]);
});

test('the game reaches the guide by `ports.guide` alone', () => {
  const house = 'src/app/view/guide';
  const strangers = sources
    .filter(file => isIn(file, 'src') && !isIn(file, house) && !isIn(file, 'src/generated'))
    .filter(file => importsOf(file).some(path => isIn(path, house)));
  // It clears the guide at logout, and so loads it.
  expect(strangers).toEqual(['src/app/session/resetAtLogout.ts']);
  const lessons = /\bGuide(Id|StepBeginId|TypeEunm)\b/;
  const isHome = (file: string) =>
    isIn(file, house) || isIn(file, 'src/enums') || /\/Guide(Data|Model)\.ts$/.test(file);
  expect(
    sources.filter(file => isIn(file, 'src') && !isHome(file) && lessons.test(readFileSync(file, 'utf8'))),
  ).toEqual([]);
});

// Services such as `MsgTips` are no nodes, so they stay allowed.
test('stores and models import no screen classes', () => {
  const code = new Map(sources.filter(file => isIn(file, 'src')).map(file => [file, readFileSync(file, 'utf8')]));
  const classes = [...code.values()].flatMap(text => [...text.matchAll(/\bclass (\w+)(?:<.*?>)? extends (\w+)/g)]);
  const baseOf = new Map(classes.map(([, name, base]) => [name, base]));
  const isNode = (name: string): boolean => name === 'Node' || (baseOf.has(name) && isNode(baseOf.get(name)!));
  const found = [...code]
    .filter(([file]) => isIn(file, 'src/app/data') || isIn(file, 'src/app/model'))
    .flatMap(([file, text]) =>
      [...text.matchAll(/^import \{([^}]*)\}/gm)]
        .flatMap(([, names]) => names.split(',').map(name => name.trim().split(' as ')[0]))
        .filter(isNode)
        .map(name => `${file}: ${name}`),
    );
  expect(found).toEqual([]);
});
