import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { SIGN_ROUND_DAYS } from '#enums/tasks';
import { VipTaskState } from '#enums/vip';
import { command } from '../server/game/commands';
import charges from '../server/game/features/activityCharges';
import guildWar from '../server/game/features/guildWar';
import { loginDaysOf } from '../server/game/features/logins';
import { guildOf } from '../server/game/guild';
import { addBox } from '../server/game/guild/boxes';
import type { Player } from '../server/game/Player';
import { taskRoadOf } from '../server/game/taskRoad';
import { tables } from '../server/tables';
import { diamonds, give } from '../server/tables/give';

const DEPOSIT = 6240001;
/** Of the VIP tasks: a long one. */
const CHAPTER = 2;
const TREASURY_BOXES = 12;

/**
 * Lists of rewards that keep the claimed rows in their places. Each function leaves a player with only the last row to
 * claim; the next login shows it.
 */
export const LAST_ROWS = {
  signIn(player: Player, today = SIGN_ROUND_DAYS): void {
    const claimed = Array.from({ length: today - 1 }, (_, i) => i + 1);
    const loginsBefore = loginDaysOf(player) - today;
    Object.assign(player.record.kept.signIn as object, { claimed, loginsBefore });
  },

  vipTasks(player: Player): void {
    const ids = [...tables.VIPTaskCfg.values()].filter(({ group }) => group === CHAPTER).map(({ id }) => id);
    const states = Object.fromEntries(ids.map(id => [id, VipTaskState.Got]));
    states[ids.at(-1)!] = VipTaskState.Get;
    Object.assign(taskRoadOf(player), { group: CHAPTER, states });
  },

  deposit(player: Player): void {
    command(player, `@activity ${DEPOSIT}`);
    for (const item of [diamonds(10_000), give(RoleAttrEnum.Vip, 1e7)])
      player.game.stores.get(item.attr)!.add(player, [item]);
    charges.answers[ProtoDef.onDeposit](player, { activityId: DEPOSIT });
    const rows = [...tables.DepositCfg.values()].filter(({ num }) => num === 1);
    for (const { id } of rows.slice(0, -1))
      charges.answers[ProtoDef.onDepositRew](player, { activityId: DEPOSIT, temId: id });
  },

  /** The oldest box comes last. */
  guildTreasury(player: Player): void {
    const guild = guildOf(player)!;
    const { now } = player.game;
    const buyer = guild.members.find(({ rid }) => rid !== player.rid)!.rid;
    guild.boxes = [];
    for (let i = 0; i < TREASURY_BOXES; i++) addBox(guild, buyer, now);
    for (const { claims } of guild.boxes.slice(1)) claims.push({ rid: player.rid, time: now, goods: [] });
  },

  /** Others have opened all boxes but the last one of each league. */
  guildWarBoxes(player: Player): void {
    const { num } = tables.SociatyUpCfg.get(guildOf(player)!.level)!;
    for (const { type, box } of guildWar.answers[ProtoDef.BattleBoxReq](player).box) {
      const { battleBoxId: id } = [...tables.SociatyBattleBodCfg.values()].find(row => row.battleBoxType === type)!;
      box.splice(0, num, ...Array.from({ length: num - 1 }, (_, i) => ({ id, rid: 0, rname: '', post: i + 1 })));
    }
  },

  bonds(player: Player): void {
    const cards = [...tables.HeroCfg.values()];
    const memberOf = (kind: number) => {
      const { cardId } = cards.findLast(({ heroId, nestCardId }) => heroId === kind && !nestCardId)!;
      return { rid: 0, nick: '', heroId: 0, cardId, lv: 1, nicks: [] };
    };
    const finished = [...tables.HeroFetterTypeCfg.values()].slice(0, -1);
    player.record.kept.bonds = Object.fromEntries(
      finished.map(({ type, fetterHero }) => [type, fetterHero.map(memberOf)]),
    );
  },
};
