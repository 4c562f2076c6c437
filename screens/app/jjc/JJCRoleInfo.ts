import { caption, column, comButton, group, heading, image, type Part, part, popup, row, type Sample } from '../../kit';
import { gearSlots } from '../../kit/gear';
import { skillList } from '../../kit/heroGrowth';
import { attribute } from '../hero/HeroUpgrade';

const WIDTH = 720;

const SMALL = { scaleX: 0.76, scaleY: 0.76 };

/** A row of places for what a hero wears, below its name. */
const section = (name: string, title: string, slots: Part[]): Part =>
  column(`sec_${name}`, { gap: 6, align: 'start' }, [
    heading({ text: title, fontSize: 24 }),
    row(`box_${name}`, { gap: 12 }, slots),
  ]);

const shownSlots = (length: number): Part[] => Array.from({ length }, () => part('app/view/jjc/ShownSlot', SMALL));

export default popup('app/view/jjc/JJCRoleInfoView', { title: '英雄信息', width: WIDTH, height: 902 }, [
  part('app/components/extend/HeroIcon', 'icon_hero', { left: 40, top: 64 }),
  column({ gap: 10, align: 'start', left: 182, top: 70 }, [
    row({ gap: 8 }, [image('img_job', { width: 40, height: 40 }), caption('lbl_name', { fontSize: 28 })]),
    row({ gap: 8 }, [
      image({ src: 'res/assets/icon/itemIcon/swords.png', width: 40, height: 40 }),
      heading('lbl_power', { fontSize: 28, color: 'gold' }),
    ]),
  ]),
  comButton('btn_attr', { text: '属性', state: 'blue_small', width: 130, right: 40, top: 62 }),
  comButton('btn_discuss', { text: '评论', state: 'blue_small', width: 130, right: 40, top: 130 }),
  group({ left: -9, top: 204, width: 738, height: 96 }, [
    attribute('lbl_hp', '生命', 'itemIcon/heart', 30, 0),
    attribute('lbl_atk', '攻击', 'itemIcon/swords', 390, 0),
    attribute('lbl_def', '防御', 'equipIcon/equip_2_3', 30, 50),
    attribute('lbl_sd', '速度', 'equipIcon/equip_3_2', 390, 50),
  ]),
  column('box_worn', { gap: 14, align: 'start', left: 40, top: 316 }, [
    heading({ text: '技能', fontSize: 24 }),
    skillList({ gapX: 24, width: 432 }),
    section(
      'equip',
      '装备',
      gearSlots(() => SMALL),
    ),
    section('ming', '铭文', shownSlots(5)),
    section('war', '战灵', shownSlots(4)),
  ]),
]);

const skill = {
  img_skill: { src: 'res/assets/icon/skillIcon/skill_1_1.png' },
  box_lv: { visible: false },
  lbl_lock: '',
};
export const sample: Sample = {
  icon_hero: { setHeroCardId: 1160105 },
  img_job: { src: 'pack/heroType/heroJob_1.png' },
  lbl_name: '荆棘林守望者',
  lbl_power: '1286431',
  lbl_hp: '612430',
  lbl_atk: '48620',
  lbl_def: '1386',
  lbl_sd: '1024',
  list_skill: [skill, skill, skill, skill],
};
