import type { HeroInfo } from '#app/data/HeroData';
import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import type { Nodes } from '#generated/nodes';

export interface JJCBattleSetItem extends Nodes<'jjc/formation/JJCBattleSetItem'> {}

/** A hero in an arena editor's list. `team` and `pos` count from 1, and are 0 for a hero who is not placed. */
export interface PlacedHero {
  data: HeroInfo;
  select: boolean;
  team: number;
  pos: number;
}

export class JJCBattleSetItem extends ItemBox<PlacedHero> {
  protected override dataChanged(): void {
    const { data, select, team, pos } = this.item;
    this.icon.setData(data);
    this.img_cover.visible = select;
    if (!select) return;
    this.lbl_pos.text = pos;
    this.img_team.src = PathMgr.getRes(`jjc/jjc_team_${team}.png`);
  }
}
