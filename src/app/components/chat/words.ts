import type { ChatLine } from '#app/data/ChatData';
import { RoleData } from '#app/data/RoleData';
import { TextUtils } from '#app/utils/TextUtils';
import { ChatType } from '#enums/chat';

const { setColorString, setClkFormat, fromPlayer, matchExpress } = TextUtils;

/** The link on a speaker's name. */
export const NAME = 'name';
const BLUE = '#5da2f5';
const RED = '#f42b2b';

const CHANNELS: Partial<Record<ChatType, [name: string, colour: string]>> = {
  [ChatType.System]: ['系统', '#ffcf5a'],
  [ChatType.World]: ['世界', '#8fd0ff'],
  [ChatType.Faction]: ['公会', '#8fe07a'],
  [ChatType.Server]: ['跨服', '#ffae7a'],
  [ChatType.Team]: ['组队', '#d9a6ff'],
};

/** The markup of a whole line: channel, speaker and text. A mention of the player is marked at the name. */
export function wordsOf({ msg, type, isNotice }: ChatLine, mentionsMe = false): string {
  const { role, templateId, chatData, chatData2 } = msg;
  // Announcements, such as a quiz winner's, come through the world channel without a sender.
  const bySystem = isNotice || !role || type === ChatType.System;
  const channel = CHANNELS[bySystem ? ChatType.System : type];
  const prefix = channel ? setColorString(`[${channel[0]}]`, channel[1]) : '';
  // What the server wrote keeps its markup, what a player typed has none.
  const words = role && !templateId ? fromPlayer(chatData) : (chatData2 ?? chatData);
  return `${prefix}${channel && !bySystem ? speaker(type, role, mentionsMe) : ''}：${matchExpress(words)}`;
}

function speaker(
  type: ChatType,
  { rid, nick, serverId }: NonNullable<ChatLine['msg']['role']>,
  meansMe: boolean,
): string {
  const home = type === ChatType.Server ? `[S${serverId}]` : '';
  const name = home + fromPlayer(nick);
  if (meansMe) return setColorString(`${name}@我`, RED);
  return RoleData.checkIsMy(rid) ? setColorString(name, BLUE) : setClkFormat(NAME, name, BLUE);
}
