/*
 * Holds three tracks, for the day, the week and streaming, and passes deeds, claims and chests on
 * to them. The tracks work out what is due; this class awards it, returns it or hands it to the
 * post, and reports everything as 9.12. At the turn of a day `endDay` has to gather what is left
 * before `startDay` clears it.
 */
import type { Player } from '#sample';
import { dailyTaskOf, postOf } from '#sample';
import type { Task } from './TaskTrack';
import { TaskTrack } from './TaskTrack';

const DAY = 0;
/** The setting that says how many rewards advertisements double a day. */
const DOUBLES = 544; // 每日课业看广告双倍领取的次数

/** What a player does for the tasks of the day and the week, and while streaming. */
export class TaskTracks {
  /**
   * The place in the list is also the type, so `openChests` can use a type as an index.
   */
  private readonly _all = [0, 1, 2].map((type) => new TaskTrack(this._player, type));
  private readonly _today = this._all[0];
  private readonly _week = this._all[1];
  private readonly _live = this._all[2];
  private _isLive = false;
  /** Daily tasks whose reward was doubled today. */
  private readonly _doubled = new Set<number>();

  constructor(private readonly _player: Player) {}

  tell(): void {
    const infos = this._all.map(({ info }) => ({ ...info, gglog: info.tasktype === DAY ? [...this._doubled] : [] }));
    this._player.send('9.12', { ggtimeused: this._doubled.size, infos });
  }

  /**
   * Counts, points and opened chests go with the claims. The week's track survives until a new
   * week starts.
   */
  startDay(isNewWeek: boolean): void {
    this._today.clear();
    this._live.clear();
    this._doubled.clear();
    if (isNewWeek) this._week.clear();
  }

  /** What was earned and not claimed comes by mail. */
  endDay(isNewWeek: boolean): void {
    const post = postOf(this._player);
    post.gatherUnclaimed(this._player, '每日课业', this._claimAll(this._today));
    if (isNewWeek) post.gatherUnclaimed(this._player, '每周课业', this._claimAll(this._week));
    post.gatherUnclaimed(this._player, '直播有礼', this._claimAll(this._live));
  }

  endStream(): void {
    this._isLive = false;
  }

  switchStream(): void {
    // Switched before the deed is reported, because `count` passes over the streaming track while
    // it is off.
    this._isLive = !this._isLive;
    if (this._isLive) this._player.did('live');
  }

  count(what: string, count: number): void {
    for (const track of this._all) if (track !== this._live || this._isLive) track.count(what, count);
    // The deed was counted either way, but the client hears of it only if some task in any track
    // asks for it.
    if (this._all.some(({ rows }) => rows.some((row) => row['目标类型|s'] === what))) this.tell();
  }

  claim(index: number): void {
    const track = this._all.find(({ rows }) => rows.some((row) => row['Index|d'] === index));
    const row = track?.rows.find((each) => each['Index|d'] === index);
    const reward = row && track?.claim(row);
    // Empty for an unknown index, an unfinished task or one claimed before: nothing is paid or
    // told.
    if (!reward) return;
    this._player.award(reward);
    this.tell();
    if (track === this._today) this._countDone(row);
  }

  /** For an advertisement the reward of a daily task comes once more. */
  double(index: number): void {
    const row = this._today.rows.find((each) => each['Index|d'] === index);
    // Two limits hold: the day's total from the setting, and one doubling for each task.
    const isLeft = this._doubled.size < this._player.setting(DOUBLES) && !this._doubled.has(index);
    // The plain reward has to be claimed first, since this pays the same amount on top.
    if (!row || !this._today.isClaimed(index) || !isLeft) return;
    this._doubled.add(index);
    this._player.award(row['奖励|s']);
    this.tell();
  }

  openChests(type: number): void {
    const track = this._all[type];
    if (!track) return;
    const rewards = this._openChests(track);
    if (rewards) this._player.award(rewards);
    this.tell();
  }

  /** What all finished tasks of the day give, with `chests` also what their points open. */
  finishDay(chests: boolean): string {
    // Tasks go before chests, as claiming them adds the points that open the chests.
    const rewards = this._claimTasks(this._today);
    if (chests) rewards.push(this._openChests(this._today));
    this.tell();
    return rewards.filter(Boolean).join('|');
  }

  private _claimAll(track: TaskTrack): string {
    // Evaluated from left to right, so the chests already see the points of the tasks claimed
    // here.
    return [...this._claimTasks(track), this._openChests(track)].filter(Boolean).join('|');
  }

  private _claimTasks(track: TaskTrack): string[] {
    return track.rows.flatMap((row) => {
      const reward = track.claim(row);
      if (reward && track === this._today) this._countDone(row);
      return reward ? [reward] : [];
    });
  }

  private _openChests(track: TaskTrack): string {
    const rewards = track.openChests();
    // Without `rewards` a later call, with all chests open and nothing new, would report the
    // finished day again.
    if (rewards && track === this._today && track.isAllOpen) this._player.did('dailyTasksDone');
    return rewards;
  }

  /**
   * Each claimed daily task counts as two deeds, a general one and one derived from its goal. Main
   * tasks of kind 10 read the general one.
   */
  private _countDone(row: Task): void {
    this._player.did('dailyTask');
    this._player.did(dailyTaskOf(row['目标类型|s']));
  }
}
