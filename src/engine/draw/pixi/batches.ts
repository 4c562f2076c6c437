import {
  type Batch,
  type BatchableElement,
  type Batcher,
  BatcherPipe,
  type Container,
  DefaultBatcher,
  extensions,
  type InstructionSet,
  type WebGLRenderer,
} from 'pixi.js';
import { log } from '../../base/log';
import { Clip, type Grey } from './clips';
import { LookShader, lookOf, MOST_WINDOWS, windows } from './lookShader';

/** Beyond everything that can be seen. */
const FAR = 1e5;

class LookBatcher extends DefaultBatcher {
  constructor(
    private readonly pipe: LookBatches,
    shader: LookShader,
  ) {
    super({ maxTextures: shader.maxTextures });
    this.shader = shader;
  }

  override add(element: BatchableElement): void {
    (element as unknown as { roundPixels: number }).roundPixels = this.pipe.look;
    super.add(element);
  }
}

/** Where Pixi keeps the batchers of a tree; it makes the first one itself where there is none yet. */
interface Kept {
  _batchersByInstructionSet: Record<number, Record<string, Batcher>>;
}

/** Pixi's batches, which also cut and grey what they draw: lists, panels and locked things share one drawing. */
export class LookBatches extends BatcherPipe {
  /** How everything looks that is put into the batches now. */
  look = 0;
  private shader: LookShader | null = null;
  private clips: Clip[] = [];
  private inner: Clip | null = null;
  private greys = 0;

  override buildStart(set: InstructionSet): void {
    this.clips = [];
    this.shader ??= new LookShader(this.renderer.limits.maxBatchableTextures);
    const { _batchersByInstructionSet: kept } = this as unknown as Kept;
    kept[set.uid] ??= { default: new LookBatcher(this, this.shader) };
    super.buildStart(set);
  }

  /** What is put into the batches until `pop` is cut, or grey. */
  push(effect: Clip | Grey, view: Container, set: InstructionSet): void {
    if (!(effect instanceof Clip)) this.greys++;
    else if (effect.choose()) this.renderer.renderPipes.stencilMask.push(effect.stencil!, view, set);
    else this.enter(effect);
    this.look = lookOf(this.inner?.window ?? 0, this.greys > 0);
  }

  pop(effect: Clip | Grey, view: Container, set: InstructionSet): void {
    if (!(effect instanceof Clip)) this.greys--;
    else if (effect.stencil) this.renderer.renderPipes.stencilMask.pop(effect.stencil, view, set);
    else this.inner = effect.outer;
    this.look = lookOf(this.inner?.window ?? 0, this.greys > 0);
  }

  private enter(clip: Clip): void {
    clip.outer = this.inner;
    if (this.clips.length < MOST_WINDOWS) clip.window = this.clips.push(clip);
    else {
      log.warn('too many clips at once: one more shows all that the clip around it does');
      clip.window = this.inner?.window ?? 0;
    }
    this.inner = clip;
  }

  /** Every drawing begins here, after all things have moved. */
  override upload(set: InstructionSet): void {
    const edges = windows.uniforms.uWindows as Float32Array;
    edges.set([-FAR, -FAR, FAR, FAR]);
    for (const [i, clip] of this.clips.entries()) {
      clip.settle();
      const { minX, minY, maxX, maxY } = clip.seen;
      edges.set([minX, minY, maxX, maxY], 4 * (i + 1));
    }
    windows.update();
    super.upload(set);
  }

  override execute(batch: Batch): void {
    if (batch.action === 'startBatch') {
      const { shader } = this.renderer as WebGLRenderer;
      shader.bind(batch.batcher.shader, true);
      shader.updateUniformGroup(windows);
    }
    super.execute(batch);
  }
}
extensions.remove(BatcherPipe);
extensions.add(LookBatches);
