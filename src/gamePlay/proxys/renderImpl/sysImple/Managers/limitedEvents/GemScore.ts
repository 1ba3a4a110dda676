import { ScoreTab } from './ScoreTab';

const GEMS = 176;
const RULES = 1415;

/** Points for gems that are inlaid and merged. */
export class GemScore extends ScoreTab {
  constructor() {
    super(GEMS, RULES);
  }
}
