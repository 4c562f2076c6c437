import { CLOSE_HINT, caption, frame, goldCaption, group, item, type Sample, sprite } from '../../kit';

export default item('app/components/pop/PopUpComp', { width: 640, height: 480, ground: 'paper' }, [
  frame('paper', { mouseEnabled: true }),
  group('box_title', { width: 360, height: 68, centerX: 0, top: -34, visible: false }, [
    frame('plate', 'm_imgTitleBg', { mouseEnabled: true }),
    goldCaption('m_pTitle', {
      fontSize: 32,
      centerX: 0,
      centerY: -3,
    }),
  ]),
  sprite('help', 'img_wh', { left: -10, top: -10, pressed: true, visible: false }),
  sprite('close', 'img_close', { right: -14, top: -14, pressed: true, visible: false }),
  caption('m_lblTouchTips', { ...CLOSE_HINT, bottom: -50, visible: false }),
]);

export const sample: Sample = { title: '活动奖励', ruleType: 1, showClose: null };
