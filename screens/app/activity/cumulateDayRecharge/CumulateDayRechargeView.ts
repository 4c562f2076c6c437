import { claimPage, rulesButton } from '../../../kit';

export default claimPage('claims/CumulateDayRechargeView', [rulesButton()]);
