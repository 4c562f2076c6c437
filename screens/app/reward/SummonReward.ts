import { drawResult } from '../../kit';

export default drawResult('app/view/reward/CommonReward', 'title_gain', { width: 600, height: 240 });

export { sample } from './CallHeroReward';
