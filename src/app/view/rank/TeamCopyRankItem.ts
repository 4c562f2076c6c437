import { showHead } from '#app/components/extend/playerRow';
import { showMedalTint } from '#app/components/ranking/RankBadge';
import { ItemBox } from '#core/component/ItemBox';
import type { TeamCopyRank } from '#formats/messages/teamDungeon';
import type { Nodes } from '#generated/nodes';

export interface TeamCopyRankItem extends Nodes<'rank/CurRankItem2'> {}

export class TeamCopyRankItem extends ItemBox<TeamCopyRank> {
  protected override dataChanged(): void {
    const { rank = 0, cells, copyId = 0 } = this.item;
    this.badge.rank = rank;
    showMedalTint(this.img_tint, rank);
    this.lbl_score.text = copyId;
    for (const i of [0, 1, 2] as const) {
      const { rid = 0, name = '', head = 0, level = 0, headFrame } = cells[i] ?? {};
      this[`com_head${i}`].visible = i < cells.length;
      showHead(this[`com_head${i}`], { rid, name, head, level, headFrame });
      this[`lbl_name${i}`].text = name;
    }
  }
}
