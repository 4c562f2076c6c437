import type { CountdownLabel } from '#app/components/base/CountdownLabel';
import { GuildExploreData } from '#app/data/guild/GuildExploreData';
import { RoleData } from '#app/data/RoleData';
import { GuildBossModel } from '#app/model/GuildBossModel';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { timers } from '#engine';
import { ButtonState } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { FTreasure } from '#formats/messages/guildBosses';
import type { Nodes } from '#generated/nodes';
import { GuildView } from '../GuildView';

export interface GuildExploreBossList extends Nodes<'guild/explore/GuildExploreBossList'> {}

const TEXT_FATIGUE_IN = 5000252;
const TEXT_SEARCH_IN = 5000253;
const TEXT_FOUND = 5000254;
const TEXT_UNEXPLORED = 5000271;

const SECOND_MS = 1000;

/** The treasure hunt: the bosses that members have found, and the ship that searches for another. */
export class GuildExploreBossList extends GuildView {
  override $viewName = 'GuildExploreBossList';

  private isSearching = false;

  protected override onCreate(): void {
    this.popUp.ruleType = GameRuleType.GuildExplore;
    this.btn_explore.on('click', this, this.onExplore);
    this.btn_rank.on('click', this, () => R.notifyView(EEvent.GuildExploreRankOpen));
    this.btn_reward.on('click', this, () => R.notifyView(EEvent.GuildExploreRewardOpen));
    this.voyage.on('end', this, this.onVoyageEnd);
    this.dimWhileWaiting(this.btn_explore, ProtoDef.TreasureSearchReq);
    this.showSea(false);
    GuildBossModel.ReqTreasureInfo();
  }

  protected override doDestroy(): void {
    GuildExploreData.sweepSave = false;
  }

  override getObservers(): NotificationName[] {
    return [EEvent.ReceiveTreasureInfo];
  }

  override handleMessage(): void {
    this.updateView();
  }

  private updateView(): void {
    const info = GuildExploreData.getExploreInfo();
    if (!info) return;
    const bosses = info.treasure;
    const isOwn = ({ rid }: FTreasure) => Number(rid === RoleData.rid);
    this.showSea(this.isSearching || !bosses.some(({ hp }) => hp > 0));
    this.list.update([...bosses].sort((a, b) => isOwn(b) - isOwn(a) || a.hp - b.hp));
    this.lbl_fatigue.text = `${info.fatigue} / ${GuildExploreData.maxFatigue}`;
    this.btn_explore.currentState = GuildExploreData.canSearch() ? ButtonState.Blue : ButtonState.Gray;
    this.countDown(this.lbl_fatigueTime, GuildExploreData.getFatigueTime(), TEXT_FATIGUE_IN, this.requestInfo);
    this.countDown(this.lbl_searchTime, GuildExploreData.getCoolingTime(), TEXT_SEARCH_IN, this.updateView);
  }

  private showSea(isShown: boolean): void {
    this.box_sea.visible = isShown;
    this.box_list.visible = !isShown;
    this.com_title.setTextCon(L.getLan(isShown ? TEXT_UNEXPLORED : TEXT_FOUND), 27, '#93928c');
  }

  /** Hides the label when no time is left. `then` runs one second after the end. */
  private countDown(label: CountdownLabel, seconds: number, textId: number, then: () => void): void {
    label.visible = seconds > 0;
    if (!label.visible) label.stop();
    else
      label.start(TimeUtils.getServerTime() + seconds, {
        format: left => L.getLanFM(textId, TimeUtils.format(left)),
        onEnd: () => timers.once(SECOND_MS, this, then),
      });
  }

  private requestInfo(): void {
    GuildBossModel.ReqTreasureInfo();
  }

  private onExplore(): void {
    if (this.isSearching || !GuildExploreData.canSearch()) return;
    this.isSearching = true;
    this.showSea(true);
    this.voyage.play();
  }

  private onVoyageEnd(): void {
    if (!this.isSearching || this.destroyed) return;
    this.isSearching = false;
    GuildBossModel.ReqTreasureSearch();
    this.voyage.show(0);
    // The search may be refused, and nothing would bring the list back then.
    this.updateView();
  }
}
