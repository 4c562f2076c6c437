import { activityPicture, caption, group, image, part, popup, rankingList } from '../../../kit';

/** A player on the podium, which is part of the picture. */
const winner = (place: number, centerX: number, y: number) =>
  group(`rank${place}`, { width: 190, height: 130, centerX, y, visible: false }, [
    part('app/components/extend/HeadComp', `head${place}`, { x: 50, scaleX: 0.75, scaleY: 0.75 }),
    caption(`lbl_name${place}`, { fontSize: 22, centerX: 0, y: 92 }),
  ]);

export default popup('app/view/activity/race/ActRankView6230', { title: 6230006, width: 690, height: 1020 }, [
  image({ src: activityPicture('act_podium.jpg'), centerX: 0, y: 54, width: 630, height: 220 }),
  winner(1, 0, 62),
  winner(2, -200, 88),
  winner(3, 200, 102),
  rankingList('ranking', { scoreTitle: '完成次数', centerX: 0, y: 282, width: 630, height: 706 }),
]);
