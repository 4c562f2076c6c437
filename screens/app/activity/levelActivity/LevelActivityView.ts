import { claimPage } from '../../../kit';

export default claimPage('claims/LevelActivityView');
