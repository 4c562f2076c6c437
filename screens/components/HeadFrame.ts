import { group, image, item } from '../kit';

const FILL = { left: 0, right: 0, top: 0, bottom: 0 };

export default item('app/components/extend/HeadFrame', { width: 131, height: 138 }, [
  group('m_BoxMain', FILL, [image('m_imgFrame', { src: 'res/assets/icon/itemIcon/K_gh1.png', ...FILL })]),
]);
