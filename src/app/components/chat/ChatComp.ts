import { ChatData, type ChatLine } from '#app/data/ChatData';
import { TeamCopyData } from '#app/data/TeamCopyData';
import { ChatModel } from '#app/model/ChatModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { objectLength } from '#app/utils/records';
import { TextUtils } from '#app/utils/TextUtils';
import { AView } from '#core/base/AView';
import { C, rowsOf } from '#core/config/C';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import type { Reactions } from '#core/notifications';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { ViewMgr } from '#core/view/ViewMgr';
import { later, loadGroup, type Pointer, Pool, pictures, Skeleton } from '#engine';
import { ChatType } from '#enums/chat';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { Setting } from '#enums/settings';
import type { Nodes } from '#generated/nodes';
import { MsgTips } from '../pop/MsgTips';
import { ChatInput } from './ChatInput';
import { EmoticonView } from './EmoticonView';
import { MainChatItem } from './MainChatItem';
import { MainSpMsgItem } from './MainSpMsgItem';

export interface ChatComp extends Nodes<'prefabs/comp/ChatComp'> {}

const TEXT_SPEAK_IN = 1830018;

/** The number of lines kept until the chat log has arrived. */
const FIRST_LINES = 10;
const COUPON = 11003;
/**
 * The height for the lines and the mentions above them: two wrapped messages, or three short ones. On a small screen it
 * must not reach the name plates of the city.
 */
const LINES_HEIGHT = 120;
const LEAST_LINES_HEIGHT = 96;
const LINE_HEIGHT = 32;
/** What stands below both: the input field, or an empty edge. */
const SEND_BOX = 68;
const EDGE = 10;
const GAP = 5;

const CHANNEL_NAMES: Partial<Record<ChatType, number>> = {
  [ChatType.World]: 1830003,
  [ChatType.Faction]: 1830005,
  [ChatType.Team]: 1830020,
};
/** The function that must be open to speak in each channel. */
const SPEAKING: Partial<Record<ChatType, EFuncType>> = {
  [ChatType.World]: EFuncType.WorldChatSend,
  [ChatType.Server]: EFuncType.ServerChatSend,
};

const EMOTICONS = PathMgr.getAtlas('emoticon');

/** The pictures inside of chat lines: emoticons and gifts. */
export function chatPictures(): string[] {
  const gifts = rowsOf(C.PropCfg).filter(({ id, canSend }) => canSend || id === COUPON);
  return [EMOTICONS, ...gifts.map(({ icon }) => PathMgr.getPropIcon(icon))];
}

/** The newest lines of chat with a field to answer. A tap on them opens the chat. */
export class ChatComp extends AView {
  private m_pEmView: EmoticonView | null = null;
  private msgAni: Skeleton | null = null;
  private m_pStartPos = { x: 0, y: 0 };
  private chatInput!: ChatInput;
  /** The pictures of lines are there, or asked for by the first line. */
  private hasPictures = false;

  protected override reactions(): Reactions {
    return {
      [EEvent.chat_ChatUpdate]: line => this.addLine(line),
      [EEvent.chat_ChatLog]: () => this.showLines(setting(Setting.KeptSmallChatLines)),
      [EEvent.chat_changeMainChannel]: ({ type }) => this.setChannel(type === ChatType.Faction ? type : ChatType.World),
      [EEvent.MainTopUpRole]: () => this.updateMask(),
      [EEvent.chat_redUpdate]: red => {
        this.img_red.visible = red;
      },
      [EEvent.chat_exitTeam]: () => this.leave(ChatType.Team),
      [EEvent.chat_exitGuild]: () => {
        this.leave(ChatType.Faction);
        this.showLines(this.m_pChatContent.numChildren);
      },
      [EEvent.chat_UpdateSpMsg]: () => this.showMentions(),
      [EEvent.chat_updateFriendMsg]: () => this.showPrivate(),
    };
  }

