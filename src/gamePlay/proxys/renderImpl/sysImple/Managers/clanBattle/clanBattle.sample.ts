import type { Guild, Person, Player, Row } from '#sample';
import {
  clockOf,
  contestField,
  fightersAt,
  guildsOf,
  heraldOf,
  isPlayer,
  lookOf,
  News,
  once,
  plain,
  randomBelow,
  sample,
  simpleInfo,
  weekdayOf,
  weekOf,
} from '#sample';
import { MapActType } from '../Others/MapActType';
import {
  CHALLENGES,
  emErrtype,
  PLACES,
  emClanbattleQueryType as Query,
  REFUSALS,
  RecordType,
  STRENGTH,
} from './battleRules';
import { sessionOf } from './sessionOf';

const ACT = MapActType.CLAN_BATTLE;
const LEAGUE = 1;
/** Results of what members do here. */
const Ret = { NONE_LEFT: 6, WRONG_STAR: 7, WRONG_TARGET: 8, NO_GUILD: 9, LIKED: 15, NOTHING: 16 } as const;
const MERIT = 701144;
const MERITS = ['简单难度功勋|d', '普通难度功勋|d', '困难难度功勋|d'] as const;
const DAY = 86_400;
/** Days that are made up for after nobody was there. */
const MISSED = 7;
/** Points that the winner of a battle gains: who wins all evenings of a season reaches the highest tier. */
const WON = 210;
/** Points that the loser gains all the same. */
const LOST = 15;
/** What the guild's level of strength adds to the defence of its members, in ten thousandths. */
const DEFENCE = 5;
const FIRM = 1700;
const PER_LEVEL = 300;
/** Weeks of a season. */
const SEASON = 4;
/** Seconds between two challenges of a guild's robots. */
const PACE = 60;
const RECORDS = 50;
/** The share of robots who like the last champion on a day. */
const LIKES = 0.1;

interface Place {
  readonly person: Person;
  /** Of the table, when nobody of the guild stands there. */
  readonly robotId: number;
}
interface Challenge {
  readonly attacker: Person;
  readonly target: Person;
  readonly guild: Guild;
  readonly win: boolean;
  readonly time: number;
  readonly id: number;
  readonly star: number;
}
/** What one guild does in a battle. */
interface Side {
  readonly guild: Guild;
  readonly foe: Guild;
  readonly places: readonly Place[];
  /** Most stars won at each place of the other guild, from 1. */
  readonly stars: Map<number, number>;
}
interface Battle {
  readonly day: number;
  readonly sides: Map<number, Side>;
  readonly merits: Map<string, { readonly person: Person; readonly guild: Guild; merit: number; count: number }>;
  records: readonly Challenge[];
  /** Until when robots have fought. */
  robots: number;
  isPaid: boolean;
}

/** What somebody has won for their guild in a season. */
interface Merit {
  readonly person: Person;
  readonly guild: Guild;
  readonly merit: number;
}

/** The best guild of a season. */
interface Champion {
  readonly season: number;
  readonly guild: Guild;
  /** For whoever pays it respect. */
  readonly gift: string;
  likes: number;
}
interface League {
  battle: Battle | null;
  /** From 1, and the weeks that it belongs to. */
  season: number;
  weeks: number;
  readonly scores: Map<number, number>;
  readonly merits: Map<string, Merit>;
  readonly winners: Champion[];
}

/** What a guild's members read that evening. */
const Outcome = { WON: '赢了', LOST: '输了', DRAWN: '打平了' } as const;

const WEEKDAYS = '日一二三四五六';

const total = ({ stars }: Side): number => [...stars.values()].reduce((sum, star) => sum + star, 0);
const encode = (text: string): Uint8Array => new TextEncoder().encode(text);

