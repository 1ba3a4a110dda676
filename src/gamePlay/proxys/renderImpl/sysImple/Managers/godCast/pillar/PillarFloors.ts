import type { Player } from '#sample';
import { eTeQuanType } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eTeQuanType';
import { PILLAR_FUNCTION, PillarCode } from '../pillarRules';

/** Buffs to choose one of. */
const OFFERED = 3;

/** Some of "id_level_side_weight", each once, by their weights. */
function drawnOf(pool: string): string[] {
  const left = pool.split('|').map((buff) => ({ buff, weight: Number(buff.split('_')[3]) }));
  return Array.from({ length: Math.min(OFFERED, left.length) }, () => {
    let mark = Math.random() * left.reduce((sum, { weight }) => sum + weight, 0);
    const found = left.findIndex(({ weight }) => {
      mark -= weight;
      return mark < 0;
    });
    return left.splice(Math.max(0, found), 1)[0].buff;
  });
}

/** What is done and used on a floor. */
const newFloor = () => ({
  cleared: new Set<number>(),
  heroes: new Set<number>(),
  guests: [] as { playerid: number | string; cardonlyid: number }[],
  arts: new Set<number>(),
  guardians: new Set<number>(),
  /** Buffs to choose one of, and those chosen. */
  offered: [] as string[],
  chosen: [] as string[],
});

/** The floor on which a player is, and what is done there. */
export class PillarFloors {
  private readonly _rows = this._player.table('mydb_shenzhuzhidi_tbl');
  floor = 1;
  state = newFloor();
  private _swept = 0;
  /** Begun anew already: once a floor, or a day. */
  isReset = false;

  constructor(private readonly _player: Player) {}

  floorRows() {
    return this._rows.filter((row) => row['层数|d'] === this.floor);
  }

  isAllCleared(): boolean {
    return this.floorRows().every((row) => this.state.cleared.has(row['副本id|d']));
  }

  offer(): void {
    this.state.offered = this.isAllCleared() ? [] : drawnOf(this.floorRows()[0]['随机buff|s']);
  }

  sweepsLeft(): number {
    return Math.max(0, this._player.privilege(eTeQuanType.XIANTU_SWEPT) - this._swept);
  }

  /** Why nothing can be done on a floor. */
  faultOf(asked: number): number {
    const opens = this._player.row('mydb_FunctionOpen_tbl', PILLAR_FUNCTION)?.['开启等级|d'] ?? 0;
    if (this._player.level < opens) return PillarCode.EC_LOCK_FLOOR;
    return asked === this.floor ? 0 : PillarCode.EC_NO_FLOOR;
  }

  /** Goes on to the next floor, and gives the reward of the one below. */
  climb(): string {
    const reward = this.floorRows()[0]['本层奖励|s'];
    if (this._rows.some((row) => row['层数|d'] === this.floor + 1)) {
      this.floor++;
      this.state = newFloor();
      this.isReset = false;
    }
    this.offer();
    return reward;
  }

  startDay(): void {
    this._swept = 0;
    this.isReset = false;
  }

  beginAnew(): void {
    this.isReset = true;
    this.state = newFloor();
    this.offer();
  }

  sweep(insid: number): number {
    const row = this.floorRows().find((each) => each['副本id|d'] === insid);
    if (!row) return PillarCode.EC_NO_INS;
    if (!this.sweepsLeft()) return PillarCode.EC_SWEPT_COUNT;
    this._swept++;
    this._player.award(row['扫荡奖励|s']);
    return PillarCode.EC_SWEPT_SUCC;
  }

  choose(index: number): number {
    const buff = this.state.offered[index];
    if (!this.state.offered.length) return PillarCode.EC_BUFF_EXIST;
    if (buff === undefined) return PillarCode.EC_BUFF_NULL;
    this.state.chosen.push(buff);
    this.state.offered = [];
    return 0;
  }
}
