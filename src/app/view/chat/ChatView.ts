import { ChatScript } from '#app/components/chat/ChatScript';
import { EmoticonView } from '#app/components/chat/EmoticonView';
import type { FloatingPanel } from '#app/components/chat/FloatingPanel';
import { MsgTips } from '#app/components/pop/MsgTips';
import { ChatData, type ChatLine } from '#app/data/ChatData';
import { GuildData } from '#app/data/GuildData';
import { ChatModel } from '#app/model/ChatModel';
import { GuildModel } from '#app/model/GuildModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { GameConst } from '#client/GameConst';
import { AView } from '#core/base/AView';
import { OpeningRequests } from '#core/net/OpeningRequests';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { clamp } from '#engine';
import { ChatType, GiftTarget } from '#enums/chat';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';
import type { TabLook } from './ChatBtnItem';
import { ChatRedSetView } from './ChatRedSetView';
import {
  type ChannelTab,
  canEnter,
  channelTabs,
  firstSubTab,
  hasNews,
  isReadOnly,
  type SubTab,
  subTabsOf,
} from './channels';
import { MentionTips } from './MentionTips';
import { PrivateChat } from './PrivateChat';
import { SendBar } from './SendBar';

export interface ChatView extends Nodes<'chat/ChatView'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.chat_changeMainChannel]: { type: ChatType; subtype?: number };
  }
}

interface ChatViewData {
  type?: ChatType;
  /** A private partner. It wins over `type`. */
  friendId?: number;
}

const TEXT_BLACK_LISTED = 1820072;

/** The window grows with the stage, which keeps `room` for the gear above it and the back button below. */
const HEIGHT = { least: 1040, most: 1214, room: 360, buttons: 54 };
/** Where the lines begin: at the frame, below a strip of tabs, below a partner's banner. */
const TOP = { frame: 22, strip: 98, banner: 160 };
/** Where they end: above the frame, the send bar, the gift button. */
const BOTTOM = { frame: 24, sendBar: 98, gift: 166 };

/** The chat window. It owns the choice of channel; its parts write, list partners and offer mentions. */
export class ChatView extends AView<ChatViewData> {
  override $viewName = 'ChatView';
  /** The entered channel and sub-channel. */
  type = ChatType.System;
  subType = 0;
  privateChat!: PrivateChat;
  sendBar!: SendBar;

  private mentionTips!: MentionTips;
  private tabs: ChannelTab[] = [];
  private subTabs: SubTab[] = [];
  private hasEntered = false;
  private emoticons: EmoticonView | null = null;
  private settings: ChatRedSetView | null = null;

  protected override reactions(): Reactions {
    return {
      [EEvent.chat_ChatUpdate]: line => this.onLine(line),
      [EEvent.chat_ChatLog]: () => this.onLog(),
      [EEvent.chat_redUpdate]: () => this.showTabs(),
      [EEvent.chat_exitGuild]: () => this.onGuildLeft(),
      [EEvent.chat_exitTeam]: subType => this.onTeamLeft(subType),
      // Who has joined a team may write there.
      [EEvent.team_membershipChanged]: () => this.showState(),
      [EEvent.Mine_CloseCreateTeamView]: () => this.showState(),
      [EEvent.jjc_1171002]: () => this.showState(),
      [EEvent.chat_updateSendProp]: () => this.messages.updateClaimButtons(),
      [EEvent.OGiftBack]: () => this.messages.updateClaimButtons(),
      [EEvent.Friend_onBlackFriendReqSucc]: () => MsgTips.tipsInfo2Tag(TEXT_BLACK_LISTED),

      [EEvent.chat_FriendMsgUpdate]: ({ talkId, msg }) => this.privateChat.onMessage(talkId, msg),
      [EEvent.chat_FriendLogUpdate]: ({ talkId }) => this.privateChat.onLog(talkId),
      [EEvent.chat_ChatFriendUpate]: partner => this.privateChat.onPartnerNamed(partner),
      [EEvent.chat_UpdateSelFriend]: partner => this.privateChat.onPartnerNamed(partner),

      [EEvent.chat_MsgAddname]: player => this.sendBar.startMention(player),
      [EEvent.chat_scrollToMsg]: line => this.mentionTips.follow(line),
      [EEvent.chat_updateSpTips]: () => this.mentionTips.showNext(),
      [EEvent.chat_removeSpTips]: line => this.mentionTips.remove(line),
      [EEvent.chat_UpdateSpMsg]: () => ChatData.clearSpMsgTips(this.type),

      [EEvent.chat_ansNotice]: () => this.showQuiz(),
      [EEvent.chat_topicUpdate]: () => this.showQuiz(),
      [EEvent.chat_answerOver]: () => this.showQuiz(),
      [EEvent.chat_ansInfoUpdate]: () => this.quizQuestion.showCounters(),
      [EEvent.chat_updateAnswerRed]: () => this.markRead(),
    };
  }

