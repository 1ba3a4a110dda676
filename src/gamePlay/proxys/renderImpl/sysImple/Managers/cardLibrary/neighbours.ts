import type { Card, ManagerBase } from '#game';
import { neighboursOf } from '#game';

/** Features that the gallery leads to, as soon as there are such. */
interface Neighbours {
  readonly cardRiseMan?: { checkTpl(cardId: number): boolean };
  readonly cardFeatureTip?: { open(info: { readonly card: Card; readonly noOperationBtn: boolean }): void };
  readonly jzjctManager?: ManagerBase;
}

export const neighbours = neighboursOf<Neighbours>();
