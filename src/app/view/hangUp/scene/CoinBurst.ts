import { AUtils } from '#app/utils/AUtils';
import { PathMgr } from '#core/utils/PathMgr';
import { SoundUtils } from '#core/utils/SoundUtils';
import { easing, Image, middleOf, type Node, type Point, Skeleton, timers, tweens } from '#engine';
import { SoundIds } from '#enums/sound';

const FEWEST_COINS = 5;
const MOST_COINS = 10;
const COIN_INTERVAL_MS = 100;
const GLOW_MS = 500;
const COIN_SIZE = 50;

/** Gold that springs out of a beaten monster and flies into the chest. */
export class CoinBurst {
  private readonly coins: Image[];
  private readonly jinBiDragon0: Skeleton;
  private readonly jinBiDragon1: Skeleton;

  constructor(
    private readonly hangupView: Node,
    private readonly chest: Node,
  ) {
    const light = () => {
      const skeleton = hangupView.addChild(new Skeleton(PathMgr.getDragonbone('JinBi')));
      skeleton.visible = false;
      return skeleton;
    };
    [this.jinBiDragon0, this.jinBiDragon1] = [light(), light()];
    this.coins = Array.from({ length: MOST_COINS }, () => {
      const coin = hangupView.addChild(new Image(PathMgr.getRes('a__hangUp/coin.png')));
      coin.resize(COIN_SIZE, COIN_SIZE).setPivot(COIN_SIZE / 2, COIN_SIZE / 2);
      coin.visible = false;
      return coin;
    });
  }

  play(from: Point, isLoud: boolean): void {
    const start = this.hangupView.fromStage(from.x, from.y);
    const { x, y } = middleOf(this.chest);
    const end = this.hangupView.fromStage(x, y);
    this.jinBiDragon0.moveTo(start.x, start.y);
    this.jinBiDragon1.moveTo(end.x, end.y);
    const count = AUtils.random(FEWEST_COINS, MOST_COINS);
    if (isLoud) SoundUtils.play(SoundIds.Sound_1014);
    for (const [i, coin] of this.coins.slice(0, count).entries()) {
      tweens.clearAll(coin);
      this.fly(coin, start, end, i * COIN_INTERVAL_MS);
    }
  }

  /** Up, for a moment larger, and then into the chest. */
  private fly(coin: Image, start: Point, end: Point, delay: number): void {
    const begin = () => {
      coin.moveTo(start.x, start.y).setScale(0.4);
      coin.alpha = 1;
      coin.visible = this.jinBiDragon0.visible = true;
      this.jinBiDragon0.play(0);
    };
    const arrive = () => {
      coin.visible = false;
      this.jinBiDragon1.visible = true;
      this.jinBiDragon1.play(1);
      // Each coin that arrives puts it off.
      timers.once(GLOW_MS, this, this.hideLights);
    };
    const steps: [values: Record<string, number>, ms: number][] = [
      [{ y: start.y - 60, zoom: 1 }, 100],
      [{ y: start.y - 80, zoom: 1.7 }, 50],
      [{ y: start.y - 70, zoom: 1 }, 200],
    ];
    tweens.to(coin, {}, 0, { delay: delay + 1, done: begin });
    let time = delay + 2;
    for (const [values, ms] of steps) {
      tweens.to(coin, values, ms, { delay: time });
      time += ms;
    }
    tweens.to(coin, { x: end.x, y: end.y }, 400, { delay: time + 200, ease: easing.linear, done: arrive });
  }

  private hideLights(): void {
    this.jinBiDragon0.visible = this.jinBiDragon1.visible = false;
  }

  /** Nothing flies any more. */
  stop(): void {
    timers.clearAll(this);
    for (const coin of this.coins) {
      tweens.clearAll(coin);
      coin.visible = false;
    }
    this.hideLights();
  }

  destroy(): void {
    this.stop();
    for (const node of [...this.coins, this.jinBiDragon0, this.jinBiDragon1]) node.destroy();
  }
}
