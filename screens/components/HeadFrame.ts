import { FILL, group, image, item } from '../kit';

export default item('app/components/extend/HeadFrame', { width: 131, height: 138 }, [
  group('m_BoxMain', FILL, [image('m_imgFrame', { src: 'res/assets/icon/itemIcon/K_gh1.png', ...FILL })]),
]);
