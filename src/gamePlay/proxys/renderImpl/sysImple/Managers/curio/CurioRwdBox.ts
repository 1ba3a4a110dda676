import { Box, Label } from '#engine';
import type { ItemEntry } from '#game';
import { IconGrid, SysRef } from '#game';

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
    this.getChildByName('btnGet')?.on('click', this, () => {
      const { order, type } = this.dataSource!;
      SysRef.sendRpcNotice('3.182', { type, order });
    });
  }

  override get dataSource(): Milestone | null {
    return super.dataSource;
  }
  override set dataSource(row: Milestone | null) {
    super.dataSource = row;
    if (!row) return;
    const { canGet, count, dwBaseId, dwCount, hasGet } = row;
    this.getChildByName('ctn', IconGrid)!.dataSource = { dwBaseId, dwCount };
    this.getChildByName('labNeed', Label)!.text = `${count}次`;
    this.getChildByName('got')!.visible = hasGet;
    this.getChildByName('btnGet')!.visible = canGet && !hasGet;
  }
}
