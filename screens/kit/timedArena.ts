import type { Part } from './node';

const CLASSES = {
  JJCArenaBoxView: 'JJCTimeBoxView',
  JJCArenaBoxRewardView: 'JJCTimeBoxRewardView',
  JJCArenaMatchView2: 'JJCTimeMatchView',
  JJCArenaMatchListItemView2: 'JJCTimeMatchListItemView',
  JJCArenaRankListItemView2: 'JJCTimeRankListItemView',
  JJCArenaRankUp: 'JJCTimeRankUp',
  JJCArenaRecordView: 'JJCTimeRecordView',
  JJCArenaRecordListItemView: 'JJCTimeRecordListItemView',
  JJCArenaRewardView: 'JJCTimeRewardView',
  JJCArenaRewardListItemView: 'JJCTimeRewardListItemView',
  JJCArenaMainView2: 'JJCTimeMainView',
};

const TWINS = new Map([
  ...Object.entries(CLASSES).map(
    ([ladder, timed]) => [`app/view/jjc/arena/${ladder}`, `app/view/jjc/time/${timed}`] as const,
  ),
  ['res/assets/aimages/bg/jjc_ladder.jpg', 'res/assets/aimages/bg/jjc_timed.jpg'],
]);

/** A screen of the ladder arena with the classes and the background of the timed arena. */
export const timedTwin = (screen: Part): Part =>
  JSON.parse(JSON.stringify(screen), (_, value) => TWINS.get(value) ?? value);
