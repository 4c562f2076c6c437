import { GuildData } from '#app/data/GuildData';
import { GuildWarData } from '#app/data/guild/GuildWarData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { GameConst } from '#client/GameConst';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { EGuildBtnPos, GuildRedPointType } from '#enums/guild';

export interface GuildButtonEntry {
  name: string;
  iconPath: string;
  visible: () => boolean;
  command: () => void;
  redPoint?: () => boolean;
}

const menuTop = (): GuildButtonEntry[] => [
  {
    name: 'GuildRank',
    iconPath: PathMgr.getRes('guild/guild_rank.png'),
    visible: () => true,
    command: () => R.notifyView(EEvent.GuildRankViewOpen),
  },
  {
    name: 'Treasury',
    iconPath: PathMgr.getRes('guild/guild_treasury.png'),
    visible: () => GameConst.isPay() && FuncUtils.FuncBtnShow(EFuncType.GuildTreasure),
    command: () => R.notifyView(EEvent.GuildTreasuryOpen),
    redPoint: () => GuildData.getRedPointByType(GuildRedPointType.GUILD_BOD_BOX),
  },
];

const warButton = (name: string, picture: string, command: () => void): GuildButtonEntry => ({
  name,
  iconPath: PathMgr.getRes(`guild/battle/battle_${picture}.png`),
  visible: () => true,
  command,
});

/** After the season's end the command gives a toast instead. */
const duringWar = (command: () => void) => (): void => {
  if (GuildWarData.checkActEnd()) command();
};

const openBoxes = (): void => R.notifyView(EEvent.GuildBattleBoxOpen, { index: Math.max(0, GuildWarData.grade - 2) });

const battleBottom = (): GuildButtonEntry[] => [
  warButton(
    'levelRank',
    'levelRank',
    duringWar(() => R.notifyView(EEvent.GuildMatchRankOpen1)),
  ),
  {
    ...warButton('LevelBox', 'lvbox', duringWar(openBoxes)),
    redPoint: () => GuildData.getRedPointByType(GuildRedPointType.GUILD_BATTLE_BOX),
  },
  warButton('RankReward', 'rankReward', () => R.notifyView(EEvent.GuildRankRewardsOpen)),
  warButton('King', 'king', () => R.notifyView(EEvent.GuildBattleHonurOpen)),
  warButton(
    'BattleInfo',
    'battleInfo',
    duringWar(() => R.notifyView(EEvent.GuildBattleInfoOpen)),
  ),
];

const ENTRIES: Partial<Record<EGuildBtnPos, () => GuildButtonEntry[]>> = {
  [EGuildBtnPos.MenuTop]: menuTop,
  [EGuildBtnPos.BattleBottom]: battleBottom,
};

/** The round buttons of the guild's screens. */
export const GuildButtonConfig = {
  getBtnCfgs: (position: EGuildBtnPos): GuildButtonEntry[] => ENTRIES[position]?.() ?? [],
};
