import type { ComButton } from '#app/components/extend/ComButton';
import type { HeroInfo } from '#app/data/HeroData';
import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import { getSkillDesc, getSkillName } from '#app/data/hero/cards';
import { NO_SUIT, type RandomAttr } from '#app/data/warSpiritPieces';
import { WarSpiritModel } from '#app/model/WarSpiritModel';
import { attrName, attrValue } from '#app/utils/attrText';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AttrList } from '#app/view/tips/AttrList';
import type { OfferedGoods } from '#app/view/tips/goodsOffer';
import { TipsCard } from '#app/view/tips/TipsCard';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { ButtonState } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { WarSpiritFrom } from '#enums/warSpirits';
import type { Cfg, Gain } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface WarSpiritTips extends Nodes<'warSpirit/WarSpiritTips'> {}

interface Shown {
  heroInfo: HeroInfo | null;
  /** The instance id; 0 or null when only the kind is meant. */
  propCode: number | null;
  tid: number;
  from: WarSpiritFrom;
  /** The exchange shop's goods entry. */
  param?: OfferedGoods;
}

type Kind = Cfg<'WarSpiritEquipCfg'>;

const ACTIVE = '#5fc03e';
const INACTIVE = '#8e8e8e';

const bonusText = (gain?: Gain): string => (gain ? `${attrName(gain)}  ${attrValue(gain)}` : '');

/** The details of one war spirit piece, with the buttons that suit the place where it was opened. */
export class WarSpiritTips extends TipsCard<Shown> {
  private get shown(): Shown {
    return this.data;
  }

  protected override onCreate(): void {
    super.onCreate();
    const { tid, from, param } = this.shown;
    const row = HeroWarSpiritData.getCfg(tid);
    if (!row) return;
    this.showItem(RoleAttrEnum.WarSpirit, tid, row.equipName, row.quality);
    this.lbl_base.text = attrName(row.equipAttr) + attrValue(row.equipAttr);
    this.showRandomAttrs(row);
    this.showSuit(row);
    const isOnHero = from === WarSpiritFrom.Worn || from === WarSpiritFrom.Choice;
    if (!isOnHero && this.addPaths(row.getPath)) this.unfold(this.m_pPathComp);
    this.showButtons(row);
    this.fitButtons();
    this.closeWhenDone(ProtoDef.onWarSpiritUseReq_1362011, ProtoDef.onWarSpiritResolveReq_1362009);
    if (from === WarSpiritFrom.Shop) this.offerGoods('WarSpirit', param);
  }

  /** Undefined where no certain piece is meant. */
  private get rolled(): RandomAttr[] | undefined {
    const { heroInfo, propCode, tid, from } = this.shown;
    // The pieces of a battle report have no ids.
    if (from === WarSpiritFrom.OtherHero) return heroInfo?.warSpirits.find(piece => piece.tid === tid)?.extraAttr;
    return propCode ? HeroWarSpiritData.getInfoById(propCode)?.extraAttr : undefined;
  }

  private showRandomAttrs({ specialType, equipPart: part, starLevel: star }: Kind): void {
    const known = HeroWarSpiritData.getAttrValue(this.rolled ?? []);
    const attrs = Array.from({ length: specialType }, (_, i) => known[i]);
    this.box_random.addChild(new AttrList({ title: '随机属性', attrs, activeNum: specialType, fixed: 2 }));
    this.btn_range.on('click', this, () => R.notifyView(EEvent.WarSpiritAttrTips, { part, star }));
  }

  private showSuit({ suitId }: Kind): void {
    const worn = this.shown.heroInfo?.warSpirits;
    const two = worn ? HeroWarSpiritData.checkSuitActivate2(worn, suitId) : NO_SUIT;
    const four = worn ? HeroWarSpiritData.checkSuitActivate4(worn, suitId) : NO_SUIT;
    const rowOfTwo = HeroWarSpiritData.getSuitCfg(suitId, two.star || 1);
    const rowOfFour = HeroWarSpiritData.getSuitCfg(suitId, four.star || 1);
    this.box_suit.visible = Boolean(rowOfTwo && rowOfFour);
    if (!rowOfTwo || !rowOfFour) return;

    const name = L.getLan(rowOfTwo.suitName);
    const skillId = rowOfFour.suitSkill4;
    this.lbl_num.text = `战灵  ${name}`;
    this.lbl_suit.text = `${name}(${four.count}/4)`;
    this.lbl_two.text = bonusText(rowOfTwo.suitAttr2);
    this.lbl_twoNeed.text = `2件激活（${rowOfTwo.star}星）`;
    this.lbl_four.text = skillId ? `技能【${getSkillName(skillId)}】` : bonusText(rowOfFour.suitAttr4);
    this.lbl_fourNeed.text = `4件激活（${rowOfFour.star}星）`;
    this.lbl_two.color = this.lbl_twoNeed.color = two.activate ? ACTIVE : INACTIVE;
    this.lbl_four.color = this.lbl_fourNeed.color = this.lbl_skill.color = four.activate ? ACTIVE : INACTIVE;
    this.lbl_effect.text = L.getLan(rowOfTwo.suitEffect);
    this.box_skill.visible = skillId > 0;
    if (!skillId) return;
    this.skill.updateCell({ skillId, isOpen: true, openLv: 0, showTips: false });
    this.lbl_skill.text = getSkillDesc(skillId);
  }

  private showButtons({ specialType, equipPart: part }: Kind): void {
    const { heroInfo, from } = this.shown;
    const id = this.shown.propCode ?? 0;
    this.btn_1.currentState = ButtonState.RedSmall;
    this.btn_2.currentState = this.btn_4.currentState = ButtonState.BlueSmall;

    if (from === WarSpiritFrom.Choice && heroInfo) {
      this.btn_3.width = 240;
      this.offer(this.btn_3, '穿戴', () => WarSpiritModel.WarSpiritUseReq_1362011(id, heroInfo.id, true));
      return;
    }
    if (from === WarSpiritFrom.Worn && heroInfo) {
      const quality = HeroWarSpiritData.getChangeMaxQuality(heroInfo, part);
      this.offer(this.btn_1, '脱下', () => WarSpiritModel.WarSpiritUseReq_1362011(id, heroInfo.id, false));
      this.offer(this.btn_3, '替换', () =>
        this.leave(() => R.notifyView(EEvent.HeroWarSpiritUseSelect, { heroInfo, part, type: 1, quality })),
      );
      this.btn_2.redPoint = HeroWarSpiritData.checkWarSpiritXiLianRed(heroInfo, part);
      this.btn_3.redPoint = HeroWarSpiritData.checkWarSpiritUseRed(heroInfo, part);
    } else if (from === WarSpiritFrom.Bag) {
      this.offer(this.btn_1, '分解', () => R.notifyView(EEvent.WarSpiritResolve, { id }));
      Object.assign(this.btn_3, {
        text: '穿戴',
        visible: true,
        mouseEnabled: false,
        currentState: ButtonState.GraySmall,
      });
    } else return;

    if (specialType)
      this.offerFunction(this.btn_2, '洗练', EFuncType.WarSpiritXiLian, () =>
        R.notifyView(EEvent.WarSpiritXiLian, { id }),
      );
    this.offerFunction(this.btn_4, '合成', EFuncType.WarSpiritCompose, () => R.notifyView(EEvent.WarSpiritCompose));
  }

  private offerFunction(button: ComButton, text: string, func: EFuncType, open: () => void): void {
    this.offer(button, text, () => FuncUtils.FuncOpen(func, true) && this.leave(open));
  }
}
