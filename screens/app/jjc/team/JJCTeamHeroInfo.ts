import {
  caption,
  comButton,
  digits,
  group,
  image,
  item,
  panel,
  part,
  popupTabs,
  row,
  type Sample,
  swords,
} from '../../../kit';
import { gearSlots } from '../../../kit/gear';
import { skillList } from '../../../kit/heroGrowth';
import { TEAM } from '../../../kit/teamArena';
import { attribute } from '../../hero/HeroUpgrade';

const PAGE = { y: 252, width: 700, height: 236 };

export default item(`${TEAM}JJCTeamHeroInfo`, { width: 700, height: 514, ground: 'paper' }, [
  panel('paper', { left: 0, right: 0, top: 0, bottom: 0, mouseEnabled: true }),
  part('app/components/extend/HeroIcon', 'icon_hero', { x: 36, y: 34 }),
  row({ x: 174, y: 42 }, [image('img_job', { width: 40, height: 40 }), caption('lbl_name', { fontSize: 28 })]),
  row({ x: 172, y: 96, gap: 4 }, [swords(44), digits('com_power', { font: 'power' })]),
  comButton('btn_attr', { text: '详情', state: 'blue_small', width: 130, right: 36, y: 32 }),
  comButton('btn_discuss', { text: '评论', state: 'blue_small', width: 130, right: 36, y: 100 }),
  popupTabs({ y: 166 }),
  group('box_attributes', PAGE, [
    attribute('lbl_hp', '生命', 'itemIcon/heart', 28, 0),
    attribute('lbl_atk', '攻击', 'itemIcon/swords', 354, 0),
    attribute('lbl_def', '防御', 'equipIcon/equip_2_3', 28, 50),
    attribute('lbl_sd', '速度', 'equipIcon/equip_3_2', 354, 50),
    skillList({ gapX: 24, width: 432, centerX: 0, y: 118 }),
  ]),
  group(
    'box_gear',
    { ...PAGE, visible: false },
    gearSlots(i => ({ x: 172 + (i % 3) * 124, y: Math.floor(i / 3) * 114, scaleX: 0.88, scaleY: 0.88 })),
  ),
]);

export const sample: Sample = { lbl_name: '荆棘林守望者', com_power: '86240', lbl_hp: '612430' };
