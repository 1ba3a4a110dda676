import { ComBatSkEffect } from './ComBatSkEffect';

/** The same, with frames of its own. */
export class ComBatSkRtEffect extends ComBatSkEffect {
  constructor() {
    super(2);
  }
}
