/*
 * Answers the player's lookups from the cups and takes guesses. Battles are shaped by CampNews, so
 * a fight still playing gives away no result here either. Lookups across camps turn the cups
 * first, while those on the player's own camp read its cup as it stands.
 */
import type { Player } from '#sample';
import { lookOf, standOf } from '#sample';
import { CAMPS, Stage, SupremeRet, TEAM } from '../supremeRules';
import type { CampCups } from './CampCups';
import { STAGES } from './CampCups';
import type { CampFighter } from './CampFighter';
import type { CampNews } from './CampNews';

/** Guesses, fights and places that players look up. */
export class CampRecords {
  constructor(
    private readonly _player: Player,
    private readonly _cups: CampCups,
    private readonly _fighter: CampFighter,
    private readonly _news: CampNews,
  ) {}

  guess(side: number): number {
    const cup = this._fighter.cup;
    const isTime = !!cup.now && cup.now.round >= STAGES[0];
    // The bet is placed last, after the round and the fighter have been checked, because the call
    // itself changes the cup. A truthy answer from it means refusal. The client's sides 1 and 2
    // become 0 and 1.
    return isTime && this._fighter.isOpen && !cup.bet(this._player, side - 1)
      ? SupremeRet.ERR_Success
      : SupremeRet.ERR_NoGuess;
  }

  get guesses() {
    const cup = this._fighter.cup;
    return {
      battleinfo: cup
        .betsOf(this._player)
        .map(({ match, side }) => ({ ...this._news.battleOf(cup, match), guessside: side === 1 })),
    };
  }

  get ownFights() {
    const cup = this._fighter.cup;
    const matches = cup.tournament.rounds.flatMap((_, round) => cup.tournament.matchOf(this._player, round) ?? []);
    // A fight still playing is left out entirely, otherwise the win and loss counts would give its
    // result away.
    const fought = matches.filter((match) => match.result && !this._news.isPlaying(cup, match));
    // Won when both comparisons agree: a player on the right wins if leftWins is false, as false
    // === false.
    const wins = fought.filter(({ left, result }) => result!.leftWins === (left === this._player)).length;
    const battleinfo = fought.map((match) => this._news.battleOf(cup, match));
    return { battleinfo, wincount: wins, losecount: fought.length - wins };
  }

  bracket(camp: number) {
    // An unknown camp gives index -1 and so no cup, which ends in an empty stageinfo.
    const cup = this._cups.all[CAMPS.indexOf(camp)];
    cup?.turn();
    // Who meets next tells who has won.
    const rounds = cup?.tournament.rounds.slice(STAGES[0], cup.seen + 1) ?? [];
    // Stages follow the position in the slice: with STAGES[0] at 5 and seen at 6, rounds 5 and 6
    // become TOP_8 and TOP_8 + 1.
    const stageinfo = rounds.map((matches, i) => ({
      stage: Stage.TOP_8 + i,
      roundinfo: [{ round: 1, battleinfo: matches.map((match) => this._news.battleOf(cup, match)) }],
    }));
    return { camp, stageinfo };
  }

  get supremes() {
    // Camps without a champion are skipped, yet the index still comes from all cups, so CAMPS[i]
    // stays the right camp.
    const supreme = this._cups.all.flatMap((cup, i) => {
      cup.turn();
      const best = cup.champion;
      if (!best) return [];
      const look = lookOf(this._player, best);
      const info = { szName: best.name, onlyId: best.id, bodyId: best.body ?? look, lev: best.level, headId: look };
      return [{ camp: CAMPS[i], fightscore: standOf(best, TEAM).power, info: { ...info, headFrameId: best.frame } }];
    });
    return { supremeinfo: { supreme } };
  }

  get ranking() {
    const { standing, wins } = this._fighter.cup.table;
    const all = standing.map((person) => this._news.sideOf(person, wins.get(person) ?? 0));
    return { rankinfo: { camp: this._fighter.camp, player: all } };
  }
}
