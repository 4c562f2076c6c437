import { caption, closeHint, item, list, panel, rich, type Sample, scroll } from '../../../kit';

const title = (text: string, y: number) => caption({ text, fontSize: 30, color: '#ffffff', centerX: 0, y });

export default item('app/view/activity/cards/ActRule6223', { width: 630, height: 740 }, [
  panel('night', { left: 0, right: 0, top: 0, bottom: 0, mouseEnabled: true }, [
    title('本轮剩余奖励', 34),
    list('list', {
      cell: 'app/view/activity/cards/ActRuleListItem6223',
      gapY: 6,
      width: 530,
      height: 288,
      centerX: 0,
      y: 92,
      emptyText: '什么都没有',
    }),
    title('规则说明', 400),
    scroll({ width: 545, centerX: 0, top: 456, bottom: 36 }, [
      rich('lbl_rules', { fontSize: 22, color: '#5da2f5', width: 545, leading: 16 }),
    ]),
  ]),
  closeHint(),
]);

export const sample: Sample = { list: [{ lbl_name: '钻石x50', lbl_num: '3' }], lbl_rules: '1. 每轮先选择一个大奖。' };
