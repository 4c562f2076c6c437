import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { GuildIconType, GuildRedPointType } from '#enums/guild';

interface Building {
  /** The id of its name. */
  text: number;
  /** What a tap posts. */
  opens: EEvent;
  redPoint?: GuildRedPointType;
  /** Its name plate has the red point at the left. */
  isMirrored?: true;
  /** The scale of its skeleton animation, where it has one. */
  skeletonScale?: number;
  /** The animation is the whole building. */
  hasNoPicture?: true;
}

const Red = GuildRedPointType;

export const BUILDINGS: Record<GuildIconType, Building> = {
  [GuildIconType.Donate]: {
    text: 5000057,
    opens: EEvent.GuildDonateViewOpen,
    redPoint: Red.GUILD_DONATE,
    isMirrored: true,
  },
  [GuildIconType.Task]: { text: 5000055, opens: EEvent.GuildTaskViewOpen, redPoint: Red.GUILD_MISSION },
  [GuildIconType.Hall]: {
    text: 5000050,
    opens: EEvent.GuildHallPanelOpen,
    redPoint: Red.APPLY_JOIN_GUILD,
    skeletonScale: 1,
  },
  [GuildIconType.Skill]: { text: 5000052, opens: EEvent.GuildSkillViewOpen, skeletonScale: 1, hasNoPicture: true },
  [GuildIconType.Explore]: { text: 5000056, opens: EEvent.GuildExploreBossListOpen, redPoint: Red.GUILD_TREASURE },
  [GuildIconType.Shop]: { text: 5000053, opens: EEvent.GuildShopViewOpen },
  [GuildIconType.Risk]: {
    text: 5000054,
    opens: EEvent.GuildRiskViewOpen,
    redPoint: Red.GUILD_RISK,
    isMirrored: true,
    skeletonScale: 1.44,
    hasNoPicture: true,
  },
  [GuildIconType.Contend]: {
    text: 5000051,
    opens: EEvent.GuildBattleMainViewOpen,
    redPoint: Red.GUILD_BATTLE,
    isMirrored: true,
  },
};

export function openBuilding(type?: GuildIconType): void {
  if (type) R.notifyView(BUILDINGS[type].opens);
}
