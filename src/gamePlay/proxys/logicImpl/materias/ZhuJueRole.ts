import { Cret } from './Cret';

/** The main character as a battle shows it: a figure without a row of its own. */
export class ZhuJueRole extends Cret {
  constructor(sceneModel: number | string) {
    super();
    this.sv('feature', { Feature: { arModels: [sceneModel] } });
    this.origModels = [sceneModel];
  }
}
