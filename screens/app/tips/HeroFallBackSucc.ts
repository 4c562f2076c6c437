import { rewardWindow } from '../../kit';

export default rewardWindow('app/view/tips/HeroFallBackSucc', 'app/view/reward/AwardItem');
