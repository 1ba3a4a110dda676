import type { Person } from '#sample';
import { contestField, guildsOf, isPlayer, JADE, lookOf, oneOf, relationsOf, sample } from '#sample';
import { pbEscortQueryOpt_ErrorCode as Code } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/pbEscortQueryOpt_ErrorCode';
import { MapActType } from '../Others/MapActType';
import type { Convoy } from './ConvoyRoad';
import { ConvoyRoad } from './ConvoyRoad';
import {
  broughtOf,
  chanceOfBetter,
  EscortOpt,
  FUNCTION,
  LUCK,
  minutesOf,
  REWARD,
  RecType,
  Setting,
  WHOLE,
} from './escortRules';
import { broughtToday, buffsAt } from './roadBuffs';

const ACT = MapActType.ESCORT;
/** What buffs change, as their rows name it. */
const Effect = { REWARD, TIME: 2, LOSS: 3, LUCK, ROBBERIES: 5 } as const;
/** A guild mate who comes along gives the defenders more force. */
const helped = [[1102, 1]] as const;
/** How much of a helper's power counts when robots attack. */
const HELP = 0.5;
/** What robots lack against a convoy. */
const LESS = 0.8;
/** Robots that may lie in wait for a convoy. */
const RAIDS = 2;
/** From how many of its equals they come. */
const RAIDERS = 30;

/** Robots show VIP levels below this one. */
const ROBOTS_VIP = 9;

const bytes = (text = ''): Uint8Array => new TextEncoder().encode(text);
const amounts = (items: string) =>
  items.split('|').map((item) => {
    const [dwBaseId, dwCount] = item.split('_').map(Number);
    return { dwBaseId, dwCount };
  });

