import { goalPage } from '../../../kit';

export default goalPage('goals/HeroMiracleView', '全部轮次都已完成');
