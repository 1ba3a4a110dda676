import type { Player } from '#sample';
import { dayOf, fenOf, postOf } from '#sample';

const Cycle = { DONE: 0, GOT: 1, NOT_REACHED: 2 } as const;
/** Fen in a yuan. */
const YUAN = 100;
/** Days of a cycle. */
const CYCLE = 7;
const NEW_SERVER = 2;

/** What comes back for money paid: on new servers, and in each cycle. */
export class PaidPerks {
  private _paidToday = 0;
  /** While the server was new. */
  private _paidNew = 0;
  /** Stays true until the player has seen the day after. */
  private _countsNew = this._player.serverDay <= NEW_SERVER;
  private _paidCycle = 0;
  /** Had already: a bit for each. */
  private _rebates = 0n;
  private _cycle = cycleOf(this._player.today);
  private readonly _tiers = new Set<number>();

  constructor(private readonly _player: Player) {}

  tell(): void {
    const player = this._player;
    player.send('2.158', { rmb: this._paidToday });
    player.send('2.157', { rebate_got: Number(this._rebates), totalrmb: this._paidNew });
    player.send('28.102', {
      curround: 1 + (this._cycle % 2),
      roundstarttime: player.beginOf(this._cycle * CYCLE),
      currechargermb: this._paidCycle,
      gotindexs: [...this._tiers],
    });
  }

  claimTier(id: number): number {
    const tier = this._player.row('mydb_zhizunhaoli_tbl', id);
    if (!tier || tier['轮数|d'] !== 1 + (this._cycle % 2) || this._paidCycle < tier['充值额度|d'])
      return Cycle.NOT_REACHED;
    if (this._tiers.has(id)) return Cycle.GOT;
    this._tiers.add(id);
    this._player.award(tier['对应奖励|s']);
    return Cycle.DONE;
  }

  /** A new cycle counts anew. */
  turn(): void {
    const now = cycleOf(this._player.today);
    if (now === this._cycle) return;
    this._mailRest('至尊好礼', this._dueTiers());
    this._cycle = now;
    this._paidCycle = 0;
    this._tiers.clear();
  }

  startDay(): void {
    this._paidToday = 0;
    if (this._player.serverDay > NEW_SERVER) {
      this._mailRest('首日返利', this._takeRebates());
      this._countsNew = false;
    }
    this.turn();
  }

  pay(id: number, ordered: number): void {
    const yuan = fenOf(this._player, id) / YUAN;
    // Also what was ordered yesterday: no other day would count it.
    this._paidToday += yuan;
    if (cycleOf(dayOf(ordered)) === this._cycle) this._paidCycle += yuan;
    if (this._player.serverDay <= NEW_SERVER) this._paidNew += yuan;
    this.tell();
  }

  /** What a cycle, or the server's first days, that are just over leave behind for money that comes too late. */
  get lacks() {
    const isOver = cycleOf(this._player.today) !== this._cycle;
    const isOld = this._countsNew && this._player.serverDay > NEW_SERVER;
    return [
      ...(isOver ? this._tiersNow.map((tier) => lackOf(tier, this._paidCycle)) : []),
      ...(isOld ? this._tiersNew.map((tier) => lackOf(tier, this._paidNew)) : []),
    ];
  }

  /** All that is due of the rebate for new servers. */
  claimRebates(): void {
    const due = this._player.serverDay > NEW_SERVER ? [] : this._takeRebates();
    if (!due.length) return;
    this._player.award(due.map((tier) => tier['对应奖励|s']).join('|'));
    this.tell();
  }

  /** What was paid for and not claimed comes by mail when its time is over. */
  private _mailRest(title: string, due: readonly { readonly '对应奖励|s': string }[]): void {
    const items = due.map((tier) => tier['对应奖励|s']).join('|');
    if (items) postOf(this._player).send(this._player, { title, text: '充值达成而没有领取的奖励，随信送到。', items });
  }

  private _takeRebates() {
    const due = this._tiersNew.filter(
      (tier) => this._paidNew >= tier['充值额度|d'] && !(this._rebates & (1n << BigInt(tier['序号|d']))),
    );
    for (const tier of due) this._rebates |= 1n << BigInt(tier['序号|d']);
    return due;
  }

  private _dueTiers() {
    return this._tiersNow.filter((tier) => this._paidCycle >= tier['充值额度|d'] && !this._tiers.has(tier['序号|d']));
  }

  private get _tiersNew() {
    return this._player.table('mydb_pellumarxinquleichong_tbl');
  }
  private get _tiersNow() {
    return this._player.table('mydb_zhizunhaoli_tbl').filter((tier) => tier['轮数|d'] === 1 + (this._cycle % 2));
  }
}

const lackOf = (tier: { readonly '充值额度|d': number; readonly '对应奖励|s': string }, paid: number) => ({
  fen: (tier['充值额度|d'] - paid) * YUAN,
  items: tier['对应奖励|s'],
});

const cycleOf = (day: number): number => Math.floor(day / CYCLE);
