import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { MailData } from '#app/data/MailData';
import { MailModel } from '#app/model/MailModel';
import { AView } from '#core/base/AView';
import { alog } from '#core/common/log';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { easing, Pool, subjects, tweens } from '#engine';
import { ButtonState } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { MailOperation, MailType } from '#enums/mail';
import { ProtoDef } from '#enums/ProtoDef';
import type { GMailDetails } from '#formats/messages/mail';
import type { Nodes } from '#generated/nodes';
import { MailItem } from './MailItem';

export interface MailBaseView extends Nodes<'mail/MailBaseView'> {}

const TEXT_CONFIRM_DELETE = 1840002;
const ROW_POOL = 'mail_item';
const ROW_GAP = 10;
const ENTRANCE_MS = 300;
/** Longer lists would lie over what stands on the desk. */
const ROOM_ABOVE_DESK = 730;

/** The mail window: one list, in which the mail being read unfolds. */
export class MailBaseView extends AView {
  private rows: MailItem[] = [];
  private openId: number | null = null;
  /** Where the open row stands in the list. */
  private openY: number | null = null;

  protected override reactions(): Reactions {
    return {
      [EEvent.UpdateMailList]: () => this.showList(),
      [EEvent.MailDetails]: mail => this.showDetails(mail),
    };
  }

  protected override onCreate(): void {
    this.btn_oneKey.on('click', this, this.onOneKey);
    this.btn_delete.on('click', this, this.onDelete);
    this.dimWhileWaiting(this.btn_oneKey, ProtoDef.OnekeyMailReq);
    this.btn_oneKey.visible = this.btn_delete.visible = false;
    Object.assign(this.box_main, { x: -this.box_main.width, alpha: 0 });
    tweens.to(this.box_main, { x: 0, alpha: 1 }, ENTRANCE_MS, { ease: easing.back.out });
    MailModel.RequestLoadMail();
  }

  protected override doDestroy(): void {
    while (Pool.size(ROW_POOL)) this.takeRow().destroy();
    checkRed();
  }

  // --- The list ----------------------------------------------------------------------------

  private takeRow(): MailItem {
    return Pool.take(ROW_POOL, () => {
      const row = new MailItem();
      row.on('toggle', this, this.onToggle);
      return row;
    });
  }

  private rowOf(id: number | null): MailItem | undefined {
    return this.rows.find(({ mailId }) => mailId === id);
  }

  private showList(): void {
    const mails = MailData.getMailListByType(MailType.System);
    this.showButtons(mails.length > 0);
    // The open mail keeps its row, and with it the place where its text was scrolled.
    const open = mails.some(({ id }) => id === this.openId) ? this.rowOf(this.openId) : undefined;
    for (const row of this.rows) {
      if (row === open) continue;
      row.close();
      Pool.give(ROW_POOL, row);
    }
    this.rows = mails.map(mail => {
      const row = open?.mailId === mail.id ? open : this.panel.addChild(this.takeRow());
      row.setMail(mail);
      return row;
    });
    // A new mail moves the others down.
    subjects.set(this.panel, mails.map(({ id }) => id).join(), 'row');
    this.panel.scrollBar.touch = true;

    if (open) {
      open.keepOpen();
      MailModel.RequestReadMail(open.mailId);
    } else this.openId = null;
    this.layOut();
  }

  private showButtons(hasMail: boolean): void {
    const operation = nextOperation();
    this.btn_oneKey.text = operation === MailOperation.Read ? '一键已读' : '一键领取';
    this.btn_oneKey.currentState = operation ? 'yellow' : 'gray';
    this.btn_oneKey.visible = this.btn_delete.visible = hasMail;
    this.com_empty.visible = !hasMail;
  }

  private layOut(): void {
    let y = 0;
    for (const row of this.rows) {
      row.y = y;
      y += row.height + ROW_GAP;
    }
    this.panel.contentHeight = y;
    this.img_desk.visible = y < ROOM_ABOVE_DESK;
    this.followOpenRow();
  }

  /** The list can't be dragged while a mail is open, so that one must not leave the view. */
  private followOpenRow(): void {
    const y = this.rowOf(this.openId)?.y ?? null;
    if (y !== null && y !== this.openY) this.scrollTo(y);
    this.openY = y;
  }

  private scrollTo(y: number): void {
    this.panel.scrollBar.stop();
    this.panel.scrollBar.value = y;
  }

  // --- The open mail -----------------------------------------------------------------------

  private onToggle(id: number): void {
    if (id !== this.openId) {
      MailModel.RequestReadMail(id);
      return;
    }
    // Forgotten first, or the rebuilt list would open it again.
    this.openId = null;
    R.notifyView(EEvent.UpdateMailList);
    this.scrollTo(this.rowOf(id)?.y ?? 0);
  }

  private showDetails(details: GMailDetails): void {
    checkRed();
    const row = this.rowOf(details.id);
    if (!row) {
      alog('no row for the mail', details.id);
      return;
    }
    this.openId = row.mailId;
    for (const other of this.rows) if (other !== row) other.close();
    row.unfold(details, () => {
      this.panel.scrollBar.touch = false;
    });
    this.layOut();
    this.showButtons(true);
  }

  // --- Buttons -----------------------------------------------------------------------------

  private onOneKey(): void {
    const operation = nextOperation();
    if (operation) MailModel.RequestOnekeyMailReq(MailType.System, operation);
    else MsgTips.tipsError('没有可操作邮件');
  }

  private onDelete(): void {
    askToConfirm(TEXT_CONFIRM_DELETE, () => MailModel.RequestOnekeyMailReq(MailType.System, MailOperation.Delete), {
      hideTitle: true,
      confirmState: ButtonState.Yellow,
      cancelState: ButtonState.Red,
    });
  }
}

const checkRed = (): void => R.notifyView(EEvent.RedCheck, { key: EFuncType.Mail, isAll: false });

/** What the one-key button does now. */
function nextOperation(): MailOperation.Claim | MailOperation.Read | undefined {
  if (MailData.getHaveUnGetMail(MailType.System)) return MailOperation.Claim;
  return MailData.getHaveUnRead(MailType.System) ? MailOperation.Read : undefined;
}
