import { item, part } from '../../kit';

export default item('app/view/hero/detail/HeroDetailView', { width: 720, height: 902 }, [
  part('app/view/jjc/JJCRoleInfoView', 'com_info'),
]);
