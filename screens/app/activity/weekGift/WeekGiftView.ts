import { activityHeader, activityPage, tierList } from '../../../kit';

export default activityPage('app/view/activity/gifts/WeekGiftView', [activityHeader(), tierList('gifts/GiftItem')]);
