import { ScoreTab } from './ScoreTab';

const INSCRIPTIONS = 81;
const RULES = 1419;

/** Raised inscriptions bring gifts. */
export class GraphUPManager extends ScoreTab {
  constructor() {
    super(INSCRIPTIONS, RULES);
  }
}
