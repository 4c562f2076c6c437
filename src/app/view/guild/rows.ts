/** What the guild's lists of guilds and of players share. */

import type { HeadComp } from '#app/components/extend/HeadComp';
import { showHead } from '#app/components/extend/playerRow';
import { GuildData, type MemberRow } from '#app/data/GuildData';
import { RoleData } from '#app/data/RoleData';
import { L } from '#core/config/L';
import { TimeUtils } from '#core/utils/TimeUtils';
import type { Label } from '#engine';
import { HeadClickType } from '#enums/common';
import { DAY, HOUR } from '#enums/time';
import type { GFactoinMember } from '#formats/messages/guild';

export const TEXT_MEMBERS = 5000045;
export const TEXT_JOIN_LEVEL = 5000046;
const TEXT_JUST_LEFT = 5000184;
const TEXT_ONLINE = 5000185;
const TEXT_MINUTES_AGO = 5000186;
const TEXT_HOURS_AGO = 5000187;
const TEXT_DAYS_AGO = 5000188;

/** Text colours on parchment. */
export const Ink = { Plain: '#6c3a2a', Green: '#008409', Red: '#e01b06' };

/** The largest first. */
const TIME_UNITS = [
  [DAY, TEXT_DAYS_AGO],
  [HOUR, TEXT_HOURS_AGO],
  [60, TEXT_MINUTES_AGO],
] as const;

export function lastSeenText(lastOfflineTime: number): string {
  if (!lastOfflineTime) return L.getLan(TEXT_ONLINE);
  const elapsed = TimeUtils.getServerTime() - lastOfflineTime;
  const unit = TIME_UNITS.find(([seconds]) => elapsed >= seconds);
  return unit ? L.getLanFM(unit[1], Math.floor(elapsed / unit[0])) : L.getLan(TEXT_JUST_LEFT);
}

interface MemberNodes {
  com_head: HeadComp;
  lbl_name: Label;
  lbl_post: Label;
  lbl_state: Label;
}

export function showMember(row: MemberNodes, { role, post, lastOfflineTime }: GFactoinMember): void {
  row.com_head.cusClick = HeadClickType.NONE;
  showHead(row.com_head, role);
  row.lbl_name.text = role.name;
  row.lbl_name.color = RoleData.checkIsMy(role.rid) ? Ink.Green : Ink.Plain;
  row.lbl_post.text = GuildData.getPositionName(post);
  row.lbl_state.text = lastSeenText(lastOfflineTime);
  row.lbl_state.color = lastOfflineTime ? Ink.Red : Ink.Green;
}

/** The player's own row opens nothing. */
export function openMemberCard({ fromView, member }: MemberRow): void {
  if (!RoleData.checkIsMy(member.role.rid)) GuildData.sendOpenHandleNotify(fromView, member);
}
