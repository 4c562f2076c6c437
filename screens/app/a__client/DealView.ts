import { rich, type Sample, scroll, startPopup } from '../../kit';

export default startPopup('client/loading/view/DealView', { title: '用户协议', height: 880 }, [
  scroll('quesBox', { left: 48, right: 48, top: 60, bottom: 40 }, [
    rich('lbl_tips', { fontSize: 22, leading: 8, width: 544 }),
  ]),
]);

export const sample: Sample = {
  lbl_tips: {
    content:
      '欢迎来到羽沼。在您开始冒险之前，请仔细阅读本协议。您勾选“我已阅读并同意”并进入游戏，即表示您已理解并接受以下全部内容。',
  },
};
