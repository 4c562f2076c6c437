import { comButton, frame, group, image, item, label, type Part, part, row, type Sample } from '../../kit';
import { skillList } from '../../kit/heroGrowth';

const SIZE = { width: 738, height: 388 };

/** One attribute: its name and value. */
export const attribute = (name: string, words: string, icon: string, x: number, y: number): Part =>
  frame('insetPaper', { x, y, width: 318, height: 44 }, [
    image({ src: `res/assets/icon/${icon}.png`, width: 42, height: 42, x: 6, centerY: 0 }),
    label({ text: words, fontSize: 23, color: 'note', x: 54, centerY: 0 }),
    label(name, { fontSize: 24, right: 16, centerY: 0 }),
  ]);

const cost = (i: number): Part =>
  row({ gap: 6 }, [
    part('app/components/extend/ItemIcon', `icon_cost${i}`, { width: 44, height: 44 }),
    label(`lbl_cost${i}`, { fontSize: 23 }),
  ]);

const hint = group('box_hint', { width: 230, height: 66, x: 488, y: 266, mouseEnabled: false }, [
  frame('bubble'),
  label({ text: '长按可连续升级', fontSize: 22, centerX: 0, y: 14 }),
]);

export default item('app/view/hero/HeroUpgradeView', { ...SIZE, ground: 'paper' }, [
  attribute('lbl_hp', '生命', 'itemIcon/heart', 30, 0),
  attribute('lbl_atk', '攻击', 'itemIcon/swords', 390, 0),
  attribute('lbl_def', '防御', 'equipIcon/equip_2_3', 30, 50),
  attribute('lbl_sd', '速度', 'equipIcon/equip_3_2', 390, 50),
  image({ src: 'pack/hero/hero_divider.png', width: 560, height: 24, centerX: 0, y: 100 }),
  skillList({ gapX: 40, centerX: 0, y: 128 }),
  frame('row', 'box_cost', { width: 420, height: 50, centerX: 0, y: 230 }, [
    row({ gap: 36, centerX: 0, centerY: -1 }, [cost(1), cost(2)]),
  ]),
  comButton('btn_up', { text: 1040005, state: 'yellow_small', width: 230, centerX: 0, y: 290 }),
  image('img_maxLv', { src: 'pack/hero/hero_max_lv.png', width: 260, height: 76, centerX: 0, y: 252 }),
  image('img_needStar', { src: 'pack/hero/hero_need_star.png', width: 260, height: 76, centerX: 0, y: 252 }),
  comButton('btn_talent', { text: '天赋', state: 'blue_small', width: 96, x: 602, y: 142, visible: false }),
  hint,
]);

const skill = (n: number): Sample => ({
  img_skill: { src: `res/assets/icon/skillIcon/skill_1_${n}.png`, gray: n === 4 },
  box_lv: { visible: n < 3 },
  img_lv: { src: 'pack/a__com_main/com_yellow.png' },
  lbl_lv: { text: '4', color: '#6c3a2a' },
  lbl_lock: n === 4 ? '61级解锁' : '',
});

export const upgradeSample: Sample = {
  lbl_hp: '612430',
  lbl_atk: '48620',
  lbl_def: '1386',
  lbl_sd: '1024',
  list_skill: [skill(1), skill(2), skill(3), skill(4)],
  icon_cost1: { iconStateOnly: null, setItemJSON: { attr: 6, id: 0, num: 0 } },
  lbl_cost1: { text: ' 12.5万', color: '#008409' },
  icon_cost2: { iconStateOnly: null, setItemJSON: { attr: 2, id: 11007, num: 0 } },
  lbl_cost2: { text: ' 8600', color: '#e01b06' },
  img_maxLv: { visible: false },
  img_needStar: { visible: false },
};

export const sample = upgradeSample;
