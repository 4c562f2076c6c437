import { TabCell } from '#app/components/base/TabCell';
import { ActivityData } from '#app/data/ActivityData';
import type { ActivityTab } from '#app/manager/activity/ActivityTab';
import { PathMgr } from '#core/utils/PathMgr';
import { type Node, Skeleton } from '#engine';
import type { Nodes } from '#generated/nodes';

export interface ActivityIcon extends Nodes<'activity/base/ActivityIcon'> {}

/** The selected banner hangs lower. */
const SELECTED = { strokeColor: '#330a42', y: 113 };
const PLAIN = { strokeColor: '#53119b', y: 97 };

/** A tab of the activity window: a hanging banner. */
export class ActivityIcon extends TabCell<ActivityTab> {
  protected override dataChanged(): void {
    const { param, icon, text, redPointKey } = this.item;
    const { activityId } = param;
    this.m_imgIcon.src = icon && (activityId ? PathMgr.getActivityTabIcon(icon) : PathMgr.getFuncTabIcon(icon));
    this.m_lblName.text = activityId ? (ActivityData.getBusActCfg(activityId)?.name ?? '') : text;
    this.m_imgRedPoint.setKey(redPointKey);
    this.restyle();
  }

  protected restyle(): void {
    const { selected } = this;
    this.setColor(selected);
    this.showAsk(selected);
    this.showUnSelAsk(!selected && Boolean(this.itemData?.param.isUnSelEff));
  }

  private setColor(isSelected: boolean): void {
    Object.assign(this.m_lblName, isSelected ? SELECTED : PLAIN);
    this.img_selected.visible = isSelected;
  }

  private showAsk(isShown: boolean): void {
    showLight(this.box_selectedLight, 'XuanZhong2', isShown);
  }

  private showUnSelAsk(isShown: boolean): void {
    showLight(this.box_attentionLight, 'XuanZhong1', isShown);
  }
}

/** The animation is made when it is first needed. */
function showLight(holder: Node, name: string, isShown: boolean): void {
  if (isShown === holder.visible) return;
  holder.visible = isShown;
  const light = (holder.children[0] ?? holder.addChild(new Skeleton(PathMgr.getDragonbone(name)))) as Skeleton;
  if (isShown) light.play(0, true);
  else light.stop();
}
