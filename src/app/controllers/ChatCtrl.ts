import type { MarqueeEntry } from '#app/model/NoticeModel';
import { NoticeComp } from '#app/view/notice/NoticeComp';
import { Ctrl, type Routes } from '#core/Ctrl';
import { EEvent } from '#enums/event/EEvent';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.Notice_Play]: MarqueeEntry[];
    [EEvent.Notice_Remove]: number;
  }
}

export class ChatCtrl extends Ctrl {
  protected override readonly routes: Routes = {
    [EEvent.Notice_Play]: entries => NoticeComp.play(entries),
    [EEvent.Notice_Remove]: noticeId => NoticeComp.find()?.removeNotice(noticeId),
  };
}
