import { ScoreTip } from './ScoreTip';

/** The main line-up has become stronger. */
export class CPChangeTip extends ScoreTip {
  constructor() {
    super('战力');
  }

  showCPChange(lastCP: number, curCP: number): void {
    this.show(lastCP, curCP);
  }
}
