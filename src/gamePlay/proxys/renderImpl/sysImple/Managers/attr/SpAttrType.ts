import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { AttrType } from '#src/gamePlay/proxys/logicImpl/types/AttrType';
import { eGongFaEffect } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eGongFaEffect';
import { WealthType } from '#src/gamePlay/proxys/logicImpl/types/WealthType';
import { neighboursOf } from '../../neighboursOf';

const NAMES = 784;
const percentages = new Set([1, 2, 5, 6, 7]);

/** Costs that the main character's techniques lower, by their kind of effect: the currency, which also has an item. */
const discounted: Readonly<Record<number, number>> = {
  [eGongFaEffect.GFE_LINGBAO_COSTUP]: WealthType.GOLD,
  [eGongFaEffect.GFE_MIBAO_COSTUP]: WealthType.HERO_EXP,
};

/** What the main character's techniques grant outside of battles, in seven kinds. */
export class SpAttrType {
  static readonly splitAsPair = AttrType.splitAsPair;
  static readonly splitAsObj = AttrType.splitAsObj;
  static readonly addAttrs = AttrType.addAttrs;

  static toName(kind: number): string {
    return StrTools.getLocalText(NAMES + kind - 1);
  }

  /** Percentages come in ten-thousandths. */
  static toStr(kind: number, value: number): string {
    return percentages.has(kind) ? `${(value / 100).toFixed(1)}%` : `${Math.round(value)}`;
  }

  static toNameStr(kind: number, value: number): string {
    return SpAttrType.toStr(kind, value);
  }

  /** What is left of a cost, given as a currency or an item. */
  static getSpEffAdd(kind: number, id: number, count: number): number {
    const currency = discounted[kind];
    const isLower = currency !== undefined && [currency, WealthType.getCurrencyID(currency)].includes(id);
    return isLower ? Math.max(0, count - Math.floor(count * techniqueOf(kind))) : count;
  }
}

/** The techniques, as soon as there are such. */
const techniqueOf = (kind: number): number =>
  neighboursOf<{ readonly zhuJueGongFa?: { getSpAddByType(kind: number): number } }>().zhuJueGongFa?.getSpAddByType(
    kind,
  ) ?? 0;
