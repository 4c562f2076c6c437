import { DungeonData } from '#app/data/DungeonData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { sayError } from '#core/common/log';
import { L } from '#core/config/L';
import { LocalData } from '#core/utils/LocalData';
import { PathMgr } from '#core/utils/PathMgr';
import { TimeUtils } from '#core/utils/TimeUtils';
import { type Point, Skeleton } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { BuildClock, type Notice } from './BuildClock';
import { ClockColour } from './BuildUtils';
import { enlarge } from './enlarge';

const TEXT_OPEN = 1190017;
const TEXT_OPENS_IN = 1170017;

/** The blood temple: a light burns over it while it is open. */
export class BuildDungeon extends BuildClock {
  m_ask: Skeleton | null = null;

  override onCreate(): void {
    enlarge(this.node);
    super.onCreate();
  }

  protected override isReady(): boolean {
    if (!FuncUtils.FuncOpen(EFuncType.Dungeon)) return false;
    if (DungeonData.getOpenEndDiffTime() > 0 || DungeonData.getCloseEndDiffTime() > 0) return true;
    if (DungeonData.hasTimes) sayError('当前服务器时间不在鲜血神殿开启或结束倒计时内 初始化倒计时文本失败!!');
    return false;
  }

  /** These may be the first times to arrive. */
  override onRefresh(): void {
    if (this.lbl_time) super.onRefresh();
    else this.onCreate();
  }

  protected override place(): Point {
    const { x, y } = this.node.node_build;
    return { x: x + 20, y: y - 150 };
  }

  protected override read(): Notice | null {
    const isOpen = DungeonData.getOpenEndDiffTime() > 0;
    this.showLight(isOpen);
    if (isOpen) return { colour: ClockColour.Open, text: L.getLan(TEXT_OPEN) };
    LocalData.setData(DungeonData.SkipKey, 0);
    const left = DungeonData.getCloseEndDiffTime();
    return left > 0 ? { colour: ClockColour.Closed, text: L.getLanFM(TEXT_OPENS_IN, TimeUtils.format2(left)) } : null;
  }

  private showLight(on: boolean): void {
    if (on) this.m_ask ??= this.makeLight();
    if (this.m_ask) this.m_ask.visible = this.m_ask.active = on;
  }

  private makeLight(): Skeleton {
    const light = new Skeleton(PathMgr.getUnRes('a__dragonbone/builds/build_open.sk'));
    light.moveTo(170, -20);
    return this.node.addChildAt(light.play(0, true), 1);
  }
}
