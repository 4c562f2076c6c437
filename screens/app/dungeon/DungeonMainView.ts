import {
  backdrop,
  caption,
  column,
  comButton,
  frame,
  goldCaption,
  group,
  image,
  note,
  panel,
  part,
  redDot,
  row,
  type Sample,
  sprite,
  towerButton,
  view,
} from '../../kit';

const FEET = 610;

const top = group('box_top', { width: 750, height: 480, centerX: 0, top: 0, mouseThrough: true }, [
  group('box_level', { width: 420, height: 134, centerX: 0, y: 0 }, [
    frame('plate', { width: 360, height: 68, centerX: 0, y: 16 }, [
      goldCaption('lbl_title', { fontSize: 30, centerX: 0, centerY: -3 }),
    ]),
    sprite('help', 'btn_help', { x: 400, y: 26, pressed: true }),
    frame('counter', { width: 320, height: 40, centerX: 0, y: 90 }, [
      row({ gap: 4, centerX: 0, centerY: 0 }, [
        caption('lbl_timeName', { fontSize: 21 }),
        caption('lbl_time', { fontSize: 21, color: '#5dd035' }),
      ]),
    ]),
  ]),
  column('box_buttons', { right: 10, y: 16, gap: 4 }, [
    towerButton('btn_rank', 'rank', '排行', {}),
    towerButton('btn_reward', 'rewards', '目标奖励', {}, [redDot('img_rewardRed', { right: 2, top: 0 })]),
    towerButton('btn_shop', 'shop', '地牢商店', {}, [
      part('app/components/redPoint/RedPoint', 'red_shop', { right: 2, top: 0 }),
    ]),
  ]),
]);

const bottom = group('box_bottom', { width: 750, height: 500, centerX: 0, bottom: 25, mouseThrough: true }, [
  panel('night', { left: 8, right: 8, y: 0, height: 408 }, [
    row(
      { gap: 30, centerX: 0, y: 28 },
      [1, 2, 3, 4].map(n => part('app/view/dungeon/DungeonBigItem', `hero${n}`)),
    ),
    frame('inset', { left: 22, right: 22, y: 244, height: 142 }),
    row(
      'box_supplies',
      { gap: 4, x: 34, y: 252 },
      [11034, 11035, 11036].map(id => part('app/view/dungeon/DungeonItemIcon', `btn_${id}`)),
    ),
    part('app/view/dungeon/DungeonBuffComp', 'com_buff', { right: 36, y: 252 }),
    note('lbl_rest', { text: '英雄们需要休息，下次开放时再来吧', fontSize: 24, centerX: 0, y: 300, visible: false }),
  ]),
  part('app/components/base/ACheckBox', 'check_skip', { x: 36, y: 452 }),
  comButton('btn_fight', { kind: 'ComBigButton', text: 3000001, state: 'yellow', centerX: 0, y: 430 }),
]);

export default view('app/view/dungeon/DungeonMainView', [
  backdrop('bg/dungeon_bg.jpg'),
  group('box_scene', { left: 0, right: 0, top: 0, bottom: 0, mouseEnabled: false }),
  group('point_hero', { width: 0, height: 0, centerX: -150, bottom: FEET }),
  group('point_monster', { width: 0, height: 0, centerX: 150, bottom: FEET }),
  group('box_monster', { width: 220, height: 300, centerX: 150, bottom: FEET - 20, mouseEnabled: true }),
  image(
    'box_flag',
    { src: 'pack/dungeon/dungeon_flag.png', width: 420, height: 150, centerX: 0, bottom: 900, visible: false },
    [
      caption('lbl_flag', { fontSize: 34, color: '#ffe08a', strokeColor: '#4a0c14', centerX: 0, y: 44 }),
      image({ src: 'pack/dungeon/sleeper.png', width: 350, height: 236, centerX: 100, y: 1050 - FEET - 200 }),
    ],
  ),
  top,
  bottom,
]);

export const sample: Sample = {
  lbl_title: '精英守卫:第25层',
  lbl_timeName: '神殿',
  lbl_time: '距开放 02:41:07',
  lbl_flag: '神殿休整中',
};
