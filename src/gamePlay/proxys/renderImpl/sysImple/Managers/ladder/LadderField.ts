import { ContestField, MapActType, SysRef } from '#game';

/** Where those of the ladder fight. */
export class LadderField extends ContestField {
  protected get act(): number {
    return MapActType.LADDER;
  }

  override get endOpenPanel() {
    return SysRef.ladderManager;
  }

  /** The result shows over the ladder. */
  protected override handleChlgFinish(isOpenWhenFinish: boolean): void {
    if (!this.isWatched) this.checkCloseFieldRelative();
    super.handleChlgFinish(isOpenWhenFinish);
  }
}
