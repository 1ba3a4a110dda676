/*
 * Raises the crystal's level and blessing against payment and hands out the dew brewed since the
 * last collection. The level lives on the player, while the blessing and the brewing time are kept
 * here. Both raises refresh the places afterwards, so that their heroes get the new values.
 */
import type { Int64 } from '#netData';
import type { Player } from '#sample';
import { SHARD } from '../places';
import type { CrystalPlaces } from './CrystalPlaces';
import { CrystalRefusal } from './CrystalRefusal';

const DEW = 637421;

/** The crystal's level and blessing, and the dew that it brews. */
export class CrystalGrowth {
  blessing = 0;
  brewsince: Int64 = this._player.now;

  constructor(
    private readonly _player: Player,
    private readonly _places: CrystalPlaces,
  ) {}

  /** Of who begins at a higher level. */
  begin(level: number): void {
    const player = this._player;
    player.gain(`${SHARD}_${Math.floor(level / 2)}|${DEW}_${level}`);
    const most = player.table('mydb_dengjigongxiang_tbl').length;
    // Starts two below the lowest bearer, but at 1 or more: bearers at 120 and a table of 200 rows
    // give 118, and too few bearers give 1 - 2, so 1.
    player.crystalLevel = Math.max(1, Math.min(most, this._places.bearersLevel ?? 1) - 2);
  }

  raise(): number {
    const player = this._player;
    const next = player.row('mydb_dengjigongxiang_tbl', player.crystalLevel + 1);
    if (!next) return CrystalRefusal.HIGHEST;
    // The crystal may reach the lowest bearer's level but not pass it: with that bearer at 50, 49
    // can become 50 and 50 is refused. Payment comes last, so a refusal here costs nothing.
    if ((this._places.bearersLevel ?? 0) <= player.crystalLevel) return CrystalRefusal.BEARERS_FIRST;
    if (!player.pay(next['升级消耗|s'])) return CrystalRefusal.TOO_FEW;
    player.crystalLevel++;
    this._places.refreshAll();
    return 0;
  }

  bless(): number {
    const row = this._row;
    if (!row?.['升级消耗道具|s']) return CrystalRefusal.HIGHEST;
    if (!this._player.pay(`${row['升级消耗道具|s']}|${row['升级消耗资源|s']}`)) return CrystalRefusal.TOO_FEW;
    this.blessing++;
    this._places.refreshAll();
    return 0;
  }

  collect(): number {
    const { now } = this._player;
    const row = this._row!;
    // With 60 per drop and a limit of 10, 150 elapsed gives 2 drops and moves brewsince on by 120,
    // so the other 30 still count. After 900, 15 drops are cut to 10 and brewing restarts from
    // now.
    const drops = Math.floor((now - Number(this.brewsince)) / row['炼制时间|d']);
    if (drops < 1) return CrystalRefusal.NO_DEW;
    const held = Math.min(drops, row['单次炼制上限|d']);
    // What was full begins anew.
    this.brewsince = held < drops ? now : Number(this.brewsince) + drops * row['炼制时间|d'];
    this._player.award(`${DEW}_${held}`);
    return 0;
  }

  /** For all heroes. */
  get attrs(): string {
    const rows = [this._player.row('mydb_dengjigongxiang_tbl', this._player.crystalLevel), this._row];
    return rows.flatMap((row) => row?.['属性|s'] || []).join('|');
  }

  private get _row() {
    return this._player.row('mydb_shuijingbuff_tbl', this.blessing);
  }
}
