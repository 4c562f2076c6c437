import { caption, frame, image, item, type Sample } from '../../../kit';

export default item('app/view/guild/skill/GuildSkillIcon', { width: 104, height: 104, mouseEnabled: true }, [
  image('img_select', {
    src: 'pack/guild/skill/chosen.png',
    width: 132,
    height: 132,
    centerX: 0,
    centerY: 0,
    visible: false,
  }),
  image('img_icon', { width: 104, height: 104 }),
  frame('inset', { width: 96, height: 30, centerX: 0, y: 90 }, [
    caption('lbl_level', { fontSize: 19, centerX: 0, centerY: 0 }),
  ]),
]);

export const sample: Sample = {
  img_icon: { src: 'res/assets/icon/guildSkillIcon/skill_1_1.png' },
  lbl_level: '20 / 20',
};
