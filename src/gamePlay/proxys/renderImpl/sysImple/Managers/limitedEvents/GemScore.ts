import { ScoreTab } from './ScoreTab';

const GEMS = 176;

/** Points for gems that are inlaid and merged. */
export class GemScore extends ScoreTab {
  constructor() {
    super(GEMS);
  }
}
