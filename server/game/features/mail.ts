import { EFuncType } from '#enums/EFuncType';
import { MailOperation, MailRewardType, MailSender, MailType } from '#enums/mail';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { Refusal } from '../../tables/errors';
import { diamonds, gold, prop } from '../../tables/give';
import { Item } from '../../tables/items';
import { MailTemplate, mailRefusals } from '../../tables/mail';
import { withNumbers } from '../commands';
import type { Feature } from '../feature';
import { reward } from '../goods';
import { hasReward, type Mail, mailboxOf, sendMail } from '../mail';
import type { Player } from '../Player';
import { refuse } from '../refuse';
import { roleOf } from '../role';

const TEST_AWARDS = [
  diamonds(100),
  gold(10_000),
  ...[Item.Spirit, Item.BreakStone, Item.Heart, Item.HighTicket].map(id => prop(id, 5)),
];

const findMail = (player: Player, id: number): Mail =>
  mailboxOf(player).mails.find(mail => mail.id === id) ?? refuse(mailRefusals.codes.NoMail);

const mailsOfKind = (player: Player, kind: MailType): Mail[] =>
  mailboxOf(player).mails.filter(({ type }) => (type === MailSender.Guild) === (kind === MailType.Sociaty));

const isFinished = (mail: Mail): boolean => mail.read === 1 && !hasReward(mail);

function claim(player: Player, mails: readonly Mail[]): void {
  if (!mails.length) refuse(Refusal.Received);
  const goods = mails.flatMap(({ awards }) => awards);
  reward(player, RewardType.GET_ITEM, goods);
  for (const mail of mails) Object.assign(mail, { read: 1, obtain: MailRewardType.HavwReceived });
}

function operate(player: Player, mails: readonly Mail[], operation: MailOperation): void {
  const box = mailboxOf(player);
  if (operation === MailOperation.Claim) claim(player, mails.filter(hasReward));
  else if (operation === MailOperation.Read) for (const mail of mails) mail.read = 1;
  else if (operation === MailOperation.Delete)
    box.mails = box.mails.filter(mail => !(mails.includes(mail) && isFinished(mail)));
  else refuse(Refusal.BadRequest);
}

const isRed = (player: Player): boolean => !mailsOfKind(player, MailType.System).every(isFinished);

export default {
  answers: {
    [ProtoDef.LoadMailReq]: player => ({ mails: mailboxOf(player).mails }),
    [ProtoDef.ReadMailReq](player, { id }) {
      const mail = findMail(player, id);
      mail.read = 1;
      return { mail };
    },
    [ProtoDef.ObtainMailReq](player, { id }) {
      const mail = findMail(player, id);
      claim(player, [mail].filter(hasReward));
      player.push(ProtoDef.ReadMailReq, { mail });
      return {};
    },
    [ProtoDef.OnekeyMailReq](player, { type, opera }) {
      if (!(type in MailType)) refuse(Refusal.BadRequest);
      operate(player, mailsOfKind(player, type), opera);
      player.push(ProtoDef.LoadMailReq, { mails: mailboxOf(player).mails });
      return {};
    },
  },
  redPoints: { [EFuncType.Mail]: isRed, [EFuncType.SystemMail]: isRed },
  commands: {
    mail: withNumbers((player, count = 0) =>
      sendMail(player, {
        tid: MailTemplate.Letter,
        params: [roleOf(player).nick],
        awards: TEST_AWARDS.slice(0, count),
      }),
    ),
  },
} satisfies Feature;
