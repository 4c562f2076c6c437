import { type Sample, scroll, startPopup } from '../../kit';

const window = { title: '公告', name: 'bgImg', width: 690, height: 880 };

export default startPopup('client/loading/view/NoticeList', window, [
  scroll('quesBox', { left: 30, right: 30, top: 56, bottom: 36 }),
]);

export const sample: Sample = {
  quesBox: ['星月祭典即将开启', '防诈骗指南'].map(descLb => ({ type: 'client/loading/view/NoticeItem', descLb })),
};
