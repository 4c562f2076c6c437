import { ChatData } from '#app/data/ChatData';
import { GuildData } from '#app/data/GuildData';
import { JJCTeamData } from '#app/data/JJCTeamData';
import { MineTeamData } from '#app/data/MineTeamData';
import { TeamCopyData } from '#app/data/TeamCopyData';
import { TEAM_CHANNELS } from '#app/model/ChatModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { L } from '#core/config/L';
import { ChatType, GuildChannel, TeamChannel } from '#enums/chat';
import { EFuncType as F } from '#enums/EFuncType';

// The channels and sub-channels of the chat window: which are listed, and who may enter and write in them.

export interface ChannelTab {
  type: ChatType;
  text: string;
  /** The function that must be open to enter. */
  needs?: F;
}

export interface SubTab extends ChannelTab {
  subType: number;
}

const TABS = [
  { type: ChatType.System, label: 1830001, listedBy: F.SystemChat },
  { type: ChatType.Server, label: 1830002, listedBy: F.ServerChatLook },
  { type: ChatType.World, label: 1830003, listedBy: F.WorldChatLook },
  { type: ChatType.Faction, label: 1830005, listedBy: F.FactionChat, needs: F.Guild },
  { type: ChatType.Team, label: 1830020, listedBy: F.TeamChat },
  { type: ChatType.Friend, label: 1830004, listedBy: F.FriendChat },
];

const TEAMS = {
  [TeamChannel.Dungeon]: {
    text: '地宫队伍',
    noTeam: 1830028,
    teamId: () => TeamCopyData.teamInfo?.teamInfo.teamId,
  },
  [TeamChannel.Mine]: {
    text: '矿洞队伍',
    noTeam: 1830029,
    teamId: () => MineTeamData.realTeamInfo?.teamId,
  },
  [TeamChannel.Arena]: {
    text: '竞技队伍',
    noTeam: 1830030,
    teamId: () => JJCTeamData.teamId || undefined,
  },
};

/** What must be open to write in a channel. */
export const SEND_FUNCTIONS: Partial<Record<ChatType, F>> = {
  [ChatType.World]: F.WorldChatSend,
  [ChatType.Server]: F.ServerChatSend,
};

export const channelTabs = (): ChannelTab[] =>
  TABS.filter(({ listedBy }) => FuncUtils.FuncBtnShow(listedBy)).map(({ type, label, listedBy, needs = listedBy }) => ({
    type,
    text: L.getLan(label),
    needs,
  }));

export function subTabsOf(type: ChatType): SubTab[] {
  if (type === ChatType.Faction)
    return [
      { type, subType: GuildChannel.Own, text: '我的公会', needs: F.FactionChat },
      { type, subType: GuildChannel.Recruit, text: '公会招募' },
    ];
  if (type !== ChatType.Team) return [];
  const teams = TEAM_CHANNELS.filter(([, needed]) => FuncUtils.FuncOpen(needed));
  return [
    { type, subType: TeamChannel.Recruit, text: '队伍招募' },
    ...teams.map(([subType]) => ({ type, subType, text: TEAMS[subType].text })),
  ];
}

/** The player's own guild or dungeon team, else the recruitment. */
export function firstSubTab(tabs: readonly SubTab[]): SubTab {
  const isSecond = tabs[0].type === ChatType.Faction ? !GuildData.hasGuild() : TeamCopyData.isInTeam;
  return isSecond ? (tabs[1] ?? tabs[0]) : tabs[0];
}

export const canEnter = ({ needs }: ChannelTab, showTips = false): boolean =>
  !needs || FuncUtils.FuncOpen(needs, showTips);

export const hasNews = (type: ChatType): boolean =>
  ChatData.getChannelRed(type) || (type === ChatType.World && ChatData.answerRed);

export const isReadOnly = (type: ChatType, subType: number): boolean =>
  type === ChatType.System ||
  (type === ChatType.Faction && subType === GuildChannel.Recruit) ||
  (type === ChatType.Team && subType === TeamChannel.Recruit);

const teamOf = (type: ChatType, subType: number) =>
  type === ChatType.Team ? TEAMS[subType as keyof typeof TEAMS] : undefined;

/** The player's own team that hears a sub-channel. */
export const teamIdOf = (type: ChatType, subType: number): number | undefined => teamOf(type, subType)?.teamId();

/** The id of the text that says which team the player lacks to write here; 0 when none is lacking. */
export function missingTeam(type: ChatType, subType: number): number {
  const team = teamOf(type, subType);
  return team && team.teamId() === undefined ? team.noTeam : 0;
}

export const allowsMentions = (type: ChatType): boolean =>
  (type === ChatType.World || type === ChatType.Faction) && FuncUtils.FuncOpen(F.ChatNoticeOther);
