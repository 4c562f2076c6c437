import { ChatTemplateType as Kind } from '#enums/chat';
import { defineRefusals } from './errors';
import type { Seed, Seeds } from './seeds';
import { textId } from './textIds';

interface TemplateOptions {
  /** A `ChatTemplateType`, where the client treats the line specially. */
  type?: Kind;
  /** Of a scrolling notice: the lower priority plays first. */
  priority?: number;
}

const ALL_LEVELS = [1, 999];
/** Colours for the window's parchment, and their counterparts on the main screen's dark strip. */
const COLOURS = { name: ['#15539e', '#5da2f5'], key: ['#b8600c', '#ffcf5a'] };

/**
 * A `MessageCfg` row. Segments fill the "%s" of its text in order. "{name:…}" colours a name, "{key:…}" anything else
 * that should stand out, and "<color=Z>%s</color>" a `heroName` segment.
 */
function messageRow(id: number, text: string, { type, priority }: TemplateOptions = {}): Seed<'MessageCfg'> {
  const [content, content2] = [text, text.replaceAll('<br>', '，')].map((version, ground) => [
    textId(
      version.replace(/\{(name|key):(.*?)\}/g, (_, colour: 'name' | 'key', words) => {
        return `<color=${COLOURS[colour][ground]}>${words}</color>`;
      }),
    ),
  ]);
  return { id, type, priority, content, content2, showLevel: ALL_LEVELS, isShow: 1 };
}

/** The general templates, each with the segments that it takes. A feature may add its own with `messageRow`. */
export enum Template {
  /** `hero`, `heroName` */
  HeroShare = 1,
  /** `text` (the floor), `dungeonTeam`, `text` (the power) */
  DungeonRecruit,
  /** `replayKind`, `replay` */
  ReplayShare,
  /** `role`, `text` (the summon's name), `heroName` */
  RareHero,
  /** `role` (the winner), `role` */
  BattleWon,
  /** `role` (the winner), `text` (the place), `items` */
  BattleLoot,
  /** `role` */
  QuizFirst,
  /** `coupon` */
  GiftToGuild,
  /** `coupon` */
  GiftToPlayer,
  /** `role` (the taker), `role` (the giver), `item` */
  GiftTakenInGuild,
  /** `role` (the taker), `item` */
  GiftTaken,
  /** `heroName`, `expiry` */
  LuckShare,
  /** `role`, `luckGift` */
  LuckTaken,
  /** `mineTeam`, `text` (the power) */
  MineRecruit,
  /** `arenaTeam`, `text` (the power) */
  ArenaRecruit,
  /** `text` (the guild's name), `text` (the level), `guild` */
  GuildRecruit,
}

const T = Template;

const templates: Seeds = {
  MessageCfg: [
    messageRow(T.HeroShare, '看看我的英雄<clk=%s><color=Z>【%s】</color></clk>', { type: Kind.HeroShare }),
    messageRow(T.DungeonRecruit, '地宫第%s关，{name:<clk=%s>一起来</clk>}<br>推荐战力 {key:%s}', {
      type: Kind.TeamCopy,
    }),
    messageRow(T.ReplayShare, '这场%s打得精彩，{name:<clk=%s>【观看录像】</clk>}', { type: Kind.VideoShare }),
    messageRow(T.RareHero, '恭喜{name:%s}在%s中获得了<color=Z>%s</color>！'),
    messageRow(T.BattleWon, '{name:%s}经过一番激战，击败了{name:%s}！', { type: Kind.BattleNews1 }),
    messageRow(T.BattleLoot, '{name:%s}在%s中大获全胜，得到了%s！', { type: Kind.BattleNews2 }),
    messageRow(T.QuizFirst, '{name:%s}第一个答对了这道题！', { type: Kind.OnLineAnswer }),
    messageRow(T.GiftToGuild, '送给公会成员一张%s，先到先得！', { type: Kind.SendCoupon }),
    messageRow(T.GiftToPlayer, '送你一张%s，请收下！', { type: Kind.SendCoupon }),
    messageRow(T.GiftTakenInGuild, '{name:%s}领取了{name:%s}送出的%s', { type: Kind.GetCoupon1 }),
    messageRow(T.GiftTaken, '{name:%s}收下了%s', { type: Kind.GetCoupon2 }),
    messageRow(T.LuckShare, '我召唤到了<color=Z>%s</color>，分你一份欧气！', { type: Kind.OGift }),
    messageRow(T.LuckTaken, '{name:%s}沾到了欧气，获得%s', { type: Kind.OHeart }),
    messageRow(T.MineRecruit, '矿洞队伍【{name:%s}】招人<br>战力 {key:%s} 以上', { type: Kind.MineTeam }),
    messageRow(T.ArenaRecruit, '竞技队伍【{name:%s}】招人<br>战力 {key:%s} 以上', { type: Kind.JJCTeam }),
    messageRow(T.GuildRecruit, '公会【{name:%s}】招收{key:%s级}以上的伙伴，{name:<clk=%s>点击申请</clk>}', {
      type: Kind.GuildRecruit,
    }),
  ],
};

export const chatRefusals = defineRefusals('chat', {
  TooFast: '发言太快了，请稍后再试',
  NoTeam: '你还没有加入队伍',
  Blocked: '对方拒绝了你的消息',
  PartnerLevel: '双方都达到等级要求才能私聊',
  NotGiftable: '这件道具不能赠送',
  Stranger: '只能给好友或公会成员赠送',
  GiftGone: '这份礼物已经被领走了',
  GiftExpired: '这份礼物已经过期了',
  OwnGift: '不能领取自己送出的礼物',
});

export default [templates, chatRefusals.seeds];
