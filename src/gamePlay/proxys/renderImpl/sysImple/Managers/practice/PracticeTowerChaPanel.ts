/*
 * Shows a floor before its battle and decides how a challenge or a sweep goes on: to the server,
 * to the purchase of a try, or to the message that none is left. `reqChaOrWipe` makes that choice
 * for the tower's manager as well, which passes a floor of its own and so doesn't need this panel
 * to be open. `editTeams` and `_fight` lead to each other: saved teams start the battle, and the
 * battle is given a way back to the teams.
 */
import type { TowerFloor } from '#game';
import { CardFormatType, ChallengePanel, SendMsgTools, StrTools, SysRef, Texts } from '#game';
import type { pbTowerRecord } from '#netData';
import { PracticeTowerRecordPanel } from './PracticeTowerRecordPanel';
import { PracticeTowerTimeBuyPanel } from './PracticeTowerTimeBuyPanel';
import { askTower, TOWER_TEAMS, TowerAsk } from './TowerAsk';
import type { TowerRecord } from './TowerRecord';

const NO_TRIES = 1883; // 今日次数已用完
/**
 * The `rectype` of the player's own record, which is also its place in `_records`.
 */
const OWN = 2;

/** A floor of the trial tower before its battle. */
export class PracticeTowerChaPanel extends ChallengePanel<TowerFloor> {
  private _records: readonly TowerRecord[] = [];
  private _best: readonly pbTowerRecord[] = [];

  protected override initManager(): void {
    this.followOpen({
      '16.31': () => this.refreshVideo(this._best),
      '16.32': ({ infos }) => this.refreshVideo(infos),
    });
  }

  protected override get teamFormatIDs(): readonly number[] {
    return TOWER_TEAMS;
  }
  protected override get formatType(): number {
    return CardFormatType.CARD_FT_BABEL_ATK_3;
  }
  protected override get hasRecords(): boolean {
    return true;
  }

  protected override afterOpen(): void {
    SysRef.practiceTowerField.open2Combat = true;
    super.afterOpen();
    // Emptied before asking, so that records of the floor shown before don't stand here until the
    // answer comes.
    this.refreshVideo([]);
    askTower(TowerAsk.RECORDS, this._floor.index);
  }

  /** The three battles that are worth a look, of the floor shown. */
  refreshVideo(infos: readonly pbTowerRecord[]): void {
    this._best = infos;
    const { index: floor } = this._floor;
    const own = SysRef.practiceTower.getSelfVideo(floor);
    // An answer for another floor may come late, after the player has moved on; its records are
    // left out.
    const best = infos.filter((info) => info.floor === floor);
    // There are three entries in the order of `rectype`, whatever the server sent, so they can be
    // taken by position below. A missing record becomes an entry with `noOne`.
    this._records = [0, 1, OWN].map((rectype) => {
      const record = rectype === OWN ? own : best.find((info) => info.rectype === rectype);
      return record ? { ...record, rectype, noOne: false } : { rectype, noOne: true };
    });
    const { labFastest, labLowCP } = this._ui;
    const [fastest, lowest] = this._records;
    labFastest.text = fastest.noOne ? StrTools.getLocalText(Texts.NOBODY_YET) : fastest.name;
    labLowCP.text = lowest.noOne ? StrTools.getLocalText(Texts.NOBODY_YET) : lowest.name;
  }

  protected override showRecords(): void {
    PracticeTowerRecordPanel.getMe().showPanel(this._records, this._floor);
  }

  protected override challenge(): void {
    this.reqChaOrWipe(0);
  }

  protected override wipe(): void {
    // A floor that isn't done can't be swept, so the same button edits its teams instead.
    if (this._floor.com) this.reqChaOrWipe(1);
    else this.editTeams(this._floor);
  }

  /** Saving the teams begins the battle. */
  editTeams(floor: TowerFloor): void {
    // Set before opening, because `PracticeFormat` reads it in `afterOpen` to hide the tabs when
    // there is one team.
    SysRef.practiceTowerCha2Teams.teams = floor.teams.length;
    SysRef.practiceTowerCha2Teams.openID(TOWER_TEAMS[0], () => this._fight(floor), null, true);
  }

  private _fight(floor: TowerFloor): void {
    const ask = (): void => askTower(TowerAsk.CHALLENGE, floor.index);
    SysRef.practiceTowerField.challenge(ask, () => this.editTeams(floor));
    this.closeMe();
  }

  /** 0 is a battle, 1 a sweep. Floors that are done cost a try of the day, which can be bought on the way. */
  reqChaOrWipe(type = 0, floor: TowerFloor = this._floor, _wipe = false): void {
    const { practiceTower } = SysRef;
    const { buys, left, price } = practiceTower.sweeps;
    // The current floor goes through even with no tries left, as long as it isn't done. A finished
    // floor with `left` 0 and `buys` 2 leads to the purchase instead.
    if (left > 0 || (floor.curFloor && !floor.com)) {
      if (type) askTower(TowerAsk.SWEEP, floor.index);
      else this._fight(floor);
    } else if (buys > 0) PracticeTowerTimeBuyPanel.getMe().showPnael(price, type, type ? 2 : 1, floor.index);
    else SendMsgTools.messageLocalText(NO_TRIES);
  }
}
