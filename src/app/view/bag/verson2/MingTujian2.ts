import { rowsOf } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { R } from '#core/R';
import { TypeSort } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { MingFrom } from '#enums/gear';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { GearAlbum } from './GearAlbum';

export class MingTujian2 extends GearAlbum {
  override $viewName = 'MingTujian2';
  protected override readonly kind = RoleAttrEnum.Ming;
  protected override readonly filter = [TypeSort.Ming, 1, EFuncType.BagMingTujian] as const;

  protected override idsOf(type: number): number[] {
    return rowsOf(ConfigUtils.getHeroMingMap())
      .filter(row => !type || row.type === type)
      .sort((a, b) => a.quality - b.quality || a.lv - b.lv || a.type - b.type || a.mingId - b.mingId)
      .map(({ mingId }) => mingId);
  }

  protected override openTips(temId: number): void {
    R.notifyView(EEvent.Equip_MingInfo, { heroInfo: null, temId, from: MingFrom.Album });
  }
}
