/** What the controllers of the guild and of its modes share. */
import type { GuildTabInfo } from '#app/components/base/TabInfo';
import { GuildData } from '#app/data/GuildData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { ViewInfo } from '#core/view/ViewInfo';
import type { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';

export interface GuildTabOptions {
  tabIndex?: number;
  title?: string;
  /** The key under which the panel remembers its last tab. */
  cacheIndexType?: number;
  /** The rules behind the panel's help button. */
  gameRuleType?: number;
}

export type GuildTabRecord = ViewInfo & GuildTabOptions & { tab: GuildTabInfo[] };

/** Whether the player is in a guild. One who is not gets the guild list. */
function checkOpenGuild(): boolean {
  if (!GuildData.hasGuild()) R.notifyView(EEvent.GuildCreatePanelOpen);
  return GuildData.hasGuild();
}

/** Limits a route to the members of a guild, and to players for whom the function is open. */
export const forMembers =
  <Body>(route: (body: Body) => void, func?: EFuncType) =>
  (body: Body): void => {
    if (checkOpenGuild() && (!func || FuncUtils.FuncOpen(func, true))) route(body);
  };

/** The record of a `GuildTabPanel`. An `index` above 0 in the body overrides `tabIndex`. */
export function getGuildTabView(
  name: string,
  tab: GuildTabInfo[],
  body?: { index?: number },
  options: GuildTabOptions = {},
): GuildTabRecord {
  const record = new ViewInfo(PathMgr.getAppSkin(SkinEnum.GuildTabPanel), body);
  return Object.assign(record, options, { name, tab, tabIndex: body?.index || options.tabIndex || 0 });
}
