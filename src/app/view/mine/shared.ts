import { askToConfirm } from '#app/components/pop/askToConfirm';
import { ShopCtrl } from '#app/controllers/ShopCtrl';
import { MineData } from '#app/data/MineData';
import { MineTeamData } from '#app/data/MineTeamData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { Node, Pool } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import type { MsgMineDetails, MTMemberInfo } from '#formats/messages/mine';
import type { GItem } from '#formats/messages/shared';

// What the screens of the mine war do alike.

export const TEXT_STRANGER = 1150028;
export const TEXT_PROTECTED = 1150060;
export const TEXT_OWN_MINE = 1150056;
export const TEXT_NO_HERO = 1150055;
export const TEXT_NOT_FULL = 1151025;
export const TEXT_GUARDING = 1150038;
export const TEXT_AMOUNT = 1150004;
const TEXT_TEAM_OF = 1151021;
const TEXT_HAND_OVER = 1150082;

export const longTime = (seconds: number): string => TimeUtils.format2(seconds, true);

export const openRules = (): void => R.notifyView(EEvent.RulesView, GameRuleType.FogMine);

/** Opens the line-up that the player offers to a team. */
export const editOffer = (): void =>
  R.notifyView(EEvent.Battle_BattleSetView, { formationType: FormationType.MINE_WAR_SAVE });

export const openShop = (): void => ShopCtrl.OpenShop(EFuncType.MineShop);

export function shopName(): string {
  const func = FuncUtils.getFunc(EFuncType.MineShop);
  return func ? L.getLan(func.name) : '';
}

/** Other holders stay nameless. */
export function holderName(name: string, isOwn: boolean): string {
  const shown = isOwn ? name : L.getLan(TEXT_STRANGER);
  return MineTeamData.isTeamMine() ? L.getLanFM(TEXT_TEAM_OF, shown) : shown;
}

/** What a mine holds, or with nothing in stock what it produces. */
export const outputOf = ({ rew, temId }: MsgMineDetails): GItem[] =>
  rew.length ? rew : MineData.getDefaultRewards(temId);

export const roleMarkOf = (rid: number): string =>
  MineData.getMinePackRes(MineTeamData.cheackIsLeader(rid) ? 'team_mark_1' : 'team_mark_2');

export function openMember(member?: MTMemberInfo): void {
  if (member) R.notifyView(EEvent.Mine_Team_MemberInfo, member);
}

export function askToHandOver(handOver: () => void): void {
  askToConfirm(TEXT_HAND_OVER, handOver);
}

/** Pooled nodes have no parent that would destroy them. */
export function emptyPool(key: string): void {
  while (Pool.size(key)) Pool.take(key, () => new Node()).destroy();
}