  protected override get smallBackPlace(): { top: number; right: number } {
    return { top: -22, right: 0 };
  }

  protected override onCreate(): void {
    this.showSmallBack();
    ChatScript.setShow(false);
    this.privateChat = new PrivateChat(this);
    this.sendBar = new SendBar(this);
    this.mentionTips = new MentionTips(this.box_tips, this.messages);
    this.tabs = channelTabs();

    this.list_tabs.isMove = false;
    this.list_tabs.on('tap', this, (index: number) => this.selectTab(this.tabs[index]));
    this.list_subTabs.on('tap', this, (index: number) => this.selectSubTab(this.subTabs[index]));
    this.box_tips.on('resize', this, this.layOut);
    this.quizNotice.on('change', this, this.layOut);
    this.btn_em.on('click', this, this.onEmoticons);
    this.btn_gear.on('click', this, this.onSettings);
    this.btn_gift.on('click', this, this.onGift);
    ServiceBuilder.registerProxy(ProtoDef.onTryLine, this.joinCrossServer, this);
    // A gift to a private partner is checked against the members.
    if (GuildData.hasGuild()) OpeningRequests.during(GuildData, () => GuildModel.ReqFactionMemberList());
  }

  /** Also runs for each request to open the window while it is open. */
  override onShow(): void {
    const { type, friendId } = this.viewInfo?.data ?? {};
    if (friendId) this.privateChat.friendId = friendId;
    const wanted = this.privateChat.friendId ? ChatType.Friend : type;
    this.privateChat.rebuild();
    this.selectTab(this.tabs.find(tab => tab.type === wanted) ?? this.tabs[0]);
  }

  override onResize(): void {
    this.height = clamp(HEIGHT.least, HEIGHT.most, R.app.stage.height - HEIGHT.room);
  }

  /** Its upper buttons stay below a mini-game host's own. */
  override onResizeAfter(): void {
    this.y = Math.max(this.y, GameConst.notch + HEIGHT.buttons + this.height / 2);
  }

  override toDestroy(): void {
    const { type, subType: subtype } = this;
    ChatScript.setShow();
    if (type === ChatType.Server) ChatModel.chatServerIn(false);
    if ([ChatType.World, ChatType.Faction, ChatType.Team].includes(type))
      R.notifyView(EEvent.chat_changeMainChannel, { type, subtype });
    ChatData.canShowAnswer = false;
  }

  // --- Channels ----------------------------------------------------------------------------

  private selectTab(tab?: ChannelTab): void {
    if (tab && canEnter(tab, true)) {
      if (!this.hasEntered || tab.type !== this.type) this.enter(tab.type);
    } else if (!this.hasEntered) this.enter(this.tabs[0]?.type ?? ChatType.System);
  }

  private enter(type: ChatType): void {
    if (this.type === ChatType.Server) ChatModel.chatServerIn(false);
    this.hasEntered = true;
    this.type = type;
    this.joinCrossServer();
    ChatData.canShowAnswer = type === ChatType.World;
    this.privateChat.leave();
    this.subTabs = subTabsOf(type);
    const first = this.subTabs.length ? firstSubTab(this.subTabs) : undefined;
    this.subType = !first || canEnter(first, true) ? (first?.subType ?? 0) : this.subTabs[1].subType;
    this.showQuiz();

    const mentions = ChatData.spMsg[type]?.msg ?? [];
    if (type === ChatType.Friend) this.privateChat.rebuild();
    else this.loadLines(mentions);
    this.mentionTips.start(mentions);
    ChatData.clearSpMsgTips(type);
    this.markRead();
  }

  /** What was said in the former guild goes, and nobody there can be answered. The recruitment shows instead. */
  private onGuildLeft(): void {
    if (this.type === ChatType.Faction) this.enter(ChatType.Faction);
  }

  /** What was said and typed there goes, too. */
  private onTeamLeft(subType: number): void {
    if (this.type === ChatType.Team && this.subType === subType) this.showSubChannel();
  }

  /** The server drops its readers with their connections, and sends the whole log to each that joins. */
  private joinCrossServer(): void {
    if (this.type !== ChatType.Server) return;
    ChatData.clearData(this.type);
    OpeningRequests.sendOnce(() => ChatModel.chatServerIn(true));
  }

