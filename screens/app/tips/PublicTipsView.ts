import { comButton, popup, rich, type Sample, scroll, sprite } from '../../kit';

export default popup('app/view/tips/PublicTipsView', { title: '公告', height: 720 }, [
  scroll({ left: 48, right: 48, top: 72, bottom: 140 }, [rich('content', { width: 544, leading: 10 })]),
  comButton('sureBtn', { kind: 'ComBigButton', text: '确定', state: 'yellow', centerX: 0, bottom: 40 }),
  sprite('close', 'closeBtn', { right: -14, top: -14, pressed: true }),
]);

export const sample: Sample = { content: '亲爱的旅人：<br>集市今天上了新货，欢迎前来选购。' };
