import { MailData } from '#app/data/MailData';
import { AComponent } from '#core/component/AComponent';
import { PathMgr } from '#core/utils/PathMgr';
import { TimeUtils } from '#core/utils/TimeUtils';
import { easing, tweens } from '#engine';
import { MailRewardType } from '#enums/mail';
import type { GMail, GMailDetails } from '#formats/messages/mail';
import type { Nodes } from '#generated/nodes';
import { MailInfoView } from './MailInfoView';

export interface MailItem extends Nodes<'mail/MailItem'> {}

const HEADER_HEIGHT = 121;
const GROW_MS = 500;
const READ_ALPHA = 0.75;

const picture = (name: string): string => PathMgr.getRes(`mail/mail_${name}.png`);

declare module '#engine/base/Events' {
  interface EventArguments {
    toggle: [mailId: number];
  }
}

/** A mail's row. A tap on its header emits "toggle" with the mail's id. */
export class MailItem extends AComponent {
  private mail: GMail | null = null;
  private detail: MailInfoView | null = null;

  get mailId(): number {
    return Number(this.mail?.id);
  }

  private get openHeight(): number {
    return HEADER_HEIGHT + this.box_body.height;
  }

  protected override onCreate(): void {
    this.box_header.on('click', this, () => this.emit('toggle', this.mailId));
  }

  setMail(mail: GMail): void {
    this.mail = mail;
    this.showHeader(mail);
  }

  private showHeader(mail: GMail): void {
    const { read, obtain, sendTime } = mail;
    const { lbl_title } = this;
    lbl_title.text = MailData.getTitle(mail);
    this.lbl_time.text = TimeUtils.dateFormat('MM月dd日-hh:mm', sendTime);
    lbl_title.alpha = this.lbl_time.alpha = read ? READ_ALPHA : 1;
    this.img_icon.src = picture(`icon${obtain === MailRewardType.HaveReward ? 1 : 2}_${read}`);
    this.img_iconBg.src = picture(`iconBg${read}`);
    this.img_bg.src = picture(`bg${read + 1}`);
    this.img_bg.slice = read ? '0,104,0,10' : '0,93,0,10';
    this.img_line.src = picture(`line${read + 1}`);
  }

  /** Takes its full height at once. The sheet grows into it, and the details are filled in when it has. */
  unfold(details: GMailDetails, onGrown: () => void): void {
    const fillIn = () => {
      this.detail ??= this.box_body.addChild(new MailInfoView());
      this.box_body.visible = true;
      this.detail.show(details);
      if (this.mail) this.showHeader(this.mail);
      onGrown();
    };
    this.setOpen(true);
    if (this.img_sheet.height === this.openHeight) fillIn();
    else tweens.to(this.img_sheet, { height: this.openHeight }, GROW_MS, { ease: easing.quad.out, done: fillIn });
  }

  /** Stays open and blank while its details are fetched again. */
  keepOpen(): void {
    this.setOpen(true);
    this.box_body.visible = false;
    this.img_sheet.height = this.openHeight;
  }

  close(): void {
    this.setOpen(false);
    this.img_sheet.height = HEADER_HEIGHT;
    this.box_body.visible = false;
    this.detail?.toTop();
    if (this.mail) this.showHeader(this.mail);
  }

  /** It also stops a growth that is under way. */
  private setOpen(isOpen: boolean): void {
    tweens.clearAll(this.img_sheet);
    this.height = isOpen ? this.openHeight : HEADER_HEIGHT;
    this.img_sheet.visible = this.img_line.visible = isOpen;
    this.img_bg.visible = !isOpen;
  }
}
