import type { Sample } from '../../kit';
import { linesCard } from '../../kit/warSpirits';

export default linesCard('app/view/warSpirit/WarSpiritAttrPreview', '属性加成', '#ffe08a');

export const sample: Sample = { lbl_lines: '生命： +1800\n攻击： +6.0%' };
