import { TextTab, type TextTabLook } from '#app/components/base/TextTab';
import { PathMgr } from '#core/utils/PathMgr';
import { EVideo } from '#enums/replays';
import { FRAMES } from '#formats/kit';
import type { Nodes } from '#generated/nodes';

export interface VideoStudioMainTabItem extends Nodes<'videoStudio/VideoStudioMainTabItem'> {}

/** The lists of the tabs, from left to right. */
export const TAB_KINDS = [EVideo.WeekTop, EVideo.JJCArena, EVideo.JJCCross, EVideo.Sociaty, EVideo.Friend];

/** One tab of a strip. The right end is the mirror image of the left. */
export class VideoStudioMainTabItem extends TextTab {
  protected readonly look: TextTabLook = { color: ['#c6d1e7', '#ffffff'], stroke: ['#1c2444', '#5d3600'] };

  protected override dataChanged(): void {
    super.dataChanged();
    const isLast = this.index === TAB_KINDS.length - 1;
    const [off, on] =
      isLast || !this.index ? [FRAMES.stripEnd, FRAMES.stripEndOn] : [FRAMES.stripTab, FRAMES.stripTabOn];
    const look = { slice: off.slice.join(), scaleX: isLast ? -1 : 1 };
    Object.assign(this.img_bg, look, { src: PathMgr.getCommon(off.file) });
    Object.assign(this.img_sel, look, { src: PathMgr.getCommon(on.file) });
  }
}
