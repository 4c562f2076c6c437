import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import type { TableName } from '#formats/records';
import { tables } from '../tables';
import { Refusal } from '../tables/errors';
import { give } from '../tables/give';
import { idleFor } from './features/campaign';
import { replay, train } from './features/fight';
import { isSingle } from './features/props';
import { setLevel } from './features/purse';
import { reward } from './goods';
import type { Player } from './Player';
import { refuse } from './refuse';

/** Where goods of a kind have their rows. The other kinds are mere amounts. */
const ROWS: Partial<Record<number, TableName>> = {
  [Kind.Hero]: 'HeroCfg',
  [Kind.Prop]: 'PropCfg',
  [Kind.Equip]: 'EquipCfg',
  [Kind.Shenqi]: 'ChuringaCfg',
  [Kind.Skin]: 'HeroSkinCfg',
  [Kind.Ming]: 'MingCfg',
  [Kind.WarSpirit]: 'WarSpiritEquipCfg',
};

/** Things that are kept one by one come in moderate numbers, whatever is asked for. */
const ONE_BY_ONE: ReadonlySet<number> = new Set([Kind.Hero, Kind.Skin, Kind.WarSpirit]);
const MOST = 50;

function grant(player: Player, kind: number, id: number, count: number): void {
  const table = ROWS[kind];
  if (!player.game.stores.has(kind) || (table && !tables[table].has(id))) refuse(Refusal.BadRequest);
  const isOne = ONE_BY_ONE.has(kind) || (kind === Kind.Prop && isSingle(id));
  reward(player, RewardType.GET_ITEM, [give(kind, isOne ? Math.min(count, MOST) : count, id)]);
}

/** What operators can say in the world's chat. */
const COMMANDS = new Map<string, (player: Player, ...values: number[]) => void>([
  ['addItem', grant],
  ['addGuise', (player, id, count = 1) => grant(player, Kind.Skin, id, count)],
  ['lv', setLevel],
  ['fight', train],
  ['replay', replay],
  ['thReward', idleFor],
]);

/** Does what a line of chat commands. False when it is a line like any other. */
export function command(player: Player, text: string): boolean {
  const [word, ...values] = text.trim().split(/\s+/);
  const run = word.startsWith('@') && COMMANDS.get(word.slice(1));
  if (!player.game.options.isTest || !run) return false;
  const numbers = values.map(Number);
  if (!numbers.every(value => Number.isSafeInteger(value) && value >= 0)) refuse(Refusal.BadRequest);
  run(player, ...numbers);
  player.push(ProtoDef.onGMSuccessResp_100003, { gmCmd: word.slice(1), result: 1 });
  return true;
}
