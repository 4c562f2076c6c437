import { frame, guildList, guildPage, label, row, type Sample, sampleMembers } from '../../../kit';

export default guildPage('task/GuildTaskRankView', [
  guildList('task/GuildTaskRankItem', { width: 620, top: 8, bottom: 84, emptyText: 5000192, emptyKind: 'ranks' }),
  frame('insetPaper', { left: 20, right: 20, bottom: 8, height: 64 }, [
    row({ x: 24, centerY: 0, gap: 0 }, [label({ text: '我的排名：' }), label('lbl_rank')]),
    row({ x: 310, centerY: 0, gap: 0 }, [label({ text: '我的伤害：' }), label('lbl_hurt', { color: 'good' })]),
  ]),
]);

export const sample: Sample = {
  list: sampleMembers({ lbl_hurt: '386.52万', lbl_power: '战力 33.71万' }),
  lbl_rank: '未上榜',
  lbl_hurt: '1286.55万',
};
