import { goalPage } from '../../../kit';

export default goalPage('goals/SeniorSummonView');