  protected override onCreate(): void {
    this.img_red.visible = false;
    this.chat_friend.visible = Boolean(ChatData.chatFriend?.length);
    this.img_em.on('click', this, this.onEmoticons);
    this.m_pSend.on('click', this, this.onSend);
    this.m_pInput.on('enter', this, this.onSend);
    this.m_pSendMask.on('click', this, this.canSpeak, [true]);
    this.m_pSpMsg.on('click', this, this.openChat);
    this.chat_friend.on('click', this, this.onFriend);
    this.m_pContent.on('down', this, this.onPress);
    this.m_pContent.on('click', this, this.onTap);
    this.m_pChatContent.on('resize', this, this.layOutLater);
    this.m_pInput.maxChars = setting(Setting.MessageLength);
    this.chatInput = new ChatInput(this.m_pInput, this.sendText, this, () => ({ channel: this.type, id: 0 }));
    this.setChannel(ChatData.ChatCompChannel);
    this.showMentions();
    this.showLines(FIRST_LINES);
  }

  /** Small screens have no room to type. */
  showSendBox(shown: boolean): void {
    this.box_send.visible = shown;
    this.layOut();
  }

  private layOutLater(): void {
    later.call(this, this.layOut);
  }

  /** Fits the strip's height to its lines, so that it covers as little of the city as possible. */
  private layOut(): void {
    const { m_pSpMsg: mentions, m_pContent: lines, img_bg, box_send } = this;
    const foot = box_send.visible ? SEND_BOX : EDGE;
    const room = box_send.visible ? LINES_HEIGHT : LEAST_LINES_HEIGHT;
    lines.height = Math.max(LINE_HEIGHT, this.heightOfWhole(room - mentions.height));
    const least = this.chat_friend.visible ? 2 * LINE_HEIGHT : LINE_HEIGHT;
    const spare = Math.max(0, least - lines.height - mentions.height);
    lines.bottom = foot + spare / 2;
    mentions.bottom = lines.bottom + lines.height;
    this.lbl_hint.visible = !this.m_pChatContent.numChildren;
    img_bg.height = mentions.bottom + mentions.height + spare / 2 + EDGE;
    lines.scrollBar.value = lines.scrollBar.max;
  }

  /** The height of the newest messages that fit whole. The newest always shows, however long it is. */
  private heightOfWhole(room: number): number {
    let height = 0;
    for (const line of this.m_pChatContent.children.toReversed()) {
      if (height && height + line.height > room) break;
      height += line.height;
    }
    return height;
  }

  // --- Lines -------------------------------------------------------------------------------

  /** Line heights depend on these pictures. */
  private awaitPictures(): void {
    if (this.hasPictures) return;
    this.hasPictures = true;
    if (pictures.getAtlas(EMOTICONS)) return;
    loadGroup(chatPictures(), this, { done: () => this.showLines(this.m_pChatContent.numChildren) });
  }

  private showLines(count: number): void {
    for (const line of [...this.m_pChatContent.children]) Pool.give('ChatItem', line);
    const lines = ChatData.allData.filter(line => !ChatData.checkRed(line));
    for (const line of lines.slice(Math.max(0, lines.length - count))) this.addLine(line);
  }

  private addLine(line: ChatLine): void {
    if (ChatData.checkRed(line)) return;
    this.awaitPictures();
    const lines = this.m_pChatContent;
    if (lines.numChildren >= ChatData.MaxChatNum) Pool.give('ChatItem', lines.childAt(0)!);
    const item = Pool.take('ChatItem', () => new MainChatItem());
    item.setInfo(line);
    lines.addChild(item);
    // The chat window covers the strip, and marks its own tabs.
    const isSeen = this.visible && this.parent?.visible && !ViewMgr.isHaveView('ChatView');
    if (isSeen) ChatData.clearGroupNewMsg(line.type);
  }

  /** Who mentioned the player last in each channel, the newest next to the lines. */
  private showMentions(): void {
    for (const row of [...this.m_pSpMsg.children]) Pool.give('MainSpMsgItem', row);
    let height = 0;
    for (const { msg } of Object.values(ChatData.spMsg).sort((a, b) => a.time - b.time)) {
      const row = this.m_pSpMsg.addChild(Pool.take('MainSpMsgItem', () => new MainSpMsgItem()));
      row.setData(msg[0]);
      row.y = height;
      height += row.height + GAP;
    }
    this.m_pSpMsg.height = height;
    this.layOut();
  }

