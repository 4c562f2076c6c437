import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { Setting } from '#enums/settings';
import type { Cfg } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import type { Feature } from '../feature';
import { pay, reward, sum } from '../goods';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { taskRoadOf } from '../taskRoad';

interface Totem {
  id: number;
  activeLv: number;
  passives: { order: number; level: number }[];
}

const ownOf = keep('totems', () => ({ list: [] as Totem[], top: 0 }));

const rowOf = (id: number, level: number): Cfg<'TotemUpCfg'> | undefined =>
  [...tables.TotemUpCfg.values()].find(row => row.totem === id && row.level === level);

/** Totems wake by themselves at a level, once the VIP task group `vipCon` is finished. */
export function totemsOf(player: Player): Totem[] {
  const { list } = ownOf(player);
  const { level } = roleOf(player);
  const { group } = taskRoadOf(player);
  for (const { totem: id, level: active, lvCon, vipCon } of tables.TotemUpCfg.values())
    if (active === 0 && level >= lvCon && group > vipCon && !list.some(totem => totem.id === id))
      list.push({ id, activeLv: 1, passives: [{ order: 1, level: 1 }] });
  return list;
}

const find = (player: Player, id: number): Totem =>
  totemsOf(player).find(totem => totem.id === id) ?? refuse(Refusal.NotReached);

/** All that was paid to raise a totem and its talents. */
function spentOn({ id, activeLv, passives }: Totem) {
  const steps = [...tables.TotemUpCfg.values()].filter(({ level }) => level > 0 && level < activeLv);
  const talents = [...tables.TotemHaroCfg.values()].filter(row =>
    passives.some(({ order, level }) => row.pos === order && row.level < level),
  );
  return sum([...steps, ...talents].flatMap(({ totem, cost }) => (totem === id ? cost : [])));
}

const totem: Feature = {
  answers: {
    [ProtoDef.onTotemListReq]: player => ({ totems: totemsOf(player) }),
    [ProtoDef.onUpTotemReq]: (player, { id }) => {
      const totem = find(player, id);
      if (!rowOf(id, totem.activeLv + 1)) refuse(Refusal.MaxLevel);
      pay(player, rowOf(id, totem.activeLv)!.cost);
      totem.activeLv++;
      const opening = tables.GlobalCfg.get(Setting.TotemTalentLevels)?.listValue ?? [];
      for (const [i, level] of opening.entries())
        if (totem.activeLv >= Number(level) && !totem.passives.some(({ order }) => order === i + 1))
          totem.passives.push({ order: i + 1, level: 1 });
      return totem;
    },
    [ProtoDef.onUpTotemPassiveReq]: (player, { id, order }) => {
      const talent = find(player, id).passives.find(passive => passive.order === order) ?? refuse(Refusal.NotReached);
      const levels = [...tables.TotemHaroCfg.values()].filter(row => row.totem === id && row.pos === order);
      if (!levels.some(({ level }) => level > talent.level)) refuse(Refusal.MaxLevel);
      pay(player, levels.find(({ level }) => level === talent.level)!.cost);
      talent.level++;
      return { id, ...talent };
    },
    [ProtoDef.onTotemRebirthReq]: (player, { id }) => {
      const totem = find(player, id);
      if (totem.activeLv <= 1) refuse(Refusal.NotReached);
      const refund = spentOn(totem);
      Object.assign(totem, { activeLv: 1, passives: [{ order: 1, level: 1 }] });
      reward(player, RewardType.DEFAULT, refund);
      return { id };
    },
    /** The highest totem that was ever put into a formation; 0 only asks. */
    [ProtoDef.onTotemRecordReq_1200006]: (player, { id }) => {
      const own = ownOf(player);
      if (id) own.top = find(player, id).id;
      return { id: own.top };
    },
  },
};

export default totem;
