import { GuildModel } from '#app/model/GuildModel';
import { getCapInt } from '#app/utils/numbers';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { clamp } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { GuildListType } from '#enums/guild';
import type { GFactionList } from '#formats/messages/guild';
import type { Nodes } from '#generated/nodes';

export interface GuildListView extends Nodes<'guild/GuildListView'> {}

const TEXT_PAGE = 5000044;

const PAGE_MAX_ITEM = 5;
const MIN_PAGE = 1;
/** The pages that a double arrow turns. */
const MAX_TURN_PAGE = 4;

/** The guilds that the player may apply to, in pages. */
export class GuildListView extends AView {
  private entries: GFactionList[] = [];
  private page = MIN_PAGE;

  protected override onCreate(): void {
    this.btn_farLeft.on('click', this, () => this.turn(-MAX_TURN_PAGE));
    this.btn_left.on('click', this, () => this.turn(-1));
    this.btn_right.on('click', this, () => this.turn(1));
    this.btn_farRight.on('click', this, () => this.turn(MAX_TURN_PAGE));
    this.showPager();
    GuildModel.ReqFactionList(GuildListType.Joinable);
  }

  protected override reactions(): Reactions {
    return {
      // An officer has accepted the application while the list was open.
      [EEvent.ReceiveGuildHall]: () => GuildModel.showOwnGuild(),
      [EEvent.UpdateGuildList]: ({ list }) => {
        this.entries = list;
        this.showPage();
      },
      [EEvent.UpdateApplyFlog]: ({ id }) => {
        this.markApplied(id);
        this.showPage();
      },
    };
  }

  private markApplied(id: number): void {
    const entry = this.entries.find(({ faction }) => faction.id === id);
    if (entry) entry.isApply = true;
  }

  private get lastPage(): number {
    return Math.max(MIN_PAGE, Math.ceil(this.entries.length / PAGE_MAX_ITEM));
  }

  private turn(pages: number): void {
    this.page += pages;
    this.showPage();
  }

  private showPage(): void {
    this.page = clamp(MIN_PAGE, this.lastPage, this.page);
    this.list.update(this.entries.slice((this.page - 1) * PAGE_MAX_ITEM, this.page * PAGE_MAX_ITEM));
    this.showPager();
  }

  private showPager(): void {
    this.lbl_page.text = L.getLanFM(TEXT_PAGE, getCapInt(this.page));
    this.btn_left.gray = this.btn_farLeft.gray = this.page === MIN_PAGE;
    this.btn_right.gray = this.btn_farRight.gray = this.page === this.lastPage;
  }
}
