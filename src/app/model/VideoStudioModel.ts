import { MsgTips } from '#app/components/pop/MsgTips';
import { VideoStudioData } from '#app/data/VideoStudioData';
import { ChatJumpUtils } from '#app/utils/ChatJumpUtils';
import { AModel } from '#core/base/Model';
import type { Relayed } from '#core/notifications';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import type { ChatType } from '#enums/chat';
import { EEvent } from '#enums/event/EEvent';
import { JumpType } from '#enums/JumpType';
import { ProtoDef } from '#enums/ProtoDef';
import { EVideo } from '#enums/replays';
import type { Reply } from '#formats/messages';

declare module '#core/notifications' {
  interface Bodies extends Relayed<typeof VideoStudioModel> {}
}

/** The lists in which an entry of a kind may stand. */
const listsOf = (kind: EVideo): EVideo[] => [kind, EVideo.WeekTop, EVideo.Collection, EVideo.Owner];

/** Messages of the replay gallery. */
export class VideoStudioModel extends AModel {
  static override readonly relays = {
    [ProtoDef.onReportGetReportReq_262002]: EEvent.VideoStudio_262002,
    [ProtoDef.onReportGetReportListReq_262003]: EEvent.VideoStudio_262003,
    [ProtoDef.onFightVodieReportReq_262005]: EEvent.VideoStudio_262005,
  } as const;

  static register(): void {
    VideoStudioModel.addProto(
      ProtoDef.onReportLikeReq_262001,
      ProtoDef.onReportGetReportListReq_262003,
      ProtoDef.onReportGetInfoReq_262004,
      ProtoDef.onReportCollectReq_262006,
      ProtoDef.onReportUnclollectReq_262007,
      ProtoDef.onReportPlayReq_262008,
      ProtoDef.onReportShareReq_262009,
      ProtoDef.onReportCollectListReq_262010,
    );
    VideoStudioModel.addRelays();
    VideoStudioModel.addGuard(ProtoDef.onReportLikeReq_262001, { about: 'id' });
    VideoStudioModel.addGuard(ProtoDef.onFightVodieReportReq_262005, { isQuery: true });
    VideoStudioModel.addGuard(ProtoDef.onReportCollectReq_262006, { about: 'id' });
    VideoStudioModel.addGuard(ProtoDef.onReportUnclollectReq_262007, { about: 'id' });
    VideoStudioModel.addGuard(ProtoDef.onReportPlayReq_262008);
    VideoStudioModel.addGuard(ProtoDef.onReportShareReq_262009);
    ChatJumpUtils.register(JumpType.Video_Data, (type, id) => {
      if (VideoStudioData.checkCanPlay()) VideoStudioModel.ReportGetReportReq_262002(id, type);
    });
  }

  static ReportLikeReq_262001(id: number, type: EVideo): void {
    VideoStudioModel.sendMsg(ProtoDef.onReportLikeReq_262001, { id, type });
  }

  /** For the chat's links. It sends the play request, so that the viewing is counted. */
  static ReportGetReportReq_262002(id: number, type: EVideo): void {
    VideoStudioModel.ReportPlayReq_262008(id, type);
  }

  static ReportGetReportListReq_262003(type: EVideo): void {
    VideoStudioModel.sendMsg(ProtoDef.onReportGetReportListReq_262003, { type });
  }

  /** Today's likes. */
  static ReportGetInfoReq_262004(): void {
    VideoStudioModel.sendMsg(ProtoDef.onReportGetInfoReq_262004);
  }

  /** The report of an entry, for its statistics. */
  static FightVodieReportReq_262005(reportId: number, type: EVideo): void {
    VideoStudioModel.sendMsg(ProtoDef.onFightVodieReportReq_262005, { reportId, type });
  }

  static ReportCollectReq_262006(id: number, type: EVideo): void {
    VideoStudioModel.sendMsg(ProtoDef.onReportCollectReq_262006, { id, type });
  }

  static ReportUnclollectReq_262007(id: number, type: EVideo): void {
    VideoStudioModel.sendMsg(ProtoDef.onReportUnclollectReq_262007, { id, type });
  }

  static ReportPlayReq_262008(id: number, type: EVideo): void {
    VideoStudioModel.sendMsg(ProtoDef.onReportPlayReq_262008, { id, type });
  }

  static ReportShareReq_262009(id: number, type: EVideo, chatType: ChatType, attName: string, defName: string): void {
    VideoStudioModel.sendMsg(ProtoDef.onReportShareReq_262009, { id, type, chatType, attName, defName });
  }

  static ReportCollectListReq_262010(): void {
    VideoStudioModel.sendMsg(ProtoDef.onReportCollectListReq_262010);
  }

  static onReportLikeReq_262001({ id, type, like }: Reply<ProtoDef.onReportLikeReq_262001>): void {
    if (!id) return;
    for (const kind of listsOf(type)) VideoStudioData.onUpdateLike(kind, id, like);
    R.notifyView(EEvent.VideoStudio_262001);
  }

  static onReportGetReportListReq_262003(reply: Reply<ProtoDef.onReportGetReportListReq_262003>): void {
    VideoStudioData.setData(reply);
  }

  static onReportGetInfoReq_262004({ likes }: Reply<ProtoDef.onReportGetInfoReq_262004>): void {
    VideoStudioData.arrLikeIds = likes;
    R.notifyView(EEvent.VideoStudio_262004);
  }

  static onReportCollectReq_262006({ vedio: { id, type } }: Reply<ProtoDef.onReportCollectReq_262006>): void {
    const collection = VideoStudioData.getListByType(EVideo.Collection);
    const entry = [type, EVideo.WeekTop, EVideo.Owner].map(kind => VideoStudioData.getVideo(kind, id)).find(Boolean);
    if (collection && entry) {
      collection.report.unshift(entry);
      MsgTips.tipsInfo('收藏成功');
    }
    R.notifyView(EEvent.VideoStudio_262006);
  }

  static onReportUnclollectReq_262007({ vedio }: Reply<ProtoDef.onReportUnclollectReq_262007>): void {
    const collection = VideoStudioData.getListByType(EVideo.Collection);
    if (collection) collection.report = collection.report.filter(({ id }) => id !== vedio.id);
    MsgTips.tipsInfo('成功取消收藏');
    R.notifyView(EEvent.VideoStudio_262007);
  }

  static onReportPlayReq_262008({ id, type, play }: Reply<ProtoDef.onReportPlayReq_262008>): void {
    if (!id) return;
    for (const kind of listsOf(type)) VideoStudioData.onUpdatePlay(kind, id, play);
    R.notifyView(EEvent.VideoStudio_262008);
  }

  static onReportShareReq_262009({ id, type, share }: Reply<ProtoDef.onReportShareReq_262009>): void {
    VideoStudioData.lastShareTime = TimeUtils.getServerTime();
    if (!id) return;
    for (const kind of listsOf(type)) VideoStudioData.onUpdateShare(kind, id, share);
    R.notifyView(EEvent.VideoStudio_262009);
  }

  static onReportCollectListReq_262010({ vedios }: Reply<ProtoDef.onReportCollectListReq_262010>): void {
    VideoStudioData.arrCollectVideo = vedios;
    R.notifyView(EEvent.VideoStudio_262010);
  }
}
