import { C } from '#core/config/C';
import { ATweenAction } from '#core/utils/ATweenAction';
import { PathMgr } from '#core/utils/PathMgr';
import { Image, Label, Node } from '#engine';
import type { EFuncType } from '#enums/EFuncType';
import { TeamIconScript } from './TeamIconScript';

const SIZE = 84;
/** Degrees of the swing, to and fro, and milliseconds of each and of the rest after them. */
const SWING = [-25, 15, -15, 5, 0];
const SWING_STEP_MS = 80;
const SWING_PAUSE_MS = 2000;

/** The floating icon of the player's team. It swings while the team is ready to start. */
export class TeamIcon extends Node {
  private readonly picture = this.addChild(new Image());
  private readonly caption = this.addChild(new Label());
  private swing: ATweenAction | null = null;

  constructor(
    readonly _funcType: EFuncType,
    readonly opened: (func: EFuncType) => void,
  ) {
    super();
    this.resize(SIZE, SIZE);
    this.picture.src = PathMgr.getFuncIcon(C.FunctionOpenCfg[_funcType]?.funIcon ?? '', true);
    // It rocks on its base.
    this.picture
      .resize(SIZE, SIZE)
      .moveTo(SIZE / 2, SIZE)
      .anchor(0.5, 1);
    Object.assign(this.caption, { fontSize: 20, color: '#EDEDD9', stroke: 2, strokeColor: '#101524' });
    Object.assign(this.caption, { centerX: 0, bottom: 0 });
    this.addScript(TeamIconScript);
  }

  updateTxt(text: string): void {
    this.caption.text = text;
  }

  showAni(): void {
    this.stopAni();
    this.swing = ATweenAction.get(this.picture).set().rotateTo(25);
    for (const degrees of SWING) this.swing.next(SWING_STEP_MS).rotateTo(degrees);
    this.swing.wait(SWING_PAUSE_MS).play(0);
  }

  stopAni(): void {
    this.swing?.clear();
    this.swing = null;
    this.picture.rotation = 0;
  }

  protected override onDestroy(): void {
    this.stopAni();
  }
}
