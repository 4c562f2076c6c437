import { EFuncType } from '#enums/EFuncType';
import { COMPOSE_CHAIN_BASE, ComposeRecordType, EQUIP_PARTS } from '#enums/gear';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { ComposeRecord } from '#formats/messages/gear';
import type { Cfg, GItem } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { give, gold } from '../../tables/give';
import type { Feature } from '../feature';
import { checkOpen } from '../functions';
import { canPay, countOf, pay, receive, showReward } from '../goods';
import { keep, type Player } from '../Player';
import { PlayerAction, recordAction } from '../playerActions';
import { refuse } from '../refuse';
import { roleOf } from '../role';

type Recipe = Cfg<'EquipSmeltCfg'>;

const KEPT_RECORDS = 20;
const recordsOf = keep('composeRecords', (): ComposeRecord[] => []);

const pieces = (id: number, num: number): GItem => give(RoleAttrEnum.Equip, num, id);

/** Pays for the composes, in their order, and records them. Returns the pieces that the player gains. */
function compose(player: Player, type: ComposeRecordType, steps: readonly [Recipe, count: number][]): GItem[] {
  const changes = new Map<number, number>();
  const change = (id: number, by: number) => changes.set(id, (changes.get(id) ?? 0) + by);
  let price = 0;
  for (const [recipe, count] of steps) {
    change(recipe.cost[0].id, -recipe.cost[0].num * count);
    change(recipe.equipId, count);
    price += recipe.gold[0].num * count;
  }
  const used = [...changes].filter(([, num]) => num < 0).map(([id, num]) => pieces(id, -num));
  const made = [...changes].filter(([, num]) => num > 0).map(([id, num]) => pieces(id, num));
  if (!canPay(player, used)) refuse(Refusal.NoItem);
  pay(player, [gold(price), ...used]);
  receive(player, made);

  const process = steps.map(([{ equipId }, count]) => pieces(equipId, count));
  const { id: equipId, num } = process[process.length - 1];
  const records = recordsOf(player);
  records.push({ time: player.game.now, rew: { equipId, num }, cost: gold(price), process, type });
  if (records.length > KEPT_RECORDS) records.shift();
  recordAction(player, PlayerAction.ForgeEquipment, { amount: process.reduce((sum, { num }) => sum + num, 0) });
  return made;
}

/** Climbs a part's recipes as far as the materials go, and ends where the gold runs out. */
function planOneKey(player: Player, part: number): [Recipe, number][] {
  const steps: [Recipe, number][] = [];
  let goldLeft = countOf(player, RoleAttrEnum.Gold);
  for (const recipe of tables.EquipSmeltCfg.values()) {
    if (tables.EquipCfg.get(recipe.equipId)?.equipPart !== part) continue;
    if (recipe.special || recipe.lv > roleOf(player).level) continue;
    const [material] = recipe.cost;
    const justMade = steps.find(([{ equipId }]) => equipId === material.id)?.[1] ?? 0;
    const possible = Math.floor((countOf(player, RoleAttrEnum.Equip, material.id) + justMade) / material.num);
    const count = Math.min(possible, Math.floor(goldLeft / recipe.gold[0].num));
    if (count > 0) steps.push([recipe, count]);
    if (count < possible) break;
    goldLeft -= count * recipe.gold[0].num;
  }
  return steps;
}

export default {
  answers: {
    [ProtoDef.onEquipCompose]: (player, { equip }) => {
      checkOpen(player, EFuncType.EquipCompose);
      const recipe = tables.EquipSmeltCfg.get(equip.equipId);
      if (!recipe || equip.num < 1) refuse(Refusal.BadRequest);
      if (recipe.lv > roleOf(player).level) refuse(Refusal.Level);
      const made = compose(player, ComposeRecordType.Plain, [[recipe, equip.num]]);
      player.push(ProtoDef.onEquipCompose, { equip, result: true });
      showReward(player, RewardType.DEFAULT, made);
      return null;
    },
    [ProtoDef.onECompoundOneKeyReq_1012012]: (player, { tid }) => {
      checkOpen(player, EFuncType.EquipCompose);
      const part = tid - COMPOSE_CHAIN_BASE;
      if (!EQUIP_PARTS.includes(part)) refuse(Refusal.BadRequest);
      const steps = planOneKey(player, part);
      if (!steps.length) return { tid, result: false };
      const made = compose(player, ComposeRecordType.OneKey, steps);
      player.push(ProtoDef.onECompoundOneKeyReq_1012012, { tid, result: true });
      showReward(player, RewardType.DEFAULT, made);
      return null;
    },
    [ProtoDef.onECompoundOneKeyRecordReq_1012013]: player => ({ records: recordsOf(player) }),
  },
} satisfies Feature;
