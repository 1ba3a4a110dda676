import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { codeSkin } from '../../codeSkin';

const text = (id: number | undefined): string => (id ? StrTools.getLocalText(id) : '');

const SELECTION = 1340; // 选拔赛
const KNOCKOUT = 1342; // 巅峰赛
const PEAK = 1341; // 淘汰赛
const DECIDER = 1343; // 决赛
const FINAL = 1344; // 总决赛
const ROUND = 791; // 第&0&轮
const STAGES = [SELECTION, KNOCKOUT, FINAL];
const PERIODS = [1345, 1346, 1347]; // 准备中、竞猜中、比赛中
/** Lanterns of the stages: lit or not. */
const PICTURES = [
  ['img_xbs1.png', 'img_xbs0.png'],
  ['img_32q1.png', 'img_32q0.png'],
  ['img_4q1.png', 'img_4q0.png'],
];

/** Stages of the server's championship, and how it and other tournaments name theirs. Unknown ones have no name. */
export class PeriodType {
  static readonly TRIAL = 0;
  static readonly TOP_32 = 1;
  static readonly TOP_4 = 2;

  static getRoundDesc(stage: number): string {
    return text(STAGES[stage]);
  }

  static getRacePeriod(stage: number): string {
    return text(STAGES[stage]);
  }

  static getTabPeriod(stage: number, selected: boolean): string {
    const file = PICTURES[stage]?.[Number(selected)];
    return file ? codeSkin(file) : '';
  }

  /** What a round is for at the moment: to prepare, to bet or to fight. */
  static getSubPeriod(period: number): string {
    return text(PERIODS[period]);
  }

  static getRoundPeriodDesc(period: number): string {
    return text(PERIODS[period]);
  }

  /** From 1. */
  static getRoundPeriod(round: number): string {
    return StrTools.getLocalText(ROUND, [round]);
  }

  // --- Stages of others, as they number them
  static getKuaFuRacePeriod(stage: number): string {
    return text([SELECTION, PEAK, DECIDER][stage]);
  }

  static getRaceTrugaiod(stage: number): string {
    return text([0, SELECTION, PEAK, DECIDER][stage]);
  }

  static getSupremeBatReport(stage: number): string {
    return text([0, SELECTION, DECIDER, 1351, 1352][stage]);
  }
}
