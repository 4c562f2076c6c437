import { button, rich, type Sample, scroll, startPopup } from '../../kit';

export default startPopup('client/loading/view/MaintainTips', { height: 520 }, [
  scroll({ left: 48, right: 48, top: 44, bottom: 146 }, [rich('lbl_tips', { fontSize: 25, leading: 5, width: 544 })]),
  button('btn_sure', { text: '查看维护内容', color: 'yellow', big: true, width: 280, centerX: 0, bottom: 44 }),
]);

export const sample: Sample = {
  lbl_tips: {
    content:
      '为了让羽沼的夜更亮一些，我们将在今晚 02:00 至 06:00 点灯维护。<br><br>维护结束后，每位旅人都会收到一份谢礼。',
  },
};
