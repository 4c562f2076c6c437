import { caption, FILL, image, item, part, type Sample } from '../kit';

export default item('app/components/extend/HeadComp', { width: 121, height: 121, mouseEnabled: true }, [
  image('headFrame', { src: 'pack/itemFrame/item_frame.png', ...FILL }),
  image('m_pHeadImg', FILL),
  part('app/components/extend/HeadFrame', 'm_HeadFrame', { ...FILL, visible: false }),
  caption('m_pLvLbl', { fontSize: 22, strokeColor: '#101524', right: 12, bottom: 8 }),
]);

export const sample: Sample = { setHead: 10001, setLv: 86, setHeadFrameId: 3 };
