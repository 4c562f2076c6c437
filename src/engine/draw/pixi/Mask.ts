import { AlphaMask, type Container } from 'pixi.js';

/** An alpha mask made of any container. */
export class Mask extends AlphaMask {
  constructor(
    private readonly view: Container,
    readonly by: Container,
  ) {
    super({ mask: by });
    this.renderMaskToTexture = true;
    by.renderable = true;
    by.includeInBuild = false;
    view.setMask({ channel: 'alpha' });
    view.addEffect(this);
    by.once('destroyed', this.end, this);
  }

  /** Removes the mask; both containers are drawn normally again. */
  end(): void {
    this.by.off('destroyed', this.end, this);
    this.by.includeInBuild = true;
    this.view.removeEffect(this);
    this.reset();
  }
}
