import type { Player } from '#sample';
import type { Convoy } from '../ConvoyRoad';
import { ConvoyRoad } from '../ConvoyRoad';
import { LUCK, REWARD } from '../escortRules';
import { broughtToday, buffsAt } from '../roadBuffs';

/** What buffs change, as their rows name it. */
export const Effect = { REWARD, TIME: 2, LOSS: 3, LUCK, ROBBERIES: 5 } as const;

/** What a player may do on the road today, and their convoy there. */
export class EscortDay {
  readonly road = ConvoyRoad.of(this._player);
  readonly rows = this._player.table('mydb_yunbiao_tbl');
  readonly today = { sent: 0, robberies: 0 };
  /** Of the goods that the next convoy takes. */
  grade = 1;
  private _toldBuffs = '';

  constructor(private readonly _player: Player) {}

  startDay() {
    Object.assign(this.today, { sent: 0, robberies: 0 });
    this.tell();
  }

  get convoy(): Convoy | undefined {
    return this.road.find(this._player.id);
  }

  effectOf(effect: number): number {
    return this._buffs.find(({ row }) => row['特殊效果|d'] === effect)?.row['效果参数|d'] ?? 0;
  }

  /** Who may rob more once the mist has come may do so until midnight. */
  get moreRobberies(): number {
    const player = this._player;
    const second = player.now - player.beginOf(player.today);
    return broughtToday(player.table('mydb_yunbiaobuff_tbl'), player.today, second, Effect.ROBBERIES);
  }

  tell() {
    const convoy = this.convoy;
    this._player.send('31.122', {
      playeronlydid: this._player.id,
      currefreshqua: this.grade,
      dailyescortcount: this.today.sent,
      curescortqua: convoy?.goods['任务品质|d'] ?? 0,
      curescortendtick: convoy?.ends ?? 0,
      // Whoever may rob more today has as many fewer behind them.
      dailyescortrobcount: this.today.robberies - this.moreRobberies,
      curescortmul: convoy?.multiple ?? 0,
      curescortloss: convoy?.loss ?? 0,
    });
  }

  tellBuffs() {
    const buffinfos = this._buffs.map(({ row, endtick }) => ({ buffid: row['buffid|d'], endtick }));
    const now = JSON.stringify(buffinfos);
    if (now === this._toldBuffs) return;
    this._toldBuffs = now;
    this._player.send('31.127', { buffinfos });
    // Some change how often the player may rob.
    this.tell();
  }

  tellAnew(): void {
    this._toldBuffs = '';
    this.tellBuffs();
    this.tell();
  }

  private get _buffs() {
    const player = this._player;
    const begin = player.beginOf(player.today);
    const now = buffsAt(player.table('mydb_yunbiaobuff_tbl'), player.today, player.now - begin);
    return now.map(({ row, until }) => ({ row, endtick: begin + until }));
  }
}
