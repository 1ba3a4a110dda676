/*
 * Takes a player's bets, pays them out and tells the player about them. The bets of all players
 * lie in one list in the shared season: `place` adds to it, `pay` settles whatever is decided in
 * it, no matter whose it is, and `tell` picks out the player's own. A bet is open until its fight
 * has sections, and `isPaid` then decides what may be shown.
 */
import type { Player } from '#sample';
import { isPlayer, lookOf, payBet, restLine, storedFight } from '#sample';
import { leftWon } from '../GodField';
import { LINE_UP, MOST_BET, MOST_FIGHTS, ODDS, Stage, SubPeriod, WHOLE } from '../tournamentRules';
import type { GodClock } from './GodClock';
import type { Bet, GodFights } from './GodFights';

/**
 * Stands before the amount in costs and winnings alike: a bet of five costs `701125_5`.
 */
const BET_COIN = 701125;

/**
 * None may be 0, which `place` takes for a bet that was made.
 */
const Refusal = {
  EC_NOBETCOIN: 1,
  EC_MAXLIMIT: 2,
  EC_WRONGPERIOD: 3,
  EC_NOFIGHT: 4,
  EC_ETC: 5,
  EC_BET: 6,
  EC_MAXFIGHTS: 7,
  EC_OWN: 8,
} as const;

/** What players bet on the fights of others. */
export class GodBets {
  constructor(
    private readonly _player: Player,
    private readonly _clock: GodClock,
    private readonly _fights: GodFights,
  ) {}

  place(fightid: number, betnum: number, winside: number): void {
    const errcode = this._bet(fightid, betnum, winside);
    // `_bet` appends a new bet at the end, so the last one is the one just made.
    const made = errcode ? null : this._fights.state.bets.at(-1);
    this._player.send('31.108', { fightid, betnum, winside, errcode, newbetinfo: made && this._betInfoOf(made) });
  }

  /** Somebody has bet on the player's fight: its line-up, which the ladder shares, rests until it begins. */
  get rests(): boolean {
    const { bets, fields } = this._fights.state;
    const isOpen = this._clock.time.sub === SubPeriod.BET;
    return (
      isOpen && bets.some(({ field, fight }) => !fight.sections.length && fields[field].matchOf(this._player) === fight)
    );
  }

  /** Those whose fights nobody watches any more. */
  pay(isFighting: boolean): void {
    const season = this._fights.state;
    for (const bet of season.bets) {
      const { amount, field, fight, player: who, side } = bet;
      // Results are fixed before the round has been shown, so bets on the latest round wait while
      // it is being fought. Those on earlier rounds are paid even then.
      const isOn = isFighting && season.fields[field].rounds.at(-1)?.includes(fight);
      if (bet.isPaid || !fight.sections.length || isOn) continue;
      // Lost bets are marked, too: it keeps a bet from being settled twice and lets `tell` reveal
      // the result.
      bet.isPaid = true;
      // The stake was taken when the bet was placed, so a loser needs nothing more. Winnings are
      // rounded down: at odds of 1.5 a bet of 3 brings 4.
      if (leftWon(fight) === (side === 0))
        payBet(
          who,
          side === 0 ? fight.left : fight.right,
          `${BET_COIN}_${Math.floor((amount * this._player.setting(ODDS)) / WHOLE)}`,
        );
    }
  }

  tell(): void {
    const player = this._player;
    const bets = this._fights.state.bets.filter((bet) => bet.player === player);
    // Both lists come from the same bets in the same order. A bet that isn't paid reports 2 for
    // the winner, even if its fight is already decided.
    player.send('31.110', {
      betinfos: bets.map((each) => this._betInfoOf(each)),
      simpleinfos: bets.map(({ fight, isPaid }) => ({
        fightid: fight.id,
        winside: isPaid ? (leftWon(fight) ? 0 : 1) : 2,
        attackerheadid: lookOf(player, fight.left),
        attackerheadframeid: fight.left.frame,
        attackername: fight.left.name,
        enemyheadid: lookOf(player, fight.right),
        enemyheadframeid: fight.right.frame,
        enemyname: fight.right.name,
        // While it is fought nobody can look ahead.
        recordid: isPaid ? fight.sections.flatMap(({ record }) => (storedFight(player, record) ? record : [])) : [],
      })),
    });
  }

  private _bet(id: number, amount: number, side: number): number {
    const season = this._fights.state;
    const player = this._player;
    const { period, sub } = this._clock.time;
    const field = season.fields.findIndex(({ fights }) => fights.some((fight) => fight.id === id));
    // Only the latest round takes bets. An older fight is still found in its field, so it is
    // refused for the period and not as unknown.
    const fight = season.fields[field]?.rounds.at(-1)?.find((each) => each.id === id);
    // Just the bets on undecided fights, so decided ones no longer count towards the limit.
    const bets = season.bets.filter((each) => each.player === player && each.fight.sections.length === 0);
    if (player.level < this._clock.needed) return Refusal.EC_ETC;
    if (field < 0) return Refusal.EC_NOFIGHT;
    if (!fight || sub !== SubPeriod.BET || period < Stage.GROUPS) return Refusal.EC_WRONGPERIOD;
    // The amount becomes part of the cost line below, so it has to be a whole number of at least 1
    // by then.
    if (![0, 1].includes(side) || !Number.isInteger(amount) || amount < 1) return Refusal.EC_ETC;
    // Nobody gains from a defeat of their own.
    if (fight.left === player || fight.right === player) return Refusal.EC_OWN;
    if (bets.some((each) => each.fight === fight)) return Refusal.EC_BET;
    if (bets.length >= player.setting(MOST_FIGHTS)) return Refusal.EC_MAXFIGHTS;
    if (amount > player.setting(MOST_BET)) return Refusal.EC_MAXLIMIT;
    // Has to be the last check, because it takes the coins: whoever is refused earlier has paid
    // nothing.
    if (!player.pay(`${BET_COIN}_${amount}`, true)) return Refusal.EC_NOBETCOIN;
    for (const person of [fight.left, fight.right]) if (isPlayer(person)) restLine(person, LINE_UP);
    season.bets = [...season.bets, { player, fight, field, amount, side, isPaid: false }];
    return 0;
  }

  private _betInfoOf({ amount: betnum, fight, side: betside }: Bet) {
    return {
      fightid: fight.id,
      period: fight.period,
      round: fight.round,
      betnum,
      betside,
    };
  }
}
