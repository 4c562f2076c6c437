import { caption, image, item, type Sample } from '../../kit';

export default item('app/view/main/MainTopComp', { width: 750, height: 120 }, [
  image('topBg', { src: 'pack/a__mainMenu/resBg1.png', width: 750, height: 190 }),
  caption('m_pNameLbl', { x: 130, y: 14 }),
]);

export const sample: Sample = { m_pNameLbl: '沼地的旅人' };
