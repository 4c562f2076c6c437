import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { ViewMgr } from '#core/view/ViewMgr';
import { subjects } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import type { RoleCard } from '../friend/FriendRoleInfoView';
import { HeroDetails } from './HeroDetails';

export interface RoleInfoView extends Nodes<'role/RoleInfo'> {}

/** Another player's card. */
export class RoleInfoView extends AView<RoleCard> {
  override $viewName = 'RoleInfoView';
  private readonly details = new HeroDetails();

  protected override reactions(): Reactions {
    return {
      [EEvent.jjc_get_hero_info]: tapped => ViewMgr.isLastOfKind(this) && this.details.show(tapped),
      [EEvent.jjc_110010]: hero => this.details.receive(hero),
      [EEvent.Friend_close_roleInfo]: () => ViewMgr.isLastOfKind(this) && this.close(),
    };
  }

  protected override onCreate(): void {
    const card = this.viewInfo?.data;
    if (card) this.com_card.setData(card);
    // It comes up under the finger that has tapped the head.
    subjects.set(this.com_card, card);
  }
}
