import { ReChargeTpl } from '#game';
import type { stNewHeroGrowType } from '#netData';
import type { CardGrowthGiftTpl } from './CardGrowthGiftTpl';

/** A stage as the player stands with it: -1 is not reached. */
export interface GrowthStage {
  readonly tpl: CardGrowthGiftTpl;
  /** 0 waits, 1 is taken. */
  readonly free: number;
  /** 0 is for sale, 1 is sold out. */
  readonly cost: number;
  /** Packs that are left. */
  readonly left: number;
  /** Gifts of this hero that wait: a tap takes them all. */
  readonly gifts: number;
}

export function stageOf(tpl: CardGrowthGiftTpl, info: stNewHeroGrowType | undefined): GrowthStage {
  const record = info?.infos.find(({ val1 }) => val1 === tpl.cardId);
  const bought = record?.val3 ?? 0;
  return {
    tpl,
    free: record?.val2 ?? -1,
    cost: record ? Number(bought >= tpl.limitCnt) : -1,
    left: Math.max(0, tpl.limitCnt - bought),
    gifts: info?.infos.filter(({ val2 }) => val2 === 0).length ?? 0,
  };
}

/** Something can be had for nothing. */
export const waits = ({ cost, free, tpl }: GrowthStage): boolean =>
  free === 0 || (cost === 0 && ReChargeTpl.queryByID(tpl.rechargeId)?.needMoney === 0);
