import { ScoreTab } from './ScoreTab';

const ANTIQUES = 180;
const RULES = 1442;

/** Points for antiques. */
export class ChipScoreManager extends ScoreTab {
  static override readonly FUN_ID = 416;

  constructor() {
    super(ANTIQUES, RULES);
  }
}
