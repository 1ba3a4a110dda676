import type { Answer } from '#game';
import type { Player, StoredFight } from '#sample';
import { archiveOf, briefingOf, Investment, plain, postOf, sample, warGodOf } from '#sample';
import { AltarAsk, AltarState, BOSS_FIGHT, MOST, TEAM } from './altarRules';

const HOUR = 3600;
/** Until then of a day all practise. */
const PRACTICE_ENDS = 20 * HOUR;
/** Until then one challenges. */
const CHALLENGE_ENDS = 20.5 * HOUR;
/** Until then all give chase. */
const CHASE_ENDS = 22 * HOUR;
/** The first demon. */
const FIRST = 67902101;
/** The demon changes every so many levels. */
const LEVELS = 5;
const ROUNDS = 15;
const KEPT = 20;
/** Codes of "2.108". */
const Refusal = { ABSENT: 1, NO_TRIES: 2, NOT_YOU: 3, FAILED: 6 } as const;
const LADDER = 87;

interface Altar {
  level: number;
  /** What is left of its life, by place, and on which day: it recovers overnight. */
  lives: ReadonlyMap<number, number>;
  hurt: number;
  /** The day on which it fell. */
  fell: number;
  fights: readonly { readonly fight: StoredFight; readonly by: Player }[];
}

/** A demon that all players of a server practise on, challenge and chase by the hour. */
export default sample((player) => {
  const altar = player.shared('altar', (): Altar => ({ level: 1, lives: new Map(), hurt: -1, fell: -1, fights: [] }));
  const rows = player.table('mydb_chiyoutiaozhan_tbl');
  const used = { slfighttime: 0, fighttimeused: 0, cfighttimeused: 0 };
  let practised: Altar['fights'] = [];
  let told = '';
  /** A fight that isn't settled yet: the next one begins with what it leaves. */
  let isFighting = false;
  const needed = player.row('mydb_FunctionOpen_tbl', LADDER)!['开启等级|d'];

  const rowNow = () => rows.find((row) => row['蚩尤等级|d'] === altar.level) ?? rows.at(-1)!;
  const second = (): number => player.now - player.beginOf(player.today);
  const state = (): number => {
    const now = second();
    if (now < PRACTICE_ENDS) return AltarState.FREE;
    // Where nobody is supreme, all give chase at once.
    if (now < CHALLENGE_ENDS && altar.fell !== player.today && warGodOf(player).supreme) return AltarState.CHA;
    return now < CHASE_ENDS ? AltarState.ALL : AltarState.NONE;
  };
  /** All that is the same for everybody: it can also change while somebody else fights. */
  const common = (): string => [state(), altar.level, warGodOf(player).supreme?.id].join(' ');
  const tell = (): void => {
    told = common();
    const now = state();
    const ends = now === AltarState.CHA ? CHALLENGE_ENDS : now === AltarState.ALL ? CHASE_ENDS : 0;
    player.send('2.106', {
      cylev: altar.level,
      cyfightstate: now,
      godonlyid: warGodOf(player).supreme?.id ?? 0,
      selfinfo: { ...used },
      limitendtime: ends && player.beginOf(player.today) + ends,
    });
  };
  const answer = (optype: number, thecode = 0) => player.send('2.108', { onlyid: player.id, optype, thecode });

  const fall = (row: ReturnType<typeof rowNow>): void => {
    altar.fell = player.today;
    altar.lives = new Map();
    altar.level = Math.min(rows.length, altar.level + 1);
    // Who has not found the way here yet knows nothing of it.
    for (const each of player.players)
      if (each !== player && each.level >= needed)
        postOf(player).send(each, {
          title: '坛下之影散了',
          text: `${plain(player.name)}把它打散了。影子落下来的东西，人人有份。`,
          items: row['追击奖励预览|s'],
        });
  };

  const fight = (optype: number): void => {
    const row = rowNow();
    const isChallenge = optype === AltarAsk.CHALLENGE;
    const insid = FIRST + Math.floor((row['蚩尤等级|d'] - 1) / LEVELS);
    const { foeLives, record, win } = player.battle({
      insid,
      team: TEAM,
      foeLives: isChallenge && altar.hurt === player.today ? altar.lives : undefined,
    });
    const noted = { fight: player.lastFights[0], by: player };
    archiveOf(player).keep(noted.fight);
    if (optype === AltarAsk.PRACTICE) practised = [noted, ...practised].slice(0, KEPT);
    else altar.fights = [noted, ...altar.fights].slice(0, KEPT);
    isFighting = true;
    player.play(record, () => {
      isFighting = false;
      const gifts = isChallenge ? [row['挑战奖励|s'], ...(win ? [row['击杀奖励|s']] : [])] : [row['追击奖励预览|s']];
      if (isChallenge) Object.assign(altar, { lives: foeLives, hurt: player.today });
      if (isChallenge && win) fall(row);
      return { items: optype === AltarAsk.PRACTICE ? '' : new Investment(player).sumOf(...gifts), tell };
    });
  };

  const tries = {
    [AltarAsk.PRACTICE]: ['slfighttime', MOST.practice, AltarState.FREE],
    [AltarAsk.CHALLENGE]: ['fighttimeused', MOST.challenge, AltarState.CHA],
    [AltarAsk.CHASE]: ['cfighttimeused', MOST.chase, AltarState.ALL],
  } as const;

  const briefings = (fights: Altar['fights']): Answer<'2.108'>['cache1'] =>
    fights.map(({ by, fight: stored }) => ({ ...briefingOf(stored, by), resulttype: BOSS_FIGHT, roundsmax: ROUNDS }));

  return {
    login: tell,
    newDay: () => {
      Object.assign(used, { slfighttime: 0, fighttimeused: 0, cfighttimeused: 0 });
      tell();
    },
    passes: () => {
      if (common() !== told) tell();
    },
    '2.107': ({ optype }) => {
      if (optype === AltarAsk.RECORDS)
        return player.send('2.108', {
          onlyid: player.id,
          optype,
          cache1: briefings(practised),
          cache2: briefings(altar.fights),
        });
      const rule = tries[optype as keyof typeof tries];
      if (!rule) return;
      const [counter, most, when] = rule;
      if (isFighting || player.level < needed) return answer(optype, Refusal.FAILED);
      if (state() !== when) return answer(optype, Refusal.ABSENT);
      if (used[counter] >= player.setting(most)) return answer(optype, Refusal.NO_TRIES);
      if (optype === AltarAsk.CHALLENGE && warGodOf(player).supreme !== player) return answer(optype, Refusal.NOT_YOU);
      used[counter]++;
      answer(optype);
      fight(optype);
    },
  };
});
