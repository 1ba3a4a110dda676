/*
 * Draws one milestone and, on a tap, asks for its reward with 3.182. The box marks nothing as
 * claimed by itself; its look changes only with a new dataSource.
 */
import { Box } from '#engine';
import type { ItemEntry } from '#game';
import { SysRef } from '#game';

export interface Milestone extends ItemEntry {
  /** The hunt. */
  readonly type: number;
  readonly order: number;
  /** Digs that lead there. */
  readonly count: number;
  readonly hasGet: boolean;
  readonly canGet: boolean;
}

/** A reward on the track: a tap claims it. */
export class CurioRwdBox extends Box<Milestone> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnGet.on('click', this, () => {
      // Read at the tap, so a reused cell claims the row it shows now.
      const { order, type } = this.dataSource!;
      SysRef.sendRpcNotice('3.182', { type, order });
    });
  }

  /**
   * Needed beside the setter: an accessor with a setter alone would hide the inherited getter, and
   * reading dataSource would give undefined.
   */
  override get dataSource(): Milestone | null {
    return super.dataSource;
  }
  override set dataSource(row: Milestone | null) {
    super.dataSource = row;
    if (!row) return;
    const { canGet, count, dwBaseId, dwCount, hasGet } = row;
    this.nodes.ctn.dataSource = { dwBaseId, dwCount };
    this.nodes.labNeed.text = `${count}次`;
    this.nodes.got.visible = hasGet;
    this.nodes.btnGet.visible = canGet && !hasGet;
  }
}
