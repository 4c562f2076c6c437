import { column, tipsCard } from '../../kit';

export default tipsCard('app/view/tips/EquipTips2', { body: [column('m_pExtraBox', { width: 396, gap: 16 })] });
