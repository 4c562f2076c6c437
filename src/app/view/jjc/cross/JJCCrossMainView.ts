import { MsgTips } from '#app/components/pop/MsgTips';
import { JJCCrossData } from '#app/data/JJCCrossData';
import { RoleData } from '#app/data/RoleData';
import { JJCCrossModel } from '#app/model/JJCCrossModel';
import { AView } from '#core/base/AView';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { BracketKind, CrossFormation, EditorMode, JJCCrossState, JJCCrossType } from '#enums/arenas';
import { ButtonState } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { Nodes } from '#generated/nodes';
import { playArenaMusic } from '../arenaMusic';
import { STAGES } from './stages';

export interface JJCCrossMainView extends Nodes<'jjc/cross/JJCCrossMain'> {}

const { APPLY_B, APPLY_E, PREMATCH_B, STONE_8_4_B, KING_8_4_B, KING_2_1_B } = JJCCrossState;
/** The server's state for a week without a tournament. */
const RESTING = -2;

const TEXT_NOT_OPEN = 1091028;
const TEXT_RESTING = 1092008;
const TEXT_NO_MELEE = 1091026;
const TEXT_MELEE_CLOSED = 1091035;
const TEXT_WAIT_FOR_MELEE = 1091036;
const TEXT_NOT_SIGNED_UP = 1091037;
const TEXT_DIAMOND_CLOSED = 1091038;
const TEXT_KING_CLOSED = 1091039;
const TEXT_IN_GROUP = 1091044;
const TEXT_NO_GROUP = 1091045;
const TEXT_IN_KING_BRACKET = 1091046;
const TEXT_NOT_IN_KING_BRACKET = 1091047;
const TEXT_LEVEL = 1100013;

interface SignButton {
  text: number;
  isActive?: boolean;
}

/** The melee panel's button by state. In the first two a player who has signed up sees the stamp in its place. */
const SIGN_BUTTONS: Partial<Record<JJCCrossState, { signedUp?: SignButton; other: SignButton }>> = {
  [APPLY_B]: { other: { text: 1091031, isActive: true } },
  [APPLY_E]: { other: { text: 1091032 } },
  [PREMATCH_B]: { signedUp: { text: 1091033, isActive: true }, other: { text: 1091034 } },
};

/** The entry of the cross-server arena: a panel for each of its three stages. */
export class JJCCrossMainView extends AView {
  /** Of the last reply that reached this screen. */
  private matchState: JJCCrossState | 0 = 0;
  private restoreMusic?: () => void;

  private get panels() {
    return [this.panel_melee, this.panel_diamond, this.panel_king];
  }

  protected override onCreate(): void {
    this.restoreMusic = playArenaMusic();
    this.showBack();
    this.showCoins(EFuncType.JJC, GameRuleType.JJC_Cross);
    this.panel_diamond.title = L.getLan(TEXT_NO_GROUP);
    this.panel_king.title = L.getLan(TEXT_NOT_IN_KING_BRACKET);
    this.btn_reward.on('click', this, () => R.notifyView(EEvent.jjc_cross_reward));
    this.btn_king.on('click', this, () => R.notifyView(EEvent.jjc_cross_king_rank));
    this.panel_melee.on('click', this, this.onMelee);
    this.panel_diamond.on('click', this, this.onDiamond);
    this.panel_king.on('click', this, this.onKing);
    this.entrance.play();
    JJCCrossModel.ArenaGetTimeInfoReq_261014();
  }

