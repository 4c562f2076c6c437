import { floatingChat } from '#app/components/chat/ChatScript';
import { LoginMgr } from '#app/manager/LoginMgr';
import { FuncUtils } from '#app/utils/FuncUtils';
import { GameConst } from '#client/GameConst';
import { Ctrl } from '#core/Ctrl';
import { GameRuleType, type RuleTexts } from '#core/config/GameRulesConfig';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { ViewInfo } from '#core/view/ViewInfo';
import { ViewMgr } from '#core/view/ViewMgr';
import { Image } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum, PopPosEnum } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.RulesView]: GameRuleType | RuleTexts;
  }
}

/** Rules that list odds; a function switch can hide them. */
const ODDS: ReadonlySet<GameRuleType | RuleTexts> = new Set([
  GameRuleType.MatrixProbability,
  GameRuleType.XKFZ_SummonRate,
  GameRuleType.ComFoutain,
  GameRuleType.RateFoutain,
]);

/** Builds the main menu, and opens screens that belong to no single feature. */
export class MenuCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.MenuInit]: () => this.initMenu(),
    [EEvent.RulesView]: type => this.openRules(type),
    [EEvent.SdkToLogout]: () => LoginMgr.doLogoutGame(),
    [EEvent.OpenMoreGameView]: this.opens(SkinEnum.MoreGameView, PopEnum.Tips),
  };

  private openRules(type: GameRuleType | RuleTexts): void {
    if (ODDS.has(type) && !FuncUtils.FuncOpen(EFuncType.Probability, true)) return;
    ViewMgr.popView(new ViewInfo(PathMgr.getComSkin('GameRulesView'), type, PopEnum.Tips));
  }

  private initMenu(): void {
    if (R.app.menu) return;
    R.app.menuLayer.addChild(backdrop());
    ViewMgr.popView(this.getView(SkinEnum.MenuView, undefined, PopEnum.Null));
    const top = this.getView(SkinEnum.MenuTop, undefined, PopEnum.Null);
    top.posType = PopPosEnum.Null;
    ViewMgr.popView(top);
    R.app.topLayer.addChild(floatingChat());
    ViewMgr.checkChatIcon();
  }
}

/** The background behind pages, visible beside them on wide stages. */
function backdrop(): Image {
  const isWide = GameConst.sizeRatio < 1.5;
  const picture = new Image(PathMgr.getUnRes(isWide ? 'a__com_main/black.png' : 'a__common/bg.jpg'));
  picture.left = picture.right = picture.top = picture.bottom = 0;
  return picture;
}
