import { GuildData } from '#app/data/GuildData';
import { GuildWarData } from '#app/data/guild/GuildWarData';
import { GuildWarModel } from '#app/model/GuildWarModel';
import { TextUtils } from '#app/utils/TextUtils';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import type { BoxPlace } from './GuildBattleBoxItem';
import { leagueOf } from './LeaguePage';

export interface GuildBattleBoxBaseView extends Nodes<'guild/battle/GuildBattleBoxBaseView'> {}

const TEXT_LEAGUE = 5000133;

/** The boxes of one league, one for each place in the guild. The three box tabs share it. */
export class GuildBattleBoxBaseView extends AView {
  /** Until the first reply, the boxes are those of an earlier visit. */
  private isLoaded = false;

  protected override onCreate(): void {
    GuildWarModel.ReqBattleBox();
  }

  override onTabSelect(): void {
    if (!GuildWarData.getBattleBoxs()) return;
    this.list.array = this.showLeague();
    if (this.isLoaded) this.startAtClosed();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.ReceiveBattleBoxInfo];
  }

  override handleMessage(): void {
    this.isLoaded = true;
    this.list.update(this.showLeague());
    this.startAtClosed();
  }

  /** Others may have opened all boxes that fit on the page. */
  private startAtClosed(): void {
    const hasOpened = GuildWarData.getRoleGetBoxByType(leagueOf(this));
    this.list.startAt<BoxPlace>(({ league, place }) => !hasOpened && !GuildWarData.getBoxInfo(league, place));
  }

  /** Returns the places to list. */
  private showLeague(): BoxPlace[] {
    if (!GuildWarData.getBattleInfo()) return [];
    const name = TextUtils.setColorString(GuildWarData.getLevelName(GuildWarData.grade), '#247D04');
    this.lbl_league.text = L.getLan(TEXT_LEAGUE) + name;
    const length = GuildData.getCurGuildLvCfg()?.num ?? 0;
    return Array.from({ length }, (_, i) => ({ place: i + 1, league: leagueOf(this) }));
  }
}
