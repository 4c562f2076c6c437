import { expect, test } from 'vitest';
import { ChatJumpUtils } from '#app/utils/ChatJumpUtils';
import { ChatTemplateUtils } from '#app/utils/ChatTemplateUtils';
import { FuncUtils } from '#app/utils/FuncUtils';
import type { MainMenu } from '#app/view/main/MainMenu';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { JumpType } from '#enums/JumpType';
import { ProtoDef } from '#enums/ProtoDef';
import { JUMP_BACK } from '#enums/stronger';
import { segment } from '../server/game/chat';
import { command } from '../server/game/commands';
import { heroesOf } from '../server/game/features/heroes';
import { tables, texts } from '../server/tables';
import { COUPONS } from '../server/tables/coupons';
import { prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import * as game from './quietGame';

game.useGame();

/** Columns of any table that name jumps: one id, a chain of ids, or a text of chains such as "1,2;3". */
const JUMP_COLUMNS = ['getPath', 'goTo', 'interid', 'jump'];
/** In this table `getPath` is a prop id. */
const NO_JUMPS = 'RoleAttributeCfg';
/** In this table a list holds alternatives. */
const ALTERNATIVES = 'VIPTaskCfg';

function chainsIn(cell: unknown, table: string): string[] {
  if (typeof cell === 'string') return cell.split(';');
  if (Array.isArray(cell)) return table === ALTERNATIVES ? cell.map(String) : [cell.join()];
  return typeof cell === 'number' ? [String(cell)] : [];
}

/** Every chain of jump ids that the tables name, with one row that names it. */
function namedChains(): Map<string, string> {
  const chains = new Map<string, string>();
  for (const [table, rows] of Object.entries(tables))
    for (const [key, row] of rows as ReadonlyMap<unknown, Record<string, unknown>>)
      for (const column of table === NO_JUMPS ? [] : JUMP_COLUMNS)
        for (const chain of chainsIn(row[column], table)) chains.set(chain, `${table} ${key}`);
  for (const { speakId, langId } of tables.FuncpromptsCfg.values())
    for (const [, id] of texts.get(langId)!.matchAll(/<clk=(\d+)>/g)) chains.set(id, `FuncpromptsCfg ${speakId}`);
  for (const none of ['', '0', String(JUMP_BACK)]) chains.delete(none);
  return chains;
}

/** The class of the top view, or of the main menu's page. */
const screenName = (): string | undefined => game.topView() ?? (R.app.menu as MainMenu).view?.constructor.name;

/** Starts in the city. Returns what went wrong, if anything. */
async function tryJump(jump: () => boolean): Promise<string | undefined> {
  await game.closeViews();
  await game.tap('m_pMainCity');
  game.toasts.length = 0;
  const isAccepted = jump();
  await game.pass(2000);
  const complaints = [...game.toasts, ...game.takeErrors()];
  const isOpen = isAccepted && !complaints.length && screenName() !== 'MainCity';
  return isOpen ? undefined : `${screenName()} ${complaints}`;
}

test('every jump that a table row names opens a screen, and so does every get path', async () => {
  // The blood temple and the lucky quiz are open then.
  await game.setTime('sat 12:00');
  command(game.me(), '@activity');
  const jumps = new Map<string, () => boolean>();
  for (const [chain, row] of namedChains())
    jumps.set(`${row} → ${chain}`, () => FuncUtils.funJump2Arr(chain.split(',').map(Number)));
  // The advice after a lost fight, and the plus of the gold counter, name a function.
  for (const func of [...[...tables.BattleLostTempalte.values()].map(({ funId }) => funId), EFuncType.MidaTouch])
    jumps.set(EFuncType[func], () => FuncUtils.jumpByFunId(func));

  const failures: string[] = [];
  for (const [name, jump] of jumps) {
    const failure = await tryJump(jump);
    if (failure) failures.push(`${name}: ${failure}`);
  }
  expect(failures).toEqual([]);
  expect(jumps.size).toBeGreaterThan(50);
});

const other = () => game.server.game.computers[0];
const follow = (link: string) => ChatJumpUtils.doJump(ChatTemplateUtils.linkOf(link));

test.each([
  ['a shared hero', () => segment.hero(other(), heroesOf(other())[0].id), 'HeroDetailView'],
  ['a hero card', () => `${JumpType.HeroInfo}__${heroesOf(other())[0].cardId}`, 'HeroPreviewWindowView'],
  ['an item', () => segment.item(prop(Item.HighTicket)), 'ItemTips'],
  [
    'a gifted coupon',
    () => segment.coupon(COUPONS.diamonds30.id, 1, game.server.game.now + 60, other().rid),
    'ItemTips',
  ],
  ['a mine team', () => segment.mineTeam('晨露', 1), 'MineEnterView'],
])('the chat link of %s opens its screen', async (_, link, screen) => {
  follow(link());
  await game.see(screen);
});

test('the window of a shared hero closes at its corner', async () => {
  follow(segment.hero(other(), heroesOf(other())[0].id));
  await game.see('HeroDetailView');
  await game.tap('img_close', 'HeroDetailView');
  await game.miss('HeroDetailView');
});

// What the replies do is tested with each feature.
test.each([
  ['a replay', () => segment.replay(4, 7), ProtoDef.onReportPlayReq_262008, { type: 4, id: 7 }],
  ['a dungeon team', () => segment.dungeonTeam(7), ProtoDef.onAgreeInvite, { teamId: 7 }],
  ['an arena team', () => segment.arenaTeam('霜刃', 7), ProtoDef.onArenaTeamApplyReq_1171014, { teamId: 7 }],
  ['a guild', () => segment.guild(7), ProtoDef.JoinFactionReq, { id: 7 }],
] as const)('the chat link of %s sends its request', async (_, link, request, body) => {
  follow(link());
  await game.pass(200);
  expect(game.sent(request)).toMatchObject([body]);
});

test('the calls of teams tell a beginner when their modes open', async () => {
  await game.setLevel(30);
  for (const link of [segment.dungeonTeam(7), segment.arenaTeam('霜刃', 7), segment.mineTeam('晨露', 1)]) follow(link);
  await game.pass(1000);
  expect(game.toasts).toEqual(Array(3).fill(expect.stringMatching(/^角色达到\d+级后开启$/)));
});