  protected override doDestroy(): void {
    this.restoreMusic?.();
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.jjc_261014]: () => this.showPhase(),
      [EEvent.jjc_261010]: () => this.showSignUp(),
      [EEvent.jjc_261015]: () => this.showGroup(),
      [EEvent.jjc_261001]: this.showKingBracket.bind(this),
    };
  }

  private hasReached(state: JJCCrossState): boolean {
    return this.matchState in JJCCrossState && this.matchState >= state;
  }

  private showPhase(): void {
    const state = JJCCrossData.matchState;
    this.matchState = state;
    for (const [i, panel] of this.panels.entries()) {
      if (state in JJCCrossState) panel.show(STAGES[i], state, () => this.stopCountdowns());
      else panel.showClosed(panel === this.panel_melee && state === RESTING ? TEXT_RESTING : TEXT_NOT_OPEN);
    }
    this.showSignUp();
    this.showGroup();
    if (state === PREMATCH_B) JJCCrossModel.askOwnFormation(CrossFormation.Attack);
    if (this.hasReached(STONE_8_4_B) && !JJCCrossData.groupId) JJCCrossModel.ArenaGetGroupInfoReq_261015();
    if (this.hasReached(KING_8_4_B)) JJCCrossModel.ArenaCrossGetKingInfoReq_261002();
    else this.panel_king.title = L.getLan(TEXT_NOT_IN_KING_BRACKET);
  }

  /** Once one has run out, the phase is stale until the screen is opened again. */
  private stopCountdowns(): void {
    for (const panel of this.panels) panel.lbl_time.stop();
  }

  private showSignUp(): void {
    const choices = this.matchState ? SIGN_BUTTONS[this.matchState] : undefined;
    const button = JJCCrossData.isSignedUp ? choices?.signedUp : choices?.other;
    this.img_signed.visible = choices !== undefined && !button;
    this.btn_sign.visible = button !== undefined;
    if (!button) return;
    this.btn_sign.lan = button.text;
    this.btn_sign.currentState = button.isActive ? ButtonState.YellowSmall : ButtonState.GraySmall;
  }

  private showGroup(): void {
    this.panel_diamond.title = L.getLan(JJCCrossData.groupId ? TEXT_IN_GROUP : TEXT_NO_GROUP);
  }

  /** The diamond groups arrive in the same message, while their screen covers this one. */
  private showKingBracket({ viewInfos }: Reply<ProtoDef.onArenaCrossGetGroupInfoReq_261001>): void {
    if (!viewInfos.groupInfos.some(({ type }) => type === JJCCrossType.KING_8_4)) return;
    const isIn = viewInfos.users.some(({ rid }) => RoleData.checkIsMy(rid));
    this.panel_king.title = L.getLan(isIn ? TEXT_IN_KING_BRACKET : TEXT_NOT_IN_KING_BRACKET);
  }

  private onMelee(): void {
    const state = this.matchState;
    if (state < APPLY_B || state > KING_2_1_B) MsgTips.tipsError2Tag(TEXT_MELEE_CLOSED);
    else if (state === APPLY_B) this.signUp();
    else if (state === APPLY_E) MsgTips.tipsInfo2Tag(TEXT_WAIT_FOR_MELEE);
    else if (state !== PREMATCH_B) MsgTips.tipsError2Tag(TEXT_NO_MELEE);
    else if (JJCCrossData.isSignedUp) R.notifyView(EEvent.jjc_cross_melee);
    else MsgTips.tipsError2Tag(TEXT_NOT_SIGNED_UP);
  }

  private signUp(): void {
    const level = JJCCrossData.signUpLevel;
    if (RoleData.level < level) MsgTips.tipsError(L.getLanFM(TEXT_LEVEL, level));
    else R.notifyView(EEvent.jjc_cross_battle_set, { rid: 0, type: EditorMode.Defence });
  }

  private onDiamond(): void {
    if (this.hasReached(STONE_8_4_B)) R.notifyView(EEvent.jjc_cross_diamond);
    else MsgTips.tipsError2Tag(TEXT_DIAMOND_CLOSED);
  }

  private onKing(): void {
    if (this.hasReached(KING_8_4_B)) R.notifyView(EEvent.jjc_cross_diamond_group, { type: BracketKind.King });
    else MsgTips.tipsError2Tag(TEXT_KING_CLOSED);
  }
}
