import type { Player } from '#sample';
import { chancesIn, draw, oneOf, Peddler, randomBelow } from '#sample';
import { AdventureAsk } from '../AdventureAsk';
import { AdventureEvents } from '../AdventureEvents';
import { CELLS, canClaim, FREE_ROLLS, GOODS, SHOP_REFRESHES } from '../adventureRules';

const ON_SHELF = 4;
const packets = chancesIn('701002_10_50|701002_20_35|701002_50_12|701002_100_3');
/** Foes on the way are weaker than the player by so much: nobody is meant to lose there. */
const MARGIN = 0.75;

export interface Stone {
  readonly cellindex: number;
  readonly eventtype: number;
  readonly param1: number;
  bprocess: boolean;
  /** What was drawn there: it stays until there is room for it. */
  gift?: string;
}

export const newBoard = (player: Player) => ({
  cell: 0,
  rounds: 0,
  claimed: [] as number[],
  stones: stonesOf(player),
});

/** Each round others bar the way, the stronger the further the player has come. */
function stonesOf(player: Player): Stone[] {
  const robots = player.table('mydb_qimiaorobot_tbl');
  const beaten = robots.filter((row) => row['战力|d'] <= MARGIN * player.power).length;
  const foe = (): number => Math.max(1, Math.min(robots.length, beaten - randomBelow(3)));
  return player.table('mydb_qimiaoshijian_tbl').map((row) => ({
    cellindex: row['格子序号|d'],
    eventtype: row['事件类型|d'],
    bprocess: row['事件类型|d'] === AdventureEvents.NONE,
    param1: row['事件类型|d'] === AdventureEvents.FIGHT ? foe() : 0,
  }));
}

/** The way around the marsh, as one player goes it. */
export class MarshBoard {
  private readonly _cells = this._player.table('mydb_qimiaoshijian_tbl');
  readonly rewards = this._player.table('mydb_qimiaoquanshu_tbl');
  readonly peddler = new Peddler(this._player, GOODS);
  state = newBoard(this._player);
  rolls = 0;
  refreshes = this._player.setting(SHOP_REFRESHES);

  constructor(private readonly _player: Player) {}

  startDay() {
    this.rolls = 0;
    this.refreshes = this._player.setting(SHOP_REFRESHES);
    this.sync();
  }

  /** One throw: how far, and whether it closed a round. */
  step(): { readonly points: number; readonly isNewRound: boolean } {
    const points = 1 + randomBelow(6);
    const isNewRound = this.state.cell + points >= CELLS;
    this.state.cell = (this.state.cell + points) % CELLS;
    if (isNewRound) {
      this.state.rounds++;
      this.state.stones = stonesOf(this._player);
    }
    if (this.here.eventtype === AdventureEvents.SHOP) this.bringGoods();
    return { points, isNewRound };
  }

  /** Whoever rolls on takes along what still lies where they stand. */
  pickUp(): string {
    const stone = this.here;
    const gift = stone.bprocess ? '' : this.giftOn(stone);
    if (gift) stone.bprocess = true;
    return gift;
  }

  /** What lies on a stone; '' if it is nothing to take. */
  giftOn(stone: Stone): string {
    const row = this._cells[stone.cellindex - 1];
    if (stone.eventtype === AdventureEvents.ITEM) return row['固定道具奖励|s'];
    if (stone.eventtype === AdventureEvents.REDPACK) {
      const { count, item } = draw(packets, Math.random());
      stone.gift ??= `${item}_${count}`;
    } else if (stone.eventtype === AdventureEvents.BOX) stone.gift ??= oneOf(row['奖励预览|s'].split('|'));
    return stone.gift ?? '';
  }

  bringGoods(): void {
    this.peddler.leave();
    this.peddler.bring(ON_SHELF);
    this.tellGoods();
  }

  sync(): void {
    this._player.send('28.86', {
      curcellindex: this.state.cell + 1,
      finishedrounds: this.state.rounds,
      eventsinfo: this.state.stones,
      roundprizegot: this.state.claimed,
      daydicecount: this.rolls,
      refreshshopcount: this.refreshes,
    });
  }

  tellGoods(): void {
    this._player.send('4.38', { nType: GOODS, goods: this.peddler.list() });
  }

  answer(opttype: number, errcode = 0, param1 = 0, isNewRound = false): void {
    this._player.send('28.85', {
      opttype,
      errcode,
      param1,
      eventtype: this.here.eventtype,
      curcellindex: this.state.cell + 1,
      finishedrounds: this.state.rounds,
      celleventDetail: this.here,
      bFinishedRound: isNewRound,
      // What lay on the way was picked up.
      newmapevents:
        opttype === AdventureAsk.EOT_DICE || opttype === AdventureAsk.EOT_DICETEN || isNewRound
          ? this.state.stones
          : [],
      daydicecount: this.rolls,
      refreshshopcount: this.refreshes,
    });
  }

  get due() {
    return this.rewards.filter((row) => canClaim({ id: row['圈数|d'] }, this.state.rounds, this.state.claimed));
  }

  get hasFree(): boolean {
    return this.rolls < this._player.setting(FREE_ROLLS);
  }

  get here(): Stone {
    return this.state.stones[this.state.cell];
  }
}