  // --- Opening the chat --------------------------------------------------------------------

  private onPress({ x, y }: Pointer): void {
    this.m_pStartPos = { x, y };
  }

  private onTap({ x, y }: Pointer): void {
    const start = this.m_pStartPos;
    // In the page's pixels: on a phone they are twice as large as the stage's units.
    const moved = Math.max(Math.abs(x - start.x), Math.abs(y - start.y)) * R.app.stage.clientScale;
    const wasLink = ChatData.isForceHideChatView;
    ChatData.isForceHideChatView = false;
    if (!wasLink && moved < 5 && this.m_pContent.fromStage(start.x, start.y).y > 10) this.openChat();
  }

  private openChat(): void {
    if (ports.guide.asks('closedChat')) {
      MsgTips.tipsError2Tag(1220502);
      return;
    }
    const team = TeamCopyData.isInTeam ? ChatType.Team : ChatData.ChatCompChannel;
    R.notifyView(EEvent.chat_OpenChatView, { type: ChatData.mentionedIn ?? team });
  }

  /** Shows the mark for a private message. */
  private showPrivate(): void {
    const isNew = objectLength(ChatData.friendNewMsgMap) > 0;
    this.chat_friend.visible = isNew;
    if (isNew) this.msgAni ??= this.makeLight();
    if (this.msgAni) this.msgAni.active = isNew;
    this.layOut();
  }

  private makeLight(): Skeleton {
    const light = this.chat_friend.addChild(new Skeleton(PathMgr.getDragonbone('saoguang/saoguang', false)));
    light.centerX = light.centerY = 0;
    return light.play(0, true);
  }

  private onFriend(): void {
    const [newest] = Object.values(ChatData.friendNewMsgMap).sort((a, b) => b.time - a.time);
    R.notifyView(EEvent.chat_OpenChatView, { type: ChatType.Friend, ...(newest && { friendId: newest.rid }) });
  }

  // --- Speaking ----------------------------------------------------------------------------

  private get type(): ChatType {
    return ChatData.ChatCompChannel;
  }

  private setChannel(type: ChatType): void {
    ChatData.ChatCompChannel = type;
    this.chatInput.followPlace();
    const name = CHANNEL_NAMES[type];
    this.m_pInput.prompt = L.getLanFM(TEXT_SPEAK_IN, name ? L.getLan(name) : '');
    this.updateMask();
  }

  /** Also for the strip of a battle: the main screen's may have left the channel already. */
  private leave(type: ChatType): void {
    this.setChannel(this.type === type ? ChatType.World : this.type);
  }

  private canSpeak(showTips = false): boolean {
    const needed = SPEAKING[this.type];
    return !needed || FuncUtils.FuncOpen(needed, showTips);
  }

  private updateMask(): void {
    this.m_pSendMask.visible = this.type === ChatType.World && !this.canSpeak();
  }

  private onSend(): void {
    if (!this.canSpeak(true)) return;
    const { text, maxChars } = this.m_pInput;
    const mustWait = ChatData.getCD(this.type) > 0;
    if (mustWait || !text) {
      MsgTips.tipsError2Tag(mustWait ? 1910021 : 1910022);
      return;
    }
    const line = [...this.chatInput.take()].slice(0, maxChars).join('');
    ChatModel.sendChatGroup(this.type, TextUtils.forSending(line));
    this.m_pInput.text = '';
  }

  private onEmoticons(): void {
    this.m_pEmView ??= this.addChild(Object.assign(new EmoticonView(this), { right: 5, bottom: 65, active: false }));
    this.m_pEmView.toggle();
  }

  addEm(number: number): void {
    const text = `${this.m_pInput.text}[${number}]`;
    if (text.length <= this.m_pInput.maxChars) this.m_pInput.text = text;
  }
}
