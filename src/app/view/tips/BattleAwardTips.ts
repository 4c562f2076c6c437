import { type SpAward, SpAwardItem } from '#app/components/extend/SpAwardItem';
import { ASkeleton } from '#app/components/model/ASkeleton';
import type { RewardRecord } from '#app/data/reward/record';
import { AView } from '#core/base/AView';
import { PathMgr } from '#core/utils/PathMgr';
import { SoundUtils } from '#core/utils/SoundUtils';
import { clamp, timers } from '#engine';
import { SoundIds } from '#enums/sound';
import type { Nodes } from '#generated/nodes';

export interface BattleAwardTips extends Nodes<'tips/BattleAwardTips'> {}

interface Sweep {
  rewards?: Partial<RewardRecord>;
  /** The damage of all fights together. */
  hurt?: number;
}

/** The victory's emblem plays alone for so long. */
const EMBLEM_MS = 1000;
const COLUMNS = 4;
/** With more rows the list keeps the scene's height, and scrolls. */
const FITTED_ROWS = 2;
const ROW_HEIGHT = 135.9;
const MARGIN = 30;
const HURT_HEIGHT = 44;

/** The rewards of a sweep, shown like those of a victory. */
export class BattleAwardTips extends AView<Sweep> {
  override $viewName = 'BattleAwardTips';

  protected override onCreate(): void {
    const { rewards: { awards = [], type: rType } = {}, hurt } = this.data;
    this.lbl_hurt.visible = Boolean(hurt);
    this.lbl_hurt.text = `本轮总伤害：${hurt}`;
    this.fitTo(awards.length);
    this.list_reward.array = awards.map((award): SpAward => ({ ...award, rType }));
    this.btn_sure.on('click', this, this.close);
    this.playEmblem();
    this.ani1.play();
    SoundUtils.play(SoundIds.Sound_2007);
    timers.once(EMBLEM_MS, this, () => (this.box_win.visible = this.box_bottom.visible = true));
  }

  private playEmblem(): void {
    const emblem = this.win_pos2.addChild(new ASkeleton(PathMgr.getDragonbone('ShengLi')));
    emblem.play('1');
    emblem.once('completed', this, () => {
      emblem.play('2', true);
      this.win_pos1.addChild(new ASkeleton(PathMgr.getDragonbone('ShengLiBGguang'))).play(0, true);
    });
  }

  /** Sizes the list for its entries; the damage line, the band's end and the button follow it. */
  private fitTo(count: number): void {
    const { list_reward: list, lbl_hurt, img_band } = this;
    const columns = clamp(1, COLUMNS, count);
    const rows = Math.max(1, Math.ceil(count / COLUMNS));
    list.columns = columns;
    list.width = columns * (SpAwardItem.sizeW + list.gapX) - list.gapX;
    if (rows <= FITTED_ROWS) list.height = rows * (ROW_HEIGHT + list.gapY) - list.gapY;
    lbl_hurt.y = list.y + list.height + 8;
    img_band.height = list.y + list.height + (lbl_hurt.visible ? HURT_HEIGHT : 0) + MARGIN;
    this.box_bottom.y = this.box_win.y + img_band.height + MARGIN;
  }
}
