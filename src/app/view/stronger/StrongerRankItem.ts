import { getNameByCardId, getStarByCardId } from '#app/data/hero/cards';
import { FuncUtils } from '#app/utils/FuncUtils';
import { heatOf, showHeat } from '#app/view/hero/discuss/heat';
import { SkillRow } from '#app/view/hero/skill/SkillRow';
import { ItemBox } from '#core/component/ItemBox';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { IntensifyRankData } from '#formats/messages/stronger';
import type { Nodes } from '#generated/nodes';

export interface StrongerRankItem extends Nodes<'stronger/StrongerRankItem'> {}

const SHOWN_STAR = 5;

/** A hero in the like ranking. */
export class StrongerRankItem extends ItemBox<IntensifyRankData> {
  private cardId = 0;

  protected override onCreate(): void {
    this.icon.on('click', this, () => R.notifyView(EEvent.FormCheckHero, { heroInfo: { cardId: this.cardId } }));
    this.btn_discuss.visible = FuncUtils.FuncBtnShow(EFuncType.HeroDiscuss);
    this.btn_discuss.on('click', this, () => R.notifyView(EEvent.HeroDiscussView, { cardId: this.cardId, type: 0 }));
  }

  protected override dataChanged(): void {
    const { tid, rank, praise } = this.item;
    const cards = ConfigUtils.getPkeyList('HeroCfg', tid).map(Number);
    this.cardId = cards.find(id => getStarByCardId(id) === SHOWN_STAR) ?? cards.at(-1) ?? 0;
    this.badge.rank = rank;
    this.icon.setHeroCardId(this.cardId);
    this.lbl_name.text = getNameByCardId(this.cardId);
    this.lbl_likes.text = `点赞 ${praise}`;
    new SkillRow(this.list_skill).showCard(this.cardId, Number.POSITIVE_INFINITY);
    showHeat(this.box_fire, heatOf(rank));
  }
}
