/** What the rankings and reward lists of the guild's modes share. */

import type { HeadComp } from '#app/components/extend/HeadComp';
import { type RankBadge, showMedalTint } from '#app/components/ranking/RankBadge';
import type { RewardRow } from '#app/components/rewards/RewardRow';
import { RoleData } from '#app/data/RoleData';
import { TextUtils } from '#app/utils/TextUtils';
import { L } from '#core/config/L';
import type { Image, Label } from '#engine';
import type { FMemberRank } from '#formats/messages/guildBosses';
import type { RoleBase } from '#formats/messages/shared';
import type { GItem } from '#formats/records';
import { Ink } from '../rows';

const TEXT_RANK = 5000103;
const TEXT_DAMAGE = 5000104;
const TEXT_UNRANKED = 5000105;

interface RankCell {
  badge: RankBadge;
  img_tint: Image;
}

interface MemberCell extends RankCell {
  head: HeadComp;
  lbl_name: Label;
}

interface BandCell extends RankCell {
  lbl_band: Label;
  rewards: RewardRow;
}

export function showRank({ badge, img_tint }: RankCell, rank: number): void {
  badge.rank = rank;
  showMedalTint(img_tint, rank);
}

export function showMember(cell: MemberCell, { rank, role }: { rank: number; role: RoleBase }): void {
  showRank(cell, rank);
  cell.head.setHead(role.head, role.level, role.name, role.rid);
  cell.head.setHeadFrameId(role.headFrame);
  cell.lbl_name.text = role.name;
}

/** The rewards of the ranks from `best` to `worst`. A band of one rank shows that rank's badge. */
export function showBand(cell: BandCell, best: number, worst: number, rewards: readonly GItem[]): void {
  const isSingle = best === worst;
  showRank(cell, isSingle ? best : 0);
  cell.badge.visible = isSingle;
  cell.lbl_band.text = isSingle ? '' : `${best}-${worst}`;
  cell.rewards.show(rewards);
}

export const ownRowOf = (ranks: readonly FMemberRank[]): FMemberRank | undefined =>
  ranks.find(({ role }) => role.rid === RoleData.rid);

/** Markup for the player's or the guild's rank; 0 means unranked. */
export function rankLine(rank = 0, { textId = TEXT_RANK, colour = Ink.Green } = {}): string {
  const place = rank
    ? TextUtils.setColorString(rank, colour)
    : TextUtils.setColorString(L.getLan(TEXT_UNRANKED), Ink.Red);
  return L.getLanFM(textId, place);
}

export const damageLine = (damage: string | number): string =>
  L.getLanFM(TEXT_DAMAGE, TextUtils.setColorString(damage, Ink.Green));
