/*
 * Gathers the constants that the contest's panels share: stages, tab indices, sign-up statuses,
 * and the labels of the sign-up button. Most are taken over from `supremeRules`, but the labels
 * are localized texts and stay empty until `init` has run, which `FactionSuremeManager` calls once
 * loading is done.
 */
import { PeriodType, StrTools } from '#game';
import { BEGIN_HOUR, OpenStatus, Stage, WEEKDAYS } from './supremeRules';

const ENTRY_TEXTS = [2182, 1389, 1020, 1521]; // 未开放、报名、已报名、进入赛场

/** What all panels of the contest share. */
export class CampSupremeParameter {
  // --- Stages
  static readonly WAIT = Stage.WAIT;
  static readonly TRIAL = Stage.TRIAL;
  static readonly TOP_8 = Stage.TOP_8;
  static readonly SEMI_FINAL = Stage.SEMI_FINAL;
  static readonly FINAL = Stage.FINAL;

  // --- Tabs
  static readonly ENTRY = 0;
  static readonly BATTLE = 1;
  static readonly RANK = 2;

  static readonly OPEN_STATUS0 = OpenStatus.CLOSED;
  static readonly OPEN_STATUS1 = OpenStatus.OPEN;
  static readonly OPEN_STATUS2 = OpenStatus.SIGNED;
  static readonly OPEN_STATUS3 = OpenStatus.RUNS;
  /** Of the button that signs up, by the status. */
  static ENTRY_BTNLAB0 = '';
  static ENTRY_BTNLAB1 = '';
  static ENTRY_BTNLAB2 = '';
  static ENTRY_BTNLAB3 = '';

  static readonly entryOverHour = BEGIN_HOUR;
  static readonly _weekDayArr = WEEKDAYS;
  private static _inited = false;

  static init(): void {
    const its = CampSupremeParameter;
    // A second call changes nothing, so the texts are looked up once.
    if (its._inited) return;
    its._inited = true;
    // The order of `ENTRY_TEXTS` is the order of the statuses: its third id fills the label of
    // status 2.
    [its.ENTRY_BTNLAB0, its.ENTRY_BTNLAB1, its.ENTRY_BTNLAB2, its.ENTRY_BTNLAB3] = ENTRY_TEXTS.map((id) =>
      StrTools.getLocalText(id),
    );
  }

  static entryLabel(status: number): string {
    const { ENTRY_BTNLAB0, ENTRY_BTNLAB1, ENTRY_BTNLAB2, ENTRY_BTNLAB3 } = CampSupremeParameter;
    // The status is the index. One outside 0 to 3 gives an empty label rather than undefined.
    return [ENTRY_BTNLAB0, ENTRY_BTNLAB1, ENTRY_BTNLAB2, ENTRY_BTNLAB3][status] ?? '';
  }

  static getKuaFuRacePeriod(stage: number): string {
    return PeriodType.getSupremeBatReport(stage);
  }
}
