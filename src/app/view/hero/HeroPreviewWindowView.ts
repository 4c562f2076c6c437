import { playPopupEntrance } from '#app/components/pop/popupEntrance';
import { HeroAttrKey } from '#app/data/hero/attributes';
import { getHeroJobByCardId, getHeroMaxLevelByCardId, getNameByCardId, getStarByCardId } from '#app/data/hero/cards';
import { getTujianAttr, getTujianPower } from '#app/data/hero/strength';
import { getColorByQua } from '#app/data/item/kinds';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { SkillRow } from './skill/SkillRow';

export interface HeroPreviewWindowView extends Nodes<'hero/HeroPreviewWindow'> {}

const BEST_QUALITY = 7;

export interface ShownCard {
  cardId: number;
  /** Without a level the card is shown at the highest of its star. */
  level?: number;
  guiseTemId?: number;
}

/** One card as the tables define it. */
export class HeroPreviewWindowView<Data = ShownCard> extends AView<Data> {
  override $viewName = 'HeroPreviewWindowView';

  protected get card(): ShownCard {
    return this.viewInfo!.data as ShownCard;
  }

  /** Skills above this level are shown locked. */
  protected skillLevel(level: number): number {
    return level;
  }

  protected override onCreate(): void {
    const { cardId, level: wanted, guiseTemId } = this.card;
    const level = wanted || getHeroMaxLevelByCardId(cardId);
    const job = getHeroJobByCardId(cardId);
    const quality = C.HeroStarCfg[getStarByCardId(cardId)]?.qua ?? 1;
    this.icon.setHeroCardId(cardId, level);
    if (guiseTemId) this.icon.setGuiseTemId(guiseTemId);
    this.lbl_name.text = getNameByCardId(cardId);
    this.lbl_name.color = getColorByQua(Math.min(quality, BEST_QUALITY), true);
    this.img_job.visible = job !== 0;
    if (job) this.img_job.src = PathMgr.getHeroJobIcon(job);
    this.com_power.setData(getTujianPower(cardId, level), false);
    this.showAttributes(getTujianAttr(cardId, level));
    new SkillRow(this.list_skill).showCard(cardId, this.skillLevel(level));

    this.btn_discuss.visible = FuncUtils.FuncBtnShow(EFuncType.HeroDiscuss);
    this.btn_discuss.on('click', this, () => R.notifyView(EEvent.HeroDiscussView, { cardId, type: 0 }));
    this.btn_attr.on('click', this, () => R.notifyView(EEvent.HeroAttrPreview, { cardId, cardLevel: level }));
    playPopupEntrance(this, this.box_main);
  }

  private showAttributes(values: Record<number, number> | null): void {
    const { hp, atk, def, sd } = HeroAttrKey;
    this.lbl_hp.text = values?.[hp] ?? 0;
    this.lbl_atk.text = values?.[atk] ?? 0;
    this.lbl_def.text = values?.[def] ?? 0;
    this.lbl_speed.text = values?.[sd] ?? 0;
  }
}
