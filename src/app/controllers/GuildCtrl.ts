import { GuildTabInfo } from '#app/components/base/TabInfo';
import { GuildData } from '#app/data/GuildData';
import { ItemData } from '#app/data/ItemData';
import { GuildModel } from '#app/model/GuildModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import type { GuildSelectIconView } from '#app/view/guild/GuildSelectIconView';
import type { GuildHandleView } from '#app/view/guild/tips/GuildHandleView';
import type { GuildInputTips } from '#app/view/guild/tips/GuildInputTips';
import type { GuildTreasuryBoxInfo } from '#app/view/guild/treasury/GuildTreasuryBoxInfo';
import { Ctrl } from '#core/Ctrl';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import type { Reactions, ViewData } from '#core/notifications';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { GuildSkillType } from '#enums/guild';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';
import { forMembers, getGuildTabView } from './guildRoutes';
import { ShopCtrl } from './ShopCtrl';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.GuildInputTipsOpen]: ViewData<GuildInputTips>;
    [EEvent.GuildHandleViewOpen]: ViewData<GuildHandleView>;
    [EEvent.GuildSelectIconOpen]: ViewData<GuildSelectIconView>;
    [EEvent.GuildTreasuryBoxInfoOpen]: ViewData<GuildTreasuryBoxInfo>;
  }
}

const TEXT_LIST = 5000039;
const TEXT_CREATE = 5000040;
const TEXT_HOMEPAGE = 5000059;
const TEXT_RECORD = 5000060;
const TEXT_MANAGE = 5000061;

type TabBody = { index?: number } | undefined;

/** Opens the screens of the guild itself. Its war and its bosses have controllers of their own. */
export class GuildCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.GuildCreatePanelOpen]: openList,
    [EEvent.GuildSelectIconOpen]: this.opens(SkinEnum.GuildSelectIconView, PopEnum.Tips),
    [EEvent.GuildRankViewOpen]: this.opens(SkinEnum.GuildRankView, PopEnum.Comm),

    [EEvent.GuildHallPanelOpen]: forMembers(openHall, EFuncType.Guild),
    [EEvent.GuildApplyListOpen]: this.opens(SkinEnum.GuildApplyList, PopEnum.Tips),
    [EEvent.GuildHandleViewOpen]: forMembers(this.opens(SkinEnum.GuildHandleView, PopEnum.Tips)),
    [EEvent.GuildInputTipsOpen]: forMembers(this.opens(SkinEnum.GuildInputTips, PopEnum.Tips)),
    [EEvent.GuildSettingViewOpen]: forMembers(
      this.opens(SkinEnum.GuildSettingView, PopEnum.Tips),
      EFuncType.GuildSetting,
    ),
    [EEvent.GuildChangeNameOpen]: forMembers(this.opens(SkinEnum.GuildChangeName, PopEnum.Tips)),

    [EEvent.GuildDonateViewOpen]: forMembers(this.opens(SkinEnum.GuildDonateView, PopEnum.Comm), EFuncType.GuildDonate),
    [EEvent.GuildSkillViewOpen]: forMembers(openSkills, EFuncType.GuildSkill),
    [EEvent.GuildShopViewOpen]: () => ShopCtrl.OpenShop(EFuncType.GuildShop),

    [EEvent.GuildTreasuryOpen]: forMembers(this.opens(SkinEnum.GuildTreasuryView, PopEnum.Comm)),
    [EEvent.GuildTreasuryBoxInfoOpen]: this.opens(SkinEnum.GuildTreasuryBoxInfo, PopEnum.Tips),
    [EEvent.GuildTreasuryExplainOpen]: this.opens(SkinEnum.GuildTreasuryExplain, PopEnum.Tips),

    [EEvent.GuildLoadSkillInfo]: () => {
      if (GuildData.hasGuild() && FuncUtils.FuncOpen(EFuncType.Guild)) GuildModel.loadGuild();
    },
  };
}

function openList(body: TabBody): void {
  if (!FuncUtils.FuncOpen(EFuncType.Guild, true)) return;
  const tabs = [
    GuildTabInfo.create(SkinEnum.GuildListView, L.getLan(TEXT_LIST)),
    GuildTabInfo.create(SkinEnum.GuildCreateView, L.getLan(TEXT_CREATE), EFuncType.GuildCreate),
  ];
  ViewMgr.popView(getGuildTabView(EEvent.GuildCreatePanelOpen, tabs, body));
}

function openHall(body: TabBody): void {
  const tabs = [
    GuildTabInfo.create(SkinEnum.GuildHomepageView, L.getLan(TEXT_HOMEPAGE), 0, GameRuleType.GuildHomePage),
    GuildTabInfo.create(SkinEnum.GuildDailyRecordView, L.getLan(TEXT_RECORD)),
    GuildTabInfo.create(SkinEnum.GuildManageView, L.getLan(TEXT_MANAGE)),
  ];
  ViewMgr.popView(getGuildTabView(EEvent.GuildHallPanelOpen, tabs, body, { title: '公会大厅' }));
}

function openSkills(body: TabBody): void {
  const jobs = Object.values(GuildSkillType).filter(job => typeof job === 'number');
  const tabs = jobs.map(type =>
    Object.assign(GuildTabInfo.create(SkinEnum.GuildSkillBaseView, ItemData.getJobName(type)), { type }),
  );
  ViewMgr.popView(getGuildTabView(EEvent.GuildSkillViewOpen, tabs, body, { cacheIndexType: EFuncType.GuildSkill }));
}
