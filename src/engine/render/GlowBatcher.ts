import * as pixi from 'pixi.js';

/** A vertex's mark of light, beside that for whole pixels. */
const LIGHT = 2;
/** Where the mark lies in a vertex. */
const MARK = 5;

/** Light adds its colour and covers nothing: that is a colour without opacity, and needs no pass of its own. */
const lightBit = { name: 'light-bit', vertex: { end: `if (aTextureIdAndRound.x >= ${LIGHT}.) vColor.a = 0.;` } };

type Batched = pixi.BatchableSprite | pixi.BatchableMesh;

/** What the library keeps to itself. */
interface Batches extends Pick<pixi.BatcherPipe, 'buildStart'> {
  readonly _batchersByInstructionSet: Record<number, Record<string, pixi.Batcher>>;
}

/** Draws what adds its colour in one go with all else, where the library begins anew at each change between them. */
export class GlowBatcher extends pixi.DefaultBatcher {
  constructor(options: pixi.BatcherOptions) {
    super(options);
    this.shader = shaderFor(options.maxTextures);
  }

  /** Makes all batches of a new renderer. */
  static serve({ limits, renderPipes }: pixi.WebGLRenderer): void {
    const pipe = renderPipes.batch as unknown as Batches;
    const { buildStart } = pipe;
    pipe.buildStart = (set) => {
      pipe._batchersByInstructionSet[set.uid] ??= {
        default: new GlowBatcher({ maxTextures: limits.maxBatchableTextures }),
      };
      buildStart.call(pipe, set);
    };
    // A batch ends where this changes.
    for (const { prototype } of [pixi.BatchableSprite, pixi.BatchableMesh])
      Object.defineProperty(prototype, 'blendMode', { configurable: true, get: blendModeOf });
  }

  // Each picture comes by here in each frame: no lists of arguments.
  override packQuadAttributes(
    element: pixi.DefaultBatchableQuadElement,
    floats: Float32Array,
    vertices: Uint32Array,
    start: number,
    textureId: number,
  ): void {
    super.packQuadAttributes(element, floats, vertices, start, textureId);
    if (isLight(element as Batched)) this._mark(vertices, start, 4);
  }

  override packAttributes(
    element: pixi.DefaultBatchableMeshElement,
    floats: Float32Array,
    vertices: Uint32Array,
    start: number,
    textureId: number,
  ): void {
    super.packAttributes(element, floats, vertices, start, textureId);
    if (isLight(element as Batched)) this._mark(vertices, start, element.attributeSize);
  }

  override _updateMaxTextures(maxTextures: number): void {
    this.shader = shaderFor(maxTextures);
  }

  private _mark(vertices: Uint32Array, start: number, count: number): void {
    const end = start + count * this.vertexSize;
    for (let at = start + MARK; at < end; at += this.vertexSize) vertices[at] |= LIGHT;
  }
}

function blendModeOf(this: Batched): pixi.BLEND_MODES {
  return isLight(this) ? 'normal' : this.renderable.groupBlendMode;
}

const isLight = (element: Batched): boolean =>
  element.renderable?.groupBlendMode === 'add' &&
  element._batcher instanceof GlowBatcher &&
  element.texture.source.alphaMode !== 'no-premultiply-alpha';

let shader: (pixi.Shader & { maxTextures: number }) | null = null;

function shaderFor(maxTextures: number): pixi.DefaultBatcher['shader'] {
  if (shader?.maxTextures !== maxTextures) {
    const glProgram = pixi.compileHighShaderGlProgram({
      name: 'glow-batch',
      bits: [pixi.colorBitGl, pixi.generateTextureBatchBitGl(maxTextures), pixi.roundPixelsBitGl, lightBit],
    });
    const resources = { batchSamplers: pixi.getBatchSamplersUniformGroup(maxTextures) };
    shader = Object.assign(new pixi.Shader({ glProgram, resources }), { maxTextures });
  }
  return shader;
}
