import { item, scroll } from '../kit';

export default item('app/components/base/HorizontalBox', { width: 300, height: 100 }, [
  scroll('m_Panel', { direction: 'horizontal', left: 0, right: 0, top: 0, bottom: 0 }),
]);
