import type { Person, Player } from '#sample';
import { asList, guildsOf, oneOf, relationsOf, sample } from '#sample';
import { ChatRoom, said } from './ChatRoom';
import { ChatType } from './ChatType';

/** Why nothing can be asked for, claimed or given. */
const Refusal = { NO_GUILD: 1, ASKED: 2, ITEMS: 3, NOT_YET: 4, GONE: 5, HELPED: 6, TIRED: 7 } as const;
/** Seconds after which a robot of the guild helps somebody. */
const HELP = 15;
/** Seconds between two requests of robots. */
const ASK = 60;
/** Robots that ask at a time. */
const ASKERS = 2;
const pools = [
  ['基础奖池|s', null],
  ['碎片奖池|s', '奖池开启条件|d'],
  ['异兽碎片奖池|s', '异兽奖池开启条件|d'],
] as const;

interface Request {
  readonly by: Person;
  readonly day: number;
  readonly time: number;
  readonly info: ReturnType<typeof asList>;
  readonly helpers: Person[];
  isget: boolean;
}
interface Board {
  requests: Request[];
  nextHelp: number;
  nextAsk: number;
}

const GONE = '你走之前，同门已替你凑齐了这些，一并寄来。';
const LATE = '昨日同门替你凑齐的东西，你没来得及取，都在这里了。';

const listed = (info: Request['info']): string =>
  info.map(({ itemcount, itemid }) => `${itemid}_${itemcount}`).join('|');

