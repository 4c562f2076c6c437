import { C } from '#app/config/C';
import { L } from '#app/config/L';
import { HeroData } from '#app/data/HeroData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AView } from '#core/base/AView';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { BattleAttrType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { showCardSkills } from './cardSkills';

export interface StrongerCheckHero extends Nodes<'stronger/StrongerCheckHero'> {}

interface Checked {
  /** Without a level the card shows at its highest. */
  heroInfo: { cardId: number; level?: number };
  isTuJian: boolean;
}

/** A hero card's album figures and skills. */
export class StrongerCheckHero extends AView<Checked> {
  protected override onCreate(): void {
    const { cardId, level = 0 } = this.viewInfo!.data!.heroInfo;
    const values = HeroData.getTujianAttr(cardId, level);
    this.icon.setHeroCardId(cardId, level);
    this.lbl_name.text = HeroData.getNameByCardId(cardId);
    this.img_job.src = PathMgr.getHeroJobIcon(C.HeroBaseCfg[HeroData.getHeroIdByCardId(cardId)]?.job ?? 1);
    this.lbl_power.text = HeroData.getTujianPower(cardId, level);
    const shown = [
      [this.lbl_hp, BattleAttrType.MaxHp],
      [this.lbl_attack, BattleAttrType.ATTACK],
      [this.lbl_defence, BattleAttrType.ARMOR],
      [this.lbl_speed, BattleAttrType.SPEED],
    ] as const;
    for (const [label, attr] of shown) label.text = `${L.getLan(HeroData.getAttrName(attr))}  ${values?.[attr] ?? 0}`;
    showCardSkills(this.box_skills, cardId, false);
    this.btn_discuss.visible = FuncUtils.FuncBtnShow(EFuncType.HeroDiscuss);
    this.btn_discuss.on('click', this, () => R.notifyView(EEvent.HeroDiscussView, { cardId, type: 0 }));
    this.btn_attr.on('click', this, () =>
      R.notifyView(EEvent.HeroAttrPreview, { heroInfo: null, cardId, cardLevel: level }),
    );
  }
}
