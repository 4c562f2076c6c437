import { standIn } from '#app/data/item/kinds';
import { R } from '#core/R';
import { EClkSource } from '#enums/EquipEnums';
import { EEvent } from '#enums/event/EEvent';
import { PClkSource } from '#enums/ItemEnums';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import { SClkSource } from '#enums/ShenqiEnums';
import type { Cfg } from '#formats/records';

/** Opens the detail card of a prize on the wheel, with its odds. */
export function showPrizeTips({ con, showWt }: Cfg<'WishingWellCfg'>): void {
  const param = { showWt };
  const showProp = (id: number) =>
    R.notifyView(EEvent.ItemInfo, { data: { ...con, attr: Kind.Prop, id }, clkSource: PClkSource.Fountain, param });

  if (con.attr === Kind.Prop) showProp(con.id);
  else if (con.attr === Kind.Gold || con.attr === Kind.Diamond) showProp(standIn(con.attr));
  else if (con.attr === Kind.Equip)
    R.notifyView(EEvent.EquipInfo, { itemData: { equipId: con.id }, clkSource: EClkSource.Fountain, param });
  else if (con.attr === Kind.Shenqi)
    R.notifyView(EEvent.ChurInfo, { itemData: { churId: con.id }, clkSource: SClkSource.Fountain, param });
}
