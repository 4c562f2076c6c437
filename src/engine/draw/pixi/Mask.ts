import { AlphaMask, type Container } from 'pixi.js';

/** Shows a container only where another one has something to show, whatever that is made of. */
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

  /** Both are drawn as they are again. */
  end(): void {
    this.by.off('destroyed', this.end, this);
    this.by.includeInBuild = true;
    this.view.removeEffect(this);
    this.reset();
  }
}
