import { ChatData } from '#app/data/ChatData';
import type { MarqueeEntry } from '#app/model/NoticeModel';
import type { ChatView } from '#app/view/chat/ChatView';
import type { SendPropSelPlayer } from '#app/view/chat/gifts/SendPropSelPlayer';
import type { SendPropView } from '#app/view/chat/gifts/SendPropView';
import type { AnswerResult } from '#app/view/chat/quiz/AnswerResult';
import { NoticeComp } from '#app/view/notice/NoticeComp';
import { GameConst } from '#client/GameConst';
import { Ctrl } from '#core/Ctrl';
import type { Reactions, ViewData } from '#core/notifications';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.chat_OpenChatView]: ViewData<ChatView> | undefined;
    [EEvent.chat_answerResult]: ViewData<AnswerResult>;
    /** True moves the floating button aside, false moves it back. */
    [EEvent.chat_changeIconPos]: boolean;
    [EEvent.SendPropView]: ViewData<SendPropView>;
    [EEvent.SendPropPlayerView]: ViewData<SendPropSelPlayer>;
    [EEvent.Notice_Play]: MarqueeEntry[];
    [EEvent.Notice_Remove]: number;
  }
}

export class ChatCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.chat_OpenChatView]: data => this.openChat(data),
    [EEvent.chat_ChatFriendsView]: this.opens(SkinEnum.ChatFriendsView, PopEnum.Tips),
    [EEvent.chat_AnswerView]: this.opens(SkinEnum.ChatAnswerView, PopEnum.Tips),
    [EEvent.chat_answerResult]: this.opens(SkinEnum.AnswerResult, PopEnum.Tips),
    [EEvent.chat_changeIconPos]: isAside => this.changeIconPos(isAside),
    [EEvent.Resize]: () => this.placeIcon(),
    [EEvent.SendPropView]: this.opens(SkinEnum.SendPropView, PopEnum.Tips),
    [EEvent.SendPropPlayerView]: this.opens(SkinEnum.SendPropSelPlayer, PopEnum.Tips),
    [EEvent.Notice_Play]: entries => NoticeComp.play(entries),
    [EEvent.Notice_Remove]: noticeId => NoticeComp.find()?.removeNotice(noticeId),
  };

  /** The record has a name, so an open window is reused. */
  private openChat(data?: ViewData<ChatView>): void {
    ViewMgr.popView(Object.assign(this.getView(SkinEnum.ChatView, data, PopEnum.Tips), { name: 'chatView' }));
  }

  /** Its usual place counts from the lower edge. */
  private placeIcon(): void {
    const { stage, topLayer } = R.app;
    const button = topLayer.childNamed('chatBtn');
    if (button) this.changeIconPos(button.x < stage.width / 2);
  }

  private changeIconPos(isAside: boolean): void {
    const button = R.app.topLayer.childNamed('chatBtn');
    if (!button || ChatData.isIconMoved) return;
    // A host's buttons move the activity window's tabs further down.
    const isHosted = GameConst.isClient(GameConst.ClientEnum.Wx);
    if (isAside) button.moveTo(44, isHosted ? 314 + GameConst.notch : GameConst.isIphoneX ? 374 : 314);
    else button.moveTo(706, R.app.stage.height - 690);
  }
}
