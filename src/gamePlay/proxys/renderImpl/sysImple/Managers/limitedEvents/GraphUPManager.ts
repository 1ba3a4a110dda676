import { ScoreTab } from './ScoreTab';

const INSCRIPTIONS = 81;

/** Raised inscriptions bring gifts. */
export class GraphUPManager extends ScoreTab {
  constructor() {
    super(INSCRIPTIONS);
  }
}
