import type { Card } from '#game';
import { SendMsgTools, SysRef } from '#game';

/** Features that the builds of others lead to, as soon as there are such. */
interface Neighbours {
  /** Details of somebody's hero. */
  readonly cardInfo?: { showCard(onlyId: number, tpl: object, owner: object | null): void };
  /** What players say of a hero. */
  readonly cardComment?: { open(card: Card): void };
}

export const neighbours = SysRef as Neighbours;

const CLOSED = 2059;

/** When there is no such feature yet, players hear that it is closed. */
export function reach<T>(feature: T | undefined): T | null {
  if (!feature) SendMsgTools.messageLocalText(CLOSED);
  return feature ?? null;
}
