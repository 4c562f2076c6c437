import { L } from '#app/config/L';
import { FriendData } from '#app/data/FriendData';
import type { Label } from '#engine';

/** A friend or guild member as the chat's pickers list them. */
export interface PlayerRow {
  rid: number;
  name: string;
  head: number;
  level: number;
  headFrame?: number;
  /** 0 while online, else when the player went offline. */
  lineTime?: number;
}

const TEXT_ONLINE = 1820050;

export const friendRows = (): PlayerRow[] => FriendData.getMyFriendList().map(({ msgRoleInfo }) => msgRoleInfo);

export function showOnlineState(label: Label, { lineTime }: PlayerRow): void {
  label.text = lineTime ? '离线' : L.getLan(TEXT_ONLINE);
  label.color = lineTime ? '#e01b06' : '#008409';
}
