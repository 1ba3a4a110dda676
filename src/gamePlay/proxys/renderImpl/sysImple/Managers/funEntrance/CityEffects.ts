import type { Sprite, View } from '#engine';
import { Box } from '#engine';
import { ResGetTools, TplTable, UITools } from '#game';
import { EntranSpineTpl } from './EntranSpineTpl';
import { partsOf } from './partsOf';

/** What burns, shines and turns at the buildings. One that lies in mist has none, and loads none. */
export class CityEffects {
  private readonly _boxes = new Map<Sprite, Sprite>();

  constructor(private readonly _view: View) {}

  render(): void {
    for (const row of TplTable.getTbl(EntranSpineTpl).getAll()) {
      const site = UITools.nodeOf(this._view, row.name);
      const model = site && partsOf(site).model;
      if (model?.visible && !this._boxes.has(model)) this._boxes.set(model, this._play(model, row));
    }
  }

  private _play(model: Sprite, { effID, effMotion, scale }: EntranSpineTpl): Sprite {
    const box = model.addChild(new Box());
    const { width, height } = model;
    Object.assign(box, { x: width / 2, y: height / 2, scaleX: scale / 10_000, scaleY: scale / 10_000 });
    ResGetTools.playSkEffect(box, effID, effMotion, true, 0, false);
    return box;
  }
}
