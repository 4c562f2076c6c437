import type { HeroInfo } from '#app/data/HeroData';
import { HeroAttrKey } from '#app/data/hero/attributes';
import { createHeroInfoInstance } from '#app/data/hero/HeroInfo';
import { getColorByQua } from '#app/data/item/kinds';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import type { Image, Label } from '#engine';
import { CClkSource } from '#enums/CrystalEnums';
import { EClkSource } from '#enums/EquipEnums';
import { SClkSource } from '#enums/ShenqiEnums';
import type { WarSpiritInfo } from '#formats/messages/warSpirits';
import type { Nodes } from '#generated/nodes';

// What the popups on another player's hero show alike.

const BEST_NAME_QUALITY = 7;
/** The gear slots' `type` for a hero of another player. */
const OTHERS = 1;

/** Where a hero stands in a formation. */
export interface HeroSlot {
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
    ...createHeroInfoInstance(),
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

/** Fills the four labels from the attributes that the server has sent; without one, with 0. */
export function showAttributes(
  { lbl_hp, lbl_def, lbl_atk, lbl_sd }: Record<`lbl_${'hp' | 'def' | 'atk' | 'sd'}`, Label>,
  properties: NonNullable<HeroDetail['properties']>,
): void {
  const { hp, def, atk, sd } = HeroAttrKey;
  const labels: Record<number, Label> = { [hp]: lbl_hp, [def]: lbl_def, [atk]: lbl_atk, [sd]: lbl_sd };
  for (const label of Object.values(labels)) label.text = 0;
  for (const { attr, value } of properties) if (attr in labels) labels[attr].text = Math.floor(value);
}

/** The name in the colour of the hero's quality, and the job. */
export function showName({ img_job, lbl_name }: { img_job: Image; lbl_name: Label }, hero: HeroInfo): void {
  img_job.src = PathMgr.getHeroJobIcon(hero.job);
  lbl_name.text = L.getLan(C.HeroBaseCfg[hero.heroId]?.name ?? 0);
  lbl_name.color = getColorByQua(Math.min(C.HeroStarCfg[hero.star]?.qua ?? 0, BEST_NAME_QUALITY), true);
}

type GearNodes = Pick<Nodes<'jjc/JJCRoleInfo'>, `equip${1 | 2 | 3 | 4}` | 'shenqi' | 'crystal'>;

/** Fills the nodes of `gearSlots`. Their tips can only be read. */
export function showGear({ equip1, equip2, equip3, equip4, shenqi, crystal }: GearNodes, heroInfo: HeroInfo): void {
  if (heroInfo.equipId.some(id => id && !C.EquipCfg[id])) sayError('equipCfg == null');
  for (const [i, slot] of [equip1, equip2, equip3, equip4].entries()) {
    const part = i + 1;
    const equipId = heroInfo.equipId.findLast(id => C.EquipCfg[id]?.equipPart === part) ?? 0;
    slot.clkSource = EClkSource.Common;
    slot.setData({ heroInfo: equipId ? heroInfo : undefined, part, equipId, type: OTHERS });
  }
  shenqi.clkSource = SClkSource.Common;
  shenqi.setData(heroInfo, false, OTHERS);
  crystal.clkSource = CClkSource.Common;
  // Without an owner it never offers to be opened, even on the player's own hero.
  crystal.setData(heroInfo, 0);
}
