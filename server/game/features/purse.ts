import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { withNumbers } from '../commands';
import type { Feature, Store } from '../feature';
import { reward } from '../goods';
import { keep, type Player } from '../Player';
import { PlayerAction, recordAction } from '../playerActions';
import { refuse } from '../refuse';
import { listRole, roleOf } from '../role';

/** Currency amounts by kind. */
type Purse = Record<number, number>;

const { Gold, Diamond, Exp, Vip } = RoleAttrEnum;

const purseOf = keep('purse', (player): Purse => {
  if (player.isBeginner) return { [Gold]: 20_000, [Diamond]: 300, [Exp]: 0, [Vip]: 0 };
  const halfway = Math.floor((tables.RoleUpCfg.get(roleOf(player).level)?.exp ?? 0) / 2);
  return { [Gold]: 86_400_000, [Diamond]: 128_000, [Exp]: halfway, [Vip]: 1200 };
});

/** The totals in the message's format. */
export const totalsOf = (player: Player): { id: number; num: number }[] =>
  Object.entries(purseOf(player)).map(([id, num]) => ({ id: Number(id), num }));

export const purseStore: Store = {
  count: (player, _, kind) => purseOf(player)[kind],
  add(player, goods) {
    for (const { attr, num } of goods) purseOf(player)[attr] += num;
    const from = roleOf(player).level;
    spendExp(player);
    pushTotals(player);
    if (roleOf(player).level > from) grantLevelUp(player, from);
  },
  take(player, goods) {
    for (const { attr, num } of goods) purseOf(player)[attr] -= num;
    pushTotals(player);
  },
};

const pushTotals = (player: Player): void => player.push(ProtoDef.onPropertyUpdate, { pro: totalsOf(player) });

/** Turns experience into levels. At the top level it keeps adding up. */
function spendExp(player: Player): void {
  const purse = purseOf(player);
  const role = roleOf(player);
  for (;;) {
    const need = tables.RoleUpCfg.get(role.level)?.exp;
    if (!need || purse[Exp] < need || !tables.RoleUpCfg.has(role.level + 1)) return;
    purse[Exp] -= need;
    role.level++;
  }
}

/** The rewards of all levels after `from`, up to `to`. */
export const levelPrizes = (from: number, to: number): GItem[] =>
  [...tables.RewalevelCfg.values()].flatMap(({ level, reWard }) => (level > from && level <= to ? reWard : []));

function grantLevelUp(player: Player, from: number): void {
  const { level } = roleOf(player);
  player.push(ProtoDef.onLevelUp, { level, exp: purseOf(player)[Exp] });
  reward(player, RewardType.Role_LevelUp, levelPrizes(from, level));
  listRole(player);
  if (level > from) recordAction(player, PlayerAction.LevelUp, { amount: level - from });
}

/** Sets a player's level, with all effects of a level-up. */
export function setLevel(player: Player, level: number): void {
  const role = roleOf(player);
  const from = role.level;
  if (!tables.RoleUpCfg.has(level)) refuse(Refusal.BadRequest);
  role.level = level;
  // Experience left from a higher level would raise the level again with the next reward.
  purseOf(player)[Exp] = 0;
  grantLevelUp(player, from);
}

export const purse: Feature = {
  stores: { [Gold]: purseStore, [Diamond]: purseStore, [Exp]: purseStore },
  commands: { lv: withNumbers(setLevel) },
  enter: pushTotals,
};

export default purse;
