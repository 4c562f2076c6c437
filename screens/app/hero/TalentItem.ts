import { image, item, type Sample } from '../../kit';

export default item('app/view/hero/upStar/TalentItem', { width: 94, height: 94, mouseEnabled: true }, [
  image({ src: 'pack/hero/hero_skill_bg.png', width: 94, height: 94 }),
  image('img_skill', { width: 74, height: 74, centerX: 0, centerY: 0 }),
  image('img_mark', { scaleX: 0.5, scaleY: 0.5, right: 2, bottom: 2 }),
  image('img_selected', { src: 'pack/heroGrowth/selected.png', width: 108, height: 108, x: -7, y: -7, visible: false }),
]);

export const sample: Sample = {
  img_skill: { src: 'res/assets/icon/skillIcon/talent_3.png', gray: true },
  img_mark: { src: 'pack/a__com_ui/com_lock2.png' },
};
