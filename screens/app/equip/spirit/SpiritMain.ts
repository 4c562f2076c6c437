import { comButton, group, image, label, note, type Part, part, popup, row, type Sample } from '../../../kit';
import { costLines, equipSlot, skillIcon } from '../../../kit/gear';

const PLACES = [0, 1, 2, 3].map(i => ({ x: i % 2 ? 519 : 60, y: i < 2 ? 200 : 370 }));

const skill = (name: string, text: string, boxName = ''): Part =>
  group(boxName, { width: 200, height: 130 }, [
    skillIcon(name, { centerX: 0 }),
    label(text, { fontSize: 23, centerX: 0, y: 98 }),
  ]);

const PANEL = { left: 0, right: 0, y: 680, height: 320 };
const BUTTON = { kind: 'ComBigButton', state: 'yellow', centerX: 0, y: 222 } as const;

const unlock = group('box_unlock', PANEL, [
  row({ gap: 60, centerX: 0, y: 24 }, [
    part('app/view/heroCompose/HeroMaterialComp', 'com_material'),
    image({ src: 'pack/hero/hero_arrow.png' }),
    skill('skill_base', 'lbl_baseSkill'),
  ]),
  comButton('btn_unlock', { ...BUTTON, text: '解锁' }),
]);

const upgrade = group('box_upgrade', PANEL, [
  row('box_skills', { gap: 20, centerX: 0, y: 10 }, [
    skill('skill_now', 'lbl_skillNow'),
    image('img_arrow', { src: 'pack/hero/hero_arrow.png' }),
    skill('skill_next', 'lbl_skillNext', 'box_skillNext'),
  ]),
  group('box_cost', { left: 0, right: 0, y: 156, height: 46 }, [costLines({ y: 0 })]),
  comButton('btn_up', { ...BUTTON, text: '铸魂升级' }),
]);

export default popup('app/view/equip/spirit/SpiritMain', { title: '装备铸魂', width: 700, height: 1020 }, [
  image({ src: 'res/assets/aimages/bg/casting_bg.jpg', width: 648, height: 570, centerX: 0, y: 52 }),
  group('box_model', { width: 648, height: 570, centerX: 0, y: 52 }),
  group('point_model', { width: 1, height: 1, centerX: 0, y: 540 }),
  part('app/view/hero/comp/HeroNameComp', 'com_name', { centerX: 0, y: 70 }),
  part('app/components/extend/HeroStarComp', 'com_star', { centerX: 0, y: 140 }),
  ...PLACES.map((place, i) =>
    group(`box_part${i + 1}`, { ...place, width: 121, height: 121, mouseEnabled: true }, [
      equipSlot(`equip${i + 1}`, { mouseEnabled: false }),
    ]),
  ),
  group('img_select', { width: 121, height: 121, mouseEnabled: false }, [
    image({ src: 'pack/gear/selection.png', centerX: 0, centerY: 0 }),
  ]),
  comButton('btn_reset', { text: '重置', state: 'red_small', width: 130, x: 44, y: 548 }),
  comButton('btn_preview', { text: '铸魂技能预览', state: 'blue_small', width: 200, right: 40, y: 548 }),
  note({ text: 2400004, fontSize: 22, centerX: 0, y: 640 }),
  unlock,
  upgrade,
]);

export const sample: Sample = { box_unlock: { visible: false } };
