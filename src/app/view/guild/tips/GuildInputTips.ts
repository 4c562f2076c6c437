import { GuildData } from '#app/data/GuildData';
import { GuildModel } from '#app/model/GuildModel';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import { type GuildInputType, GuildSetting } from '#enums/guild';
import type { Nodes } from '#generated/nodes';
import { checkNoticeLength, ensure } from '../checks';
import { GuildView } from '../GuildView';

export interface GuildInputTips extends Nodes<'guild/tips/GuildInputTips'> {}

const TEXT_EMPTY = 5000244;
const TEXT_UNCHANGED = 5000245;
const TEXT_PROMPT = 5000257;

/** The editor of the guild's notice. */
export class GuildInputTips extends GuildView<{ type: GuildInputType }> {
  protected override onCreate(): void {
    const longest = setting(GuildSetting.NoticeLength);
    this.input_text.maxChars = longest;
    this.input_text.prompt = L.getLanFM(TEXT_PROMPT, longest);
    this.btn_confirm.on('click', this, this.onConfirm);
  }

  private onConfirm(): void {
    const notice = this.input_text.text.trim();
    const isValid =
      ensure(notice !== '', TEXT_EMPTY) &&
      checkNoticeLength(notice) &&
      ensure(notice !== GuildData.getGuildDetail()?.notice, TEXT_UNCHANGED);
    if (!isValid) return;
    GuildModel.ReqNoticeChange(notice);
    this.close();
  }
}
