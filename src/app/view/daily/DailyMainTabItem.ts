import { DailyData } from '#app/data/DailyData';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import { Skeleton } from '#engine';
import type { DailyType } from '#enums/daily';
import type { Nodes } from '#generated/nodes';

export interface DailyMainTabItem extends Nodes<'daily/DailyMainTabItem'> {}

export interface DailyTab {
  type: DailyType;
  lanId: number;
}

const SELECTED_NAME = { color: '#f6db80', strokeColor: '#c55b1b' };
const PLAIN_NAME = { color: '#cab48e', strokeColor: '#40240d' };

export class DailyMainTabItem extends ItemBox<DailyTab> {
  private readonly light = new Skeleton(PathMgr.getDragonbone('XuanZhong1'));

  protected override onCreate(): void {
    this.box_light.addChild(this.light).setScale(0.75);
  }

  protected override dataChanged(): void {
    const { type, lanId } = this.item;
    const isOpen = DailyData.checkOpenLevel(type);
    this.lbl_name.text = L.getLan(lanId);
    this.img_icon.src = PathMgr.getRes(`daily/daily_${type}.png`);
    this.img_lock.visible = !isOpen;
    this.img_red.visible = isOpen && DailyData.getTodayTimes(type) > 0;
  }

  protected override showSelected(selected: boolean): void {
    Object.assign(this.lbl_name, selected ? SELECTED_NAME : PLAIN_NAME);
    this.img_selected.visible = this.light.visible = selected;
    if (selected) this.light.play(0, true);
    else this.light.stop();
  }
}
