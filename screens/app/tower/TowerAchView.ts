import { image, popup, rewardTierList, type Sample } from '../../kit';

export default popup('app/view/tower/TowerAchView', { title: 1080014, width: 700, height: 900 }, [
  image({ src: 'res/assets/tower/summit.png', width: 630, height: 150, centerX: 0, y: 56 }),
  rewardTierList('m_pList', { width: 630, height: 650, centerX: 0, y: 214 }),
]);

export const sample: Sample = {
  m_pList: { show: [{ id: 1, title: '通关第10层', rewards: [{ attr: 7, id: 0, num: 110 }], state: 'ready' }] },
};
