import { ItemData } from '#app/data/ItemData';
import { C, rowsOf } from '#core/config/C';
import { TypeSort } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { GearAlbum } from './GearAlbum';

/** The album shows artifacts at their top stars: by star, the highest quality that ends there. */
const TOP_QUALITY_OF_STAR: Record<number, number | undefined> = { 4: 2, 5: 4, 6: 6 };

export class ShenqiTujian2 extends GearAlbum {
  override $viewName = 'ShenqiTujian2';
  protected override readonly kind = RoleAttrEnum.Shenqi;
  protected override readonly filter = [TypeSort.Color, 0, EFuncType.BagShenqiTujian] as const;
  protected override readonly keepsScroll = true;

  protected override idsOf(quality: number): number[] {
    return rowsOf(C.ChuringaCfg)
      .filter(row => row.isShow && (!quality || row.quality === quality))
      .filter(row => row.quality <= (TOP_QUALITY_OF_STAR[row.starLv] ?? 0))
      .map(({ churId }) => churId);
  }

  protected override openTips(id: number): void {
    ItemData.showItemInfo(RoleAttrEnum.Shenqi, id);
  }
}
