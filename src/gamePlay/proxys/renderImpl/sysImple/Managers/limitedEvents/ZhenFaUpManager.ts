import { SysRef } from '#game';
import { UpgradeTab } from './UpgradeTab';

const ARRAYS = 82;

/** Raised battle arrays bring gifts. */
export class ZhenFaUpManager extends UpgradeTab {
  constructor() {
    super(ARRAYS, SysRef.limitManager);
  }
}
