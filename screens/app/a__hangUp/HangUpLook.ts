import {
  column,
  comButton,
  frame,
  group,
  image,
  label,
  list,
  part,
  popup,
  rewardRow,
  rich,
  row,
  type Sample,
} from '../../kit';

const HEADING = 'app/components/pop/TitleSplit';

const rate = (i: number) =>
  frame('row', `box_rate${i}`, { width: 204, height: 58 }, [
    image(`img_rate${i}`, { width: 42, height: 42, x: 10, centerY: -2 }),
    label(`lbl_rate${i}`, { fontSize: 22, x: 56, centerY: -2 }),
  ]);

const tab = (name: string, text: number, icon: string, isOn: boolean, centerX: number) =>
  image(
    `tab_${name}`,
    {
      src: `pack/a__hangUp/com_tab${isOn ? 'On' : 'Off'}.png`,
      width: 220,
      height: 64,
      centerX,
      y: 60,
      mouseEnabled: true,
    },
    [
      row({ gap: 6, height: 44, centerX: 0, centerY: 0 }, [
        image(`icon_${name}`, { src: `pack/a__hangUp/${icon}${isOn ? 'On' : 'Off'}.png`, width: 44, height: 44 }),
        label(`lbl_${name}`, { text, fontSize: 26 }),
      ]),
    ],
  );

export default popup('app/view/hangUp/HangUpLook', { title: 3000031, width: 700, height: 760 }, [
  tab('idle', 3000414, 'time', true, -114),
  tab('friend', 3000415, 'tab', false, 114),

  group('box_idle', { left: 0, right: 0, top: 140, bottom: 0 }, [
    column({ gap: 14, left: 0, right: 0, top: 0, align: 'center' }, [
      row({ gap: 8 }, [0, 1, 2].map(rate)),
      rich('lbl_tip', { fontSize: 22, color: 'note', wrap: false }),
      part(HEADING, 'title_first'),
      rewardRow('firstRewards', { width: 630, height: 104, align: 'center' }),
      part(HEADING, 'title_drops'),
      rewardRow('drops', { width: 630, height: 104, align: 'center' }),
    ]),
    label('lbl_idling', {
      text: '英雄们正在这里挂机',
      fontSize: 28,
      color: 'good',
      centerX: 0,
      bottom: 60,
      visible: false,
    }),
    comButton('btn_idle', { text: 3000002, state: 'yellow', centerX: 0, bottom: 46 }),
  ]),
  list('list_friend', {
    cell: 'app/view/hangUp/HangUpLookFriend',
    columns: 4,
    gapX: 16,
    gapY: 8,
    emptyText: '没有好友停在这一关',
    emptyKind: 'people',
    width: 592,
    height: 570,
    centerX: 0,
    y: 146,
    visible: false,
  }),
]);

export const sample: Sample = {
  lbl_rate0: '1286.5/5秒',
  lbl_tip: '挂机奖励最多累积12小时',
  title_first: { setTextCon: '首通奖励' },
  title_drops: { setTextCon: '本关概率掉落' },
};
