/** The `type` of a mail's header. */
export enum MailSender {
  System = 0,
  Operator = 1,
  Guild = 2,
}

/** The kinds by which mails are listed. Operators' mails count as system mails. */
export enum MailType {
  System = 1,
  Sociaty = 2,
}

/** The `obtain` of a mail. */
export enum MailRewardType {
  NotHaveReward = 0,
  HaveReward = 1,
  HavwReceived = 2,
}

/** What a one-key request does to all mails of a kind. */
export enum MailOperation {
  Delete = 0,
  Claim = 1,
  Read = 2,
}

/** Templates with special parameters. */
export enum EMailTidType {
  /** Its parameters are hero cards, shown by their names. */
  ETid_600501 = 600_501,
}
