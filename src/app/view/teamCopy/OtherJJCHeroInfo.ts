import { JJCModel } from '#app/model/JJCModel';
import { AView } from '#core/base/AView';
import type { NotificationName } from '#core/notifications';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { Nodes } from '#generated/nodes';

export interface OtherJJCHeroInfo extends Nodes<'teamCopy/OtherJJCHeroInfo'> {}

/** A hero of a player's arena defence. The window appears when the server has described the hero. */
export class OtherJJCHeroInfo extends AView<{ cardId: number; level: number; rid: number; pos: number }> {
  protected override onCreate(): void {
    const { rid, pos } = this.viewInfo!.data!;
    JJCModel.ArenaGetHeroInfoReq_110010(rid, pos);
  }

  override getObservers(): NotificationName[] {
    return [EEvent.jjc_110010];
  }

  override handleMessage(_name: string, detail: Reply<ProtoDef.onArenaGetHeroInfoReq_110010>): void {
    this.com_hero.visible = true;
    this.com_hero.setData(this.viewInfo!.data!, detail);
    this.com_hero.popUp.showClose(this, () => ViewMgr.history(this));
  }
}
