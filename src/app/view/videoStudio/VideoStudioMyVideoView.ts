import { VideoStudioData } from '#app/data/VideoStudioData';
import { VideoStudioModel } from '#app/model/VideoStudioModel';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import { OpeningRequests } from '#core/net/OpeningRequests';
import type { NotificationName } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { EVideo, MAX_COLLECTED } from '#enums/replays';
import type { Nodes } from '#generated/nodes';
import { kindName, likesLeftText } from './texts';

export interface VideoStudioMyVideoView extends Nodes<'videoStudio/VideoStudioMyVideo'> {}

const TEXT_OWN_NOTE = 1400029;
const TEXT_COLLECTED = 1400030;

/** The player's own fights, or the collection. */
export class VideoStudioMyVideoView extends AView<{ type: EVideo.Owner | EVideo.Collection }> {
  private get kind(): EVideo {
    return this.data.type;
  }

  protected override onCreate(): void {
    const { kind } = this;
    const isCollection = kind === EVideo.Collection;
    VideoStudioData.isOpenCollectView = isCollection;
    this.popUp.title = kindName(kind);
    this.lbl_note.text = isCollection ? '' : L.getLan(TEXT_OWN_NOTE);
    this.list.array = [];
    const isFresh = VideoStudioData.isFresh(kind);
    OpeningRequests.askUnless(isFresh, () => VideoStudioModel.ReportGetReportListReq_262003(kind));
    if (isFresh) this.showList();
  }

  protected override doDestroy(): void {
    VideoStudioData.isOpenCollectView = false;
  }

  override getObservers(): NotificationName[] {
    return [
      EEvent.VideoStudio_262001,
      EEvent.VideoStudio_262003,
      EEvent.VideoStudio_262004,
      EEvent.VideoStudio_262008,
      EEvent.VideoStudio_262009,
      EEvent.VideoStudio_262010,
    ];
  }

  override handleMessage(): void {
    this.showList();
  }

  private showList(): void {
    const entries = VideoStudioData.getListByType(this.kind)?.report;
    if (!entries) return;
    this.list.update(entries);
    this.lbl_likes.text = likesLeftText();
    if (this.kind === EVideo.Collection)
      this.lbl_note.text = L.getLanFM(TEXT_COLLECTED, Math.min(entries.length, MAX_COLLECTED), MAX_COLLECTED);
  }
}
