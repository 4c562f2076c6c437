import { JJCTimeModel } from '#app/model/JJCTimeModel';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { ArenaOpponentInfo } from '#formats/messages/ladder';
import type { ArenaHeroEntityInfo } from '#formats/messages/shared';
import type { Nodes } from '#generated/nodes';
import { showPlayer } from '../arena/showPlayer';

export interface JJCTimeRoleInfo extends Nodes<'jjc/time/JJCTimeRoleInfo'> {}

type HeroDetails = Reply<ProtoDef.onTimeArenaGetHeroInfoReq_363010>;

/** Another player's main heroes and substitutes. A tap on one shows its details. */
export class JJCTimeRoleInfo extends AView<{ info: ArenaOpponentInfo }> {
  private slots: ArenaHeroEntityInfo[] = [];
  private tapped?: ArenaHeroEntityInfo;
  /** By `pos`. */
  private readonly details = new Map<number, HeroDetails>();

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
      [EEvent.jjc_363010]: this.onDetails.bind(this),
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
    const slot = this.slots[index];
    if (!slot?.cardId) return;
    this.tapped = slot;
    const known = this.details.get(slot.pos);
    if (known) this.onDetails(known);
    else JJCTimeModel.TimeArenaGetHeroInfoReq_363010(this.rid, slot.pos);
  }

  /** Only the hero who was tapped last is shown, and only once. */
  private onDetails(heroInfo: HeroDetails): void {
    this.details.set(heroInfo.pos, heroInfo);
    const heroEntityInfo = this.tapped;
    if (heroEntityInfo?.pos !== heroInfo.pos) return;
    this.tapped = undefined;
    R.notifyView(EEvent.HeroInfoView, { heroEntityInfo, heroInfo });
  }
}
