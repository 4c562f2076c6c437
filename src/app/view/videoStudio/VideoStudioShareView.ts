import { MsgTips } from '#app/components/pop/MsgTips';
import { GuildData } from '#app/data/GuildData';
import { VideoStudioModel } from '#app/model/VideoStudioModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AView } from '#core/base/AView';
import type { NotificationName } from '#core/notifications';
import { ChatType } from '#enums/chat';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { VideoMark } from '#formats/messages/replays';
import type { Nodes } from '#generated/nodes';

export interface VideoStudioShareView extends Nodes<'videoStudio/VideoStudioShare'> {}

const TEXT_SHARED = 1400034;
const TEXT_NO_GUILD = 1830011;

/** Asks to which chat channel a replay goes. */
export class VideoStudioShareView extends AView<VideoMark & { attName: string; defName: string }> {
  override readonly purpose = 'question';

  protected override onCreate(): void {
    this.btn_guild.visible = GuildData.hasGuild();
    if (!this.btn_guild.visible) this.height -= this.btn_guild.y - this.btn_world.y;
    this.btn_world.on('click', this, () => this.share(ChatType.World, EFuncType.WorldChatSend));
    this.btn_guild.on('click', this, this.onGuild);
    this.closeWhenOwnDone(ProtoDef.onReportShareReq_262009);
  }

  private onGuild(): void {
    if (GuildData.hasGuild()) this.share(ChatType.Faction, EFuncType.FactionChat);
    else MsgTips.tipsError2Tag(TEXT_NO_GUILD);
  }

  private share(channel: ChatType, needed: EFuncType): void {
    const { id, type, attName, defName } = this.data;
    if (FuncUtils.FuncOpen(needed, true)) VideoStudioModel.ReportShareReq_262009(id, type, channel, attName, defName);
  }

  override getObservers(): NotificationName[] {
    return [EEvent.VideoStudio_262009];
  }

  override handleMessage(): void {
    MsgTips.tipsInfo2Tag(TEXT_SHARED);
  }
}
