/*
 * Counts a player's battles of the day and answers with messages: 16.77 tells the state of the
 * bosses, 16.78 the outcome of a battle, 16.79 the count. A battle first passes `_refusal`; only
 * code 0 lets it be counted, strike the shared boss and bring prizes. Callers bring the bosses up
 * to date with goOn beforehand.
 */
import type { Player } from '#sample';
import { oneOf } from '#sample';
import { LUCK, termsOf } from '../bossWords';
import { CHALLENGES } from '../CSBossCmd';
import type { CrossBosses } from './CrossBosses';
import { harmOf } from './CrossBosses';

/** Codes of "16.78". */
const Refusal = {
  ASLEEP: 1,
  NO_TIME: 2,
  GONE: 3,
  NO_TEAM: 4,
  UNMET: 5,
} as const;

/**
 * CrossBosses does not export its interface, so the type is taken from what find returns.
 */
type Boss = ReturnType<CrossBosses['find']>;

/** A player's battles against the bosses, some a day. */
export class BossChallenges {
  private _fought = 0;

  constructor(
    private readonly _player: Player,
    private readonly _bosses: CrossBosses,
  ) {}

  startDay(): void {
    this._fought = 0;
    // leftfighttime carries the battles already fought: 0 in the morning, 1 after the first.
    this._player.send('16.79', { leftfighttime: this._fought });
  }

  /** All bosses, and who has struck this one. */
  tell(boss: Boss): void {
    const bossrank = this._bosses.rankingOf(boss);
    this._player.send('16.77', { infos: this._bosses.infos, leftfighttime: this._fought, bossrank });
  }

  fight(boss: Boss): void {
    const player = this._player;
    const thecode = this._refusal(boss);
    if (thecode) {
      player.send('16.78', { thecode });
      return;
    }
    // Counted after the refusal, so a refused attempt costs nothing.
    this._fought++;
    const { harm, record } = player.battle({ insid: boss.row['关卡id|d'] });
    // The blow must land before the prizes and the answer are put together: it decides the prize
    // for the kill, and the ranking and health sent below include it.
    const isDown = this._bosses.strike(boss, harm);
    const rare = boss.row['概率奖励展示|s'].split('|');
    const prizes = [
      boss.row['挑战奖励|s'],
      ...(isDown ? [boss.row['击杀奖励|s']] : []),
      ...(Math.random() < LUCK ? [oneOf(rare)] : []),
    ];
    const gained = player.gain(prizes.join('|'));
    player.send('16.78', {
      thecode: 0,
      leftfighttime: this._fought,
      bossrank: this._bosses.rankingOf(boss),
      selboss: boss.row['BOSSid|d'],
      simpleinfo: this._bosses.infoOf(boss),
      fightresult: record,
      fightprizes: gained.map(({ itemcount, itemid }) => ({ itemid, itemcount })),
    });
  }

  private _refusal(boss: Boss): number {
    const player = this._player;
    // Harm is kept from the fall until the return, so any harm on an absent boss means that it has
    // fallen.
    if (boss.back) return harmOf(boss) ? Refusal.GONE : Refusal.ASLEEP;
    if (this._fought >= CHALLENGES) return Refusal.NO_TIME;
    if (!player.teams[0].infos.length) return Refusal.NO_TEAM;
    // With "5_3", two heroes of five stars give UNMET and three give 0. A hero whose card has no
    // row counts as 0 stars.
    const { count, star } = termsOf({ condi: boss.row['挑战条件|s'] });
    const able = [...player.heroes.values()].filter(
      (hero) => (player.row('mydb_cardobj_tbl', player.lifted(hero).cardid)?.['星级|d'] ?? 0) >= star,
    );
    return able.length < count ? Refusal.UNMET : 0;
  }
}
