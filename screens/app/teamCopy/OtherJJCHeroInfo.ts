import { item, part, type Sample } from '../../kit';
import { sample as hero } from '../jjc/JJCRoleInfo';

export default item('app/view/teamCopy/OtherJJCHeroInfo', { width: 720, height: 902 }, [
  part('app/view/jjc/JJCRoleInfoView', 'com_hero', { visible: false }),
]);

export const sample: Sample = { com_hero: { ...hero, visible: true } };
