/*
 * Keeps one player's progress through the stages and the claims made on the way, in a single info
 * object that the fights and hunts also change directly. A change by itself sends nothing: sync
 * has to follow to pass the whole object on as '7.16'. Stage indexes count from 1, and the current
 * one stays one ahead of the finished one until the last stage is beaten, when both are equal.
 */
import type { Answer } from '#game';
import type { Player } from '#sample';
import { ROLE_EXPERIENCE } from '#sample';
import { AdventureOptType } from '../AdventureOptType';
import { HuntRefusal } from './HuntRefusal';

export type Gains = readonly (readonly [item: number, count: number])[];

/** How far a player has come, and what was claimed on the way. */
export class HuntStand {
  readonly stages = this._player.table('mydb_maoxianfuben_tbl');
  private readonly _milestones = this._player.table('mydb_maoxianjieduanjiangli_tbl');
  private readonly _newcomers = this._player.table('mydb_maoxianxinshoujiangli_tbl');
  readonly info = {
    curroundindex: Math.min(this.stages.length, this._player.done('stagePass') + 1),
    finishedroundindex: this._player.done('stagePass'),
    starttick: this._player.now,
    collectIndex: 0,
    newplayerprize: [] as number[],
    quickdaytimes: 0,
    quickdaytimesbuy: 0,
    quickcarddaytimeused: 0,
    ggtimeused: 0,
  };

  constructor(private readonly _player: Player) {}

  stage() {
    return this.stages[this.info.curroundindex - 1];
  }

  sync(): void {
    this._player.send('7.16', this.info);
  }

  give(gains: Gains) {
    return this._player.gain(gains.map((gain) => gain.join('_')).join('|'));
  }

  /**
   * Reads level and experience as they are now, so it has to be called before the gain is given.
   */
  expdetail(addexp: number) {
    return { oldexp: this._player.count(ROLE_EXPERIENCE), addexp, oldlevel: this._player.level };
  }

  /** All milestones that are reached. */
  claimMilestones(): Answer<'7.15'> {
    const reached = this._milestones.filter((row) => this._isReached(row));
    // collectIndex counts the reached rows already claimed: with 3 reached and 1 claimed, the
    // second and third are given. This needs the rows in order of rising stages.
    const open = reached.slice(this.info.collectIndex);
    for (const row of open) this._player.gain(row['奖励|s']);
    this.info.collectIndex = Math.max(this.info.collectIndex, reached.length);
    return { thecode: open.length ? 0 : HuntRefusal.CLAIMED, opttype: AdventureOptType.AOT_STEPPRIZE };
  }

  claimNewcomers(id: number): Answer<'7.15'> {
    const opttype = AdventureOptType.AOT_NEWPLAYERPRIZE;
    const row = this._newcomers.find((each) => each['序号|d'] === id);
    // An unknown id is refused like a claimed one.
    if (!row || this.info.newplayerprize.includes(id)) return { thecode: HuntRefusal.CLAIMED, opttype };
    if (!this._isReached(row)) return { thecode: HuntRefusal.STAGE_FIRST, opttype };
    this.info.newplayerprize.push(id);
    this._player.gain(row['奖励|s']);
    return { opttype };
  }

  /** What these stages have given was claimed long ago. */
  beginLater(): void {
    this.info.collectIndex = this._milestones.filter((row) => this._isReached(row)).length;
    this.info.newplayerprize = this._newcomers.filter((row) => this._isReached(row)).map((row) => row['序号|d']);
  }

  startDay(): void {
    // Milestones and the time gathered so far are kept over the day's end.
    Object.assign(this.info, { quickdaytimes: 0, quickdaytimesbuy: 0, quickcarddaytimeused: 0, ggtimeused: 0 });
    this.sync();
  }

  private _isReached(row: { '需求关卡数|d': number }): boolean {
    return row['需求关卡数|d'] <= this.info.finishedroundindex;
  }
}
