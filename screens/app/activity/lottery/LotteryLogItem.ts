import line from '../../fountain/FounLogItem';

export default { ...line, type: 'app/view/activity/lottery/LotteryLogItem' };

export { sample } from '../../fountain/FounLogItem';
