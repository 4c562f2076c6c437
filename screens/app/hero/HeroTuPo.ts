import { comButton, frame, group, image, label, type Part, part, popup, row, type Sample } from '../../kit';
import { hallPanel } from '../../kit/heroGrowth';

/** Before and after. */
const change = (name: string, words: string, y: number): Part =>
  frame('insetPaper', { left: 48, right: 48, y, height: 46 }, [
    label({ text: words, fontSize: 23, color: 'note', x: 24, centerY: 0 }),
    label(`lbl_${name}Old`, { fontSize: 24, align: 'right', width: 130, x: 190, centerY: 0 }),
    image({ src: 'pack/a__com_main/com_arrow1.png', width: 32, height: 29, x: 342, centerY: 0 }),
    label(`lbl_${name}New`, { fontSize: 24, color: 'good', x: 396, centerY: 0 }),
  ]);

const cost = (i: number): Part =>
  row({ gap: 6 }, [
    part('app/components/extend/ItemIcon', `icon_cost${i}`, { width: 44, height: 44 }),
    label(`lbl_cost${i}`, { fontSize: 24 }),
  ]);

export default popup('app/view/hero/HeroTuPoView', { title: '突破', height: 908 }, [
  hallPanel({ width: 544, height: 340, y: 94 }, [
    // A leap may rise above the panel. Long weapons reach below the feet, and would cover the rows.
    group('box_model', { y: -340, width: 544, height: 680, clipped: true }),
    group('point_model', { width: 10, height: 10, centerX: 0, bottom: 32 }),
    part('app/view/hero/comp/HeroNameComp', 'com_name', { centerX: 0, y: -30 }),
  ]),
  change('level', '等级上限', 446),
  change('hp', '生命', 498),
  change('atk', '攻击', 550),
  frame('row', 'box_skill', { left: 48, right: 48, y: 608, height: 112 }, [
    label({ text: '解锁技能', fontSize: 24, x: 130, centerY: 0 }),
    part('app/components/extend/HeroSkillIconView', 'com_skill', { x: 270, centerY: 0 }),
  ]),
  frame('inset', { width: 400, height: 54, centerX: 0, bottom: 122 }, [
    row({ gap: 36, centerX: 0, centerY: 0 }, [cost(1), cost(2)]),
  ]),
  comButton('btn_sure', { text: '突破', kind: 'ComBigButton', state: 'blue', centerX: 0, bottom: 34 }),
]);

export const sample: Sample = {
  img_hall: { src: 'res/assets/aimages/bg/hero_bg_team_3.jpg' },
  point_model: [{ type: 'Figure', width: 10, height: 5, model: 3, zoom3D: 0.7 }],
  com_name: {
    img_bg: { width: 240 },
    img_team: { src: 'pack/heroType/heroType_3.png', centerX: -51 },
    lbl_name: '石楠',
  },
  lbl_levelOld: '40',
  lbl_levelNew: '60',
  lbl_hpOld: '612430',
  lbl_hpNew: '628800',
  lbl_atkOld: '48620',
  lbl_atkNew: '49910',
  com_skill: { img_skill: { src: 'res/assets/icon/skillIcon/skill_3_2.png' }, box_lv: { visible: false } },
  icon_cost1: { iconStateOnly: null, setItemJSON: { attr: 6, id: 0, num: 0 } },
  lbl_cost1: { text: ' 12.5万', color: '#5dd035' },
  icon_cost2: { iconStateOnly: null, setItemJSON: { attr: 2, id: 11008, num: 0 } },
  lbl_cost2: { text: ' 8600', color: '#f43d29' },
};
