import { MineTeamData } from '#app/data/MineTeamData';
import { MineModel } from '#app/model/MineModel';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { timers } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { MineInviteType } from '#enums/MineEnums';
import type { MTMemberInfo } from '#formats/messages/mine';
import type { Nodes } from '#generated/nodes';

export interface MineInviteFriendView extends Nodes<'mine/team/MineInviteFriendView'> {}

const TABS = [
  { type: MineInviteType.Friends, textId: 1820021 },
  { type: MineInviteType.Guild, textId: 1830005 },
];

/** Friends and guild mates to invite. Each list is fetched once. */
export class MineInviteFriendView extends AView {
  private readonly lists = new Map<number, MTMemberInfo[]>();
  private type = MineInviteType.Friends;

  protected override onCreate(): void {
    this.list_tab.array = TABS.map(({ textId }) => ({ text: L.getLan(textId) }));
    this.list_tab.selectHandler = index => this.select(TABS[index].type);
    this.list_tab.selectedIndex = 0;
    timers.loop(1000, this, () => this.list.redraw());
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.Mine_TeamInviteUpdate]: ({ type, infos }) => {
        this.lists.set(
          type,
          infos.filter(({ rid }) => !MineTeamData.checkInTeamByRid(rid)),
        );
        if (type === this.type) this.select(type);
      },
      [EEvent.Mine_CloseTeamInfo]: () => this.close(),
    };
  }

  private select(type: MineInviteType): void {
    const candidates = this.lists.get(type);
    this.type = type;
    if (candidates) this.list.array = candidates;
    else MineModel.ReqTeamInviteInfo(type);
  }
}
