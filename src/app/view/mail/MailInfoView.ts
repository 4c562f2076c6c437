import { MailData } from '#app/data/MailData';
import { MailModel } from '#app/model/MailModel';
import { AComponent } from '#core/component/AComponent';
import { PathMgr } from '#core/utils/PathMgr';
import { Image } from '#engine';
import { MailRewardType } from '#enums/mail';
import { ProtoDef } from '#enums/ProtoDef';
import type { GMailDetails } from '#formats/messages/mail';
import type { Nodes } from '#generated/nodes';

export interface MailInfoView extends Nodes<'mail/MailInfoView'> {}

const RULE = 'mail/mail_rule.png';
const LINE_HEIGHT = 38;
const TEXT_MARGIN = 30;
/** Without a reward the text takes the reward's room too. */
const TEXT_HEIGHT = { withReward: 280, alone: 510 };

/** The unfolded part of a mail: its text on ruled lines, and its reward. */
export class MailInfoView extends AComponent {
  private details: GMailDetails | null = null;

  protected override onCreate(): void {
    this.btn_claim.on('click', this, this.onClaim);
    this.dimWhileWaiting(this.btn_claim, ProtoDef.ObtainMailReq);
  }

  show(details: GMailDetails): void {
    this.details = details;
    const { obtain, awards } = details;
    const hasReward = obtain !== MailRewardType.NotHaveReward;
    this.box_rewards.visible = hasReward;
    this.rewards.show(awards);
    this.btn_claim.visible = obtain === MailRewardType.HaveReward;
    this.img_claimed.visible = obtain === MailRewardType.HavwReceived;
    this.showText(MailData.getBody(details), hasReward ? TEXT_HEIGHT.withReward : TEXT_HEIGHT.alone);
  }

  /** For the next mail. The one being read is also shown again, and then stays where it was scrolled. */
  toTop(): void {
    this.panel_text.scrollBar.value = this.rewards.scrollBar.value = 0;
  }

  private showText(markup: string, height: number): void {
    const { panel_text: panel, box_rules: rules } = this;
    this.lbl_content.text = markup;
    panel.height = height;
    panel.contentHeight = this.lbl_content.contentHeight + TEXT_MARGIN;
    const lines = Math.floor(Math.max(height, panel.contentHeight) / LINE_HEIGHT);
    while (rules.numChildren < lines)
      rules.addChild(new Image(PathMgr.getRes(RULE))).moveTo(0, rules.numChildren * LINE_HEIGHT - 1);
  }

  private onClaim(): void {
    if (this.details?.obtain === MailRewardType.HaveReward) MailModel.RequestObtainMail(this.details.id);
  }
}