  private selectSubTab(tab: SubTab): void {
    if (tab.subType === this.subType || !canEnter(tab, true)) return;
    this.subType = tab.subType;
    this.showSubChannel();
  }

  private showSubChannel(): void {
    this.showState();
    this.loadLines();
    this.markRead();
  }

  private loadLines(mentions: readonly ChatLine[] = []): void {
    const lines = ChatData.logOf(this.type, this.subType);
    const oldest = lines[0]?.time ?? Number.POSITIVE_INFINITY;
    this.messages.load(
      lines,
      mentions.filter(({ time, subtype = 0 }) => time < oldest && subtype === this.subType),
    );
  }

  private onLine(line: ChatLine): void {
    if (line.type !== this.type || (line.subtype ?? 0) !== this.subType) return;
    this.messages.add(line);
    this.markRead();
  }

  /** After a reconnect it also holds what was said meanwhile. */
  private onLog(): void {
    if (this.type === ChatType.Friend) return;
    this.messages.update(ChatData.logOf(this.type, this.subType));
    this.markRead();
  }

  /** What is on screen counts as read. */
  private markRead(): void {
    if (this.type === ChatType.World) ChatData.answerRed = false;
    ChatData.clearSubNewMsg(this.type, this.subType);
    this.showTabs();
  }

  private showTabs(): void {
    const look = (tab: ChannelTab, select: boolean, red: boolean): TabLook => ({
      text: tab.text,
      open: canEnter(tab),
      select,
      red,
    });
    this.list_tabs.update(this.tabs.map(tab => look(tab, tab.type === this.type, hasNews(tab.type))));
    this.list_subTabs.update(
      this.subTabs.map(tab =>
        look(tab, tab.subType === this.subType, ChatData.getSubChannelRed(tab.type, tab.subType)),
      ),
    );
  }

  // --- What a channel shows ------------------------------------------------------------------

  private showQuiz(): void {
    const isWatched = this.type === ChatType.World && FuncUtils.FuncOpen(EFuncType.ServerAnswer);
    this.quizQuestion.show(isWatched ? ChatData.answerData : null);
    this.quizNotice.watch(isWatched && !this.quizQuestion.visible);
    this.showState();
  }

  /** Shows the parts that the entered channel has. */
  showState(): void {
    const { type, subType } = this;
    const isPrivate = type === ChatType.Friend;
    const isPicking = isPrivate && !this.privateChat.partner;
    this.list_subTabs.visible = this.subTabs.length > 0;
    this.list_partners.visible = isPrivate;
    this.img_divider.visible = isPrivate || this.list_subTabs.visible;
    this.box_partner.visible = isPrivate && !isPicking;
    this.messages.visible = !isPicking;
    this.box_send.visible = !isPicking && !isReadOnly(type, subType);
    const takesGifts = this.box_send.visible && (isPrivate || type === ChatType.Faction);
    this.btn_gift.visible = takesGifts && FuncUtils.FuncOpen(EFuncType.SendCoupon);
    this.sendBar.show();
    this.layOut();
  }

  private layOut(): void {
    const { messages, box_tips } = this;
    const quiz = [this.quizQuestion, this.quizNotice].find(bar => bar.visible);
    if (quiz) messages.top = quiz.y + quiz.height + 10;
    else if (this.box_partner.visible) messages.top = TOP.banner;
    else messages.top = this.img_divider.visible ? TOP.strip : TOP.frame;
    const foot = this.box_send.visible ? BOTTOM.sendBar : BOTTOM.frame;
    box_tips.bottom = foot;
    messages.bottom = Math.max(foot + box_tips.height, this.btn_gift.visible ? BOTTOM.gift : 0);
  }

  /** Also who looks for an emoticon is about to send a line. */
  get isWriting(): boolean {
    const { text, focused } = this.input;
    return Boolean(text || focused || this.emoticons?.active);
  }

  // --- Buttons -----------------------------------------------------------------------------

  private onGift(): void {
    if (this.type === ChatType.Friend) this.privateChat.giveGift();
    else R.notifyView(EEvent.SendPropView, { type: GiftTarget.Guild });
  }

  private onEmoticons(): void {
    this.emoticons ??= this.addPanel(new EmoticonView(this), { left: 88, bottom: 94 });
    this.emoticons.toggle();
  }

  private onSettings(): void {
    this.settings ??= this.addPanel(new ChatRedSetView(), { right: 56, top: 6 });
    this.settings.toggle();
  }

  private addPanel<T extends FloatingPanel>(panel: T, place: object): T {
    return this.addChild(Object.assign(panel, place, { active: false }));
  }

  addEm(number: number): void {
    this.sendBar.draft.append(`[${number}]`);
  }
}
