import type { Box, List, View } from '#engine';
import { GameAction } from '../../GameAction';
import { ManagerBase } from '../../ManagerBase';
import { RDBinder } from '../../RDBinder';
import { SysRef } from '../../SysRef';
import { UIStage } from '../../UIStage';

/** Ms after which it looks again: seasons end by the clock. */
const LOOKS_AGAIN = 20_000;

/** A row of the table that lists a hub's modes. */
interface Entry {
  readonly funID: number;
  /** What a tap does. */
  readonly chosenAct: number;
}

/** A page with a door to each of its modes. */
export abstract class ModeHub<V extends View & { readonly listRifts: List<Box<Entry>> }> extends ManagerBase<V> {
  /** In the order of the page. */
  protected abstract get entries(): readonly Entry[];
  /** The red dot of a mode's door. */
  abstract dotOf(funID: number): number | undefined;

  protected override initManager(): void {
    const redraw = this.redraw;
    this.followOpen({ '28.29': redraw, masterLevelChange: redraw, vipLevChange: redraw, funcConditionInited: redraw });
  }

  protected override initPanel(): void {
    const { listRifts } = this._ui;
    listRifts.on('select', this, this._enter);
    listRifts.array = this.entries;
    // Whoever leaves a mode stands before its door again: this page stays behind the mode, and behind the window that it is a page of.
    for (const { funID } of this.entries)
      for (let window = GameAction.leadsTo(funID); window; window = window.master)
        UIStage.getMe().setFriend(this, window);
  }

  /**
   * The hub's own red dot is on while that of one of its doors is, and for nothing else. Modes with a building of their own in the
   * city call from there.
   */
  protected lights(hubDot: number, withBuilding: readonly number[] = []): void {
    for (const { funID } of this.entries) {
      const dot = this.dotOf(funID);
      if (dot && !withBuilding.includes(funID)) RDBinder.leadTo(dot, hubDot);
    }
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this.redraw();
    this._beginAtRed();
    this.every(LOOKS_AGAIN, this.redraw);
  }

  /** Whoever comes back from a mode may have used up its tries. */
  override beTop(): void {
    if (this.isOpen) this.redraw();
  }

  protected redraw(): void {
    this._ui.listRifts.refresh();
  }

  /** The list begins at the first door with something to claim: those further down would wait unseen. */
  private _beginAtRed(): void {
    const { listRifts } = this._ui;
    const first = this.entries.findIndex(({ funID }) => {
      const dot = this.dotOf(funID);
      return !!dot && RDBinder.isWaiting(dot);
    });
    if (first > 0 && !listRifts.getCell(first + 1)) listRifts.scrollTo(first);
  }

  private _enter(index: number): void {
    const { listRifts } = this._ui;
    const entry = listRifts.array[index];
    if (!entry) return;
    // The same door can be tapped again.
    listRifts.selectedIndex = -1;
    if (SysRef.funcopenManager.panelCanOpen(entry.funID)) GameAction.doAction(entry.chosenAct);
  }
}
