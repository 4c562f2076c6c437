import { column, FILL, frame, group, heading, item, label, note, part, type Sample } from '../../kit';

export default item('app/view/hero/skill/HeroSkillTipsView', { width: 540, height: 190, ground: 'paper' }, [
  group('box_main', FILL, [
    frame('paper', { mouseEnabled: true }),
    part('app/components/extend/HeroSkillIconView', 'com_skillIcon', { x: 34, y: 34 }),
    column({ align: 'start', gap: 6, x: 146, y: 42 }, [
      heading('lbl_name', { fontSize: 28 }),
      note('lbl_kind', { text: '【主动】', fontSize: 22, color: 'info' }),
    ]),
    column({ align: 'start', gap: 10, x: 38, y: 142 }, [
      label('lbl_desc', { fontSize: 22, color: 'note', wrap: true, width: 464, leading: 8 }),
      label('lbl_lock', { fontSize: 22, color: 'bad' }),
    ]),
  ]),
]);

export const sample: Sample = {
  com_skillIcon: {
    img_skill: { src: 'res/assets/icon/skillIcon/skill_1_1.png' },
    box_lv: { visible: false },
  },
  lbl_name: '烈焰斩击',
  lbl_desc: '对前排敌人造成攻击力340%的伤害；有30%的概率使目标燃烧2回合，每回合受到攻击力35%的伤害',
  lbl_lock: '角色100级解锁',
  height: 320,
};
