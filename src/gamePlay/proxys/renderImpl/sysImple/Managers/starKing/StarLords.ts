import type { AttrEntry, ItemEntry } from '#game';
import { AttrType, MyLogicData } from '#game';
import type { pbStarKing } from '#netData';
import { StarKingJiexingTpl } from './StarKingJiexingTpl';
import { StarKingQianghuaTpl } from './StarKingQianghuaTpl';
import { StarkingTpl } from './StarkingTpl';

/** A star lord with what the player has made of it. */
export interface StarLord {
  readonly tpl: StarkingTpl;
  readonly itemIcon: string;
  readonly isActive: boolean;
  /** The star to which it has awakened, and its level. */
  readonly jyLv: number;
  readonly qhLv: number;
  /** The hero that wears it; 0 is none. */
  readonly caid_id: number;
  readonly isMax: boolean;
}

export const Step = { CALL: 1, INTENSIFY: 2, AWAKEN: 3, PROMOTE: 4, WEAR: 5 } as const;
type Growth = 1 | 2 | 3 | 4;

/** A way to grow, and what it takes. */
export interface Stage {
  readonly step: Growth;
  readonly after: StarLord;
  readonly costs: readonly ItemEntry[];
  /** What must come first. */
  readonly needs: string;
}

const WHOLE = 10_000;

export function lordOf(tpl: StarkingTpl, state?: Partial<pbStarKing>): StarLord {
  const { caid_id = 0, jyLv = 0, qhLv = 0 } = state ?? {};
  const isMax = !!state && !tpl.upId && qhLv >= tpl.upLvLimit && jyLv >= tpl.awakenlimit;
  return { tpl, itemIcon: `${tpl.itemIcon}.png`, isActive: !!state, jyLv, qhLv, caid_id, isMax };
}

/** What it gives the hero that wears it. */
export function attrsOf({ isActive, jyLv, qhLv, tpl }: StarLord): AttrEntry[] {
  if (!isActive) return [];
  const grown = (StarKingQianghuaTpl.of(tpl.modelId, qhLv)?.value ?? []).map(({ type, value }) => ({
    type,
    value: Math.round(value * (1 + tpl.lvExtraBonus / WHOLE)),
  }));
  return AttrType.combineAttrs(grown, StarKingJiexingTpl.of(tpl.modelId, jyLv)?.value ?? []);
}

/** The next one of a kind; null at the top. */
export function stageOf(lord: StarLord, step: Growth): Stage | null {
  const { jyLv, qhLv, tpl } = lord;
  const { modelId } = tpl;
  if (step === Step.CALL) {
    const costs = [...tpl.promotionConsumption.slice(0, 1), ...tpl.gold];
    return lord.isActive ? null : { step, after: { ...lord, isActive: true }, costs, needs: '' };
  }
  if (step === Step.INTENSIFY) {
    const row = StarKingQianghuaTpl.of(modelId, qhLv + 1);
    if (!row) return null;
    const needs =
      qhLv >= tpl.upLvLimit ? '先晋升，才能再强化' : row.awakenlimit > jyLv ? `先觉醒到${row.awakenlimit}星` : '';
    return { step, after: { ...lord, qhLv: qhLv + 1 }, costs: [...row.consume, ...row.gold], needs };
  }
  if (step === Step.AWAKEN) {
    const row = StarKingJiexingTpl.of(modelId, jyLv + 1);
    if (!row) return null;
    const isShort = jyLv >= tpl.awakenlimit || row.quality > tpl.quality;
    return { step, after: { ...lord, jyLv: jyLv + 1 }, costs: row.consume, needs: isShort ? '先晋升，才能再觉醒' : '' };
  }
  const next = StarkingTpl.queryByID(tpl.upId);
  if (!next) return null;
  const needs = qhLv < next.totalUpLvLimit ? `先强化到${next.totalUpLvLimit}级` : '';
  return { step, after: { ...lord, tpl: next }, costs: [...next.promotionConsumption, ...next.gold], needs };
}

export const isReady = (stage: Stage | null): boolean =>
  !!stage && !stage.needs && !MyLogicData.isNotEnough(stage.costs);

const QUALITY = 10_000;
const STARS = 100;
/** A worn lord as one number, as records of heroes carry it. */
export const readWorn = (code: number): StarLord | null => {
  const tpl = StarkingTpl.queryByID(Math.floor(code / QUALITY));
  const jyLv = Math.floor((code % QUALITY) / STARS);
  const qhLv = code % STARS;
  return tpl && lordOf(tpl, { jyLv, qhLv });
};
