import { frame, item, rich, type Sample } from '../../kit';

export default item('app/view/teamCopy/TeamChat1', { width: 240, height: 50, mouseEnabled: false, ground: 'paper' }, [
  frame('insetPaper'),
  rich('m_pBody1', { fontSize: 22, width: 380, x: 20, y: 10 }),
]);

export const sample: Sample = { m_pBody1: '把治疗放在后排' };
