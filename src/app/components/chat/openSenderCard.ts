import { R } from '#core/R';
import { HeadClickType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import type { GChatRole } from '#formats/messages/chat';

/** Opens the player card of a line's sender. */
export function openSenderCard({ rid, head, level, nick, headFrame, serverId }: GChatRole): void {
  R.notifyView(EEvent.Friend_RoleInfo, {
    roleInfo: { rid, head, level, name: nick, headFrame, serverId },
    type: HeadClickType.Normal,
  });
}
