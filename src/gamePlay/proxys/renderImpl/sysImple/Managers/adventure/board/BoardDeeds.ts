import type { Player } from '#sample';
import { chancesIn, postOf, Sale } from '#sample';
import { AdventureAsk } from '../AdventureAsk';
import { AdventureEvents } from '../AdventureEvents';
import { DICE, TEN } from '../adventureRules';
import type { MarshBoard, Stone } from './MarshBoard';
import { newBoard } from './MarshBoard';

export const Refusal = {
  EC_NOOPEN: 1,
  EC_NODICE: 2,
  EC_HASDONE: 4,
  EC_ETC: 5,
  EC_PRIZEGOT: 6,
  EC_NOROUND: 7,
  EC_NOPACK: 8,
  EC_NOEVENT: 9,
  EC_NOPRIZE: 13,
  EC_NOREFRESH: 14,
} as const;
/** Of sales, as the board says it. */
const refusals: Readonly<Record<number, number>> = { [Sale.DONE]: 0, [Sale.SOLD_OUT]: 12, [Sale.TOO_DEAR]: 11 };
const MISSING = 10;

/** Rolls of the dice, and what a player does where they lead. */
export class BoardDeeds {
  private _isFighting = false;

  constructor(
    private readonly _player: Player,
    private readonly _board: MarshBoard,
  ) {}

  roll(): void {
    const board = this._board;
    // A stone with a die still leads on for nothing.
    if (board.here.eventtype === AdventureEvents.DICE && !board.here.bprocess) {
      this.handle();
      return;
    }
    if (!board.hasFree && !this._player.pay(`${DICE}_1`)) {
      board.answer(AdventureAsk.EOT_DICE, Refusal.EC_NODICE);
      return;
    }
    const found = board.pickUp();
    if (found) this._player.award(found);
    board.rolls++;
    const { isNewRound, points } = board.step();
    board.answer(AdventureAsk.EOT_DICE, 0, points, isNewRound);
  }

  /** Whatever lies on the way is picked up, and whoever bars it is fought at once. The last stone is left to the player. */
  rollTen(): void {
    const player = this._player;
    const board = this._board;
    if (!player.pay(`${DICE}_${TEN}`)) {
      board.answer(AdventureAsk.EOT_DICETEN, Refusal.EC_NODICE);
      return;
    }
    const gains = [board.pickUp()];
    let lost = 0;
    let isNewRound = false;
    // A stone with a die still leads on for nothing.
    const isOnDie = board.here.eventtype === AdventureEvents.DICE && !board.here.bprocess;
    if (isOnDie) board.here.bprocess = true;
    for (let left = TEN + Number(isOnDie); left > 0; left--) {
      isNewRound = board.step().isNewRound || isNewRound;
      const stone = board.here;
      if (left === 1) break;
      if (stone.eventtype === AdventureEvents.DICE) left++;
      const foe = player.table('mydb_qimiaorobot_tbl')[stone.param1 - 1];
      const isWon = !foe || player.battle({ insid: foe['副本id|d'] }).win;
      if (!isWon) lost++;
      else gains.push(foe?.['奖励|s'] ?? board.giftOn(stone));
      stone.bprocess = true;
    }
    const items = gains.filter(Boolean).join('|');
    if (items) player.award(items);
    board.answer(AdventureAsk.EOT_DICETEN, 0, lost, isNewRound);
  }

  handle(): void {
    const board = this._board;
    const stone = board.here;
    const { eventtype } = stone;
    if (stone.bprocess)
      board.answer(AdventureAsk.EOT_PROCESSEVENT, eventtype ? Refusal.EC_HASDONE : Refusal.EC_NOEVENT);
    else if (eventtype === AdventureEvents.FIGHT) this._fight(stone);
    else if (eventtype === AdventureEvents.DICE) {
      stone.bprocess = true;
      const { isNewRound, points } = board.step();
      board.answer(AdventureAsk.EOT_PROCESSEVENT, 0, points, isNewRound);
    } else {
      const gift = board.giftOn(stone);
      if (!gift) {
        board.answer(AdventureAsk.EOT_PROCESSEVENT, Refusal.EC_NOEVENT);
        return;
      }
      if (!this._player.hasRoomFor(gift)) {
        board.answer(AdventureAsk.EOT_PROCESSEVENT, Refusal.EC_NOPACK);
        return;
      }
      stone.bprocess = true;
      const infos = this._player.gain(gift);
      board.answer(AdventureAsk.EOT_PROCESSEVENT);
      // The player has seen the thing that lay there, and takes it.
      if (eventtype !== AdventureEvents.ITEM) this._player.send('28.43', { infos });
    }
  }

  claim(rounds: number): void {
    const board = this._board;
    const row = board.rewards.find((each) => each['圈数|d'] === rounds);
    let code = 0;
    if (!row) code = Refusal.EC_NOPRIZE;
    else if (board.state.claimed.includes(rounds)) code = Refusal.EC_PRIZEGOT;
    else if (rounds > board.state.rounds) code = Refusal.EC_NOROUND;
    else if (!this._player.hasRoomFor(row['奖励|s'])) code = Refusal.EC_NOPACK;
    if (row && !code) {
      board.state.claimed.push(rounds);
      this._player.award(row['奖励|s']);
    }
    board.answer(AdventureAsk.EOT_GETROUNDPRIZE, code, rounds);
  }

  buy(id: number): void {
    const { code, items } = this._board.peddler.sell(id);
    if (code === Sale.DONE) {
      this._board.tellGoods();
      this._player.send('28.43', {
        infos: chancesIn(items).map(({ count, item }) => ({ itemid: item, itemcount: count })),
      });
    }
    this._board.answer(AdventureAsk.EOT_BUYSHOP, refusals[code] ?? MISSING);
  }

  refresh(): void {
    const board = this._board;
    const code = board.refreshes > 0 ? 0 : Refusal.EC_NOREFRESH;
    if (!code) {
      board.refreshes--;
      board.bringGoods();
    }
    board.answer(AdventureAsk.EOT_REFRESHSHOP, code);
  }

  /** What was reached comes by mail, and the next festival begins at the jetty. */
  over(): void {
    const board = this._board;
    const items = [...board.due.map((row) => row['奖励|s']), board.pickUp()].filter(Boolean);
    const text = '这一趟绕泽结束了，还没领的随信送到。';
    if (items.length) postOf(this._player).send(this._player, { title: '绕泽一圈', text, items: items.join('|') });
    board.state = newBoard(this._player);
    board.peddler.leave();
    board.sync();
    board.tellGoods();
  }

  get waits(): boolean {
    return this._board.hasFree || this._board.refreshes > 0 || this._board.due.length > 0;
  }
  get invites(): boolean {
    return this._player.count(DICE) > 0;
  }

  private _fight(stone: Stone): void {
    const row = this._player.table('mydb_qimiaorobot_tbl')[stone.param1 - 1];
    if (!row || this._isFighting) {
      this._board.answer(AdventureAsk.EOT_PROCESSEVENT, Refusal.EC_ETC);
      return;
    }
    this._isFighting = true;
    this._player.play(this._player.fight(row['副本id|d']), (win) => {
      this._isFighting = false;
      const items = win && !stone.bprocess ? row['奖励|s'] : '';
      if (win) stone.bprocess = true;
      return { items, tell: () => this._board.answer(AdventureAsk.EOT_PROCESSEVENT) };
    });
  }
}
