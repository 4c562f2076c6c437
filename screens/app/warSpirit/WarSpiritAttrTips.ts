import type { Sample } from '../../kit';
import { linesCard } from '../../kit/warSpirits';

export default linesCard('app/view/warSpirit/HeroWarSpiritAttrTips', '随机属性范围:', '#ffffff');

export const sample: Sample = { lbl_lines: '暴击伤害： 0.80% ~ 4.00%' };
