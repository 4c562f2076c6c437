import { execFileSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { basename } from 'node:path';
import { expect, test } from 'vitest';
import { screensOf, testsOf } from './changedTests';
import { References } from './References';

const files = execFileSync('git', ['ls-files', '*.ts'], { encoding: 'utf8' }).split('\n').filter(existsSync);
const references = new References(files);

/** The tests of the models and view folders whose own name no test bears. */
const TESTS = {
  activityGames: 'ActBoss ActCards ActDice ActExchange ActLottery ActSanctuary',
  activityRules: 'ActCharge ActGift ActLogin Adv',
  activityTiers: 'ActCount ActHero',
  activityWindow: 'Activity activity',
  battleSet: 'Formation',
  bonds: 'Fetter fetter',
  bounty: 'XuanShang xuanshang',
  campRelics: 'shengWu shengqiTask',
  carnival: 'CrazyMoon crazyMoon',
  chat: 'Notice notice',
  crossArena: 'JJCCross jjc',
  expedition: 'YuanZheng yuanZheng',
  exploration: 'FastExp fastExp',
  firstWeek: 'DarkWalk Qiri SevenLogin Sign darkWalk qiri sevenLogin sign',
  friends: 'Friend friend',
  gear: 'Crystal Equip Ming Shenqi crystal equip ming shenqi',
  goldTouch: 'MidaTouch midaTouch',
  heroGrowth: 'halo heroCompose',
  heroPage: 'hero',
  invitations: 'Share moreGame share',
  items: 'Item tips',
  ladder: 'JJC',
  luckyQuiz: 'ActivityNotice LuckyQue luckyQue',
  menu: 'main',
  mineTeam: 'Mine mine',
  MsgPushData: 'RealName',
  offers: 'Charge GoldMoon charge firstCharge fund goldMoon groupGift moonCard privilegeMall triggerGift',
  rankings: 'Rank rank',
  replayGallery: 'VideoStudio videoStudio',
  roleInfo: 'role',
  sales: 'Fund MoonCard TriggerGift',
  session: 'Login',
  summon: 'Fountain Matrix fountain matrix reward xukongFZ',
  tasks: 'BootCamp DailyTasks achievement bootCamp dailyTasks',
  teamArena: 'JJCTeam',
  teamDungeon: 'TeamCopy team teamCopy',
  temple: 'Dungeon dungeon',
  timedArena: 'JJCTime',
  towers: 'Tower tower',
  trials: 'SuperTask superTask',
  vip: 'Role',
};
const testOf = (name: string): string =>
  Object.entries(TESTS).find(([, names]) => names.split(' ').includes(name))?.[0] ?? name;

const models = files.filter(file => /^src\/app\/model\/\w+Model\.ts$/.test(file));
const views = files.filter(file => file.startsWith('src/app/view/') && !file.endsWith('.test.ts'));
const largest = new Map<string, string>();
for (const file of views.sort((a, b) => statSync(a).size - statSync(b).size)) largest.set(file.split('/')[3], file);

test('a change in any model, and in the largest file of any view folder, selects the test of its feature', () => {
  const changes = [...models.map(file => [basename(file, 'Model.ts'), file]), ...largest];
  const missed = changes.filter(([name, file]) => {
    const wanted = testOf(name).toLowerCase();
    return !testsOf([file], references).some(path => basename(path).toLowerCase().startsWith(wanted));
  });
  expect(missed).toEqual([]);
});

test.each([
  ['src/app/data/YuanZhengData.ts', 'tests/expedition.test.ts', 'yuanZheng'],
  ['server/game/features/temple.ts', 'tests/temple.test.ts', 'dungeon'],
  ['src/formats/messages/carnival.ts', 'tests/carnival.test.ts', 'crazyMoon'],
  ['screens/app/jjc/time/JJCTimeBox.ts', 'tests/timedArena.test.ts', 'jjc'],
  ['tests/mail.test.ts', 'tests/mail.test.ts', undefined],
  ['src/engine/tree/Node.ts', 'src/engine/tree/Node.test.ts', undefined],
  ['src/engine/input/TapRule.ts', 'src/engine/input/Touch.test.ts', undefined],
  ['server/game/goods.ts', 'server/game/goods.test.ts', undefined],
  ['page/support.js', 'page/support.test.ts', undefined],
  ['art/models/beasts/boar.ts', 'art/models/models.test.ts', undefined],
  ['src/enums/guild.ts', 'tests/guild.test.ts', undefined],
  ['screens/kit/controls.ts', 'tests/kit.test.ts', undefined],
])('a change of %s selects %s, and the screens of %s', (changed, expected, screen) => {
  expect(testsOf([changed], references)).toContain(expected);
  expect(screensOf([changed], references)).toEqual(screen ? [screen] : []);
});

test.each([
  ['a file outside the sources', 'docs/tools.md'],
  ['the list of notifications, which every feature extends,', 'src/enums/event/EEvent.ts'],
  ['the list of controllers', 'src/app/session/controllers.ts'],
])('%s selects nothing', (_, changed) => {
  expect([testsOf([changed], references), screensOf([changed], references)]).toEqual([[], []]);
});
