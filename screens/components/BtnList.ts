import { frame, item, list, type Sample } from '../kit';

export default item('app/components/extend/ABtnList', { width: 97, height: 163 }, [
  frame('rowNight'),
  list('m_pList', { cell: 'app/components/extend/BtnListItem', left: 11, right: 11, top: 9, bottom: 13 }),
]);

export const sample: Sample = {
  m_pData: { list: ['私聊', '加为好友', '查看信息'].map((text, type) => ({ text, type })) },
};
