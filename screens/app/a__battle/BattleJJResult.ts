import { caption, group, item, type Part, part, row, type Sample } from '../../kit';

const score = (prefix: 'my' | 'be', centerX: number): Part =>
  row(`box_${prefix}Score`, { gap: 6, centerX, y: 172, visible: false }, [
    caption({ text: '得分', fontSize: 22, color: '#d9e2ff' }),
    caption(`lbl_${prefix}Score`, { fontSize: 26, color: 'gold' }),
    caption(`lbl_${prefix}Change`, { fontSize: 22, color: 'good' }),
  ]);

export default item('app/view/battle/result/BattleJJResult', { width: 620, height: 206, ground: 'night' }, [
  part('app/view/battle/result/BattleFriendVsResultView', 'versus'),
  group('box_score', { left: 0, right: 0, height: 206, mouseEnabled: false }, [score('my', -180), score('be', 180)]),
]);

export const sample: Sample = {
  versus: { lbl_myName: '沼地深处旅人', lbl_beName: '石楠谷的主人' },
  box_myScore: { visible: true },
  box_beScore: { visible: true },
  lbl_myScore: '1284',
  lbl_myChange: '(+16)',
  lbl_beScore: '1251',
  lbl_beChange: '(-12)',
};
