import type { Picture } from '#engine';
import { create } from '#engine';
import { UIModel } from './UIModel';

/** What roles look like. */
export class FeatureTool {
  static getUIModel(modelID: string | number): UIModel {
    return create(UIModel, { resID: `${modelID}` });
  }

  /** The frame of a portrait. So far all have the same. */
  static setCosPortBorder(image: Picture, _frameId: number): void {
    image.skin = 'ui/kit/avatar-frame.png';
  }
}
