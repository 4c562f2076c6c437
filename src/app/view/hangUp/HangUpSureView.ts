import { HeroIcon } from '#app/components/extend/HeroIcon';
import { ItemIcon } from '#app/components/extend/ItemIcon';
import { C } from '#app/config/C';
import { L } from '#app/config/L';
import { HeroData } from '#app/data/HeroData';
import { HangUpModel } from '#app/model/HangUpModel';
import { AUtils } from '#app/utils/AUtils';
import { openView } from '#app/utils/openView';
import { AView } from '#core/base/AView';
import type { GuideAction } from '#core/base/viewGuide';
import type { AComponent } from '#core/component/AComponent';
import { ports } from '#core/ports';
import { ViewMgr } from '#core/view/ViewMgr';
import type { Node } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { GuideId } from '#enums/guide';
import type { Cfg, GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface HangUpSureView extends Nodes<'a__hangUp/HangUpSureView'> {}

const ENEMIES = 1080024;
const REWARDS = 1080025;
const SIZE = 0.75;
const STEP = 106;

/** Before a stage is fought for: whom the player will meet there, and what the first victory brings. */
export class HangUpSureView extends AView<{ id: number }> {
  override $viewName = 'HangUpSureView';

  protected override onCreate(): void {
    this.title_enemy.setTextCon(L.getLan(ENEMIES), 27);
    this.title_reward.setTextCon(L.getLan(REWARDS), 27);
    this.btn_fight.on('click', this, this.onFight);
    const stage = C.MainLineCfg[this.viewInfo?.data?.id ?? 0];
    if (!stage) return;
    this.popUp.title = `战役：${stage.chap}-${stage.level}`;
    this.showEnemies(stage.mons);
    this.showRewards(stage.reward);
  }

  private showEnemies(group: number): void {
    const { m1, m2, m3, m4, m5, m6 } = C.MonsterGroupCfg[group] ?? {};
    const monsters = [m1, m2, m3, m4, m5, m6].flatMap(id => C.MonsterCfg[id ?? 0] ?? []);
    const power = monsters.reduce((sum, { cardId, lel }) => sum + HeroData.getMonsterPower(cardId, lel), 0);
    this.lbl_power.text = AUtils.numberFormat(power);
    const icon = ({ cardId, lel }: Cfg<'MonsterCfg'>) => {
      const hero = new HeroIcon();
      hero.setHeroCardId(cardId, lel);
      hero.mouseEnabled = false;
      return hero;
    };
    lineUp(this.box_enemy, monsters.map(icon), 10);
  }

  private showRewards(rewards: readonly GItem[]): void {
    lineUp(
      this.box_reward,
      rewards.map(entry => new ItemIcon(entry)),
      16,
    );
  }

  private onFight(): void {
    const isOpen = openView(EEvent.Battle_BattleSetView, {
      formationType: FormationType.THRESHOLD_ATK,
      cBack: HangUpModel.doHangUpFight,
      cBackObj: HangUpModel,
    });
    if (!isOpen) return;
    if (ports.guide.isGuideStep(GuideId.Vip_HangUpPass)) this.doGuideStep('next');
    ViewMgr.history(this);
  }

  // --- The guide ---------------------------------------------------------------------------

  /** It closes while the formation editor opens: reporting both would move the guide on by two steps. */
  override doGuideStep(action: GuideAction): void {
    if (action !== 'close') super.doGuideStep(action);
  }

  get fightBtn(): Node {
    return this.btn_fight;
  }
}

/** Puts icons side by side into the middle of a box. */
function lineUp(box: Node, icons: readonly AComponent[], overlap: number): void {
  const left = (box.width - (STEP * icons.length - overlap)) / 2;
  for (const [i, icon] of icons.entries()) {
    box.addChild(icon).setScale(SIZE);
    icon.x = left + i * STEP;
  }
}
