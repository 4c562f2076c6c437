import { comButton, frame, group, heading, image, label, list, type Part, part, popup, rich } from '../../kit';

const slot = (i: number): Part =>
  group(`box_slot${i}`, { width: 106, height: 106, x: 127 + 140 * i, y: 96, mouseEnabled: true }, [
    part('app/components/extend/HeroSkillIconView', `com_slot${i}`, { x: 8, y: 8 }),
    image(`img_lock${i}`, { src: 'pack/a__com_ui/com_lock2.png', centerX: 0, centerY: 0 }),
  ]);

export default popup('app/view/hero/upStar/HeroUpStarSkillSelectView', { title: '天赋技能', height: 760 }, [
  heading({ text: '当前选择', centerX: 0, y: 58 }),
  ...[0, 1, 2].map(slot),
  image('img_marker', {
    src: 'pack/heroGrowth/selected.png',
    width: 106,
    height: 106,
    x: 127,
    y: 96,
    mouseEnabled: false,
  }),
  heading({ text: '备选列表', centerX: 0, y: 220 }),
  list('list', {
    cell: 'app/view/hero/upStar/TalentItem',
    selectEnable: true,
    headroom: 8,
    columns: 4,
    gapX: 30,
    gapY: 14,
    width: 466,
    height: 210,
    centerX: 0,
    y: 268,
  }),
  frame('row', { left: 40, right: 40, y: 494, height: 140 }, [
    part('app/components/extend/HeroSkillIconView', 'com_skill', { x: 22, centerY: 0 }),
    heading('lbl_name', { x: 130, y: 24 }),
    rich('lbl_desc', { fontSize: 22, width: 400, x: 130, y: 64 }),
  ]),
  label('lbl_lock', { color: 'bad', centerX: 0, bottom: 60 }),
  comButton('btn_use', { text: '激活', state: 'yellow_small', centerX: 0, bottom: 42 }),
]);
