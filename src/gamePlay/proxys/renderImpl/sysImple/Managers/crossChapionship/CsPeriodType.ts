import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { ResLoader } from '#src/game/resource/loader/ResLoader';
import { GamePlayTpl } from '#src/game/resource/pattern/resource/templates/GamePlayTpl';
import { codeSkin } from '../../codeSkin';

const WHOLE = 10_000;
const RATE = 593; // 跨泽夺魁竞猜的赔率（万分比）
const STAGES = [0, 1340, 1341, 1343]; // 选拔赛、淘汰赛、决赛
const PERIODS = [0, 1345, 1346, 1347]; // 准备中、竞猜中、比赛中
const text = (id: number | undefined): string => (id ? StrTools.getLocalText(id) : '');

/** Stages of a knockout between servers, and of its rounds. Unknown ones have no name. */
export class CsPeriodType {
  static readonly WAIT = 0;
  static readonly TRIAL = 1;
  static readonly TOP_64 = 2;
  static readonly TOP_8 = 3;
  static readonly OVER = 4;
  private static _percent = 0;

  static get PERCENT(): number {
    CsPeriodType._percent ||= GamePlayTpl.queryValueByID(RATE) / WHOLE;
    return CsPeriodType._percent;
  }

  static getRoundDesc(stage: number): string {
    return text(STAGES[stage]);
  }

  /** What a round is for at the moment: to prepare, to guess or to fight. */
  static getRoundPeriodDesc(roundStage: number): string {
    return text(PERIODS[roundStage]);
  }

  /** The lantern of a stage. */
  static getTabPeriod(stage: number, selected: boolean): string {
    if (stage === CsPeriodType.TRIAL) return codeSkin(selected ? 'img_xbs0.png' : 'img_xbs1.png');
    if (stage === CsPeriodType.TOP_64) return codeSkin(selected ? 'img_64q0.png' : 'img_64q1.png');
    if (stage !== CsPeriodType.TOP_8) return '';
    return ResLoader.getFullResUrl('uiAtlasClip', 'chapionship', selected ? 'img_8q0.png' : 'img_8q1.png') ?? '';
  }

  // --- Named as those of the server's championship; here they say nothing.
  static getRacePeriod(_stage: number): string {
    return '';
  }
  static getSubPeriod(_roundStage: number): string {
    return '';
  }
}
