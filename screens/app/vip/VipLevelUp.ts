import {
  comButton,
  digits,
  frame,
  goldCaption,
  group,
  heading,
  image,
  popup,
  rewardRow,
  rich,
  type Sample,
  sprite,
} from '../../kit';

const crest = (name: string, centerX: number, size: number) =>
  group({ width: size, height: size, centerX, y: 170 - size / 2 }, [
    image({ src: 'pack/vip/crest.png', width: size, height: size }),
    digits(`fnt_${name}`, { font: 'vip1', align: 'center', width: size, centerY: size * 0.07 }),
    goldCaption(`lbl_${name}`, { centerX: 0, y: size - 6 }),
  ]);

export default popup('app/view/vip/VipLevelUp', { title: '等级提升', width: 640, height: 820 }, [
  image({ src: 'res/assets/aimages/activity/activityBg/vip_levelUp.jpg', width: 580, height: 250, centerX: 0, y: 50 }),
  crest('old', -150, 130),
  sprite('arrow', { rotation: 90, anchorX: 0.5, anchorY: 0.5, centerX: -20, y: 176 }),
  crest('new', 130, 180),
  heading('lbl_heading', { fontSize: 28, color: 'orange', centerX: 0, y: 314 }),
  frame('insetPaper', { left: 40, right: 40, y: 358, height: 186 }, [
    rich('lbl_privileges', { fontSize: 22, leading: 4, align: 'center', width: 520, centerX: 0, centerY: 0 }),
  ]),
  heading({ text: 1810009, color: 'gold', centerX: 0, y: 554 }),
  rewardRow('rewards', { align: 'center', left: 40, right: 40, y: 596 }),
  comButton('btn_sure', { kind: 'ComBigButton', text: '确定', state: 'yellow', centerX: 0, bottom: 30 }),
  sprite('close', 'btn_close', { right: -10, top: -14, pressed: true }),
]);

export const sample: Sample = {
  fnt_old: '4',
  fnt_new: '15',
  lbl_old: 'VIP4',
  lbl_new: 'VIP15',
  lbl_heading: 'VIP15特权',
  lbl_privileges: '挂机收益增加25%',
  rewards: { show: [{ attr: 7, id: 0, num: 500 }] },
};
