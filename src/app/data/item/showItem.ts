import { C } from '#core/config/C';
import { R } from '#core/R';
import { CClkSource } from '#enums/CrystalEnums';
import { EClkSource } from '#enums/EquipEnums';
import { EEvent } from '#enums/event/EEvent';
import { MingFrom } from '#enums/gear';
import { PClkSource } from '#enums/ItemEnums';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import { SClkSource } from '#enums/ShenqiEnums';
import { WarSpiritFrom } from '#enums/warSpirits';
import { HeroData } from '../HeroData';
import { ItemData } from '../ItemData';

/** Currencies, whose tip is that of their stand-in prop. */
const AS_PROP: ReadonlySet<Kind> = new Set([
  Kind.Gold,
  Kind.Diamond,
  Kind.Exp,
  Kind.FactionExp,
  Kind.Skin,
  Kind.Score,
  Kind.ActivityScore,
  Kind.Act6210,
  Kind.Vip,
]);

/**
 * Opens an item's tip. `code` is the hero who wears a crystal, or the id of one war spirit; `source` and `param` are
 * passed to a prop's or gear's tip, but a currency's gets its kind as `param`.
 */
export function showItem(kind: Kind, id: number, code = 0, source = PClkSource.Common, param?: object): void {
  const prop = (propId: number, num: number, more?: object) =>
    R.notifyView(EEvent.ItemInfo, {
      data: { attr: Kind.Prop, id: propId, num, propCode: 0 },
      clkSource: source,
      param: more,
    });
  switch (kind) {
    case Kind.Hero:
      if (C.HeroCfg[id]) R.notifyView(EEvent.HeroPreviewWindowView, { cardId: id, level: 1 });
      return;
    case Kind.Prop:
      prop(id, ItemData.getItemNum(kind, id), param);
      return;
    case Kind.Equip:
      R.notifyView(EEvent.EquipInfo, { itemData: { equipId: id }, clkSource: EClkSource.Common, param });
      return;
    case Kind.Shenqi:
      R.notifyView(EEvent.ChurInfo, { itemData: { churId: id }, clkSource: SClkSource.Common, param });
      return;
    case Kind.Crystal: {
      const heroInfo = HeroData.getHeroById(code);
      if (heroInfo) R.notifyView(EEvent.CrystalTips, { heroInfo, clkSource: CClkSource.Common });
      return;
    }
    case Kind.Ming:
      R.notifyView(EEvent.Equip_MingInfo, { heroInfo: null, temId: id, from: MingFrom.ItemIcon });
      return;
    case Kind.WarSpirit:
      R.notifyView(EEvent.WarSpiritTips, { heroInfo: null, propCode: code, tid: id, from: WarSpiritFrom.Anywhere });
      return;
  }
  const standIn = AS_PROP.has(kind) ? C.RoleAttributeCfg[kind]?.getPath : 0;
  if (standIn) prop(standIn, ItemData.getItemNum(kind, id), { resAttr: kind });
}
