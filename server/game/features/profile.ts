import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { ResponseOf } from '#formats/messages';
import { Refusal } from '../../tables/errors';
import type { Feature } from '../feature';
import { hasApplied } from '../friends';
import { guildOf } from '../guild';
import type { Player } from '../Player';
import { briefOf, lineUpOf } from '../playerBrief';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { openDay } from '../time/openDay';
import { frontierOf } from './campaign';
import { shownFrame } from './frames';
import { guideOf } from './guide';
import { shownHead } from './heads';
import { powerOf } from './heroes';
import { totalsOf } from './purse';
import { vipActivityOf } from './vipActivity';

/** Pushes the role record: the first message of a login or a reconnect. */
export function pushRole(player: Player): void {
  const role = roleOf(player);
  role.power = powerOf(player);
  const guild = guildOf(player);
  const pro = totalsOf(player);
  const amount = (kind: number) => pro.find(({ id }) => id === kind)!.num;
  player.push(ProtoDef.onRoleInfo, {
    rid: player.rid,
    nick: role.nick,
    level: role.level,
    exp: amount(RoleAttrEnum.Exp),
    pro,
    vipLevel: role.vipLevel,
    vipExp: amount(RoleAttrEnum.Vip),
    factionId: guild?.id ?? 0,
    factionName: guild?.name ?? '',
    power: role.power,
    inviteCode: role.inviteCode,
    serverOpenDay: openDay(player),
    firstRename: !role.isNamed,
    ...shownHead(player),
    ...shownFrame(player),
    ...guideOf(player),
    ...vipActivityOf(player),
  });
}

/** A player's public profile. */
function describe(asker: Player, rid: number): ResponseOf<ProtoDef.onOtherPlayerInfoReq> {
  const player = asker.game.find(rid) ?? refuse(Refusal.Gone);
  const { nick, level, head, headFrame, power } = briefOf(player);
  const formationInfo = [lineUpOf(player, FormationType.ARENA_DEF)];
  const isApply = player !== asker && !hasApplied(asker, player);
  const factionName = guildOf(player)?.name;
  const mainLineId = frontierOf(player);
  return { rid, nick, level, head, power, formationInfo, isApply, headFrame, factionName, mainLineId };
}

const profile: Feature = {
  answers: {
    [ProtoDef.onOtherPlayerInfoReq]: (player, { rid }) => describe(player, rid),
  },
};

export default profile;
