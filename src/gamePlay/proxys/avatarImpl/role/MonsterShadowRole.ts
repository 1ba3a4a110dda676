import { PlayerUIRole } from './PlayerUIRole';

/** A figure in a panel that stands on a ground. */
export class MonsterShadowRole extends PlayerUIRole {
  protected override initShadow(): void {
    this.addShadow();
  }
}
