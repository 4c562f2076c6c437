import type { BaseList } from '#app/components/base/BaseList';
import type { SkillCell } from '#app/components/extend/HeroSkillIconView';
import type { HeroInfo } from '#app/data/HeroData';
import { getHeroSkillByCardId } from '#app/data/hero/cards';
import { isCastingOpen } from '#app/data/hero/gains';
import { getHeroSkill2 } from '#app/data/hero/worn';
import { ATween } from '#core/utils/ATween';
import { PathMgr } from '#core/utils/PathMgr';
import { easing, middleOf, type Node, Skeleton, tweens } from '#engine';

/** The skills of a hero side by side. */
export class SkillRow {
  private light: Skeleton | null = null;

  constructor(private readonly list: BaseList) {}

  /** Cast gear puts stronger skills into their places, and opens all of them. */
  show(hero: HeroInfo): void {
    const { cardId, level, equipId, equipSpirits } = hero;
    if (isCastingOpen(hero)) this.fill(cardId, null, getHeroSkill2(cardId, equipId, equipSpirits));
    else this.showCard(cardId, level);
  }

  showCard(cardId: number, level: number): void {
    this.fill(cardId, level);
  }

  private fill(cardId: number, level: number | null, cast?: readonly number[]): void {
    const cells = getHeroSkillByCardId(cardId).map(
      ({ skillId, open }, i): SkillCell => ({
        skillId: cast?.[i] ?? skillId,
        isOpen: level === null || level >= open,
        openLv: open,
        showTips: true,
        isFirst: i ? 2 : 1,
        showLockLabel: true,
      }),
    );
    this.list.update(cells);
  }

  /** One pops up after the other. */
  growIn(): void {
    for (const [i, cell] of this.list.cells.entries()) {
      tweens.clearAll(cell);
      cell.zoom = 0;
      tweens.to(cell, { zoom: 1 }, 300, { delay: 100 * i, ease: easing.back.out });
    }
  }

  hide(): void {
    for (const cell of this.list.cells) {
      tweens.clearAll(cell);
      cell.zoom = 0;
    }
  }

  playUnlock(skillId: number): void {
    const index = (this.list.array as SkillCell[]).findIndex(cell => cell.skillId === skillId);
    const cell = this.list.getCell(index);
    if (!cell) return;
    tweens.clearAll(cell);
    cell.zoom = 1;
    ATween.get(cell).to({ zoom: 0.7 }, 200).to({ zoom: 1 }, 300, easing.bounce.out);
    this.playLight(cell);
  }

  private playLight(cell: Node): void {
    this.light ??= new Skeleton(PathMgr.getDragonbone('ShuiJinShengJi'));
    const { light, list } = this;
    light.mouseEnabled = false;
    const middle = middleOf(cell);
    const { x, y } = list.fromStage(middle.x, middle.y);
    list.addChild(light).moveTo(x, y);
    ATween.removeAll(light);
    ATween.get(light)
      .wait(300)
      .call(light, () => light.play(0));
  }
}
