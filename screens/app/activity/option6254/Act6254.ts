import {
  activityPage,
  activityPicture,
  caption,
  image,
  PAGE_PICTURE,
  rulesButton,
  tierList,
  timeLeft,
} from '../../../kit';

export default activityPage('app/view/activity/gifts/Act6254', [
  image({ src: activityPicture('act_bg_6254_1.jpg'), ...PAGE_PICTURE, height: 280 }),
  image('img_front', { width: 750, height: 280 }),
  caption({ text: 1805011, color: '#ffffff', strokeColor: '#1e1c1a', x: 30, y: 125 }),
  timeLeft({ x: 30, y: 222 }),
  rulesButton(),
  tierList('gifts/ActListItem6254'),
]);
