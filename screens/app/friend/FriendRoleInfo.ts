import {
  comButton,
  friendButton,
  group,
  heading,
  item,
  lineUpRow,
  note,
  part,
  powerPlate,
  row,
  type Sample,
} from '../../kit';

export default item('app/view/friend/FriendRoleInfoView', { width: 690, height: 500, ground: 'paper' }, [
  part('app/components/pop/PopUpComp', 'popUp', { left: 0, right: 0, top: 0, bottom: 0 }),
  group({ left: 0, right: 0, top: 0, bottom: 0 }, [
    part('app/components/extend/HeadComp', 'com_head', { x: 44, y: 62, width: 132, height: 132 }),
    heading('lbl_name', { fontSize: 32, x: 206, y: 52 }),
    note('lbl_id', { fontSize: 22, x: 206, y: 100 }),
    note('lbl_guild', { fontSize: 22, x: 206, y: 132 }),
    note('lbl_stage', { fontSize: 22, x: 206, y: 164 }),
    powerPlate(),
    lineUpRow(),
    friendButton('btn_block', 'friend_block', { right: 44, y: 128, width: 84, height: 64 }),
    row({ centerX: 0, y: 408, gap: 40 }, [
      comButton('btn_chat', { text: 1820022, state: 'blue_small', width: 200 }),
      comButton('btn_add', { text: 1820023, state: 'yellow_small', width: 200 }),
      comButton('btn_handOver', { text: 1140085, state: 'yellow_small', width: 200, visible: false }),
    ]),
  ]),
]);

export const sample: Sample = {
  popUp: { showClose: null },
  com_head: { setHead: 10005, setLv: 86, setHeadFrameId: 3 },
  lbl_name: '芝士就是力量',
  lbl_id: 'ID:100382',
  lbl_guild: '公会：羽毛与灯笼',
  lbl_stage: '战役进度：8-12',
  lbl_power: '965210',
  com_heroIcon_0: { setHeroCardId: 1160105 },
  com_heroIcon_1: { setHeroCardId: 2460105 },
  com_heroIcon_3: { setHeroCardId: 5160105 },
};
