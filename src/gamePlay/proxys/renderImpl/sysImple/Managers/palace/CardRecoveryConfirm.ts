import type { Card, ItemRecord } from '#game';
import { BackPrevTip2 } from './BackPrevTip2';

/** The last question before a hero's stars are taken back. */
export class CardRecoveryConfirm extends BackPrevTip2 {
  show({ OnlyID: cardonlyid }: Card, items: readonly ItemRecord[]): void {
    const title = '还原';
    const desc = '英雄将回到最初的星级，并返还以下材料';
    this.open({ items, title, desc, doneText: title, cb: () => this.sendRpcNotice('3.130', { cardonlyid }) });
  }
}
