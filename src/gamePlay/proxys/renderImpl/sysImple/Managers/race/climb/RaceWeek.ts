import type { Person, Player } from '#sample';
import { mondayOf, placeOf, postOf } from '#sample';
import { RACE_RANKING } from '../raceTower';

/** Some robots never come, others on four of five days. */
const HABITS = 5;
const DAY = 86_400;
/** Floors that they win each time. */
const VISIT = 3;

/** The places of a week, and what they bring. */
export class RaceWeek {
  private readonly _floors = this._player
    .table('mydb_zhongzuta_tbl')
    .toSorted((a, b) => a['轮数|d'] - b['轮数|d'] || a['序号|d'] - b['序号|d']);
  private readonly _prizes = this._player.table('mydb_zhongzutapaihang_tbl');
  private readonly _opened = this._player.beginOf(this._player.today - this._player.serverDay + 1);
  /** Set while its places are rewarded: it may have ended days ago, when nobody was here. */
  private readonly _week = this._player.shared('race week', () => ({ ended: 0 }));

  constructor(private readonly _player: Player) {}

  /**
   * Robots go as far as their power carries them, too, but some come more often than others. They come at all hours: at
   * midnight, when places are rewarded, nobody leaps ahead.
   */
  scoreOf({ id, power }: Person): number {
    const days = ((this._week.ended || this._player.now) - this._opened) / DAY;
    const visits = days * ((Number(id) % HABITS) / HABITS);
    const passed = this._floors.slice(0, Math.round(visits * VISIT)).filter((row) => row['推荐战力|d'] <= power);
    return passed.reduce((sum, row) => sum + row['积分|d'], 0);
  }

  /** A new one begins. */
  reward(): void {
    const place = this._lastPlace();
    const items = place > 0 && this._prizes.find((row) => row['rank|d'] >= place)?.['rwd|s'];
    if (!items) return;
    postOf(this._player).send(this._player, {
      title: '阵营塔每周排名奖励',
      text: `上一周你在阵营塔排第${place}名。塔还在，继续往上。`,
      items: items.replaceAll(',', '_').replaceAll(';', '|'),
    });
  }

  private _lastPlace(): number {
    this._week.ended = this._player.beginOf(mondayOf(this._player.today));
    const place = placeOf(this._player, RACE_RANKING);
    this._week.ended = 0;
    return place;
  }
}
