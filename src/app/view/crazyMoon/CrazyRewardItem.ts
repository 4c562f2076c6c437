import { CrazyMoonData } from '#app/data/CrazyMoonData';
import { ItemBox } from '#core/component/ItemBox';
import { R } from '#core/R';
import type { List, Node } from '#engine';
import { CarnivalClaim } from '#enums/carnival';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg, GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import type { LevelReward } from './CrazyRewardListItem';

export interface CrazyRewardItem extends Nodes<'crazyMoon/CrazyRewardItem'> {}

/** Of the free strip: room for two rewards, or for one beside the claim button. */
const FREE_WIDTH = { alone: 220, withButton: 100 };

/** A level of the carnival pass, with its free and its advanced rewards. */
export class CrazyRewardItem extends ItemBox<Cfg<'BusActMonthRewardCfg'>> {
  protected override onCreate(): void {
    this.btn_free.on('click', this, () => this.claim(CarnivalClaim.Free));
    this.btn_advanced.on('click', this, () => this.claim(CarnivalClaim.Advanced));
  }

  protected override dataChanged(): void {
    const { level, reward, otherReward } = this.item;
    this.lbl_level.text = level;
    this.img_medal.gray = level > CrazyMoonData.level;
    this.img_freeLight.visible = this.showStrip(this.list_free, this.btn_free, reward, CarnivalClaim.Free);
    this.list_free.width = this.btn_free.visible ? FREE_WIDTH.withButton : FREE_WIDTH.alone;
    this.img_advancedLight.visible = this.showStrip(
      this.list_advanced,
      this.btn_advanced,
      otherReward,
      CarnivalClaim.Advanced,
    );
    R.notifyView(EEvent.CrazyMoonCheck);
  }

  /** Returns whether its rewards can be claimed. */
  private showStrip(strip: List, button: Node, items: readonly GItem[], mark: CarnivalClaim): boolean {
    const { level } = this.item;
    const isClaimed = CrazyMoonData.getRewardDataByLevel(level)?.status.includes(mark) ?? false;
    const isLocked = level > CrazyMoonData.level || (mark === CarnivalClaim.Advanced && !CrazyMoonData.isAdvance);
    strip.array = items.map((item): LevelReward => ({ item, isClaimed, isLocked }));
    button.visible = !isLocked && !isClaimed;
    return button.visible;
  }

  private claim(type: CarnivalClaim): void {
    R.notifyView(EEvent.CrazyMoonGetReward, { lv: this.item.level, type });
  }
}
