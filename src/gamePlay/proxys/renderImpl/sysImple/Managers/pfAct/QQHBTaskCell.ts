/*
 * Turns a task of the red packet into a reward row and sends its claim to the server.
 */
import type { PerkLook } from '#game';
import { PerkRow, StrTools, SysRef, Texts } from '#game';
import type { QQNewYearTpl } from './QQNewYearTpl';

const FEN = 100;
const CLAIM = 0;

export interface PacketTask {
  readonly tpl: QQNewYearTpl;
  readonly count: number;
  readonly hasGot: boolean;
}

/** A task that adds money to the red packet. */
export class QQHBTaskCell extends PerkRow<PacketTask> {
  protected override lookOf({ count, hasGot, tpl }: PacketTask): PerkLook {
    const { desc, reqNum, rwdItem, rwdRMB } = tpl;
    // A claimed task stays 'got' whatever its count; otherwise 5 of 5 is 'ready' and 4 of 5
    // 'open'. The money is in fen, so 150 reads as 1.5 yuan.
    return {
      text: `${desc}，红包添${StrTools.getLocalText(Texts.YUAN, [rwdRMB / FEN])}`,
      progress: [count, reqNum],
      items: rwdItem,
      state: hasGot ? 'got' : count >= reqNum ? 'ready' : 'open',
      hasNoWay: true,
    };
  }

  protected override claim({ tpl }: PacketTask): void {
    SysRef.sendRpcNotice('28.142', { optype: CLAIM, index: tpl.id });
  }
}
