import { MailRewardType, MailSender } from '#enums/mail';
import { ProtoDef } from '#enums/ProtoDef';
import type { GMail, GMailDetails } from '#formats/messages/mail';
import type { GItem } from '#formats/records';
import { diamonds, gold, prop } from '../tables/give';
import { Item } from '../tables/items';
import { MailTemplate } from '../tables/mail';
import { sum } from './goods';
import { keep, type Player } from './Player';
import { DAY, HOUR } from './time/calendar';

export type Mail = GMail & GMailDetails;

export interface Letter {
  /** The row of `MailCfg`: see `mailRow`. */
  tid?: number;
  /** They fill the text's placeholders and are never read as markup: players' names belong here. */
  params?: readonly (string | number)[];
  awards?: readonly GItem[];
  /** In place of the template's. `content` is markup: never put a player's words into it. */
  title?: string;
  content?: string;
  sender?: MailSender;
  /** In seconds: when it was due, if not now. */
  time?: number;
}

/** Beyond it the oldest mails go, but never one with an unclaimed reward. */
const MAILBOX_SIZE = 100;

function write({ game }: Player, letter: Letter): Mail {
  const awards = sum(letter.awards ?? []);
  return {
    id: game.state.nextId(),
    tid: letter.tid ?? 0,
    brief: letter.title ?? '',
    briefFiters: [],
    content: letter.content ?? '',
    fiters: (letter.params ?? []).map(String),
    awards,
    type: letter.sender ?? MailSender.System,
    read: 0,
    obtain: awards.length ? MailRewardType.HaveReward : MailRewardType.NotHaveReward,
    sendTime: letter.time ?? game.now,
  };
}

function firstMails(player: Player): Mail[] {
  const welcome = { tid: MailTemplate.Welcome, awards: [diamonds(50), gold(5000)] };
  if (player.isBeginner) return [write(player, welcome)];
  const { now } = player.game;
  const compensation = [diamonds(300), prop(Item.Spirit, 4000), prop(Item.HighTicket, 2), gold(200_000)];
  return [
    { ...write(player, { ...welcome, time: now - 6 * DAY }), read: 1, obtain: MailRewardType.HavwReceived },
    write(player, { tid: MailTemplate.FriendsAdvice, time: now - DAY - 2 * HOUR }),
    write(player, { tid: MailTemplate.Maintenance, params: [40], awards: compensation, time: now - 3 * HOUR }),
  ];
}

/** In the order in which they came. */
export const mailboxOf = keep('mailbox', player => ({ mails: firstMails(player) }));

export const hasReward = ({ obtain }: Mail): boolean => obtain === MailRewardType.HaveReward;

/** Delivers a mail, online or not. Computer players get none. */
export function sendMail(player: Player, letter: Letter): void {
  if (player.isComputer) return;
  const { mails } = mailboxOf(player);
  const oldest = mails.findIndex(mail => !hasReward(mail));
  if (mails.length >= MAILBOX_SIZE && oldest >= 0) mails.splice(oldest, 1);
  const mail = write(player, letter);
  mails.push(mail);
  player.game.state.changed();
  player.push(ProtoDef.MailPushReq, { mail });
}
