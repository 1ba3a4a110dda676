/*
 * Shows a streaming task with its count against cnt4Cpl and requests its reward with 9.11.
 */
import type { PerkLook } from '#game';
import { PerkRow, SysRef } from '#game';

export interface LiveTask {
  readonly tpl: {
    readonly index: number;
    readonly cnt4Cpl: number;
    readonly name: string;
    readonly rwd: PerkLook['items'];
  };
  readonly ins: { readonly nVal: number };
  readonly hasGet: boolean;
}

/** Something to do while streaming. */
export class LiveTaskCell extends PerkRow<LiveTask> {
  protected override lookOf({ hasGet, ins, tpl }: LiveTask): PerkLook {
    // Reaching the number is enough: 5 of 5 is ready, 4 of 5 open. A claimed task shows as got
    // whatever its count.
    const isReached = ins.nVal >= tpl.cnt4Cpl;
    return {
      text: tpl.name,
      progress: [ins.nVal, tpl.cnt4Cpl],
      items: tpl.rwd,
      state: hasGet ? 'got' : isReached ? 'ready' : 'open',
      hasNoWay: true,
    };
  }

  protected override claim({ ins, tpl }: LiveTask): void {
    // Checked once more here, so a task below its number sends nothing.
    if (ins.nVal >= tpl.cnt4Cpl) SysRef.sendRpcNotice('9.11', { theindex: tpl.index });
  }
}
