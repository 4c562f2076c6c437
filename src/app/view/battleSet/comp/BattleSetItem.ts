import type { HeroInfo } from '#app/data/HeroData';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import type { Nodes } from '#generated/nodes';

export interface BattleSetItem extends Nodes<'battleSet/BattleSetItem'> {}

/** A hero who can be placed. */
export interface HeroEntry {
  data: HeroInfo;
  /** It stands in the formation, at this place from 1. */
  select: boolean;
  pos: number;
  showJob: boolean;
  level: number;
  star: number;
  team: number;
  power: number;
  /** What is left of its strength, in shares from 0 to 1. */
  attr?: { hp: number; energy: number };
  /** Why it can't be placed. */
  showTips?: string;
  /** Lent by a friend. */
  showHelp?: boolean;
}

const TEXT_FALLEN = 1150039;

export class BattleSetItem extends ItemBox<HeroEntry> {
  protected override dataChanged(): void {
    const { data, select, pos, showJob, attr, showTips, showHelp = false } = this.item;
    const isFallen = attr !== undefined && attr.hp <= 0;
    const mark = showTips ?? (isFallen ? L.getLan(TEXT_FALLEN) : '');
    this.icon.setData(data);
    if (showJob) this.icon.showJobIcon(data.job);
    this.icon.setGray(isFallen);
    this.img_cover.visible = select;
    this.lbl_pos.text = pos;
    this.box_bars.visible = attr !== undefined;
    this.img_hp.scaleX = attr?.hp ?? 0;
    this.img_energy.scaleX = attr?.energy ?? 0;
    this.img_mark.visible = Boolean(mark);
    this.lbl_mark.text = mark;
    this.lbl_help.visible = showHelp;
  }
}
