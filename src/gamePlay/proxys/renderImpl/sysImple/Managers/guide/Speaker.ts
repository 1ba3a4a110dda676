import type { Label, Sprite } from '#engine';
import { FeatureTool } from '#game';

/** Who speaks when a guide names nobody. */
const NOBODY = '1009';
/** Letters that stand one below the other. Longer names have two in each line, and that width. */
const COLUMN = 4;
const WIDE = 52;
/** Of the seal, above and below the letters together. */
const EDGES = 16;

/** Whoever speaks, as a figure with a name. */
export class Speaker {
  private readonly _ownName: string;
  private readonly _width: number;
  private _model: ReturnType<typeof FeatureTool.getUIModel> | null = null;

  constructor(
    private readonly _place: Sprite,
    private readonly _name: Label,
  ) {
    this._ownName = _name.text;
    this._width = _name.width;
  }

  show(modelID: string | number, name: string): void {
    this.leave();
    const text = name || this._ownName;
    Object.assign(this._name, { text, width: text.length > COLUMN ? WIDE : this._width });
    this._name.height = this._name.textHeight + EDGES;
    this._model = this._place.addChild(FeatureTool.getUIModel(Number(modelID) ? modelID : NOBODY));
    this._model.gotoAndPlay(true, 'idle');
  }

  leave(): void {
    this._model?.destroy();
    this._model = null;
  }
}