/** Three evenings a week every guild meets another one. */
export default sample((player) => {
  const guilds = guildsOf(player);
  const robots = player.table('mydb_guildWar_tbl_utf8');
  const forms = player.table('mydb_cardobj_tbl');
  const tiers = player.table('mydb_guildWarduanwei_tbl');
  const rules = player.row('mydb_huodong_tbl', LEAGUE)!;
  const sessions = rules['开放时间|s'].split('|').map(sessionOf);
  const league = player.shared<League>('league', () => ({
    battle: null,
    season: 1,
    weeks: 0,
    scores: new Map(),
    merits: new Map(),
    winners: [],
  }));

  const session = (day = player.today) =>
    player.serverDay - (player.today - day) >= rules['开服几天|d']
      ? sessions.find(({ weekday }) => weekday === weekdayOf(day))
      : undefined;
  const second = () => player.now - player.beginOf(player.today);
  const isHeld = (): boolean => {
    const { from = DAY, until = 0 } = session() ?? {};
    return second() >= from && second() < until;
  };
  const isOver = (): boolean => second() >= (session()?.until ?? DAY);
  const scoreOf = (guild: Guild): number => league.scores.get(guild.id) ?? 0;
  const tierOf = (guild: Guild): Row<'mydb_guildWarduanwei_tbl'> =>
    tiers.findLast((row) => Number(row['分数区间|s'].split('_')[0]) <= scoreOf(guild)) ?? tiers[0];
  const rowAt = (guild: Guild, place: number) =>
    robots.find((row) => row['公会等级|s'] === `${guild.level}` && row['位置编号|d'] === place);

  /** All members, the strongest first; the table fills up. */
  const placesOf = (guild: Guild): Place[] => {
    const members = [...guild.members.keys()].flatMap((id) => guilds.person(id) ?? []);
    const others = robots.filter((row) => row['公会等级|s'] === `${guild.level}`).slice(members.length);
    return [
      ...members.map((person) => ({ person, robotId: 0 })),
      ...others.map((row) => ({ robotId: row['主键|d'], person: robotOf(row) })),
    ]
      .sort((a, b) => b.person.power - a.person.power)
      .slice(0, Math.max(PLACES, members.length));
  };
  /** The table names them as opponents: they fight as the heroes who they are. */
  const formOf = (opponent: number): number => {
    const sign = player.row('mydb_monster_tbl', opponent)?.['战斗模型|d'];
    return forms.find((row) => row['英雄标识|d'] === sign)?.['英雄ID|d'] ?? opponent;
  };
  const robotOf = (row: Row<'mydb_guildWar_tbl_utf8'>): Person => ({
    id: row['主键|d'],
    name: row['机器人名字|s'],
    power: row['机器人战斗力|d'],
    level: player.level,
    fighters: fightersAt(row['机器人阵容|s'], player.level).map((fighter) => ({
      ...fighter,
      cardid: formOf(fighter.cardid),
    })),
  });
  /** Four neighbours in the ranking meet each other in turn. If their number is odd, each of the last ones waits once. */
  const foeOf = (place: number, day: number): Guild | undefined => {
    const { ranking } = guilds;
    const evening = sessions.indexOf(session(day)!);
    const rest = ranking.length % 4;
    const odd = rest % 2 ? Math.min(ranking.length, rest === 1 ? 5 : 3) : 0;
    const first = ranking.length - odd;
    if (place >= first) {
      const turn = sessions.length * weekOf(day) + evening;
      const against = first + ((turn + odd - (place - first)) % odd);
      return against === place ? undefined : ranking[against];
    }
    const isFour = (place | 3) < ranking.length;
    return ranking[place ^ (isFour ? 1 + (evening % 3) : 1)];
  };
  const stage = (day: number): Battle => {
    const sides = new Map<number, Side>();
    const { from } = session(day) ?? {};
    if (from !== undefined)
      for (const [i, guild] of guilds.ranking.entries()) {
        const foe = foeOf(i, day);
        if (foe) sides.set(guild.id, { guild, foe, places: placesOf(guild), stars: new Map() });
      }
    const robots = player.beginOf(day) + (from ?? 0);
    return { day, sides, merits: new Map(), records: [], robots, isPaid: false };
  };
  /** Today's. Guilds also met on the evenings when nobody looked. */
  const battle = (): Battle => {
    let latest = league.battle;
    while (!latest || latest.day < player.today) {
      if (latest) end(latest);
      const day = latest ? Math.max(latest.day + 1, player.today - MISSED) : player.today;
      turnSeason(day);
      latest = stage(day);
      league.battle = latest;
    }
    return latest;
  };
  /** Only who was a member when the day began fights, and shares what the battle brings. */
  const isOld = (guild: Guild, id: Player['id'], day: number): boolean =>
    (guild.member(id)?.joined ?? Number.POSITIVE_INFINITY) < player.beginOf(day);
  const meritOf = (person: Person, guild: Guild, { merits } = battle()) => {
    const own = merits.get(`${person.id}`) ?? { person, guild, merit: 0, count: 0 };
    merits.set(`${person.id}`, own);
    return own;
  };

  const tell = (to: Player) => {
    const guild = guilds.of(to);
    if (!guild) return;
    const { merits, sides } = battle();
    const ranks = [...merits.values()]
      // Who has only looked around isn't placed.
      .filter((each) => each.guild === guild && each.count > 0)
      .sort((a, b) => b.merit - a.merit)
      .map(({ merit, person }, i) => ({
        rank: i + 1,
        onlyId: person.id,
        headId: lookOf(to, person),
        headframeid: person.frame ?? 0,
        szName: person.name,
        scoreVal: person.power,
        dwVal: merit,
      }));
    to.send('31.47', {
      scoreVal: scoreOf(guild),
      nSeason: league.season,
      ranks,
      seasons: seasons(),
      foeName: sides.get(guild.id)?.foe.name ?? '',
      battleVal: merits.get(`${to.id}`)?.count ?? 0,
    });
  };
  const seasons = () => [
    { nSeason: league.season, szClanName: '', nVal: 0 },
    ...league.winners
      .map(({ guild, likes, season }) => ({ nSeason: season, szClanName: guild.name, nVal: likes }))
      .toReversed(),
  ];
  const strengthOf = ({ level }: Guild): number => Math.min(5, Math.ceil(level / 4));
  const reasonOf = (guild: Guild): number => {
    if (!isHeld()) return session() ? emErrtype.ET_CANT : emErrtype.ET_OPEN;
    if (player.level < rules['等级需求|d']) return emErrtype.ET_PLAY;
    if (!battle().sides.has(guild.id)) return emErrtype.ET_DST;
    return isOld(guild, player.id, player.today) ? emErrtype.ET_NONE : emErrtype.ET_TIME;
  };
  const enter = (guild: Guild) => {
    const cantType = reasonOf(guild);
    const own = battle().sides.get(guild.id);
    const foe = own && battle().sides.get(own.foe.id);
    // Who is still there as it ends sees how.
    const isSeen = !cantType || (cantType === emErrtype.ET_CANT && isOver());
    if (!isSeen || !own || !foe) {
      player.send('31.46', { onlyId: player.id, clanId: guild.id, cantType });
      return;
    }
    // Their stars are what was won against them.
    const infosOf = (side: Side, won: Side['stars']) =>
      side.places.map(({ person, robotId }, i) => ({
        robotId,
        headId: robotId ? 0 : lookOf(player, person),
        onlyId: person.id,
        scoreVal: person.power,
        starVal: won.get(i + 1) ?? 0,
        szName: encode(person.name),
      }));
    player.send('31.46', {
      onlyId: player.id,
      clanId: guild.id,
      cantType,
      buffLev: strengthOf(guild),
      myInfos: infosOf(own, foe.stars),
      tarInfos: infosOf(foe, own.stars),
      // Like those of their members, these are the stars that each guild has lost.
      myClanstarVal: total(foe),
      tarClanstarVal: total(own),
    });
  };

  const note = (
    at: Battle,
    side: Side,
    place: number,
    challenge: Pick<Challenge, 'attacker' | 'id' | 'star' | 'time'>,
  ) => {
    const { attacker, star } = challenge;
    const { person: target, robotId } = at.sides.get(side.foe.id)!.places[place - 1];
    const own = meritOf(attacker, side.guild, at);
    own.count++;
    if (star) {
      side.stars.set(place, Math.max(star, side.stars.get(place) ?? 0));
      const row = robots.find((each) => each['主键|d'] === robotId) ?? rowAt(side.foe, Math.min(place, PLACES));
      own.merit += row?.[MERITS[star - 1]] ?? 0;
    }
    const record = { ...challenge, target, guild: side.guild, win: star > 0 };
    at.records = [record, ...at.records].slice(0, RECORDS * at.sides.size);
  };
  const fight = (guild: Guild, place: number, star: number): number => {
    const { NONE_LEFT, WRONG_STAR, WRONG_TARGET } = Ret;
    const side = battle().sides.get(guild.id);
    const reason = reasonOf(guild);
    if (reason || !side) return REFUSALS[reason];
    const { foe } = side;
    const target = battle().sides.get(foe.id)?.places[place - 1]?.person;
    if (!target) return WRONG_TARGET;
    if (!STRENGTH[star - 1]) return WRONG_STAR;
    if (meritOf(player, guild).count >= CHALLENGES) return NONE_LEFT;
    const { fighters, id, level, name, power } = target;
    const against = { fighters, id, level, name, power: Math.round(power * STRENGTH[star - 1]) };
    const bonus = { attrs: `${DEFENCE}_${FIRM + PER_LEVEL * strengthOf(guild)}` };
    const { record, win } = player.battle({ insid: contestField(ACT), against, bonus });
    const before = meritOf(player, guild).merit;
    const [{ id: fought }] = player.lastFights;
    note(battle(), side, place, { attacker: player, star: win ? star : 0, id: fought, time: player.now });
    player.did('guildBattle');
    const gained = meritOf(player, guild).merit - before;
    player.play(record, () => ({
      items: gained ? `${MERIT}_${gained}` : '',
      tell: () => {
        // The others see what they have lost.
        for (const side of [guild, foe]) for (const each of guilds.present(side)) tell(each);
        // Somebody may have sent the player away meanwhile.
        if (guilds.of(player) === guild) enter(guild);
      },
    }));
    return 0;
  };

  const scout = (guild: Guild, place: number) => {
    const own = battle().sides.get(guild.id);
    const target = own && battle().sides.get(own.foe.id)?.places[place - 1];
    if (!own || !target) return;
    const { person, robotId } = target;
    player.send('31.49', {
      onlyId: person.id,
      clanId: own.foe.id,
      starVal: own.stars.get(place) ?? 0,
      robotId,
      tarPosVal: place,
      battleVal: meritOf(player, guild).count,
      tarClanLev: own.foe.level,
      info: robotId ? null : { simpleinfo: simpleInfo(person) },
    });
  };
  const tellRecords = (guild: Guild, queryType: number) => {
    const isShown = ({ attacker, guild: home, target }: Challenge): boolean =>
      queryType === RecordType.QT_CLAN
        ? home === guild
        : [attacker, target].some(({ id }) => `${id}` === `${player.id}`);
    const named = (person: Person) => ({
      name: encode(person.name),
      headid: lookOf(player, person),
      level: person.level,
      ...(isPlayer(person) ? { onlyid: person.id } : { botid: Number(person.id) }),
    });
    const infos = battle()
      .records.filter(isShown)
      .slice(0, RECORDS)
      .map(({ attacker, id, star, target, time, win }) => ({
        info: { attacker: named(attacker), target: named(target), attackerwin: win, thetime: time, recordid: id },
        star,
      }));
    player.send('31.89', { queryType, onlyid: player.id, infos });
  };

  /** Robots take what they can, one of each guild at a time. */
  const robotsFight = (at: Battle, until: number) => {
    for (; at.robots + PACE <= until; at.robots += PACE)
      for (const side of at.sides.values()) {
        const next = [...side.guild.members.keys()].find(
          (id) => guilds.isRobot(id) && (at.merits.get(id)?.count ?? 0) < CHALLENGES,
        );
        const attacker = next && guilds.person(next);
        const places = at.sides.get(side.foe.id)?.places ?? [];
        if (!attacker || !places.length) continue;
        const place = 1 + randomBelow(places.length);
        const { power } = places[place - 1].person;
        const star = STRENGTH.findLastIndex((share) => attacker.power >= power * share) + 1;
        note(at, side, place, { attacker, star, id: 0, time: at.robots });
      }
  };
  /** Answers whether that had still to be done. */
  const end = (over: Battle): boolean => {
    if (over.isPaid || !over.sides.size) return false;
    robotsFight(over, player.beginOf(over.day) + session(over.day)!.until);
    settle(over);
    return true;
  };
  /** Whoever has fought keeps their share, also when they are no longer in the guild. */
  const sharersOf = (guild: Guild, { day, merits }: Battle): string[] => {
    const members = [...guild.members.keys()].filter((id) => isOld(guild, id, day));
    const fighters = [...merits].flatMap(([id, own]) => (own.guild === guild && own.count > 0 ? [id] : []));
    return once([...members, ...fighters]);
  };
  const settle = (over: Battle) => {
    over.isPaid = true;
    const evening = over.day === player.today ? '今晚' : `周${WEEKDAYS[weekdayOf(over.day)]}晚上`;
    for (const side of over.sides.values()) {
      const lead = total(side) - total(over.sides.get(side.foe.id)!);
      const outcome = lead > 0 ? Outcome.WON : lead < 0 ? Outcome.LOST : Outcome.DRAWN;
      const isWon = outcome === Outcome.WON;
      const chest = tierOf(side.guild)[isWon ? '获胜宝箱|s' : '失败宝箱|s'];
      for (const id of sharersOf(side.guild, over))
        guilds.reward(id, chest, `${evening}对阵${plain(side.foe.name)}，${outcome}。宝箱人人有份。`);
      league.scores.set(side.guild.id, scoreOf(side.guild) + (isWon ? WON : LOST));
      guilds.refresh(side.guild);
      const [best] = [...over.merits.values()]
        .filter(({ guild, merit }) => guild === side.guild && merit > 0)
        .sort((a, b) => b.merit - a.merit);
      if (isWon && best && isPlayer(best.person)) best.person.did('title17');
    }
    for (const [id, { count, guild, merit, person }] of over.merits)
      if (count > 0) league.merits.set(id, { person, guild, merit: merit + (league.merits.get(id)?.merit ?? 0) });
  };
  /** The day of the last battle before this one. */
  const lastEvening = (day: number): number => {
    for (let before = day - 1; before > day - 7; before--) if (session(before)) return before;
    return day;
  };
  /** After some weeks the tiers pay, and all begin anew. */
  const turnSeason = (day: number) => {
    const weeks = Math.floor(weekOf(day) / SEASON);
    if (league.weeks === weeks) return;
    const best = guilds.ranking.toSorted((a, b) => scoreOf(b) - scoreOf(a))[0];
    if (league.weeks && best && scoreOf(best)) {
      league.winners.push({ season: league.season++, guild: best, gift: tierOf(best)['膜拜奖励|s'], likes: 0 });
      const giftsOf = (guild: Guild): string => {
        const tier = tierOf(guild);
        return guild === best ? `${tier['赛季奖励|s']}|${tier['最强公会奖励|s']}` : tier['赛季奖励|s'];
      };
      const evening = lastEvening(day);
      const sharers = new Set<string>();
      for (const guild of guilds.ranking) {
        const honour = guild === best ? '本季魁首就是我们。' : '';
        const text = `赛季收官，宗门段位：${tierOf(guild)['段位名称|s']}。${honour}`;
        for (const id of guild.members.keys()) {
          if (!isOld(guild, id, evening)) continue;
          sharers.add(id);
          guilds.reward(id, giftsOf(guild), text);
        }
      }
      // Whoever has fought for a guild and is in none that shares with them has their share there.
      for (const [id, { guild }] of league.merits) {
        if (sharers.has(id)) continue;
        const text = `赛季收官。你替${plain(guild.name)}出过战，那边的段位是${tierOf(guild)['段位名称|s']}，你的一份也在。`;
        guilds.reward(id, giftsOf(guild), text);
      }
      const [first] = [...league.merits.values()].sort((a, b) => b.merit - a.merit);
      if (first) guilds.reward(first.person.id, tierOf(first.guild)['最强个人奖励|s'], '赛季收官，各宗功勋数你最高。');
    }
    league.weeks = weeks;
    league.scores.clear();
    league.merits.clear();
  };
  let liked = -1;
  const like = (season: number): number => {
    const champion = league.winners.find((each) => each.season === season);
    if (!champion) return Ret.NOTHING;
    if (liked === player.today) return Ret.LIKED;
    liked = player.today;
    champion.likes++;
    player.send('28.43', { infos: player.gain(champion.gift) });
    tell(player);
    return 0;
  };
  guilds.visits.set('battle', (guild) => {
    const last = league.winners.at(-1);
    if (last && last.guild !== guild && Math.random() < LIKES) last.likes++;
  });
  guilds.topics.set('battle', (guild) => {
    const { from = 0, until = 0 } = session() ?? {};
    const side = battle().sides.get(guild.id);
    if (!side || second() >= until) return '';
    if (isHeld()) return `正和${side.foe.name}交手，我们拿了${total(side)}颗星，还有次数的快去`;
    return `今晚${clockOf(from)}对阵${side.foe.name}，早点回来布阵`;
  });
  let home: Guild | undefined;
  /** Until when robots had fought when the player last heard of it. */
  let heard = 0;
  const goOn = () => {
    const today = battle();
    if (isHeld()) {
      heraldOf(player).announce(News.GUILD_BATTLE_BEGINS);
      robotsFight(today, player.now);
    } else if (isOver() && end(today)) for (const each of player.players) if (each.isOnline) tell(each);
    if (guilds.of(player) === home && today.robots === heard) return;
    home = guilds.of(player);
    heard = today.robots;
    tell(player);
  };
  return {
    login: () => tell(player),
    newDay: () => tell(player),
    passes: goOn,
    '31.42': ({ parm, queryType, recordType, tarPosVal }) => {
      const guild = guilds.of(player);
      const ask = (): number => {
        if (!guild) return Ret.NO_GUILD;
        if (queryType === Query.CBQT_FIGHT) return fight(guild, tarPosVal, Number(parm));
        return queryType === Query.CBQT_LIKE ? like(Number(parm)) : 0;
      };
      const code = ask();
      if (code) player.result('31.50', code);
      if (!guild) return;
      if (queryType === Query.CBQT_INFO) tell(player);
      if (queryType === Query.CBQT_ENTER) enter(guild);
      if (queryType === Query.CBQT_TAR) scout(guild, tarPosVal);
      if (queryType === Query.CBQT_RECORD) tellRecords(guild, recordType);
    },
  };
});
