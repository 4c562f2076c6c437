import { image, label, note, playerRankRow, type Sample } from '../../kit';

export default playerRankRow('app/view/worldBoss/WorldBossRankListItemView', [
  note({ text: '伤害：', x: 414, y: 20 }),
  label('lbl_hurt', { color: 'info', x: 414, y: 50 }),
  image('btn_video', {
    src: 'pack/worldBoss/replay.png',
    width: 60,
    height: 60,
    right: 16,
    centerY: -2,
    pressed: true,
  }),
]);

export const sample: Sample = {
  badge: { rank: 2 },
  lbl_name: '芝士就是力量',
  lbl_power: '战力 48.20万',
  lbl_hurt: '1286.40万',
};
