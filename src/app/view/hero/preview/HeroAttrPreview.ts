import type { HeroInfo } from '#app/data/HeroData';
import { getHeroMaxLevelByCardId } from '#app/data/hero/cards';
import { getHeroAttr, getTujianAttr } from '#app/data/hero/strength';
import { AView } from '#core/base/AView';
import { C, rowsOf } from '#core/config/C';
import { L } from '#core/config/L';
import { EAttrUnitType } from '#enums/common';
import type { Nodes } from '#generated/nodes';

export interface HeroAttrPreview extends Nodes<'hero/HeroAttrPreview'> {}

/** Whose attributes are shown: those of a list, else of a hero, else of a card. */
interface AttrSource {
  heroInfo?: HeroInfo | null;
  cardId?: number;
  /** 0 is the highest level of the card's star. */
  cardLevel?: number;
  passSociatySkill?: boolean;
  onlyShowAttr?: boolean;
  arrAttr?: readonly { attr: number; value: number | string }[];
}

const TEXT_ATTRIBUTES = 2000101;
const TEXT_TO_EXPLANATION = 2000102;
const TEXT_TO_ATTRIBUTES = 2000103;
const TEXT_EXPLANATION = 2000104;
const TEXT_EXPLANATION_TITLE = 2000105;

/** All attributes of a hero. It turns over to a page that explains them. */
export class HeroAttrPreview extends AView<AttrSource> {
  override $viewName = 'HeroAttrPreview';

  protected override onCreate(): void {
    const { values, level } = read(this.data);
    this.lbl_level.text = level ? `${level}级` : '';
    this.list.array = rowsOf(C.RoleAttributeCfg)
      .filter(({ showType }) => showType)
      .sort((a, b) => a.showType - b.showType)
      .map(({ id, name, unitType }) => {
        const value = values?.[id] ?? 0;
        return {
          title: L.getLan(name),
          value: unitType === EAttrUnitType.Percentage ? `${(value / 100).toFixed(1)}%` : `${Math.floor(value)}`,
        };
      });
    this.lbl_des.text = L.getLan(TEXT_EXPLANATION);
    this.btn_turn.on('click', this, () => this.showPage(!this.list.visible));
    this.showPage(true);
  }

  private showPage(showsValues: boolean): void {
    this.list.visible = this.lbl_level.visible = showsValues;
    this.panel_des.visible = !showsValues;
    this.popUp.title = L.getLan(showsValues ? TEXT_ATTRIBUTES : TEXT_EXPLANATION_TITLE);
    this.btn_turn.lan = showsValues ? TEXT_TO_EXPLANATION : TEXT_TO_ATTRIBUTES;
  }
}

function read(source: AttrSource): { values: Record<number, number> | null; level?: number } {
  const { heroInfo, cardId = 0, cardLevel, arrAttr = [] } = source;
  if (source.onlyShowAttr)
    return {
      values: Object.fromEntries(arrAttr.map(({ attr, value }) => [attr, Number(value)])),
      level: heroInfo?.level,
    };
  if (heroInfo) return { values: getHeroAttr(heroInfo, source.passSociatySkill), level: heroInfo.level };
  const level = cardLevel || getHeroMaxLevelByCardId(cardId);
  return { values: getTujianAttr(cardId, level), level };
}
