import type { Label, Sprite } from '#engine';
import { FeatureTool } from '#game';

/** Who speaks when a guide names nobody. */
const NOBODY = '1009';

/** Whoever speaks, as a figure with a name. */
export class Speaker {
  private readonly _ownName: string;
  private _model: ReturnType<typeof FeatureTool.getUIModel> | null = null;

  constructor(
    private readonly _place: Sprite,
    private readonly _name: Label,
  ) {
    this._ownName = _name.text;
  }

  show(modelID: string | number, name: string): void {
    this.leave();
    this._name.text = name || this._ownName;
    this._model = this._place.addChild(FeatureTool.getUIModel(Number(modelID) ? modelID : NOBODY));
    this._model.gotoAndPlay(true, 'idle');
  }

  leave(): void {
    this._model?.destroy();
    this._model = null;
  }
}
