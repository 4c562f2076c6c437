import { defineRefusals } from './errors';

export const replayRefusals = defineRefusals('replays', {
  Liked: '已经点过赞了',
  NoLikes: '今日点赞次数已用完',
  Collected: '已经收藏过了',
  CollectionFull: '收藏已满',
  NoGuild: '你还没有加入公会',
});

export default replayRefusals.seeds;
