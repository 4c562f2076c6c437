import { VideoStudioData } from '#app/data/VideoStudioData';
import type { VideoStudioMyVideoView } from '#app/view/videoStudio/VideoStudioMyVideoView';
import type { VideoStudioShareView } from '#app/view/videoStudio/VideoStudioShareView';
import { Ctrl } from '#core/Ctrl';
import type { Reactions, ViewData } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.VideoStudioMyVideo]: ViewData<VideoStudioMyVideoView>;
    [EEvent.VideoStudioShareView]: ViewData<VideoStudioShareView>;
  }
}

/** Opens the screens of the replay gallery. */
export class VideoStudioCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.VideoStudioMain]: this.opens(SkinEnum.VideoStudioMain, PopEnum.Tips),
    [EEvent.VideoStudioMyVideo]: this.opens(SkinEnum.VideoStudioMyVideo, PopEnum.Tips),
    [EEvent.VideoStudioShareView]: this.opens(SkinEnum.VideoStudioShare, PopEnum.Tips),
    [EEvent.ZeroReset]: VideoStudioData.nextDay,
  };
}
