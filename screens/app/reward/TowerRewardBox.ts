import { column, image, item, list, type Sample, scroll } from '../../kit';

const prizes = { cell: 'app/components/extend/SpAwardItem', columns: 4, gapX: 31, width: 529, height: 121 } as const;

export default item('app/view/battle/result/TowerRewardBox', { width: 560, height: 300 }, [
  scroll('panel_reward', { left: 0, right: 0, top: 0, bottom: 0 }, [
    column('box_reward', { align: 'center', gap: 10, centerX: 0 }, [
      list('list_reward1', prizes),
      image('title2', { src: 'pack/reward/rew_tips.png', width: 204, height: 42 }),
      list('list_reward2', prizes),
    ]),
  ]),
]);

const prize = (attr: number, id: number, num: number) => ({ itemIcon: { setItemJSON: { attr, id, num } } });
export const sample: Sample = {
  list_reward1: [prize(2, 11007, 400), prize(6, 0, 120_000)],
  list_reward2: [prize(2, 11008, 20)],
};
