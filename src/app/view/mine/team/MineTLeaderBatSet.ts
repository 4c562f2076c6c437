import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { BattleSetData } from '#app/data/BattleSetData';
import { getHeroJobByCardId, getHeroTeamByCardId } from '#app/data/hero/cards';
import { MineConfig } from '#app/data/MineConfig';
import { MineTeamData } from '#app/data/MineTeamData';
import { TotemData } from '#app/data/TotemData';
import { AUtils } from '#app/utils/AUtils';
import type { BattleSetOptions } from '#app/view/battleSet/Lineup';
import { PlaceDrag, type Places } from '#app/view/battleSet/PlaceDrag';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { TypeSort } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import { NO_TOTEM_OWNER } from '#enums/MineEnums';
import type { Hero } from '#formats/messages/heroes';
import type { Nodes } from '#generated/nodes';
import { MineTLeaderBatScript } from '../script/MineTLeaderBatScript';
import { TEXT_NOT_FULL } from '../shared';

export interface MineTLeaderBatSet extends Nodes<'mine/team/MineTLeaderBatSet'> {}

const TEXT_NO_TOTEM = 1151034;

/** The leader's choice of heroes and totem for an attack. */
export class MineTLeaderBatSet extends AView<BattleSetOptions> implements Places {
  private readonly script = new MineTLeaderBatScript();
  private m_pTypeSort = TypeSort.Team;
  /** The camp or the job that the lists show, 0 for all. */
  private m_pType = 0;

  get places() {
    return [this.hero1, this.hero2, this.hero3, this.hero4, this.hero5, this.hero6];
  }

  protected override onCreate(): void {
    MineTeamData.clearTotemRid();
    for (const [slot, place] of this.places.entries()) place.setPos(slot + 1);
    this.lbl_share.text = `每名队员\n各出${MineConfig.T_PlayerSetHeroNum}名英雄`;
    this.com_skip.setBattleType(this.data.formationType);
    const onFilter = (value: number): void => {
      this.m_pType = value;
      this.show();
    };
    this.m_pSort.init([TypeSort.Team, TypeSort.Job], onFilter, kind => {
      this.m_pTypeSort = kind;
    });
    this.btn_fight.visible = MineTeamData.getIsLeader();
    if (!this.btn_fight.visible) return;
    new PlaceDrag(this, this.box_team);
    this.btn_totem.on('click', this, () => R.notifyView(EEvent.Mine_TeamSeletTotemOpen));
    this.btn_fight.on('click', this, this.onFight);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.Mine_TeamLeadSlectHero]: ({ hero }) => {
        this.script.toggle(hero.id);
        this.show();
      },
      [EEvent.Battle_CraftUp]: ({ id }) => {
        this.img_totem.src = PathMgr.getTotemIcon(TotemData.getPic(id, true));
        this.img_totem.resize(84, 84);
      },
    };
  }

  heroAt(slot: number): Hero | undefined {
    return this.script.heroAt(slot);
  }

  onTapped(slot: number): void {
    this.script.tempBattleSet[slot] = 0;
    this.show();
  }

  onMoved(from: number, to: number): void {
    this.script.swap(from, to);
    this.show();
  }

  private show(): void {
    const kindOf = this.m_pTypeSort === TypeSort.Job ? getHeroJobByCardId : getHeroTeamByCardId;
    const heroes = this.places.map((_, slot) => this.heroAt(slot));
    this.script.dropWithdrawn();
    for (const [slot, place] of this.places.entries()) place.show(heroes[slot]);
    this.com_halo.setHalos(heroes.map(hero => hero?.cardId ?? 0));
    this.com_power.text = heroes.reduce((sum, hero) => sum + (hero?.power ?? 0), 0);
    this.list_members.update(
      this.script.getTeamLists(({ cardId }) => !this.m_pType || kindOf(cardId) === this.m_pType),
    );
  }

  private onFight(): void {
    if (AUtils.checkFightCondi(this.data.formationType, () => this.checkLineUp())) this.checkLineUp();
  }

  private checkLineUp(): void {
    if (this.destroyed) return;
    this.com_skip.saveSkip();
    this.show();
    if (this.script.isEmpty) MsgTips.tipsError('请选择出战的英雄');
    else if (!this.script.hasAllShares) MsgTips.tipsError2Tag(TEXT_NOT_FULL);
    else if (MineTeamData.selectTotemRid === NO_TOTEM_OWNER) askToConfirm(TEXT_NO_TOTEM, () => this.fight());
    else this.fight();
  }

  private fight(): void {
    if (this.destroyed) return;
    const { formationType, cBack, cBackObj } = this.data;
    BattleSetData.setBattleSetData(formationType, [...this.script.tempBattleSet], 0);
    cBack?.call(cBackObj);
    this.close();
  }
}
