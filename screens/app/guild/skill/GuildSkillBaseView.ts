import {
  caption,
  column,
  comButton,
  emptyNotice,
  frame,
  group,
  guildBanner,
  guildPage,
  heading,
  image,
  label,
  list,
  type Part,
  type Place,
  part,
  rich,
  row,
  type Sample,
  scroll,
} from '../../../kit';

const MIDDLE = [330, 236] as const;
/** The middles of the skills, clockwise around the job's picture. */
const PLACES = [
  [200, 84],
  [460, 84],
  [574, 236],
  [460, 372],
  [200, 372],
  [86, 236],
] as const;

const skill = ([x, y]: readonly number[]): Part =>
  part('app/view/guild/skill/GuildSkillIcon', { x: x - 52, y: y - 52 });

/** An arrow leads to each skill: from the one before it, and to the first from the job's picture. */
function arrow([x, y]: readonly number[], index: number): Part {
  const [fromX, fromY] = PLACES[index - 1] ?? MIDDLE;
  const share = index ? 0.5 : 0.58;
  const rotation = Math.round((Math.atan2(y - fromY, x - fromX) * 180) / Math.PI);
  const place = { x: Math.round(fromX + (x - fromX) * share), y: Math.round(fromY + (y - fromY) * share) };
  return image({
    src: 'pack/guild/skill/guildSkill_arrow1.png',
    width: 48,
    height: 40,
    anchorX: 0.5,
    anchorY: 0.5,
    rotation,
    ...place,
  });
}

const around = (size: number): Place => ({
  x: MIDDLE[0] - size / 2,
  y: MIDDLE[1] - size / 2,
  width: size,
  height: size,
});
const BELOW = { x: 0, y: 482, width: 660, height: 418 };
const attribute = (): Part => part('app/view/guild/skill/GuildSkillAttr');

export default guildPage('skill/GuildSkillBaseView', [
  guildBanner('skill', 470, 4, [
    group('box_arrows', PLACES.map(arrow)),
    image('img_jobSelect', { src: 'pack/guild/skill/chosen.png', ...around(206), visible: false }),
    image('img_job', { src: 'pack/guild/skill/guildSkill_type1.png', ...around(170), pressed: true }),
    caption({ text: '属性总览', fontSize: 20, centerX: 0, y: 300, mouseEnabled: false }),
    group('box_icons', PLACES.map(skill)),
  ]),
  group('box_skill', BELOW, [
    image('img_skill', { x: 76, y: 60, width: 104, height: 104, anchorX: 0.5, anchorY: 0.5 }),
    row({ x: 144, y: 18, gap: 18 }, [heading('lbl_name', { fontSize: 30 }), label('lbl_level', { color: 'orange' })]),
    label('lbl_lock', { fontSize: 22, color: 'bad', x: 144, y: 68 }),
    frame('insetPaper', { x: 20, y: 124, width: 620, height: 130 }),
    group('box_growth', { y: 124, width: 660, height: 294 }, [
      column('box_attrs', { centerX: 0, centerY: -82, gap: 0 }, [attribute(), attribute(), attribute()]),
      row('box_costs', { centerX: 0, y: 142, gap: 10 }),
      comButton('btn_up', { text: 5000261, kind: 'ComBigButton', state: 'yellow', centerX: 0, bottom: 14 }),
    ]),
    group('box_max', { y: 124, width: 660, height: 294, visible: false }, [
      list('list_max', { cell: 'app/view/guild/skill/GuildSkillMaxAttrItem', width: 505, centerX: 0, centerY: -82 }),
      image({ src: 'pack/guild/skill/maxed.png', centerX: 0, y: 164 }),
    ]),
  ]),
  group('box_totals', { ...BELOW, visible: false }, [
    rich('lbl_totals', { fontSize: 28, align: 'center', width: 600, centerX: 0, y: 16 }),
    frame('insetPaper', { x: 0, y: 70, width: 660, height: 246 }),
    // Three columns are 750 wide.
    scroll({ x: 16, y: 84, width: 628, height: 224 }, [group('box_lines', { scaleX: 0.84, scaleY: 0.84 })]),
    emptyNotice('com_empty', 'records', { text: '还没有学习这个职业的技能', centerX: 0, y: 94 }),
  ]),
  comButton('btn_reset', { text: '重置', state: 'red_small', width: 130, x: 20, bottom: 22 }),
]);

export const sample: Sample = {
  img_skill: { src: 'res/assets/icon/guildSkillIcon/skill_1_2.png' },
  lbl_name: '战士·锋芒',
  lbl_level: '0 / 20',
  lbl_lock: '上一个技能达到5级后解锁',
};
