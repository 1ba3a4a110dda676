import { ScoreTab } from './ScoreTab';

const [INSCRIPTIONS, RULES] = [81, 1419];

/** Raised inscriptions bring gifts. */
export class GraphUPManager extends ScoreTab {
  constructor() {
    super(INSCRIPTIONS, RULES);
  }
}
