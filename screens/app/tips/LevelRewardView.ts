import {
  caption,
  closeHint,
  comButton,
  digits,
  group,
  image,
  item,
  ribbonGround,
  row,
  type Sample,
  sprite,
} from '../../kit';

const level = (name: string, scale: number) => digits(name, { font: 'levelReward', scaleX: scale, scaleY: scale });

export default item('app/view/tips/LevelRewardView', { width: 750, height: 720 }, [
  ribbonGround('level'),
  group('titelPos', { x: 375, y: 118, scaleX: 0.6, scaleY: 0.6, mouseEnabled: false }),
  group('myView', { left: 0, right: 0, y: 186, height: 424, visible: false }, [
    row('levelBox', { centerX: 0, y: 20, gap: 18 }, [
      caption({ text: '等级:', fontSize: 30, color: 'gold' }),
      level('oldLevel', 0.8),
      sprite('arrow', { rotation: 90, anchorX: 0.5, anchorY: 0.5 }),
      level('nowLevel', 1),
    ]),
    group('rewardBox', { centerX: 0, y: 100, width: 640, height: 170 }, [
      caption({ text: '等级奖励', fontSize: 22, centerX: 0 }),
      row('rewardList', { gap: 10, centerX: 0, y: 38 }),
    ]),
    group('funBox', { centerX: 0, y: 296, width: 560, height: 116 }, [
      image('fucIcon', { width: 96, height: 96, x: 40, centerY: 0 }),
      caption('fucName', { fontSize: 30, color: 'gold', x: 160, y: 18 }),
      caption('fucLevel', { fontSize: 22, wrap: true, x: 160, y: 58, width: 400 }),
    ]),
  ]),
  comButton('btn_adv', { kind: 'ImageBigButton', state: 'yellow', centerX: 0, bottom: 0 }),
  closeHint(),
]);

export const sample: Sample = {
  myView: { visible: true },
  oldLevel: '13',
  nowLevel: '14',
  rewardList: [{ type: 'app/components/extend/ItemIcon', setItemJSON: { attr: 6, id: 0, num: 14000 } }],
  fucIcon: { src: 'res/assets/icon/funcIcon/castle.png' },
  fucName: '无尽之塔',
  fucLevel: '让并肩作战的英雄结下羁绊，好友的英雄也能来帮忙',
  btn_adv: { text: '看视频领双倍', setImgIcon: 'buttonIcon_adv' },
};
