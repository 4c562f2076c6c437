import { SShowModel } from '#app/components/model/SShowModel';
import { R } from '#core/R';
import { DESIGN, Node, timers } from '#engine';

/** Shows a 3D model in a sample sheet, with its feet on the middle of this node's lower edge. */
export class Figure extends Node {
  model = 1;
  /** Scale, relative to the model's size on hero screens. */
  zoom3D = 1;
  isReady = false;

  protected override onAwake(): void {
    // Waits one frame, until the sheet is laid out.
    timers.frameOnce(1, this, this.show);
  }

  private show(): void {
    const show = this.addScript(SShowModel);
    const cb = () => {
      this.isReady = true;
    };
    const point = this.toStage(this.width / 2, this.height);
    show.init({ node: this, point, sceneKey: `figure ${this.hashCode}`, rePlaySkill: false, canVoice: false, cb });
    // As large as on a hero's screen, whatever the size of the sheet.
    show.showModel(this.model, (this.zoom3D * DESIGN.height) / R.app.stage.height);
    // The sheet is drawn a second time from cached resources.
    show.model!.autoRelease = false;
  }
}
