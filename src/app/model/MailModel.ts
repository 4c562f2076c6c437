import { MailData } from '#app/data/MailData';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { MailOperation, MailType } from '#enums/mail';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.MailDetails]: Reply<ProtoDef.ReadMailReq>['mail'];
  }
}

/** Messages of mail. */
export class MailModel extends AModel {
  static register(): void {
    MailModel.addProto(ProtoDef.LoadMailReq, ProtoDef.ReadMailReq, ProtoDef.MailPushReq);
    MailModel.addProtoWithoutHandler(ProtoDef.ObtainMailReq, ProtoDef.OnekeyMailReq);
    MailModel.addGuard(ProtoDef.ObtainMailReq, { reply: ProtoDef.ReadMailReq });
    MailModel.addGuard(ProtoDef.OnekeyMailReq, { reply: ProtoDef.LoadMailReq, about: 'opera' });
    MailData.init();
  }

  static RequestLoadMail(): void {
    MailModel.sendMsg(ProtoDef.LoadMailReq);
  }

  static RequestReadMail(id: number): void {
    MailModel.sendMsg(ProtoDef.ReadMailReq, { id });
  }

  static RequestObtainMail(id: number): void {
    MailModel.sendMsg(ProtoDef.ObtainMailReq, { id });
  }

  static RequestOnekeyMailReq(type: MailType, opera: MailOperation): void {
    MailModel.sendMsg(ProtoDef.OnekeyMailReq, { type, opera });
  }

  static LoadMailReq({ mails }: Reply<ProtoDef.LoadMailReq>): void {
    MailData.setMailData(mails);
    R.notifyView(EEvent.UpdateMailList);
  }

  static ReadMailReq({ mail }: Reply<ProtoDef.ReadMailReq>): void {
    MailData.updateMain(mail);
    R.notifyView(EEvent.MailDetails, mail);
  }

  static MailPushReq({ mail }: Reply<ProtoDef.MailPushReq>): void {
    if (mail) MailData.addMail(mail);
    R.notifyView(EEvent.UpdateMailList);
    R.notifyView(EEvent.RedCheck, { key: EFuncType.Mail, isAll: false });
  }
}
