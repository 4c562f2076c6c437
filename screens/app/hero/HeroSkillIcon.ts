import { caption, group, image, item, type Sample } from '../../kit';

export default item('app/components/extend/HeroSkillIconView', { width: 90, height: 90 }, [
  image({ src: 'pack/hero/hero_skill_bg.png', width: 90, height: 90 }),
  image('img_skill', { width: 78, height: 78, centerX: 0, centerY: -1 }),
  group('box_lv', { width: 32, height: 32, right: -1, bottom: 0 }, [
    image('img_lv', { width: 32, height: 32 }),
    caption('lbl_lv', { fontSize: 18, stroke: 0, centerX: 0, centerY: -1 }),
  ]),
  caption('lbl_lock', { fontSize: 18, centerX: 0, bottom: 4 }),
]);

export const sample: Sample = {
  img_skill: { src: 'res/assets/icon/skillIcon/skill_1_1.png' },
  img_lv: { src: 'pack/a__com_main/com_yellow.png' },
  lbl_lv: { text: '4', color: '#6c3a2a' },
};
