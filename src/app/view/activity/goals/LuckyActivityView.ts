import { HeroIcon } from '#app/components/extend/HeroIcon';
import { FuncUtils } from '#app/utils/FuncUtils';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import type { Label } from '#engine';
import { EActValueType } from '#enums/activity';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { ActivityBase } from '../ActivityBase';

export interface LuckyActivityView extends Nodes<'activity/luckyActivity/LuckyActivityView'> {}

const SHOWN_LEVEL = 100;
const HERO_STEP = 140;

/** The heroes whose summon chance is higher for now, and a button that opens the summon. */
export class LuckyActivityView extends ActivityBase<Cfg<'LuckyCfg'>> {
  protected override onCreate(): void {
    this.goBtn.on('click', this, () => FuncUtils.jumpByFunId(EFuncType.FZ_ZhaoHuan));
    if (!this.activityData) return;
    this.clearServerFlag();
    this.m_imgBg.src = this.bgSkinPath;
    this.m_lblDesc.text = L.getLan(this.getBusActCfgValue(EActValueType.LangId));
  }

  override onTabSelect(): void {
    this.runTimer();
  }

  protected override getTimeLabel(): Label {
    return this.m_lblTime;
  }

  /** It asks nothing, and is marked as seen only when the window closes. */
  override onRefresh(): void {
    const { heroList } = this;
    const cards = (this.config?.cardId ?? []).flatMap(cardId => C.HeroCfg[cardId] ?? []);
    for (const icon of [...heroList.children]) icon.destroy();
    for (const [i, card] of cards.entries()) {
      const heroInfo = { ...card, level: SHOWN_LEVEL };
      const icon = heroList.addChild(new HeroIcon());
      icon.setData(heroInfo);
      icon.x = i * HERO_STEP;
      icon.on('click', this, () => this.heroIconClick(heroInfo));
      heroList.width = icon.x + icon.width;
    }
  }

  private heroIconClick(heroInfo: Cfg<'HeroCfg'>): void {
    R.notifyView(EEvent.FormCheckHero, { heroInfo });
  }
}
