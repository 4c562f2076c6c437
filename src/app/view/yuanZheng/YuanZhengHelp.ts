import { type FuncTab, placeInStrip } from '#app/components/extend/ListFuncTabItem';
import { BattleSetData } from '#app/data/BattleSetData';
import type { HeroInfo } from '#app/data/HeroData';
import { getHeroByTeam } from '#app/data/hero/lists';
import { getHeroPower } from '#app/data/hero/strength';
import { YuanZhengData } from '#app/data/YuanZhengData';
import { YuanZhengModel } from '#app/model/YuanZhengModel';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import type { NotificationName } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { ExpeditionSetting } from '#enums/expedition';
import { FormationType } from '#enums/formation';
import type { Nodes } from '#generated/nodes';
import { type AssistEntry, AssistState } from './YuanZhengHelpListItem';

export interface YuanZhengHelp extends Nodes<'yuanZheng/YuanZhengHelp'> {}

const TEXT_TABS = [1100028, 1100029];
const TEXT_NO_OFFERS = 1100032;
const LISTED_OWN_HEROES = 20;

enum Tab {
  Offered,
  Own,
}

/** The heroes that others offer for this run, and the player's own to lend. */
export class YuanZhengHelp extends AView {
  private ownHeroes: HeroInfo[] = [];
  private hasOffers = false;

  protected override onCreate(): void {
    this.ownHeroes = [...BattleSetData.checkHerosCon(FormationType.FAR_WAR_ATK, getHeroByTeam(0, true))]
      .sort((a, b) => b.level - a.level || b.star - a.star || a.team - b.team)
      .slice(0, LISTED_OWN_HEROES);
    this.list_tab.array = TEXT_TABS.map(
      (text, i): FuncTab => ({ funcName: L.getLan(text), type: placeInStrip(i, TEXT_TABS.length), red: false }),
    );
    this.list_tab.selectHandler = tab => this.showTab(tab);
    this.list_tab.selectedIndex = Tab.Offered;
    YuanZhengModel.ExploreHelpAllReq_260009();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.YuanZheng_260009, EEvent.YuanZheng_260010, EEvent.YuanZheng_260011];
  }

  override handleMessage(name: string): void {
    this.hasOffers ||= name === EEvent.YuanZheng_260009;
    this.showTab(this.list_tab.selectedIndex);
  }

  private showTab(tab: Tab): void {
    const entries = tab === Tab.Own ? this.ownEntries() : this.offeredEntries();
    this.list.visible = tab === Tab.Own || this.hasOffers;
    this.list.emptyText = tab === Tab.Own ? '什么都没有' : L.getLan(TEXT_NO_OFFERS);
    this.list.array = entries.sort((a, b) => a.showType - b.showType || b.power - a.power);
  }

  private ownEntries(): AssistEntry[] {
    return this.ownHeroes.map(hero => ({
      info: { heroId: hero.id, cardId: hero.cardId, level: hero.level, guiseTemId: hero.guiseTemId },
      showType: YuanZhengData.data?.myHelpHeroId.includes(hero.id) ? AssistState.Taken : AssistState.Free,
      power: getHeroPower(hero),
    }));
  }

  private offeredEntries(): AssistEntry[] {
    const offers = YuanZhengData.IData_260009;
    const topPower = Math.max(0, ...this.ownEntries().map(({ power }) => power));
    const limit = Math.floor((topPower * setting(ExpeditionSetting.AssistPercent)) / 100);
    return (offers?.all ?? []).map(info => {
      const unchosen = info.power > limit ? AssistState.TooStrong : AssistState.Free;
      const showType = offers?.seleteHeroIds.includes(info.heroId) ? AssistState.Taken : unchosen;
      return { info, lender: info, showType, power: info.power };
    });
  }
}
