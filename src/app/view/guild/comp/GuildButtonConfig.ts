import { GuildData } from '#app/data/GuildData';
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

const ENTRIES: Partial<Record<EGuildBtnPos, () => GuildButtonEntry[]>> = {
  [EGuildBtnPos.MenuTop]: menuTop,
};

/** The round buttons of the guild's screens. */
export const GuildButtonConfig = {
  getBtnCfgs: (position: EGuildBtnPos): GuildButtonEntry[] => ENTRIES[position]?.() ?? [],
};
