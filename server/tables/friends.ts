import { EFuncType } from '#enums/EFuncType';
import { FriendSetting } from '#enums/friends';
import { defineRefusals } from './errors';
import { numbered } from './lines';
import { LUCKY_SHARE_HOURS } from './rules';
import { amend } from './seeds';
import { NUMBERS } from './settings';

export const friendRefusals = defineRefusals('friends', {
  NoSuchPlayer: '没有找到这名玩家',
  NotFriend: '对方不是你的好友',
  AlreadyFriend: '你们已经是好友了',
  AlreadyApplied: '已经申请过了，请等待对方回应',
  OtherServer: '不能添加其他服务器的玩家',
  OwnListFull: '你的好友已满',
  OtherListFull: '对方的好友已满',
  ApplicationsFull: '对方的申请列表已满',
  BlockedByYou: '对方在你的黑名单中',
  BlockedByOther: '对方拒绝了你的申请',
  BlackListFull: '黑名单已满',
  NoApplication: '这条申请已经失效',
  HeartGiven: '今天已经送过爱心了',
  NoHeart: '没有可以领取的爱心',
  HeartLimit: '今天领取的爱心已达上限',
  NothingToDo: '没有可以赠送或领取的爱心',
  NoDefence: '对方还没有布置阵容',
  LuckExpired: '这份欧气已经过期了',
});

const rules = amend({
  FunctionOpenCfg: [
    {
      functionId: EFuncType.Friend_Parent,
      desBar: '好友说明',
      desCon: numbered(
        '每天可以给每位好友赠送一颗爱心，赠送不消耗自己的爱心。',
        `每天最多领取${NUMBERS[FriendSetting.DailyHearts]}颗爱心，没领的会留到第二天。`,
        '爱心可以用于友情召唤。',
        '与好友切磋不消耗任何次数，对方以竞技场防守阵容应战。',
      ),
    },
    {
      functionId: EFuncType.OuQi,
      desBar: '喜闻说明',
      desCon: numbered(
        '好友召唤到稀有英雄时，会分给你一份欧气礼盒。',
        `每份礼盒只能打开一次，${LUCKY_SHARE_HOURS}小时后过期。`,
      ),
    },
  ],
});

export default [friendRefusals.seeds, rules];
