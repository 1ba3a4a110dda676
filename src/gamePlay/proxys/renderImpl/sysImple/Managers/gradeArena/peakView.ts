import { StrTools } from '#game';
import type { CenterArenaPeakMain } from '#netData';
import { hasNextRound, PEAK_STATUS, ROUND_STATUS } from './gradeRules';

/** Texts of the stages; the end keeps the name of the final. */
const STAGES = [0, 1340, 1341, 1342, 1344, 1344]; // 选拔赛、淘汰赛、巅峰赛、总决赛
const ROUND = 791; // 第&0&轮

export const stageName = (stage: number): string => (STAGES[stage] ? StrTools.getLocalText(STAGES[stage]) : '');
export const roundName = (round: number): string => StrTools.getLocalText(ROUND, [Math.max(1, round)]);

export const isGameOver = ({ peakStatu }: Pick<CenterArenaPeakMain, 'peakStatu'>): boolean =>
  peakStatu === PEAK_STATUS.END;

/** What the page tells of: between two rounds the coming one. */
export function shownRound({
  peakRound,
  peakStatu,
  roundStatu,
}: Pick<CenterArenaPeakMain, 'peakRound' | 'peakStatu' | 'roundStatu'>): readonly [stage: number, round: number] {
  if (roundStatu !== ROUND_STATUS.END) return [peakStatu, peakRound];
  if (hasNextRound(peakStatu, peakRound)) return [peakStatu, peakRound + 1];
  return peakStatu >= PEAK_STATUS.FIGHT_FINAL ? [peakStatu, peakRound] : [peakStatu + 1, 1];
}
