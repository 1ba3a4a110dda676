import { SysRef } from '../../SysRef';
import { ChlgRwdPanel } from '../combat/results/ChlgRwdPanel';
import type { GridEntry } from '../grid/GridItem';
import { ToldField } from './ToldField';

/** Where many players fight a boss one after the other: each blow brings something. */
export abstract class SharedBossField extends ToldField {
  /** What the boss has left, in percent. */
  protected abstract get share(): number;

  protected override handleChlgStart(): void {
    SysRef.combatInfoManager.updateTargetHPPercent(this.share);
  }

  protected override showEnd(_win: boolean, gains: readonly GridEntry[], insid: number): void {
    ChlgRwdPanel.getMe().showPanel({ rwds: [...gains] }, this.playsType, false, insid);
  }
}
