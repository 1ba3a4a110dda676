/*
 * Carries out what one player wants to do about beasts and sends the "32.33" answers. The nests
 * belong to NestGround, which all players' hunts work on through shared state; kept here are only
 * the player's own counts of the day. find, fight and share give 0 or the code of a refusal, which
 * the caller has to pass to refuse. find and share answer at once, while fight answers only when
 * its playback is over. Each full answer carries the player's state, so the client's list and
 * counts are renewed with it.
 */
import type { Answer } from '#game';
import type { Player } from '#sample';
import { Allowance, lookOf, speechOf } from '#sample';
import { pbMonsterNestOperate_eErrorCode as Code } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/pbMonsterNestOperate_eErrorCode';
import { eOperate, HELP, JOIN, NEST_TEAM, TIRED } from '../nestRules';
import type { Harm, Nest, NestGround } from './NestGround';

/** Fights of a day, and as many others who are helped. */
const FIGHTS = 1347; // 妖兽巢的最多挑战次数
/** Explorations that cost nothing. */
const FREE = 2;

/** What a player does about beasts: finds them, fights them, calls others. */
export class NestHunt {
  private _fought = 0;
  private _found = 0;
  /**
   * FIGHTS is the key of a setting, not the number itself. Helps have the same limit as fights but
   * are counted apart.
   */
  private readonly _helps = new Allowance(this._player, this._player.setting(FIGHTS));

  constructor(
    private readonly _player: Player,
    private readonly _ground: NestGround,
  ) {}

  startDay(): void {
    this._fought = this._found = 0;
  }

  /** Says what the player sees now, and more where that was asked. */
  answer(operate: number, more: Answer<'32.33'> = {}): void {
    // What was asked for comes last, so it wins over the general state.
    this._player.send('32.33', { operate, playerid: this._player.id, ...this._state(), ...more });
  }

  /** A nest with all who have fought there. */
  see(nest: Nest): Answer<'32.33'> {
    const info = nest.harms.map((harm) => {
      const { by } = harm;
      const { frame: headFrameId, id: onlyId, level: lev, name: szName, title: titleId } = by;
      const headId = lookOf(this._player, by);
      return {
        damage: this._harmOf(harm),
        info: { onlyId, szName, lev, headId, headFrameId, bodyId: by.body ?? headId, titleId },
      };
    });
    return { showboss: { boss: this._shown(nest), info } };
  }

  refuse(operate: number, ret: number): void {
    this._player.send('32.33', { operate, ret, playerid: this._player.id });
  }

  /** What a player does gives the code of a refusal, or 0. */
  find(bossid: number, realm: number): number {
    const row = this._ground.kinds.find((each) => each['id|d'] === bossid && each['境界|d'] === realm);
    if (!row) return Code.ERR_NoData;
    // Whatever can refuse comes before the free search is counted or the item is paid, so a
    // refusal costs nothing.
    if (!this._meets(row['境界解锁条件|s'])) return Code.ERR_BossUnlock;
    if (this._ground.isKnown(bossid, realm)) return Code.ERR_SameBoss;
    // Only kinds marked as free use up a free search; others are paid for even while some are
    // left.
    if (row['开启免费|d'] && this._found < FREE) this._found++;
    else if (!this._player.pay(row['探索道具|s'])) return Code.ERR_NoItem;
    this.answer(eOperate.FindBoss, this.see(this._ground.appear(this._player, row)));
    return 0;
  }