/** Members of a guild ask each other for things; so do its robots, and help. */
export default sample((player) => {
  const guilds = guildsOf(player);
  const relations = relationsOf(player);
  const room = player.shared('chatRoom', () => new ChatRoom(player));
  const [rules] = player.table('mydb_qiuyuan_tbl');
  const needed = rules['需要援助次数|d'];
  let helped = 0;
  /** The day of the player's last request: another guild doesn't bring a second one. */
  let asked = -1;
  let home = guilds.of(player);

  const newBoard = (): Board => ({ requests: [], nextHelp: 0, nextAsk: player.now + HELP });
  const board = (): Board | undefined => guilds.of(player)?.state('requests', newBoard);
  const requests = (): readonly Request[] => board()?.requests.filter(({ day }) => day === player.today) ?? [];
  const find = (id: Player['id']) => requests().find(({ by }) => `${by.id}` === `${id}`);
  const tellOwn = () =>
    player.send('6.153', {
      isassistance: find(player.id)?.isget ?? asked === player.today,
      nowcount: rules['每人可援助次数|d'] - helped,
    });
  const tellAll = (guild = guilds.of(player)) => {
    const all = guild?.state('requests', newBoard).requests.filter(({ day }) => day === player.today) ?? [];
    const entries = all.map(({ by, helpers, info, isget, time }) => ({
      by,
      data: { ...room.from(player, by), ...said(ChatType.GUILD, '', time) },
      info,
      isget,
      becount: helpers.length,
      yzname: helpers.map(({ id: onlyid, name: yzname }) => ({ onlyid, yzname })),
    }));
    for (const each of guild ? guilds.present(guild) : [])
      each.send('6.152', {
        data: entries.flatMap(({ by, ...entry }) => (relations.avoid(each, by) ? [] : [entry])),
      });
  };

  /** One thing out of each pool that is open, as the pool has it. */
  const mayHave = (info: Request['info']): boolean => {
    const open = pools.filter(([, vip]) => !vip || player.vip.level >= rules[vip]).map(([pool]) => asList(rules[pool]));
    const places = info.map(({ itemcount, itemid }) =>
      open.findIndex((pool) => pool.some((one) => one.itemid === itemid && one.itemcount === Number(itemcount))),
    );
    return places.length > 0 && !places.includes(-1) && new Set(places).size === places.length;
  };
  /** Whoever leaves takes along what is complete; the rest ends. */
  guilds.partings.set('requests', (guild, id) => {
    const left = guild.state('requests', newBoard);
    const own = left.requests.find(({ by }) => `${by.id}` === `${id}`);
    left.requests = left.requests.filter((request) => request !== own);
    if (own) tellAll(guild);
    if (own && !own.isget && own.helpers.length >= needed) guilds.reward(id, listed(own.info), GONE);
  });
  /** Requests end with the day. What was brought together by then comes by mail. */
  const endOld = () => {
    const own = board();
    const old = own?.requests.filter(({ day }) => day !== player.today) ?? [];
    if (own) own.requests = [...requests()];
    for (const { by, helpers, info, isget } of old)
      if (!isget && helpers.length >= needed) guilds.reward(by.id, listed(info), LATE);
  };
  const ask = (by: Person, info: Request['info']) => {
    endOld();
    const own = board()!;
    own.requests = [...own.requests, { by, info, day: player.today, time: player.now, helpers: [], isget: false }];
    tellAll();
  };
  const claim = (): number => {
    const own = find(player.id);
    if (!own || own.isget || own.helpers.length < needed) return Refusal.NOT_YET;
    own.isget = true;
    player.award(listed(own.info));
    tellOwn();
    tellAll();
    return 0;
  };
  const help = (id: Player['id']): number => {
    const request = find(id);
    if (!request || request.by.id === player.id || relations.avoid(player, request.by)) return Refusal.GONE;
    if (request.helpers.length >= needed) return Refusal.GONE;
    if (request.helpers.some((each) => each.id === player.id)) return Refusal.HELPED;
    if (helped >= rules['每人可援助次数|d']) return Refusal.TIRED;
    helped++;
    request.helpers.push(player);
    player.did('guildAssist');
    const { itemcount, itemid } = oneOf(asList(rules['援助奖励库|s']));
    player.award(`${itemid}_${itemcount}`);
    tellOwn();
    tellAll();
    return 0;
  };

  guilds.topics.set('requests', (guild) => {
    const open = guild.state('requests', newBoard).requests.filter(({ helpers }) => helpers.length < needed);
    const [first] = open.filter(({ day }) => day === player.today);
    return first ? `${first.by.name}求的东西还差${needed - first.helpers.length}个人搭手，路过的点一下` : '';
  });
  /** Whoever of the guild hears the clock first lets its robots act. */
  const live = () => {
    const guild = guilds.of(player);
    if (guild !== home) {
      home = guild;
      tellOwn();
      if (guild) tellAll();
      else player.send('6.152', { data: [] });
    }
    const own = board();
    if (!guild || !own || player.now < own.nextHelp) return;
    own.nextHelp = player.now + HELP;
    const robots = player.robots.filter(({ id }) => guild.member(id));
    const open = requests().filter(({ helpers }) => helpers.length < needed);
    const isRobots = ({ by }: Request): boolean => guilds.isRobot(by.id);
    const helperOf = ({ by, helpers }: Request): Person | undefined =>
      robots.find((each) => each !== by && !helpers.includes(each));
    const waiting = open.filter(helperOf);
    // Players come first. When a robot asks, the others keep a place for a player.
    const request =
      waiting.find((each) => !isRobots(each)) ??
      waiting.find(({ helpers }) => helpers.length < needed - 1 || helpers.some(({ id }) => !guilds.isRobot(id)));
    if (request) {
      request.helpers.push(helperOf(request)!);
      tellAll();
    }
    if (player.now < own.nextAsk) return;
    own.nextAsk = player.now + ASK;
    const askers = robots.filter(({ id }) => !find(id));
    if (askers.length && open.filter(isRobots).length < ASKERS)
      ask(oneOf(askers), [oneOf(asList(rules['基础奖池|s']))]);
  };

  return {
    login: () => {
      tellOwn();
      if (guilds.of(player)) tellAll();
    },
    newDay: () => {
      helped = 0;
      endOld();
      tellOwn();
      tellAll();
    },
    passes: live,
    '6.150': ({ info, islingqu }) => {
      const refusal = !guilds.of(player)
        ? Refusal.NO_GUILD
        : islingqu
          ? claim()
          : asked === player.today
            ? Refusal.ASKED
            : mayHave(info)
              ? 0
              : Refusal.ITEMS;
      if (refusal) player.result('6.150', refusal);
      else if (!islingqu) {
        asked = player.today;
        ask(player, info);
      }
    },
    '6.151': ({ qzid }) => {
      const refusal = guilds.of(player) ? help(qzid) : Refusal.NO_GUILD;
      if (refusal) player.result('6.151', refusal);
    },
  };
});
