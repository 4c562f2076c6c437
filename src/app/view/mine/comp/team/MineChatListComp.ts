import { EmoticonView } from '#app/components/chat/EmoticonView';
import { MsgTips } from '#app/components/pop/MsgTips';
import { MineTeamData } from '#app/data/MineTeamData';
import { MineModel } from '#app/model/MineModel';
import { TextUtils } from '#app/utils/TextUtils';
import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { Pool } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { EMineRedType } from '#enums/MineEnums';
import { Setting } from '#enums/settings';
import type { Nodes } from '#generated/nodes';
import { MineChatListItem } from '../../listItem/MineChatListItem';
import { emptyPool } from '../../shared';

export interface MineChatListComp extends Nodes<'mine/comp/team/MineChatListComp'> {}

const POOL = 'MineChatListItem_ForTeam';
const TEXT_EMPTY = 1910022;
const TEXT_PROMPT = 1150088;
const GAP = 10;

/** The team's chat lines, and the field to write one. */
export class MineChatListComp extends AComponent {
  private cells: MineChatListItem[] = [];
  private emoticons?: EmoticonView;

  protected override onCreate(): void {
    this.input_text.prompt = L.getLan(TEXT_PROMPT);
    this.btn_send.on('click', this, this.onSend);
    this.btn_emoticons.on('click', this, this.onEmoticons);
    this.onRefresh();
  }

  override onRefresh(): void {
    markRead();
    this.showLines();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.Mine_TeamChatUpdate];
  }

  override handleMessage(): void {
    if (MineTeamData.chatCompOpen) markRead();
    this.showLines();
  }

  protected override doDestroy(): void {
    emptyPool(POOL);
  }

  private showLines(): void {
    const { panel_lines } = this;
    let y = 0;
    for (const cell of this.cells) Pool.give(POOL, cell);
    this.cells = MineTeamData.getChatList().map(entry => {
      const cell = panel_lines.addChild(Pool.take(POOL, () => new MineChatListItem()));
      cell.show(entry);
      cell.y = y;
      y += cell.height + GAP;
      return cell;
    });
    this.lbl_empty.visible = !y;
    panel_lines.contentHeight = y;
    panel_lines.scrollBar.value = panel_lines.scrollBar.max;
  }

  private onEmoticons(): void {
    this.emoticons ??= this.addChild(Object.assign(new EmoticonView(this), { right: 0, bottom: 66, active: false }));
    this.emoticons.toggle();
  }

  addEm(number: number): void {
    const text = `${this.input_text.text}[${number}]`;
    if (text.length <= setting(Setting.MessageLength)) this.input_text.text = text;
  }

  private onSend(): void {
    const { text } = this.input_text;
    if (text) MineModel.ReqMineTeamChat(TextUtils.forSending(text));
    else MsgTips.tipsError2Tag(TEXT_EMPTY);
    this.input_text.text = '';
  }
}

function markRead(): void {
  MineTeamData.resetChatNew();
  R.notifyView(EEvent.RedCheck, { key: EMineRedType.Chat_Tab });
}
