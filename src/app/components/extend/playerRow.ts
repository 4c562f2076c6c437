import { FriendData } from '#app/data/FriendData';
import { L } from '#core/config/L';
import type { Label } from '#engine';
import type { MsgRoleInfo } from '#formats/messages/friends';
import type { HeadComp } from './HeadComp';

// What the lists of players share: the friend window's, and the chat's pickers.

const TEXT_ONLINE = 1820050;
const ONLINE_COLOUR = '#008409';
const OFFLINE_COLOUR = '#e01b06';

export const friendRows = (): MsgRoleInfo[] => FriendData.getMyFriendList().map(({ msgRoleInfo }) => msgRoleInfo);

/** A tap on the head opens the player's card, unless the head's `cusClick` says otherwise. */
export function showHead(head: HeadComp, role: MsgRoleInfo): void {
  head.setHead(role.head, role.level, role.name, role.rid);
  head.setHeadFrameId(role.headFrame ?? 0);
}

export function showPlayer(row: { com_head: HeadComp; lbl_name: Label; lbl_state: Label }, role: MsgRoleInfo): void {
  showHead(row.com_head, role);
  row.lbl_name.text = role.name;
  showOnlineState(row.lbl_state, role);
}

export function showOnlineState(label: Label, { lineTime }: MsgRoleInfo): void {
  label.text = lineTime ? '离线' : L.getLan(TEXT_ONLINE);
  label.color = lineTime ? OFFLINE_COLOUR : ONLINE_COLOUR;
}

/** Sorts online players first, then those who left last. */
export const byPresence = ({ lineTime: a = 0 }: MsgRoleInfo, { lineTime: b = 0 }: MsgRoleInfo): number =>
  Number(!b) - Number(!a) || b - a;
