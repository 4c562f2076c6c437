import { infoDialog, part, row, type Sample } from '../kit';

const reward = (name: string) => part('app/components/extend/ItemIcon', name, { scaleX: 0.85, scaleY: 0.85 });

export default infoDialog('InfoDialog2', [row('hbox', { gap: 20 }, [reward('com_item_0'), reward('com_item_1')])]);

export const sample: Sample = {
  viewInfo: { data: { content: '是否一键领取全部图鉴奖励？', state: 'twoBtn' } },
};