  /**
   * The checks that cost nothing come first; only then is a help, a fight of the day or a payment
   * taken. Whoever is in the nest already skips the checks for place, unlocking and cost, but not
   * the rest between two fights.
   */
  fight(nest: Nest | undefined, type: number): number {
    const player = this._player;
    const ground = this._ground;
    if (!nest || nest.life <= 0 || nest.endtime <= player.now) return Code.ERR_NoBoss;
    const own = nest.harms.find(({ by }) => by === player);
    if (own && own.last + nest.level['战斗冷却时间|d'] > player.now) return Code.ERR_CoolTime;
    if (!own && !ground.hasPlaceFor(nest, player)) return Code.ERR_JoinMax;
    if (!player.teams[0].infos.length && !player.teams[NEST_TEAM].infos.length) return Code.ERR_Formation;
    // Nobody helps themselves.
    const isHelp = type === HELP && nest.finder !== player;
    if (!own && !this._meets(ground.rowOf(nest)[isHelp ? '协战条件|s' : '境界解锁条件|s'])) return Code.ERR_BossUnlock;
    if (!own && isHelp && !this._helps.take()) return TIRED;
    // Whoever is in it already fights on without paying again, and help is free.
    if (!own && !isHelp && this._fought < player.setting(FIGHTS)) this._fought++;
    else if (!own && !isHelp && !player.pay(nest.level['参战消耗|s'])) return Code.ERR_JoinNum;
    // The battle gets the life that is left as a share: 250 of 1000 gives 0.25.
    const left = nest.life / ground.lifeOf(nest);
    const { harm, record } = player.battle({
      insid: nest.level['副本id|d'],
      team: NEST_TEAM,
      foeLives: new Map([[0, left]]),
    });
    // The first fight settles the type. Who came as a helper stays one, and gets a helper's half,
    // even if they later ask to join.
    const fighttype = own?.fighttype ?? (isHelp ? HELP : JOIN);
    // Entering before playback holds the place, starts the rest and lets the fighter be paid if
    // the beast falls or leaves meanwhile. The full harm is noted as dealt here; hurt later takes
    // from the beast no more than it has left.
    ground.enter(nest, player, fighttype, harm);
    player.play(record, () => {
      ground.hurt(nest, player, harm, fighttype);
      return { tell: () => this.answer(eOperate.SeeBoss, this.see(nest)) };
    });
    return 0;
  }

  share(nest: Nest | undefined, channel: number): number {
    if (!nest) return Code.ERR_NoBoss;
    if (nest.finder !== this._player) return Code.ERR_NotFinder;
    const hard = nest.level['难度文字|s'];
    const realm = nest.level['境界文字|s'];
    const name = this._ground.kinds.find((row) => row['id|d'] === nest.level['id|d'])!['名字|s'];
    const text = `我发现了${hard}难度的${realm}${name}，快来助我一臂之力。`;
    // The beast becomes visible to all only if the channel took the message. The answer below goes
    // out either way.
    if (speechOf(this._player).get(this._player)?.(channel, text, { chatspecialtype: 4, i64parm1: nest.key }))
      nest.isShared = true;
    this.answer(eOperate.ShareBoss, this.see(nest));
    return 0;
  }

  private _harmOf({ by, damage, fighttype, last }: Harm) {
    return { playerid: by.id, damage, fighttype, lastfighttime: last };
  }

  private _shown({ endtime, finder, key, level, life }: Nest) {
    return {
      onlyid: key,
      bossid: level['id|d'],
      realm: level['境界|d'],
      hardlv: level['难度|d'],
      endtime,
      finder: finder.id,
      nowhp: life,
    };
  }

  private _state() {
    return {
      playerinfo: {
        fightcount: this._player.setting(FIGHTS) - this._fought,
        freefindcount: Math.max(0, FREE - this._found),
      },
      fightboss: this._ground.visible().map((nest) => {
        // Only the player's own harm goes into the list; see() gives everybody's.
        const own = nest.harms.find(({ by }) => by === this._player);
        return { boss: this._shown(nest), info: own ? this._harmOf(own) : null };
      }),
    };
  }

  /** "1_6|2_10": the star of a hero, the day of the server. */
  private _meets(conditions: string): boolean {
    // All conditions must hold. "1_6|2_10" asks for a hero star of at least 6 and a server day
    // above 10, so day 10 itself is too early.
    return conditions
      .split('|')
      .map((pair) => pair.split('_').map(Number))
      .every(([kind, value]) => (kind === 1 ? this._player.done('heroStar') >= value : this._player.serverDay > value));
  }
}
