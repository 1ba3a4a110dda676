/*
 * Asks about borrowers first, then opens the inherited dialog with the returns, and sends the
 * recovery when the player confirms. The mode picks the description, 0 or 1, and goes along in the
 * request.
 */
import type { Card, ItemRecord } from '#game';
import { askForBorrowers } from '#game';
import { BackPrevTip2 } from './BackPrevTip2';

const WORDS = ['英雄将回到最初的星级，并返还以下材料', '英雄将退回较早的星级，并返还以下材料'];

/** The last question before a hero's stars are taken back. */
export class CardRecoveryConfirm extends BackPrevTip2 {
  ask(card: Card, items: readonly ItemRecord[], mode: number): void {
    const title = '还原';
    const cb = (): void => void this.sendRpcNotice('3.130', { cardonlyid: card.OnlyID, mode });
    askForBorrowers([card], () => this.open({ items, title, desc: WORDS[mode], doneText: title, cb }));
  }
}
