import type { ItemIcon } from '#app/components/extend/ItemIcon';
import { C } from '#app/config/C';
import { ConfigUtils } from '#app/config/ConfigUtils';
import { L } from '#app/config/L';
import { HeroData, type HeroInfo } from '#app/data/HeroData';
import { getColorByQua } from '#app/data/item/kinds';
import { AUtils } from '#app/utils/AUtils';
import { FuncUtils } from '#app/utils/FuncUtils';
import { SkillRow } from '#app/view/hero/skill/SkillRow';
import { AView } from '#core/base/AView';
import { sayError } from '#core/common/log';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import type { Label, Node } from '#engine';
import { CClkSource } from '#enums/CrystalEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { MingFrom } from '#enums/gear';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import { WarSpiritFrom } from '#enums/warSpirits';
import type { WarSpiritInfo } from '#formats/messages/warSpirits';
import type { Nodes } from '#generated/nodes';

export interface JJCRoleInfoView extends Nodes<'jjc/JJCRoleInfo'> {}

/** Where a hero stands in a formation. */
interface HeroSlot {
  cardId: number;
  level: number;
}

/** A hero's details, from the server or converted from an own hero. */
export interface HeroDetail {
  rid: number;
  properties?: readonly { attr: number; value: number }[];
  power?: number;
  equips?: number[];
  crisAttrId?: number;
  churingaId?: number;
  epigraphs?: number[];
  equipSpirits?: HeroInfo['equipSpirits'];
  /** A battle report has only `tid` and `extraAttr`. */
  warSpirits?: Partial<WarSpiritInfo>[];
}

interface Looked {
  heroEntityInfo?: HeroSlot;
  heroInfo?: HeroDetail;
}

/** The star from which inscriptions matter. */
const MING_STAR = 202402;
const PARTS = 4;

/** Any player's hero: its attributes and gear. */
export class JJCRoleInfoView extends AView<Looked> {
  override $viewName = 'JJCRoleInfoView';
  private hero: HeroInfo | null = null;
  private properties: NonNullable<HeroDetail['properties']> = [];

  protected override onCreate(): void {
    const { heroEntityInfo, heroInfo } = this.viewInfo?.data ?? {};
    this.btn_attr.on('click', this, this.onAttributes);
    this.btn_discuss.on('click', this, this.onDiscuss);
    this.btn_discuss.visible = FuncUtils.FuncBtnShow(EFuncType.HeroDiscuss);
    if (heroEntityInfo && heroInfo) this.setData(heroEntityInfo, heroInfo);
  }

  protected override doDestroy(): void {
    this.hero = null;
  }

  setData(slot: HeroSlot, detail: HeroDetail): void {
    const card = C.HeroCfg[slot.cardId];
    if (!card) {
      sayError('a hero without a card', slot.cardId);
      return;
    }
    const hero = recordOf(slot, detail);
    this.hero = hero;
    this.properties = detail.properties ?? [];
    this.icon_hero.setHeroCardId(hero.cardId, hero.level);
    this.img_job.src = PathMgr.getHeroJobIcon(hero.job);
    this.lbl_name.text = L.getLan(C.HeroBaseCfg[hero.heroId]?.name ?? 0);
    this.lbl_name.color = getColorByQua(C.HeroStarCfg[hero.star]?.qua ?? 0, true);
    this.lbl_power.text = AUtils.numberFormat(detail.power ?? 0);
    showAttributes(this, this.properties);
    new SkillRow(this.list_skill).show(hero);
    this.showWorn(hero);
  }

  private showWorn(hero: HeroInfo): void {
    const partOf = (id: number) => C.EquipCfg[id]?.equipPart ?? 0;
    const { crisId, churingaId, epigraphId, warSpirits, star } = hero;
    const equips = placed(hero.equipId, partOf, PARTS).map(id => [Kind.Equip, id] as const);
    fill(this.box_equip, [...equips, [Kind.Shenqi, churingaId], [Kind.Crystal, crisId]]);
    this.sec_ming.visible =
      FuncUtils.FuncBtnShow(EFuncType.HeroMing) && star >= (ConfigUtils.getGlobalInt(MING_STAR) ?? 0);
    const inscriptions = placed(epigraphId, id => C.MingCfg[id]?.type ?? 0, this.box_ming.numChildren);
    fill(
      this.box_ming,
      inscriptions.map(id => [Kind.Ming, id]),
    );
    this.linkTips(
      hero,
      equips.map(([, id]) => id),
      inscriptions,
    );
    this.sec_war.visible = FuncUtils.FuncBtnShow(EFuncType.WarSpirit, false, hero);
    const spirits = placed(
      warSpirits.map(({ tid }) => tid),
      tid => C.WarSpiritEquipCfg[tid]?.equipPart ?? 0,
      PARTS,
    );
    fill(
      this.box_war,
      spirits.map(tid => [Kind.WarSpirit, tid, warSpirits.find(spirit => spirit.tid === tid)?.id]),
    );
    for (const { id: propCode, tid } of warSpirits) {
      const open = () =>
        R.notifyView(EEvent.WarSpiritTips, { heroInfo: hero, propCode, tid, from: WarSpiritFrom.OtherHero });
      (this.box_war.children[spirits.indexOf(tid)] as ItemIcon | undefined)?.addClickListener(this, open);
    }
  }

