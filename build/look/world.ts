import { ChatData } from '#app/data/ChatData';
import { RedPointData } from '#app/data/RedPointData';
import { RoleData } from '#app/data/RoleData';
import { ChatType } from '#enums/chat';

const SAID: [type: ChatType, nick: string, chatData: string][] = [
  [ChatType.Faction, '铁匠老莫', '今晚八点公会战，别迟到[10]'],
  [ChatType.World, '石楠谷主', '组队副本第五层，缺一位辅助'],
  [ChatType.System, '', '恭喜沼地的旅人招募到传说英雄'],
];

/** Fills the stores with the state that a server would send, for the gallery. */
export function loadSampleWorld(): void {
  RoleData.level = 60;
  RedPointData.register('something waits', RoleData, () => true);
  const role = { serverId: 1, level: 60, head: 10002, headFrame: 1 };
  const lines = SAID.map(([type, nick, chatData], i) => ({
    type,
    time: i,
    msg: { time: i, chatData, ...(nick && { role: { ...role, rid: i + 1, nick } }) },
  }));
  ChatData.addChatLog(lines);
}
