import { list, rich, type Sample } from '../../kit';
import { playersPage } from '../../kit/teamCopy';
import { sample as hirer } from './TeamHireItem';

export default playersPage('TeamHireView', [
  list('list', {
    emptyKind: 'people',
    cell: 'app/view/teamCopy/TeamHireItem',
    gapY: 8,
    width: 620,
    centerX: 0,
    top: 32,
    bottom: 84,
  }),
  rich('lbl_tip', { fontSize: 22, wrap: false, centerX: 0, bottom: 36 }),
]);

export const sample: Sample = { list: [hirer, hirer, hirer], lbl_tip: '今日剩余免费雇佣次数：4' };
