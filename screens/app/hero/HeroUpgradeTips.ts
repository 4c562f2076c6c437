import {
  caption,
  closeHint,
  column,
  FILL,
  frame,
  group,
  image,
  item,
  type Part,
  part,
  row,
  type Sample,
} from '../../kit';

const change = (i: number, name: string, words: string): Part =>
  image(`img_line${i}`, { src: 'pack/hero/hero_tupo_line.png', slice: '0,60,0,60', width: 560, height: 52 }, [
    caption({ text: words, fontSize: 25, color: 'gold', x: 60, centerY: 0 }),
    caption(`lbl_${name}Old`, { fontSize: 25, align: 'right', width: 130, x: 180, centerY: 0 }),
    image({ src: 'pack/a__com_main/com_arrow1.png', width: 32, height: 29, x: 332, centerY: 0 }),
    caption(`lbl_${name}New`, { fontSize: 27, color: 'good', x: 386, centerY: 0 }),
  ]);

const star = (i: number, size: number, x: number, y: number): Part =>
  image(`img_star${i}`, { src: `res/assets/aimages/hero/hero_upstar_${i}.png`, width: size, height: size, x, y });

const skill = (name: string): Part => part('app/components/extend/HeroSkillIconView', name);

export default item('app/view/hero/HeroUpgradeTipsView', { width: 640, height: 820 }, [
  group('box_main', FILL, [
    frame('night', 'img_bg', { left: 0, right: 0, top: 86, bottom: 0, mouseEnabled: true }),
    image('img_title', { width: 640, height: 170, y: 0, mouseEnabled: true }),
    star(1, 72, 176, 176),
    star(2, 104, 268, 146),
    star(3, 72, 392, 176),
    part('app/components/extend/HeroIcon', 'com_hero', { centerX: 0, y: 250, scaleX: 1.2, scaleY: 1.2 }),
    column({ gap: 8, centerX: 0, y: 408 }, [
      change(0, 'level', '等级上限：'),
      change(1, 'hp', '生命：'),
      change(2, 'atk', '攻击：'),
    ]),
    group('box_skill', { width: 560, height: 180, centerX: 0, y: 604 }, [
      image('img_skill', { width: 310, height: 48, centerX: 0, y: 0 }),
      row({ gap: 28, centerX: 0, y: 66 }, [
        skill('com_skillOld'),
        image('img_arrow', { src: 'pack/a__com_main/com_arrow1.png', width: 40, height: 36 }),
        skill('com_skillNew'),
      ]),
    ]),
  ]),
  closeHint(),
]);

export const sample: Sample = {
  img_title: { src: 'res/assets/aimages/hero/hero_tupo_succ.png' },
  com_hero: { setHeroCardId: 1160105 },
  lbl_levelOld: '40',
  lbl_levelNew: '60',
  lbl_hpOld: '612430',
  lbl_hpNew: '628800',
  lbl_atkOld: '48620',
  lbl_atkNew: '49910',
  img_skill: { src: 'pack/hero/hero_skill_unlock.png' },
  img_arrow: { visible: false },
  com_skillOld: { img_skill: { src: 'res/assets/icon/skillIcon/skill_3_2.png' }, box_lv: { visible: false } },
  com_skillNew: { visible: false },
};
