/** What the controllers of the guild and of its modes share. */
import type { GuildTabInfo } from '#app/components/base/TabInfo';
import { GuildData } from '#app/data/GuildData';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { ViewInfo } from '#core/view/ViewInfo';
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
export function checkOpenGuild(): boolean {
  if (!GuildData.hasGuild()) R.notifyView(EEvent.GuildCreatePanelOpen);
  return GuildData.hasGuild();
}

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
