import type { ItemIcon } from '#app/components/extend/ItemIcon';
import { RoleData } from '#app/data/RoleData';
import { YuanZhengData } from '#app/data/YuanZhengData';
import { AComponent } from '#core/component/AComponent';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import { PathMgr } from '#core/utils/PathMgr';
import { FLOORS } from '#enums/expedition';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { Setting } from '#enums/settings';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface YuanZhengDiffCard extends Nodes<'yuanZheng/YuanZhengDiffCard'> {}

const TEXT_OPENS_AT = 1100013;

/** Three fixed props, then each kind of goods in the chests; nothing for a difficulty without chests. */
function previewOf(degree: number): Pick<GItem, 'attr' | 'id'>[] {
  const goods = Array.from({ length: FLOORS }, (_, i) => YuanZhengData.getDrop(degree, i + 1, 'boxId')).flat();
  const kinds = goods.filter(
    (item, i) => i === goods.findIndex(({ attr, id }) => attr === item.attr && id === item.id),
  );
  const first = [0, 1, 2].map(i => ({
    attr: RoleAttrEnum.Prop,
    id: setting(Setting.ExpeditionPreview + i),
  }));
  return kinds.length ? [...first, ...kinds] : [];
}

/** One of the three difficulties. A locked card takes no taps. */
export class YuanZhengDiffCard extends AComponent {
  isLocked = true;

  setDegree(degree: number): void {
    const openLevel = ConfigUtils.getExploreByDegreeFloor(degree, 1)?.openLevel ?? 0;
    const preview = previewOf(degree);
    this.isLocked = RoleData.level < openLevel;
    this.mouseEnabled = !this.isLocked;
    this.img_bg.src = PathMgr.getAImages(`bg/yuanZheng_diff${degree}.png`);
    this.box_lock.visible = this.isLocked;
    this.lbl_lock.text = L.getLanFM(TEXT_OPENS_AT, openLevel);
    for (const [i, icon] of (this.box_rewards.children as ItemIcon[]).entries()) {
      icon.visible = i < preview.length;
      if (icon.visible) icon.setItem(preview[i].attr, preview[i].id, 0);
    }
  }
}
