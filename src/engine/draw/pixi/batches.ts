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
import { clipRects, LookShader, lookOf, MAX_CLIP_RECTS } from './lookShader';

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
    // Pixi writes this field into each vertex, and never reads it otherwise: so the look reaches the shader (`lookOf`).
    (element as unknown as { roundPixels: number }).roundPixels = this.pipe.look;
    super.add(element);
  }
}

/** Pixi's private store of batchers. It creates the first one itself if there is none. */
interface Kept {
  _batchersByInstructionSet: Record<number, Record<string, Batcher>>;
}

/** A batcher that also clips and greys, so that lists, panels and greyed nodes share one draw call. */
class LookBatches extends BatcherPipe {
  /** The clip and grey state of what is being batched now. */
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

  /** Clips or greys everything that is batched until `pop`. */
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
    if (this.clips.length < MAX_CLIP_RECTS) clip.window = this.clips.push(clip);
    else {
      log.warn('too many clips at once: one more shows all that the clip around it does');
      clip.window = this.inner?.window ?? 0;
    }
    this.inner = clip;
  }

  /** Called at the start of every frame, after all transforms are updated. */
  override upload(set: InstructionSet): void {
    const edges = clipRects.uniforms.uWindows as Float32Array;
    edges.set([-FAR, -FAR, FAR, FAR]);
    for (const [i, clip] of this.clips.entries()) {
      clip.settle();
      const { minX, minY, maxX, maxY } = clip.seen;
      edges.set([minX, minY, maxX, maxY], 4 * (i + 1));
    }
    clipRects.update();
    super.upload(set);
  }

  override execute(batch: Batch): void {
    if (batch.action === 'startBatch') {
      const { shader } = this.renderer as WebGLRenderer;
      shader.bind(batch.batcher.shader, true);
      shader.updateUniformGroup(clipRects);
    }
    super.execute(batch);
  }
}
extensions.remove(BatcherPipe);
extensions.add(LookBatches);