  /** These tips light what counts for this hero, who need not be the player's. */
  private linkTips(heroInfo: HeroInfo, equipIds: readonly number[], inscriptions: readonly number[]): void {
    const { churingaId: churId } = heroInfo;
    const gearTips = [
      ...equipIds.map(equipId => () => R.notifyView(EEvent.EquipInfo2, { itemData: { heroInfo, equipId } })),
      () => R.notifyView(EEvent.ChurInfo, { itemData: { heroInfo, churId } }),
      () => R.notifyView(EEvent.CrystalTips, { heroInfo, clkSource: CClkSource.Common }),
    ];
    for (const [i, open] of gearTips.entries()) (this.box_equip.children[i] as ItemIcon).addClickListener(this, open);
    for (const [i, temId] of inscriptions.entries()) {
      const open = () => R.notifyView(EEvent.Equip_MingInfo, { heroInfo, temId, from: MingFrom.OtherHero });
      (this.box_ming.children[i] as ItemIcon).addClickListener(this, open);
    }
  }

  private onAttributes(): void {
    const { hero, properties: arrAttr } = this;
    const how = { cardLevel: 0, passSociatySkill: true, onlyShowAttr: true };
    if (hero) R.notifyView(EEvent.HeroAttrPreview, { heroInfo: hero, cardId: hero.cardId, ...how, arrAttr });
  }
  private onDiscuss(): void {
    if (this.hero) R.notifyView(EEvent.HeroDiscussView, { cardId: this.hero.cardId, type: 0 });
  }
}

/** Converts the details to a hero record. */
export function recordOf({ cardId, level }: HeroSlot, detail: HeroDetail): HeroInfo {
  const {
    rid,
    crisAttrId = 0,
    churingaId = 0,
    equips = [],
    epigraphs = [],
    equipSpirits = [],
    warSpirits = [],
  } = detail;
  const { star, heroId } = C.HeroCfg[cardId]!;
  const { team = 0, job = 0 } = C.HeroBaseCfg[heroId] ?? {};
  return {
    ...HeroData.createHeroInfoInstance(),
    id: rid,
    cardId,
    level,
    star,
    heroId,
    team,
    job,
    churingaId,
    crisAttrId,
    equipSpirits,
    warSpirits: warSpirits as WarSpiritInfo[],
    crisId: C.AttrCrisCfg[crisAttrId]?.crisId ?? 0,
    equipId: equips,
    epigraphId: epigraphs,
  };
}

/** Ids by their places, which count from 1; 0 where nothing is worn. */
function placed(ids: readonly number[], placeOf: (id: number) => number, count: number): number[] {
  const places = Array<number>(count).fill(0);
  for (const id of ids) if (id && placeOf(id)) places[placeOf(id) - 1] = id;
  return places;
}

function fill(box: Node, items: readonly (readonly [kind: Kind, id: number, code?: number])[]): void {
  for (const [i, [kind, id, code]] of items.entries()) {
    const icon = box.children[i] as ItemIcon;
    icon.mouseEnabled = id > 0;
    if (id) icon.setItem(kind, id, 0, code);
    else icon.setEmpty();
  }
}

/** Fills the four labels from the attributes that the server has told. */
export function showAttributes(
  { lbl_hp, lbl_def, lbl_atk, lbl_sd }: Record<`lbl_${'hp' | 'def' | 'atk' | 'sd'}`, Label>,
  properties: NonNullable<HeroDetail['properties']>,
): void {
  const { hp, def, atk, sd } = HeroData.HeroAttrKey;
  const labels: Record<number, Label> = { [hp]: lbl_hp, [def]: lbl_def, [atk]: lbl_atk, [sd]: lbl_sd };
  for (const { attr, value } of properties) if (attr in labels) labels[attr].text = Math.floor(Number(value));
}
