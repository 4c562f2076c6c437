import { item, rich, type Sample } from '../../kit';

const TEXT = { fontSize: 22, leading: 5, color: '#EDEDD9', stroke: 2, strokeColor: '#0a0d1c', width: 654 } as const;

export default item('app/components/chat/MainChatItem', { width: 654, height: 32, mouseThrough: true }, [
  rich('lbl_content', TEXT),
]);

const role = { rid: 7, nick: '石楠谷主', serverId: 1 };
export const sample: Sample = {
  setInfo: { type: 2, time: 0, msg: { role, time: 0, chatData: '组队副本第五层，缺一位辅助[10]' } },
};
