import { TextUtils } from '#app/utils/TextUtils';
import { GameConst } from '#client/GameConst';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { fresh } from '#core/utils/fresh';
import { EFuncType } from '#enums/EFuncType';
import { EMailTidType, MailRewardType, MailSender, MailType } from '#enums/mail';
import type { GMail, GMailDetails } from '#formats/messages/mail';
import { RedPointData } from './RedPointData';

/** The headers of the player's mails. */
export class MailData {
  /** By mail id. Null until a list or a pushed mail arrives. */
  static IMailDic: Map<number, GMail> | null = null;
  /** While set, the server's red flag counts too. */
  static isUsePush = true;

  static readonly clear = fresh(MailData);

  static init(): void {
    for (const key of [EFuncType.Mail, EFuncType.SystemMail])
      RedPointData.register(key, MailData, MailData.checkMailRedPoint);
  }

  static setMailData(mails: readonly GMail[]): void {
    MailData.IMailDic = new Map(mails.map(mail => [mail.id, mail]));
    MailData.isUsePush = false;
  }

  static addMail(mail: GMail): void {
    MailData.IMailDic ??= new Map();
    MailData.IMailDic.set(mail.id, mail);
  }

  static updateMain({ id, obtain, read }: GMailDetails): void {
    const mail = MailData.IMailDic?.get(id);
    if (mail) normalise(Object.assign(mail, { obtain, read }));
  }

  static getMailType({ type }: GMail): MailType | undefined {
    if (type === MailSender.System || type === MailSender.Operator) return MailType.System;
    if (type === MailSender.Guild) return MailType.Sociaty;
    if (GameConst.DEBUG) sayError('服务端返回邮件类型不属于系统邮件公会邮件类型');
    return undefined;
  }

  /** Unread mails first, then the newest. */
  static getMailListByType(kind: MailType): GMail[] {
    const mails = [...(MailData.IMailDic?.values() ?? [])].filter(mail => MailData.getMailType(mail) === kind);
    for (const mail of mails) normalise(mail);
    return mails.sort((a, b) => a.read - b.read || b.sendTime - a.sendTime);
  }

  static getHaveUnGetMail(kind: MailType): boolean {
    return MailData.getMailListByType(kind).some(({ obtain }) => obtain === MailRewardType.HaveReward);
  }

  static getHaveUnRead(kind: MailType): boolean {
    return MailData.getMailListByType(kind).some(({ read }) => !read);
  }

  static checkMailRedPoint(): boolean {
    if (!MailData.IMailDic) return RedPointData.getLoginRedDot(EFuncType.Mail);
    return MailData.getHaveUnGetMail(MailType.System) || MailData.getHaveUnRead(MailType.System);
  }

  // --- Texts -------------------------------------------------------------------------------

  static getTitle({ brief, tid }: GMail): string {
    return brief || textOf(C.MailCfg[tid]?.title);
  }

  /** Markup. */
  static getBody({ content, tid, fiters }: GMailDetails): string {
    return MailData.analysisMailParam(tid, content || textOf(C.MailCfg[tid]?.content), fiters);
  }

  /** Fills placeholders in order. A parameter may be a player's name, so it is neither markup nor a placeholder. */
  static analysisMailParam(tid: number, text: string, params: readonly string[]): string {
    const values = tid === EMailTidType.ETid_600501 ? params.flatMap(heroNameOf) : params.map(TextUtils.fromPlayer);
    return text.replace(/%[sd]/g, placeholder => values.shift() ?? placeholder);
  }
}

/** A mail with a reward counts as read exactly when the reward is claimed. */
function normalise(mail: GMail): void {
  if (mail.obtain === MailRewardType.HaveReward) mail.read = 0;
  else if (mail.obtain === MailRewardType.HavwReceived) mail.read = 1;
}

const textOf = (id?: number): string => (id ? L.getLan(id) : '');

function heroNameOf(cardId: string): string[] {
  const card = C.HeroCfg[Number(cardId)];
  return card ? [textOf(C.HeroBaseCfg[card.heroId]?.name)] : [];
}
