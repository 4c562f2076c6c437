import {
  backdrop,
  bar,
  caption,
  comButton,
  countdown,
  frame,
  goldCaption,
  group,
  heading,
  label,
  note,
  panel,
  part,
  row,
  type Sample,
  towerButton,
  view,
} from '../../kit';

const top = group('box_top', { width: 750, height: 240, centerX: 0, top: 0, mouseThrough: true }, [
  frame('plate', { width: 320, height: 68, centerX: 0, y: 84 }, [
    goldCaption('lbl_name', { fontSize: 30, centerX: 0, centerY: -3 }),
  ]),
  bar('bar_blood', { fill: 'img_blood', color: 'red', width: 480, centerX: 0, y: 158 }),
  countdown('lbl_time', { stroke: 3, strokeColor: '#0b0d20', centerX: 0, y: 190 }),
  part('app/components/extend/ItemNum', 'com_tickets', { right: 12, y: 22 }),
  towerButton('btn_info', 'rank', '排行奖励', { right: 10, y: 84 }),
]);

const skills = panel('night', { x: 8, width: 330, height: 236, bottom: 118 }, [
  heading({ text: 'BOSS信息', color: 'gold', centerX: 0, y: 20 }),
  row(
    { gap: 6, centerX: 0, y: 62 },
    [1, 2, 3].map(n => part('app/components/extend/HeroSkillIconView', `skill${n}`)),
  ),
  note({ text: 1190020, centerX: 0, y: 160 }),
  note({ text: 1190018, centerX: 0, y: 188 }),
]);

const ranking = panel('night', { right: 8, width: 330, height: 236, bottom: 118 }, [
  heading({ text: '伤害排行', color: 'gold', centerX: 0, y: 20 }),
  ...[1, 2, 3, 4, 5].flatMap(n => [
    note({ text: `第${n}名`, x: 50, y: 30 + 30 * n }),
    label(`lbl_rank${n}`, { text: '空', fontSize: 21, x: 130, y: 29 + 30 * n }),
  ]),
]);

export default view('app/view/worldBoss/WorldBossRoomView', [
  backdrop('battle/crossboss_3d_1.jpg', '', { centerY: 0 }),
  group('box_scene', { left: 0, right: 0, top: 0, bottom: 0, mouseEnabled: false }),
  top,
  skills,
  ranking,
  group('btn_bigFight', { width: 140, height: 140, centerX: 0, bottom: 262, mouseEnabled: true, pressed: true }, [
    group('box_fightEff', { x: 70, y: 70 }),
  ]),
  group('box_foot', { width: 640, height: 112, left: 0, bottom: 0, mouseThrough: true }, [
    row({ gap: 6, x: 28, centerY: 0 }, [
      caption({ text: '剩余次数' }),
      caption('lbl_times', { fontSize: 28, color: '#5dd035' }),
    ]),
    comButton('btn_fight', { kind: 'IconButton', text: 3000001, state: 'yellow_small', x: 267, centerY: 0 }),
  ]),
]);

export const sample: Sample = {
  lbl_name: '烬羽',
  lbl_time: '距结束：01:59:59',
  lbl_times: '3/3',
  com_tickets: { setIcon: { attr: 2, id: 11029 }, setNum: 12 },
  lbl_rank1: '芝士就是力量',
};
