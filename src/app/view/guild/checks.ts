/** The checks and questions that come before the guild's requests. */
import { askToConfirm } from '#app/components/pop/askToConfirm';
import type { DialogData } from '#app/components/pop/InfoDialog';
import { MsgTips } from '#app/components/pop/MsgTips';
import { GuildData } from '#app/data/GuildData';
import { RoleData } from '#app/data/RoleData';
import { GuildModel } from '#app/model/GuildModel';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import { GuildPermiss, GuildSetting } from '#enums/guild';

export const TEXT_CONFIRM_DISSOLVE = 5000247;
const TEXT_NAME_TOO_LONG = 5000181;
const TEXT_NOTICE_TOO_LONG = 5000182;
const TEXT_NO_RIGHT = 5000231;

/** Returns whether the condition holds. If not, it shows the text as an error. */
export function ensure(holds: boolean, textId: number, ...values: (string | number)[]): boolean {
  if (!holds) MsgTips.tipsError(L.getLanFM(textId, ...values));
  return holds;
}

export const checkNameLength = (name: string): boolean =>
  ensure(name.length <= setting(GuildSetting.NameLength), TEXT_NAME_TOO_LONG);

export const checkNoticeLength = (notice: string): boolean =>
  ensure(notice.length <= setting(GuildSetting.NoticeLength), TEXT_NOTICE_TOO_LONG);

export const checkRights = (...rights: GuildPermiss[]): boolean =>
  ensure(rights.every(GuildData.checkPermiss), TEXT_NO_RIGHT);

/**
 * Asks with two buttons; `content` is markup. The dialog outlives a change of guild, so its answer counts only in the
 * guild in which it was asked.
 */
export function ask(content: string, onConfirm: () => void, more?: DialogData): void {
  const guildId = RoleData.factionId;
  const confirmHandler = () => {
    if (RoleData.factionId === guildId) onConfirm();
  };
  askToConfirm(content, confirmHandler, more);
}

export function askToDissolve(): void {
  if (checkRights(GuildPermiss.Dismiss)) ask(L.getLan(TEXT_CONFIRM_DISSOLVE), GuildModel.ReqDissolveFaction);
}
