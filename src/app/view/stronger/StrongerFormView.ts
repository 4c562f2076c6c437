import { StrongerData } from '#app/data/StrongerData';
import { StrongerModel } from '#app/model/StrongerModel';
import { AComponent } from '#core/component/AComponent';
import { C, rowsOf } from '#core/config/C';
import type { NotificationName } from '#core/notifications';
import { TypeSort } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import type { IntensifyRankData } from '#formats/messages/stronger';
import type { Nodes } from '#generated/nodes';
import { StrongerFormItem } from './StrongerFormItem';

export interface StrongerFormView extends Nodes<'stronger/StrongerFormView'> {}

/** Recommended formations, and below them the heroes that players like most. */
export class StrongerFormView extends AComponent {
  /** 0 is all camps. */
  private camp = 0;

  protected override onCreate(): void {
    this.list_form.cell = () => {
      const card = new StrongerFormItem();
      card.on('view', this, () => this.list_form.scrollTo(card.index));
      return card;
    };
    this.list_form.array = [...rowsOf(C.StrenghzrtjCfg)];
    this.title.setTextCon('英雄点赞排行榜', 27);
    this.filter.init(TypeSort.Team, (camp: number) => {
      this.camp = camp;
      // Before the ranking has come, the list would say that it is empty.
      if (StrongerData.rankDataList.length) this.list_rank.array = this.ranks;
    });
    StrongerModel.IntensifyRankReq();
  }

  private get ranks(): IntensifyRankData[] {
    const { camp } = this;
    const fits = ({ tid }: IntensifyRankData) => !camp || (C.HeroBaseCfg[tid]?.team ?? camp) === camp;
    return StrongerData.rankDataList.filter(fits).sort((a, b) => a.rank - b.rank);
  }

  override getObservers(): NotificationName[] {
    return [EEvent.StrongerRankInfo, HeroNav.hero_263002];
  }
  override handleMessage(name: string): void {
    if (name === EEvent.StrongerRankInfo) this.list_rank.update(this.ranks);
    else StrongerModel.IntensifyRankReq();
  }
}
