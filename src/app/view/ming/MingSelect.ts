import type { HeroInfo } from '#app/data/HeroData';
import { ItemData } from '#app/data/ItemData';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { MingFrom } from '#enums/gear';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';

export interface MingSelect extends Nodes<'ming/MingSelect'> {}

/** The bag's inscriptions for one slot. Those that ask for more stars than the hero has come last, locked. */
export class MingSelect extends AView<{ heroInfo: HeroInfo; mingType: number; type?: number }> {
  override $viewName = 'MingSelect';

  protected override onCreate(): void {
    this.list.on('tap', this, this.onTap);
    const showSources = () => R.notifyView(EEvent.ResItemTips, { attr: RoleAttrEnum.Ming, id: 0 });
    this.com_empty.setTipsCallBack('获取铭文', showSources, this);
    this.closeWhenDone(ProtoDef.onEpigraphWearReq_1320001);
    this.onRefresh();
  }

  protected override reactions(): Reactions {
    return { [EEvent.Ming_1320050]: () => this.onRefresh() };
  }

  override onRefresh(): void {
    const { heroInfo, mingType } = this.data;
    const rows = ItemData.getMing(mingType).map(({ temId: mingId, num }) => {
      const { quality, lv, heroLv } = C.MingCfg[mingId]!;
      return { mingId, num, quality, lv, isShow: Number(heroInfo.star >= heroLv) };
    });
    rows.sort((a, b) => b.isShow - a.isShow || b.quality - a.quality || b.lv - a.lv || a.mingId - b.mingId);
    this.list.update(rows);
    this.com_empty.visible = rows.length === 0;
  }

  private onTap(index: number): void {
    const { mingId: temId } = this.list.getItem<{ mingId: number }>(index)!;
    R.notifyView(EEvent.Equip_MingInfo, { heroInfo: this.data.heroInfo, temId, from: MingFrom.Choice });
  }
}
