import { JJCTimeModel } from '#app/model/JJCTimeModel';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { ArenaOpponentInfo } from '#formats/messages/ladder';
import type { ArenaHeroEntityInfo } from '#formats/messages/shared';
import type { Nodes } from '#generated/nodes';
import { HeroDetails } from '../../role/HeroDetails';
import { showPlayer } from '../arena/showPlayer';

export interface JJCTimeRoleInfo extends Nodes<'jjc/time/JJCTimeRoleInfo'> {}

/** Another player's main heroes and substitutes. A tap on one shows its details. */
export class JJCTimeRoleInfo extends AView<{ info: ArenaOpponentInfo }> {
  private slots: ArenaHeroEntityInfo[] = [];
  private readonly details = new HeroDetails(JJCTimeModel.TimeArenaGetHeroInfoReq_363010);

  private get rid(): number {
    return this.data.info.id;
  }
  private get icons() {
    return [...this.team_main.icons, ...this.team_reserve.icons];
  }

  protected override onCreate(): void {
    showPlayer(this, this.data.info);
    for (const [i, icon] of this.icons.entries()) icon.on('click', this, this.onHero, [i]);
    JJCTimeModel.TimeArenaGetFormationReq_363009(this.rid);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.jjc_363009]: this.showLineUp.bind(this),
      [EEvent.jjc_363010]: hero => this.details.receive(hero),
    };
  }

  private showLineUp({ rid, formationInfo }: Reply<ProtoDef.onTimeArenaGetFormationReq_363009>): void {
    if (rid !== this.rid) return;
    this.slots = formationInfo[0]?.entities ?? [];
    for (const [i, icon] of this.icons.entries()) {
      const { cardId = 0, level, guiseTemId } = this.slots[i] ?? {};
      if (!cardId) continue;
      icon.setHeroCardId(cardId, level);
      if (guiseTemId) icon.setGuiseTemId(guiseTemId);
    }
  }

  private onHero(index: number): void {
    const info = this.slots[index];
    if (info?.cardId) this.details.show({ rid: this.rid, info });
  }
}
