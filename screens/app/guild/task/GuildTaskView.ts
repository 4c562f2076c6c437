import { backdrop, comButton, group, part, rich, roundButton, type Sample, sprite, view } from '../../../kit';

const FILL = { left: 0, right: 0, top: 0, bottom: 0, mouseEnabled: false };

export default view('app/view/guild/task/GuildTaskView', [
  backdrop('bg/guild_task_bg.jpg', '', { centerY: 0 }),
  group('box_scene', FILL),
  group('box_top', { left: 0, right: 0, top: 0, height: 400, mouseThrough: true }, [
    part('app/view/guild/task/GuildTBossComp', 'com_boss', { centerX: 0, y: 84 }),
    sprite('help', 'btn_help', { right: 24, y: 16, pressed: true }),
  ]),
  roundButton('btn_rank', 'explore/btn_rank', { left: 30, bottom: 130 }),
  rich('lbl_count', {
    color: '#fffdf5',
    stroke: 3,
    strokeColor: '#0b0d20',
    align: 'center',
    width: 400,
    centerX: 0,
    bottom: 226,
  }),
  comButton('btn_fight', { kind: 'ComBigButton', text: 5000115, state: 'yellow', centerX: 0, bottom: 136 }),
]);

export const sample: Sample = { lbl_count: '今日剩余挑战次数：3' };
