import { MsgTips } from '#app/components/pop/MsgTips';
import type { HeroInfo } from '#app/data/HeroData';
import { ItemData } from '#app/data/ItemData';
import { MingModel } from '#app/model/MingModel';
import { attrLines } from '#app/utils/attrText';
import { TipsCard } from '#app/view/tips/TipsCard';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { ButtonState } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import { MingFrom } from '#enums/gear';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { mingSkillCaption, mingSkillStar, mingSkillText } from './rules';

export interface MingInfo extends Nodes<'ming/MingInfo'> {}

const TEXT_RESOLVE = 1010003;
const TEXT_UPGRADE = 1040005;
const TEXT_REPLACE = 1880042;
const TEXT_TAKE_OFF = 2021002;
const TEXT_NEEDS_STAR = 2024008;
const TEXT_WEAR = 2024011;

/** The details of an inscription, with the actions of the place that opened them. */
export class MingInfo extends TipsCard<{ heroInfo: HeroInfo | null; temId: number; from: MingFrom }> {
  override $viewName = 'MingInfo';

  protected override onCreate(): void {
    super.onCreate();
    const { heroInfo, temId, from } = this.data;
    const row = C.MingCfg[temId];
    if (row) {
      this.showRow(row);
      if (from === MingFrom.Bag) this.offerBag(row);
      else if (heroInfo && from === MingFrom.Worn) this.offerWorn(row, heroInfo);
      else if (heroInfo && from === MingFrom.Choice) this.offerWear(row, heroInfo);
      const hasPaths = from !== MingFrom.Album && this.addPaths(row.getPath);
      if (hasPaths && from === MingFrom.ItemIcon) this.unfold(this.m_pPathComp);
    } else sayError('MingCfg = null', temId);
    this.fitButtons();
    // After an upgrade too: the buttons were made for the inscription as it was.
    this.closeWhenDone(
      ProtoDef.onEpigraphWearReq_1320001,
      ProtoDef.onEpigraphOffReq_1320002,
      ProtoDef.onEpigraphSellReq_1320003,
      ProtoDef.onEpigraphResolveReq_1320004,
    );
  }

  private showRow({ mingId, mingName, quality, type, heroLv, mingAttr, mingSkill }: Cfg<'MingCfg'>): void {
    const { heroInfo, from } = this.data;
    this.showItem(RoleAttrEnum.Ming, mingId, mingName, quality);
    this.lbl_num.text = '铭文';
    this.lbl_star.text = L.getLanFM(TEXT_NEEDS_STAR, heroLv);
    this.lbl_attrs.text = attrLines(mingAttr);
    this.lbl_skillTitle.visible = this.lbl_skill.visible = mingSkill !== 0;
    if (!mingSkill) return;
    const isOnHero = from === MingFrom.Worn || from === MingFrom.OtherHero;
    this.lbl_skillTitle.text = mingSkillCaption(type);
    this.lbl_skill.text = mingSkillText(mingSkill);
    this.lbl_skill.color = isOnHero && (heroInfo?.star ?? 0) >= mingSkillStar(type) ? '#5dd035' : '#8e8e8e';
  }

  private offerBag({ mingId }: Cfg<'MingCfg'>): void {
    this.offer(this.btn_1, L.getLan(TEXT_RESOLVE), () =>
      this.leave(() => R.notifyView(EEvent.Equip_MingResolve, { mingId })),
    );
    this.offerCompose();
  }

  private offerWorn({ mingId: temId, type: mingType }: Cfg<'MingCfg'>, heroInfo: HeroInfo): void {
    this.offer(this.btn_1, L.getLan(TEXT_TAKE_OFF), () => MingModel.EpigraphOffReq_1320002(heroInfo.id, temId));
    this.offer(this.btn_2, L.getLan(TEXT_REPLACE), () =>
      R.notifyView(EEvent.Equip_MingSelect, { heroInfo, mingType, type: 1 }),
    );
    this.btn_2.redPoint = ItemData.checkMingChange(temId, heroInfo.star);
    if (!ItemData.checkMingLvMax(temId)) {
      const upgrade = () => R.notifyView(EEvent.Equip_MingUpgrade, { heroInfo, temId });
      this.offer(this.btn_3, L.getLan(TEXT_UPGRADE), () => this.leave(upgrade));
      this.btn_3.redPoint = ItemData.checkMingUpgrade(temId, heroInfo.star);
    }
    this.offerCompose();
  }

  private offerWear({ mingId, lv, heroLv }: Cfg<'MingCfg'>, { id, star }: HeroInfo): void {
    if (star < heroLv) this.btn_3.currentState = ButtonState.GraySmall;
    this.offer(this.btn_3, L.getLan(TEXT_WEAR), () => {
      if (star < heroLv) MsgTips.tipsError(`${lv}级的铭文需要${heroLv}星英雄才能镶嵌`);
      else MingModel.EpigraphWearReq_1320001(id, mingId);
    });
  }

  private offerCompose(): void {
    this.offer(this.btn_compose, '合成', () => this.leave(() => R.notifyView(EEvent.MingComposeView)));
  }
}
