import { caption, closeHint, image, item, type Part, panel, part, row, type Sample, script } from '../../kit';
import { lens, skillList } from '../../kit/heroGrowth';
import { attribute } from './HeroUpgrade';

/** For `HeroPreviewWindowView` and its subclasses. */
export const cardWindow = (type: string): Part =>
  item(type, { width: 738, height: 470 }, [
    panel('paper', 'box_main', { x: 6, width: 726, height: 470, mouseEnabled: true }, [
      part('app/components/extend/HeroIcon', 'icon', { x: 36, y: 40 }),
      row({ x: 176, y: 42 }, [
        image('img_job', { width: 44, height: 44, scripts: [script('core/script/SHeroJobClick')] }),
        caption('lbl_name', { fontSize: 30 }),
      ]),
      part('app/view/hero/comp/HeroPowerComp', 'com_power', { x: 166, y: 98, scaleX: 0.85, scaleY: 0.85 }),
      image('btn_discuss', { src: 'pack/hero/hero_talk.png', width: 60, height: 64, right: 36, y: 34, pressed: true }),
      lens('btn_attr', { right: 36, y: 104 }),
      attribute('lbl_hp', '生命', 'itemIcon/heart', 36, 190),
      attribute('lbl_atk', '攻击', 'itemIcon/swords', 372, 190),
      attribute('lbl_def', '防御', 'equipIcon/equip_2_3', 36, 242),
      attribute('lbl_speed', '速度', 'equipIcon/equip_3_2', 372, 242),
      image({ src: 'pack/hero/hero_divider.png', width: 560, height: 24, centerX: 0, y: 298 }),
      skillList({ gapX: 40, centerX: 0, y: 334 }),
    ]),
    closeHint(),
  ]);

export default cardWindow('app/view/hero/HeroPreviewWindowView');

export const sample: Sample = {
  icon: { setHeroCardId: 1160105 },
  lbl_name: '烬羽',
  com_power: { lbl_power: '128640' },
};
