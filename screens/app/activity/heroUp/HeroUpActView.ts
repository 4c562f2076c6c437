import { claimPage, rulesButton } from '../../../kit';

export default claimPage('claims/HeroUpActView', [rulesButton()]);
