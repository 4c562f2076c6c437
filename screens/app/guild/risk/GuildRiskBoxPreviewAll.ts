import { frame, group, heading, type Part, popup, rewardRow, SAMPLE_REWARDS, type Sample } from '../../../kit';

const section = (text: string, i: number): Part =>
  group({ left: 36, right: 36, top: 60 + i * 168, height: 156 }, [
    frame('row'),
    heading({ text, color: (['orange', 'violet', 'info'] as const)[i], centerX: 0, y: 14 }),
    rewardRow(`rewards${i + 1}`, { left: 16, right: 16, y: 54, height: 85, align: 'center' }),
  ]);

export default popup(
  'app/view/guild/risk/GuildRiskBoxPreviewAll',
  { title: '宝箱奖励预览', width: 560, height: 592 },
  ['豪华奖励', '中级奖励', '亲民奖励'].map(section),
);

export const sample: Sample = Object.fromEntries(
  [1, 2, 3].map(n => [`rewards${n}`, { show: SAMPLE_REWARDS.slice(n - 1) }]),
);
