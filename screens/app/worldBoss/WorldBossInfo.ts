import { frame, label, list, part, popup, row, type Sample } from '../../kit';

const LIST = { gapY: 6, width: 630, centerX: 0, top: 124, bottom: 112 };

export default popup('app/view/worldBoss/WorldBossInfoView', { title: 1190002, width: 690, height: 940 }, [
  row({ gap: 6, x: 40, y: 54 }, [
    part('app/view/shop/ShopTabItem2', 'tab_rank'),
    part('app/view/shop/ShopTabItem2', 'tab_reward'),
  ]),
  list('list_rank', {
    ...LIST,
    cell: 'app/view/worldBoss/WorldBossRankListItemView',
    emptyText: 1190011,
    emptyKind: 'ranks',
  }),
  list('list_reward', { ...LIST, cell: 'app/view/worldBoss/WorldBossRewardListItemView', visible: false }),
  frame('insetPaper', { left: 30, right: 30, bottom: 34, height: 66 }),
  row({ gap: 0, x: 56, bottom: 50 }, [label({ text: '我的排名：' }), label('lbl_rank', { color: 'good' })]),
  row({ gap: 0, x: 340, bottom: 50 }, [label({ text: '我的伤害：' }), label('lbl_hurt', { color: 'info' })]),
]);

export const sample: Sample = { lbl_rank: '未上榜', lbl_hurt: '12864000' };