/** Convoys that travel by the clock, and those who lie in wait for them. */
export default sample((player) => {
  const road = ConvoyRoad.of(player);
  const guilds = guildsOf(player);
  const rows = player.table('mydb_yunbiao_tbl');
  const today = { sent: 0, robberies: 0 };
  let grade = 1;
  let toldBuffs = '';

  const own = (): Convoy | undefined => road.find(player.id);
  const buffs = () => {
    const begin = player.beginOf(player.today);
    const now = buffsAt(player.table('mydb_yunbiaobuff_tbl'), player.today, player.now - begin);
    return now.map(({ row, until }) => ({ row, endtick: begin + until }));
  };
  const effectOf = (effect: number): number =>
    buffs().find(({ row }) => row['特殊效果|d'] === effect)?.row['效果参数|d'] ?? 0;
  /** Who may rob more once the mist has come may do so until midnight. */
  const moreRobberies = (): number => {
    const second = player.now - player.beginOf(player.today);
    return broughtToday(player.table('mydb_yunbiaobuff_tbl'), player.today, second, Effect.ROBBERIES);
  };
  const tell = () => {
    const convoy = own();
    player.send('31.122', {
      playeronlydid: player.id,
      currefreshqua: grade,
      dailyescortcount: today.sent,
      curescortqua: convoy?.goods['任务品质|d'] ?? 0,
      curescortendtick: convoy?.ends ?? 0,
      // Whoever may rob more today has as many fewer behind them.
      dailyescortrobcount: today.robberies - moreRobberies(),
      curescortmul: convoy?.multiple ?? 0,
      curescortloss: convoy?.loss ?? 0,
    });
  };
  const tellBuffs = () => {
    const buffinfos = buffs().map(({ row, endtick }) => ({ buffid: row['buffid|d'], endtick }));
    const now = JSON.stringify(buffinfos);
    if (now === toldBuffs) return;
    toldBuffs = now;
    player.send('31.127', { buffinfos });
    // Some change how often the player may rob.
    tell();
  };

  const summaryOf = ({ ends, goods, helper, multiple, owner, robbed }: Convoy) => {
    const guild = guilds.of(owner);
    return {
      playeronlyid: owner.id,
      playername: bytes(owner.name),
      playerlev: owner.level,
      fightscore: owner.power,
      headid: lookOf(player, owner),
      headframeid: owner.frame ?? 0,
      clanid: guild?.id ?? 0,

      playerviplev: isPlayer(owner) ? owner.vip.level : Number(owner.id) % ROBOTS_VIP,
      clanname: bytes(guild?.name),
      quality: goods['任务品质|d'],
      escortendtick: ends,
      robbedcount: robbed,
      mulnum: multiple,
      assistname: bytes(helper?.name),
      assistfightscore: helper?.power ?? 0,
    };
  };
  const tellRoad = () => player.send('31.120', { playeronlyid: player.id, infos: road.seenBy(player).map(summaryOf) });
  const detail = (id: Person['id']) => {
    const convoy = road.find(id);
    const isThere = convoy && convoy.ends > player.now;
    player.send('31.121', {
      askeronlyid: player.id,
      detailInfo: isThere ? detailOf(convoy) : { playeronlyid: Number(id) || 0, quality: 0 },
    });
  };
  const detailOf = (convoy: Convoy) => {
    const { playerviplev: viplev, robbedcount: robcount, ...summary } = summaryOf(convoy);
    const { fighters, array } = convoy.owner;
    const places = Array.from({ length: 6 }, (_, place) => fighters.find(({ postype }) => postype === place));
    return {
      ...summary,
      viplev,
      robcount,
      zhenfatype: array?.type ?? 0,
      assistonlyid: convoy.helper?.id ?? 0,
      cardinfos: places.map((hero) => ({ cardid: hero?.cardid ?? 0, cardlev: hero?.lev ?? 0 })),
    };
  };

  const refresh = (toBest: boolean): number => {
    const best = rows.length;
    if (own()) return Code.EC_ESCORTING;
    if (grade >= best) return Code.EC_MAXQUA;
    const price = toBest ? player.setting(Setting.GRADE) * (best - grade) : player.setting(Setting.REFRESH);
    if (!player.pay(`${JADE}_${price}`)) return Code.EC_NOYB;
    if (toBest) grade = best;
    else if (Math.random() < chanceOfBetter(grade, effectOf(Effect.LUCK))) grade++;
    return Code.EC_SUCC;
  };

  const helperOf = (id: Person['id']): Person | number => {
    const helper = guilds.person(id);
    if (!helper || helper.id === player.id) return Code.EC_WRONGASSIST;
    const guild = guilds.of(player);
    if (!guild || guilds.of(helper) !== guild) return Code.EC_DIFFCLAN;
    if (helper.level < needed()) return Code.EC_WRONGASSIST;
    // Those who avoid each other have no time for each other.
    const isBusy = (guilds.helping.get(`${id}`) ?? 0) > player.now || relationsOf(player).avoid(player, helper);
    return isBusy ? Code.EC_ASSISTBUSY : helper;
  };
  const needed = (): number => player.row('mydb_FunctionOpen_tbl', FUNCTION)?.['开启等级|d'] ?? 0;
  const depart = (helperId: Person['id']): number => {
    if (own()) return Code.EC_ESCORTING;
    if (today.sent >= player.setting(Setting.CONVOYS)) return Code.EC_NODAILYTIMES;
    const helper = Number(helperId) ? helperOf(helperId) : undefined;
    if (typeof helper === 'number') return helper;
    const goods = rows.find((row) => row['任务品质|d'] === grade);
    if (!goods) return Code.EC_WRONGQUA;
    const seconds = Math.round(goods['任务时间|d'] * (1 + effectOf(Effect.TIME) / WHOLE));
    const ends = player.now + seconds;
    road.send({
      owner: player,
      goods,
      helper,
      ends,
      robbed: 0,
      multiple: (effectOf(Effect.REWARD) || WHOLE) / WHOLE,
      loss: effectOf(Effect.LOSS),
      raids: Array.from({ length: RAIDS }, () => player.now + Math.random() * 2 * seconds).sort((a, b) => a - b),
    });
    if (helper) guilds.helping.set(`${helper.id}`, ends);
    today.sent++;
    grade = 1;
    player.did('convoy');
    tell();
    return Code.EC_SUCC;
  };
  const hurry = (): number => {
    const convoy = own();
    if (!convoy) return Code.EC_NOESCORTING;
    const left = convoy.ends - player.now;
    if (left <= 0) return Code.EC_ESCORTDONE;
    if (!player.pay(`${JADE}_${player.setting(Setting.MINUTE) * minutesOf(1000 * left)}`)) return Code.EC_NOYB;
    if (convoy.helper) guilds.helping.delete(`${convoy.helper.id}`);
    convoy.ends = player.now - 1;
    tell();
    return Code.EC_SUCC;
  };
  const unload = (): number => {
    meetRaiders();
    const convoy = own();
    if (!convoy) return Code.EC_NOESCORTING;
    if (convoy.ends > player.now) return Code.EC_ESCORTNODONE;
    const { goods, loss, multiple, robbed } = convoy;
    const brought = broughtOf(amounts(goods['任务奖励|s']), amounts(goods['掠夺奖励|s']), multiple, robbed, loss);
    road.remove(player);
    const infos = player.gain(
      brought.flatMap(({ dwBaseId, dwCount }) => (dwCount ? `${dwBaseId}_${dwCount}` : [])).join('|'),
    );
    player.send('28.43', { infos });
    tell();
    return Code.EC_SUCC;
  };

  const note = (convoy: Convoy, robber: Person, win: boolean, rectime = player.now) => {
    const { goods, owner } = convoy;
    const report = { rectime, quality: goods['任务品质|d'] };
    const [defence, attack] = win
      ? [RecType.DEFENSEFAIL, RecType.LOOTSUCCESS]
      : [RecType.DEFENSESUCCESS, RecType.LOOTFAIL];
    road.note(owner, { ...report, rectype: defence, targetname: robber.name, loss: convoy.loss });
    road.note(robber, { ...report, rectype: attack, targetname: owner.name });
    if (win) convoy.robbed++;
    if (!isPlayer(owner)) return;
    road.unread.add(owner.id);
    owner.send('31.125');
    owner.send('31.120', { playeronlyid: owner.id, infos: [summaryOf(convoy)] });
  };
  const refusalOf = (convoy: Convoy | undefined): number => {
    if (!convoy || convoy.owner === player) return Code.EC_NOTARGET;
    const guild = guilds.of(player);
    if (guild && guild === guilds.of(convoy.owner)) return Code.EC_SAMECLAN;
    if (convoy.ends <= player.now) return Code.EC_ESCORTEND;
    if (convoy.robbed >= player.setting(Setting.ROBBED)) return Code.EC_MAXROBCOUNT;
    const most = player.setting(Setting.ROBBERIES) + moreRobberies();
    if (today.robberies >= most) return Code.EC_NOROBCOUNT;
    return player.teams[0].infos.length ? Code.EC_SUCC : Code.EC_FIGHTERROR;
  };
  const rob = (targetonlyid: Person['id']) => {
    const convoy = road.find(targetonlyid);
    const errcode = refusalOf(convoy);
    const opttype = EscortOpt.EOT_ROB;
    if (!convoy || errcode) {
      player.send('31.119', { opttype, errcode, targetonlyid });
      return;
    }
    const { goods, helper, owner: against } = convoy;
    const { record, win } = player.battle({
      insid: contestField(ACT),
      against,
      foeStatuses: helper ? helped : [],
    });
    // Only those who get something have used up one of the day.
    if (win) {
      today.robberies++;
      player.gain(goods['掠夺奖励|s']);
    }
    note(convoy, player, win);
    player.send('31.119', { opttype, errcode, targetonlyid, fightresult: record });
  };
  /** Robots that have lain in wait for the player's convoy since somebody looked. */
  const meetRaiders = () => {
    const convoy = own();
    while (convoy?.raids.length && convoy.raids[0] <= Math.min(player.now, convoy.ends)) {
      const [at, ...later] = convoy.raids;
      convoy.raids = later;
      const guild = guilds.of(player);
      const raiders = player.robots
        .filter((robot) => !guild || guilds.of(robot) !== guild)
        .sort((a, b) => Math.abs(a.power - player.power) - Math.abs(b.power - player.power))
        .slice(0, RAIDERS);
      const raider = oneOf(raiders);
      if (!raider || convoy.robbed >= player.setting(Setting.ROBBED)) continue;
      const defence = player.power + HELP * (convoy.helper?.power ?? 0);
      const force = LESS * raider.power;
      note(convoy, raider, Math.random() * (force + defence) < force, Math.floor(at));
    }
  };

  return {
    opensWith: FUNCTION,
    login: () => {
      meetRaiders();
      toldBuffs = '';
      tellBuffs();
      tell();
      if (road.unread.has(player.id)) player.send('31.125');
    },
    newDay: () => {
      Object.assign(today, { sent: 0, robberies: 0 });
      tell();
    },
    ends: () => {
      const { helper } = own() ?? {};
      if (helper) guilds.helping.delete(`${helper.id}`);
      road.remove(player);
    },
    passes: () => {
      meetRaiders();
      tellBuffs();
    },
    '31.119': ({ opttype, param2, targetonlyid }) => {
      const deeds: Readonly<Record<number, () => number>> = {
        [EscortOpt.EOT_REFRESH]: () => refresh(param2 === 1),
        [EscortOpt.EOT_ESCORT]: () => depart(targetonlyid),
        [EscortOpt.EOT_QUICKDONE]: hurry,
        [EscortOpt.EOT_GETPRIZE]: unload,
      };
      const answers: Readonly<Record<number, () => void>> = {
        [EscortOpt.EOT_ROB]: () => rob(targetonlyid),
        [EscortOpt.EOT_DETAIL]: () => detail(targetonlyid),
        [EscortOpt.EOT_SIMPLEINFOS]: tellRoad,
        [EscortOpt.EOT_RECS]: () => {
          road.unread.delete(player.id);
          player.send('31.126', { recinfos: [...road.recordsOf(player)] });
        },
      };
      answers[opttype]?.();
      const errcode = deeds[opttype]?.();
      if (errcode === undefined) return;
      player.send('31.119', { opttype, errcode, param1: opttype === EscortOpt.EOT_REFRESH ? grade : 0 });
    },
  };
});
