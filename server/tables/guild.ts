import { EFuncType } from '#enums/EFuncType';
import { GuideModelShow } from '#enums/guide';
import { GuildPermiss, GuildPosition, TREASURY_OFFER } from '#enums/guild';
import { GUILD_FLAG_COUNT } from '#formats/guildMap';
import { couponColumns } from './coupons';
import { defineRefusals } from './errors';
import { diamonds, gold, prop } from './give';
import { guideRows, point, talk } from './guideRows';
import { idsOf } from './ids';
import { Item } from './items';
import { mailRow } from './mail';
import { goodsAt } from './payments';
import type { Seeds } from './seeds';

/** The language texts of the daily record's lines. */
export enum GuildLogText {
  Founded = 5000501,
  Joined,
  Left,
  Expelled,
  Appointed,
  Demoted,
  HandedOver,
  Donated,
  LevelReached,
  Renamed,
  NoticeChanged,
  ImpeachmentBegun,
  Impeached,
  BoxBought,
}

const { Appoint, Demotion, KickOut, Notice, Recruit, JoinLevel, FixName, FixFlag, Dismiss, Appy, Retire } =
  GuildPermiss;

const post = (postId: GuildPosition, name: string, rights: GuildPermiss[]) => ({
  postId,
  name,
  ...Object.fromEntries(rights.map(right => [right, 1])),
});

const LEVEL_COUNT = 12;

const id = idsOf('guild');

/** The parameter of each is the guild's name. */
export const GuildMail = { Accepted: id(1), Expelled: id(2), Dissolved: id(3), Impeached: id(4) };

/** One of these is a member's share of a treasury box. */
export const BOX_PRIZES = [
  diamonds(18),
  prop(Item.GuildCoin, 60),
  gold(50_000),
  diamonds(8),
  prop(Item.Spirit, 3000),
  diamonds(28),
];

export const guildRefusals = defineRefusals('guild', {
  InGuild: '你已经加入公会了',
  NoSuchGuild: '这个公会已经解散',
  AlreadyApplied: '已经申请过这个公会了',
  NoApplication: '这份申请已经失效',
  BadNotice: '公告不能为空，也不能太长',
  PresidentActive: '会长最近上过线，不能弹劾',
  Donated: '今天已经捐献过了',
  BoxGone: '宝箱已经过期或被领完',
});

const guild: Seeds = {
  SociatyPostCfg: [
    post(GuildPosition.President, '会长', [
      Appoint,
      Demotion,
      KickOut,
      Notice,
      Recruit,
      JoinLevel,
      FixName,
      FixFlag,
      Dismiss,
      Appy,
      Retire,
    ]),
    post(GuildPosition.Official, '官员', [KickOut, Notice, Recruit, Appy]),
    post(GuildPosition.Member, '成员', []),
  ],
  SociatyUpCfg: Array.from({ length: LEVEL_COUNT }, (_, i) => ({
    level: i + 1,
    num: 15 + 2 * i,
    upNum: 200 + 100 * i * (i + 1),
  })),
  SociatyFlagCfg: Array.from({ length: GUILD_FLAG_COUNT }, (_, i) => ({
    flagId: i + 1,
    flagIcon: `flag_${i + 1}.png`,
  })),
  SociatyDonateCfg: [
    { type: 1, money: gold(20_000), expUp: 10, get: prop(Item.GuildCoin, 50) },
    { type: 2, money: diamonds(50), expUp: 30, get: prop(Item.GuildCoin, 150) },
    { type: 3, money: diamonds(200), expUp: 100, get: prop(Item.GuildCoin, 600) },
  ],
  SociatyRechargeCfg: [
    {
      id: TREASURY_OFFER,
      shopId: goodsAt(30),
      vipExp: 300,
      dia: [diamonds(300), prop(Item.GuildCoin, 500), prop(Item.HighTicket)],
      ...couponColumns(EFuncType.GuildTreasure, TREASURY_OFFER),
    },
  ],
  MailCfg: [
    mailRow(
      GuildMail.Accepted,
      '入会申请已通过',
      '公会{name:%s}通过了你的申请。<br>去公会大厅见见新伙伴吧，别忘了今天的{key:捐献}。',
    ),
    mailRow(
      GuildMail.Expelled,
      '你已离开公会',
      '你被踢出了公会{name:%s}。<br>学过的{key:公会科技}仍然保留，加入新的公会后即可恢复。',
    ),
    mailRow(
      GuildMail.Dissolved,
      '公会已解散',
      '公会{name:%s}已被会长解散。<br>学过的{key:公会科技}仍然保留，加入新的公会后即可恢复。',
    ),
    mailRow(
      GuildMail.Impeached,
      '你已不再是会长',
      '你离开公会{name:%s}太久，成员们发起了弹劾，会长已由他人接任。<br>你仍然是公会的一员。',
    ),
  ],
};

const guide = guideRows('Guild', { sort: 222, start: 22, funType: EFuncType.Guild }, [
  talk(0, '一个人走得快，一群人走得远。沼地的各家公会都在招人，我们也去看看吧！'),
  point(5),
  talk(10, '挑一个喜欢的公会申请加入吧！等级再高一些，还能学公会科技。', GuideModelShow.Right),
]);

export default [guild, guildRefusals.seeds, guide];
