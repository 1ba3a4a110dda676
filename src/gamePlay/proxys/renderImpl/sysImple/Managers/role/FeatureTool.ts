import { create } from '#engine';
import { UIModel } from './UIModel';

/** What roles look like. */
export class FeatureTool {
  static getUIModel(modelID: string | number): UIModel {
    return create(UIModel, { resID: `${modelID}` });
  }
}
