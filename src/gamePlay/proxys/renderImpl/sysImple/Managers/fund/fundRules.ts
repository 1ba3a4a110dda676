import { BitTools } from '#game';
import type { pbFundInfo } from '#netData';
import { FundTpl } from './FundTpl';

/** The last phase that the player has bought. */
const latestOf = (infos: readonly pbFundInfo[], type: number): pbFundInfo | null =>
  infos.filter((info) => info.type === type).sort((a, b) => b.step - a.step)[0] ?? null;

export const isClaimed = ({ nawardlog }: pbFundInfo, { order }: FundTpl): boolean =>
  BitTools.getBitBoolean(nawardlog, order);

/** The phase to show: once all of it is claimed, it gives way to the next on a later day than its last claim. */
export function phaseOf(infos: readonly pbFundInfo[], type: number, byDefault = 1): number {
  const latest = latestOf(infos, type);
  const rows = latest ? FundTpl.queryByGrade(type, latest.step) : [];
  if (!latest || !rows.length) return byDefault;
  const isFinished =
    rows.every((row) => isClaimed(latest, row)) && FundTpl.queryByGrade(type, latest.step + 1).length > 0;
  return latest.step + Number(isFinished && !latest.todayget);
}

/** Whether there is nothing left of the fund: its last phase is bought and claimed. */
export function isOver(infos: readonly pbFundInfo[], type: number): boolean {
  const rows = FundTpl.queryByGrade(type, phaseOf(infos, type));
  const latest = latestOf(infos, type);
  return (
    rows.length > 0 &&
    latest?.step === FundTpl.queryByType(type).at(-1)?.grade &&
    rows.every((row) => isClaimed(latest!, row))
  );
}
