import { ASkeleton } from '#app/components/model/ASkeleton';
import { MsgTips } from '#app/components/pop/MsgTips';
import { canPay, dailyCap, exceedsCap } from '#app/data/drawPrices';
import { MatrixData } from '#app/data/MatrixData';
import { MatrixModel } from '#app/model/MatrixModel';
import { AniUtils } from '#app/utils/AniUtils';
import { FuncUtils } from '#app/utils/FuncUtils';
import { bindSkipBox } from '#app/view/matrix/bindSkipBox';
import { Ring } from '#app/view/matrix/Ring';
import { DrawLock } from '#app/view/reward/draws/DrawLock';
import { onceAt } from '#app/view/reward/draws/onceAt';
import { scriptFor } from '#app/view/reward/draws/scripts';
import { AView } from '#core/base/AView';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { type Image, type Node, type Pointer, Skeleton, timers } from '#engine';
import { TipsType } from '#enums/common';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { SummonHeroTimes } from '#enums/summon';
import { CRYSTAL_CAMPS } from '#formats/draws';
import type { Nodes } from '#generated/nodes';

export interface XuKongSummon extends Nodes<'xukongFZ/XuKongSummon'> {}

const TEXT_CAMP_TIP = 1030001;
const TEXT_SKIP = 1030004;
const TEXT_TODAY = 1030009;
const TEXT_CAP_REACHED = 1030017;
const TEXT_FIRST_CAMP = 2000021;

const STEP_MS = 200;
const BOB_DELAY_MS = 300;
const INPUT_LOCK_MS = 5000;
/** The ring opens on this crystal, and turns from there to the first. */
const OPENING_INDEX = 2;

enum Clip {
  Rest = '0',
  Chosen = '1',
  Summon = '2',
}

/** The directed summon: the player picks a camp on a ring of crystals, and draws heroes of that camp. */
export class XuKongSummon extends AView {
  private readonly script = scriptFor(RewardType.SUMMON_O_HERO);
  private readonly ring = new Ring(this.box_crystals, depth => 0.6 + 0.5 * depth, STEP_MS);
  private readonly lock = new DrawLock([ProtoDef.SummonDirHero]);
  private crystals: ASkeleton[] = [];
  private index = OPENING_INDEX;
  private pressX: number | null = null;
  /** The request of the last draw has gone out. */
  private isSent = false;

  protected override onCreate(): void {
    this.crystals = this.ring.items.map((node, index) => this.makeCrystal(node, index));
    this.ring.jumpTo(OPENING_INDEX);
    this.select(0);
    this.point_motes.addChild(new Skeleton(PathMgr.getDragonbone('zhaohuan/motes', false))).play('1', true);
    this.keepBelowNotch(this.box_top);

    bindSkipBox(this.check_skip, EFuncType.FZ_XKAniJump, TEXT_SKIP, 'noAniXuKong');
    this.btn_odds.visible = FuncUtils.FuncBtnShow(EFuncType.Probability);
    this.btn_odds.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.XKFZ_SummonRate));
    this.btn_rule.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.XKFZ_Summon));
    this.btn_once.on('click', this, () => this.draw(SummonHeroTimes.ONCE));
    this.btn_ten.on('click', this, () => this.draw(SummonHeroTimes.TEN));
    this.box_main.on('down', this, this.onPress);
    this.box_main.on('up', this, this.onRelease);

    this.showPrices();
    this.btn_once.playInTw();
    this.btn_ten.playInTw();
    MatrixModel.getXkSummonInfo();
  }

  override onTabSelect(): void {
    this.tabView?.showCoins(EFuncType.FZ_XKSummon);
  }

  override getObservers(): NotificationName[] {
    return [EEvent.XKFZOnCall, EEvent.XKFZCountUpdate];
  }

  override handleMessage(name: string, body: unknown): void {
    if (name === EEvent.XKFZOnCall) this.draw(Number(body));
    // The reply to the opening's request posts this too, and may come during a draw's animation.
    if (name === EEvent.XKFZCountUpdate && this.isSent) this.lock.answered();
    this.showPrices();
  }

  protected override doDestroy(): void {
    this.ring.stop();
    this.lock.destroy();
    AniUtils.clearAnis();
  }

  private makeCrystal(node: Node, index: number): ASkeleton {
    const image = node.childAt(1) as Image;
    const crystal = node.addChild(new ASkeleton()).moveTo(image.x + image.width / 2, image.y + image.height / 2);
    for (const slot of ['replace', 'add_replace']) crystal.setPicture(slot, image.src);
    crystal.load(PathMgr.getDragonbone('xukong/crystal', false), () => {
      image.visible = false;
    });
    crystal.setPlayEnd(() => this.loopCrystal(index));
    timers.once(BOB_DELAY_MS * index, this, () => {
      if (!crystal.isPlaying) this.loopCrystal(index);
    });
    node.on('click', this, ({ hasMoved }: Pointer) => {
      if (!hasMoved) this.select(index);
    });
    return crystal;
  }

  private loopCrystal(index: number): void {
    this.crystals[index].play(index === this.index ? Clip.Chosen : Clip.Rest, true);
  }

  private select(index: number): void {
    if (index === this.index || this.lock.isDrawing) return;
    const before = this.index;
    this.index = index;
    this.loopCrystal(before);
    this.loopCrystal(index);
    this.ring.turnTo(index);
    const camps = CRYSTAL_CAMPS[index].map(camp => L.getLan(TEXT_FIRST_CAMP + camp - 1));
    this.lbl_tips.text = L.getLanFM(TEXT_CAMP_TIP, camps.join('、'));
  }

  private onPress({ x }: Pointer): void {
    this.pressX = x;
  }

  private onRelease({ x }: Pointer): void {
    const moved = x - (this.pressX ?? x);
    this.pressX = null;
    if (moved) this.select(this.ring.wrap(this.index + Math.sign(moved)));
  }

  private showPrices(): void {
    this.script.showButtons(this.btn_once, this.btn_ten);
    this.lbl_count.text = L.getLanFM(TEXT_TODAY, MatrixData.dCount, dailyCap());
    this.lbl_count.visible = dailyCap() >= 0;
  }

  private draw(count: number): void {
    if (this.lock.isDrawing) return;
    if (exceedsCap(MatrixData.dCount, count)) {
      MsgTips.tipsError2Tag(TEXT_CAP_REACHED);
      return;
    }
    if (!canPay(this.script.priceOf(count), TipsType.TIPS)) return;

    const send = () => {
      this.isSent = true;
      MatrixModel.xukongDirSummon(count, this.index + 1);
    };
    if (!this.lock.begin(INPUT_LOCK_MS)) return;
    this.isSent = false;
    // "Again" may come while another tab is open. This page stands still then.
    if (MatrixData.noAniXuKong || !this.isLive) {
      send();
      return;
    }
    const crystal = this.crystals[this.index];
    onceAt(crystal, 'eventName', () => AniUtils.showTopWhiteAni(send));
    crystal.play(Clip.Summon);
  }
}
