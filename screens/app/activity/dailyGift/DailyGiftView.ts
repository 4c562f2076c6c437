import {
  activityHeader,
  activityPage,
  caption,
  group,
  image,
  list,
  overallGround,
  rewardRow,
  tierList,
} from '../../../kit';

/** Clear of the chat button at the left edge. */
const WORDS = { color: '#ffffff', strokeColor: '#1e1c1a', x: 60 } as const;

export default activityPage('app/view/activity/gifts/DailyGiftView', [
  activityHeader(),
  caption({ text: 6207002, ...WORDS, y: 88 }),
  caption({ text: 6207004, ...WORDS, color: '#fbeb9f', y: 122 }),
  rewardRow('rewards', { x: WORDS.x, y: 162, width: 400, height: 88 }),
  image('img_given', { src: 'pack/a__com_main/com_has_get.png', x: 140, y: 168, visible: false }),
  group({ left: 10, right: 10, y: 260, height: 136 }, [
    overallGround('img_ground'),
    list('list_track', {
      cell: 'app/view/activity/gifts/DailyGiftStep',
      direction: 'horizontal',
      x: 20,
      y: 8,
      width: 690,
      height: 116,
    }),
  ]),
  caption('lbl_reset', { text: '奖励明日重置', fontSize: 22, color: '#8df05a', right: 20, y: 228, visible: false }),
  tierList('gifts/GiftItem', { top: 402 }),
]);
