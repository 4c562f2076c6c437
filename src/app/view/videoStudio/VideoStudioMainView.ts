import { BattleData } from '#app/data/BattleData';
import { VideoStudioData } from '#app/data/VideoStudioData';
import { VideoStudioModel } from '#app/model/VideoStudioModel';
import { AView } from '#core/base/AView';
import { sayError } from '#core/common/log';
import { L } from '#core/config/L';
import { OpeningRequests } from '#core/net/OpeningRequests';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { ScreenUpdate } from '#core/view/ScreenUpdate';
import { EEvent } from '#enums/event/EEvent';
import { EVideo } from '#enums/replays';
import type { Nodes } from '#generated/nodes';
import { kindName, likesLeftText } from './texts';
import { TAB_KINDS } from './VideoStudioMainTabItem';

export interface VideoStudioMainView extends Nodes<'videoStudio/VideoStudioMain'> {}

const TEXT_ALL_KINDS = 1400038;

/** The replay gallery: the week's top list, and a list for each kind of fight. */
export class VideoStudioMainView extends AView {
  private kind = EVideo.WeekTop;
  /** The chosen item of the filter. */
  private filterIndex = 0;

  protected override onCreate(): void {
    VideoStudioData.Init();
    this.btn_own.on('click', this, () => R.notifyView(EEvent.VideoStudioMyVideo, { type: EVideo.Owner }));
    this.btn_collection.on('click', this, () => R.notifyView(EEvent.VideoStudioMyVideo, { type: EVideo.Collection }));
    this.list_tab.array = TAB_KINDS.map(kind => ({ text: kindName(kind) }));
    this.list_tab.selectQuietly(0);
    this.list_tab.selectHandler = index => this.onTab(index);
    this.resetFilter();

    // The likes, then the collection, then the list: after the login each reply asks for the next.
    OpeningRequests.askUnless(VideoStudioData.arrLikeIds, () => VideoStudioModel.ReportGetInfoReq_262004());
    OpeningRequests.record(() => {
      VideoStudioModel.ReportCollectListReq_262010();
      VideoStudioModel.ReportGetReportListReq_262003(this.kind);
    });
    if (VideoStudioData.arrLikeIds) this.onLikes();
    this.onRefresh();
  }

  /** The list of a tab may have been lost with the connection. */
  override onRefresh(): void {
    if (VideoStudioData.arrCollectVideo) this.selectKind();
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.VideoStudio_262001]: () => this.selectTab(),
      // It also comes again after a reconnect.
      [EEvent.VideoStudio_262003]: ({ type }) => type === this.kind && this.showFiltered(),
      [EEvent.VideoStudio_262004]: () => this.onLikes(),
      [EEvent.VideoStudio_262005]: ({ result }) =>
        result && R.notifyView(EEvent.Battle_BattleResultInfo, BattleData.initBattle(result)),
      [EEvent.VideoStudio_262008]: () => this.showList(),
      [EEvent.VideoStudio_262009]: () => this.showList(),
      [EEvent.VideoStudio_262010]: () => this.onCollection(),
    };
  }

  private onLikes(): void {
    if (!VideoStudioData.arrCollectVideo) VideoStudioModel.ReportCollectListReq_262010();
    this.lbl_likes.text = likesLeftText();
    this.list.redraw();
  }

  /** When an update has repeated the request, the chosen filter stays. */
  private onCollection(): void {
    if (ScreenUpdate.isRunning) this.selectKind();
    else this.selectTab();
  }

  private onTab(index: number): void {
    this.kind = TAB_KINDS[index];
    this.list.scrollTo(0);
    this.selectTab();
  }

  private selectTab(): void {
    this.resetFilter();
    this.selectKind();
  }

  private selectKind(): void {
    this.combo.visible = this.kind === EVideo.WeekTop;
    OpeningRequests.askUnless(VideoStudioData.isFresh(this.kind), () =>
      VideoStudioModel.ReportGetReportListReq_262003(this.kind),
    );
    this.showFiltered();
  }

  /** The whole list: the filter starts anew. */
  private showList(): void {
    const stored = VideoStudioData.getListByType(this.kind);
    if (!stored) {
      sayError('the replay list has not arrived', this.kind);
      return;
    }
    this.resetFilter();
    this.list.update(stored.report);
  }

  /** Its items are the tabs', with "all" in place of the top list. */
  private resetFilter(): void {
    const arr = TAB_KINDS.map((kind, i) => (i ? kindName(kind) : L.getLan(TEXT_ALL_KINDS)));
    const onFilter = (index: number) => {
      this.filterIndex = index;
      this.list.scrollTo(0);
      this.showFiltered();
    };
    this.filterIndex = 0;
    this.combo.setData({ arr, index: 0, handle: onFilter }, this);
  }

  private showFiltered(): void {
    const { filterIndex: index } = this;
    const stored = VideoStudioData.getListByType(this.kind);
    // Until it has arrived, the list must not say that there is nothing.
    this.list.visible = stored !== undefined;
    this.list.update(stored?.report.filter(({ type }) => !index || type === TAB_KINDS[index]) ?? []);
  }
}
