import { rulesButton, claimPage } from '../../../kit';

export default claimPage('claims/CumulateDayRechargeView', [rulesButton()]);
