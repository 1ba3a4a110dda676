import type { Asked } from '#game';
import type { Player, Row } from '#sample';
import { asList, FullLine, JADE, oneOf, Peddler, postOf, randomBelow, rankBy, Sale, sample } from '#sample';
import {
  CRAWL_RANKING,
  EXPEL_POTION,
  expelRules,
  FRiftEventType,
  FRiftTaskType,
  fingerResult,
  HEAL_POTION,
  HIGHEST,
  healRules,
  KEY,
  MERCHANT,
  PICKED_UP,
  ROUND,
} from './crawlRules';
import type { Find } from './strewn';
import { strew } from './strewn';

/** The number of its line-up among those whose heroes keep their life. */
const LINE = 2;
const ALREADY_SET = 28;
const FIRST_FIELD = 66_710_000;
const OFFERED = 4;
/** Results of "9.34", with texts of their own. */
const Ret = {
  FALLEN: 1,
  AWAKE: 2,
  GUARDED: 3,
  NO_POTION: 4,
  ENOUGH: 5,
  TOO_DEAR: 6,
  NOTHING: 7,
  BUSY: 8,
  ASLEEP: 9,
  NO_KEY: 10,
  NOBODY: 11,
  LAST: 12,
  LOST_FIGHT: 13,
  UNHURT: 14,
  PLENTY: 15,
  DRAW: 41,
  LOST: 42,
  WON: 43,
};

interface Foe {
  readonly id: number;
  /** 0 to 1. */
  life: number;
  /** What it leaves behind, by place. */
  finds: Map<number, Find>;
}
interface Potions {
  used: number;
  bonus: number;
}

/** One climb through the god realm: it begins anew every other day. */
const newRound = (player: Player) => ({
  number: Math.floor(player.today / ROUND),
  floor: 0,
  foes: [] as Foe[],
  killed: 0,
  claimed: 0,
  heal: { used: 0, bonus: 0 } as Potions,
  expel: { used: 0, bonus: 0 } as Potions,
  buffs: new Map<number, number>(),
  merchants: 1,
  isFighting: false,
});

export default sample((player) => {
  const floors = player.table('mydb_shenjie_tbl');
  const tasks = player.table('mydb_shenjiedati_tbl');
  const targets = player.table('mydb_shenjiemubiao_tbl');
  const groupsOf = (type: number) =>
    Math.max(...tasks.filter((row) => row['类型|d'] === type).map((row) => row['问题编号|d']));
  const optionsOf = (type: number, group = 1) =>
    tasks.filter((row) => row['类型|d'] === type && row['问题编号|d'] === group);

  let round = newRound(player);
  let best = 0;
  rankBy(player, CRAWL_RANKING, () => best);

  const settle = (): void => {
    round.foes = [];
    const row = floors[round.floor];
    const ids = row ? [...row['精英配置|s'].split('|').map(Number), row['boss配置|d']] : [];
    round.foes = ids.map((id) => ({ id, life: 1, finds: new Map() }));
  };
  const line = new FullLine(player, LINE, {
    // Who set out stays together, unless none of them is with the player any more.
    refuses: () => (line.heroes.some((hero) => player.heroes.has(hero)) ? ALREADY_SET : 0),
    saved: () => {
      if (!round.foes.length) settle();
      tell();
    },
  });

  const potionsOf = (item: number): Potions | undefined =>
    item === HEAL_POTION ? round.heal : item === EXPEL_POTION ? round.expel : undefined;
  const restOf = ({ bonus, used }: Potions, rules: { readonly given: number }): number =>
    player.setting(rules.given) + bonus - used;
  /** Those of the realm, and those that lie in the bag. */
  const stockOf = (item: number): number =>
    restOf(potionsOf(item)!, item === HEAL_POTION ? healRules : expelRules) + player.count(item);
  /** Uses those of the realm first. */
  const use = (item: number, count = 1): boolean => {
    const potions = potionsOf(item)!;
    const here = Math.max(0, stockOf(item) - player.count(item));
    const fromBag = Math.max(0, count - here);
    if (fromBag && !player.pay(`${item}_${fromBag}`)) return false;
    potions.bonus += fromBag;
    return true;
  };
  /** What the bag has of both, as the client knows it. */
  let shownBag = '';
  const bag = (): string => [HEAL_POTION, EXPEL_POTION].map((item) => player.count(item)).join();
  /** Potions stay in the realm, all else goes into the bag. */
  const give = (items: string): void => {
    const all = asList(items);
    for (const { itemcount, itemid } of all) {
      const potions = potionsOf(itemid);
      if (potions) potions.bonus += Number(itemcount);
    }
    const rest = all.filter(({ itemid }) => !potionsOf(itemid));
    if (rest.length) player.gain(rest.map(({ itemcount, itemid }) => `${itemid}_${itemcount}`).join('|'));
  };
  const pay = (cost: string): boolean => {
    const [price] = asList(cost);
    const potions = price && potionsOf(price.itemid);
    if (!potions) return !cost || player.pay(cost);
    if (!use(price.itemid, Number(price.itemcount))) return false;
    potions.bonus -= Number(price.itemcount);
    return true;
  };
  const peddler = new Peddler(player, MERCHANT, give);

  const tell = (): void => {
    const { buffs, expel, floor, foes, heal, killed, claimed, merchants } = round;
    const begun = Math.floor(player.today / ROUND) * ROUND;
    shownBag = bag();
    player.send('9.25', {
      nIndex: floor,
      verTime: player.beginOf(begun + ROUND) - player.now,
      monsters: foes.map(({ id, life }) => ({ itemid: id, itemcount: Math.ceil(life * 10_000) })),
      tVal: { itemid: killed, itemcount: claimed },
      hVal: { itemid: heal.used, itemcount: heal.bonus + player.count(HEAL_POTION) },
      eVal: { itemid: expel.used, itemcount: expel.bonus + player.count(EXPEL_POTION) },
      buffs: Array.from(buffs, ([itemid, itemcount]) => ({ itemid, itemcount })),
      events: foes.flatMap(({ finds, id }) =>
        Array.from(finds, ([nIndex, { count, parm1, type }]) => ({
          monsterId: id,
          nIndex,
          parm1,
          info: { itemid: type, itemcount: count },
        })),
      ),
      merchants,
    });
  };
  const answer = (code: number): void => player.result('9.34', code);
  const offer = (nStype: number, last?: number): void =>
    player.send('4.38', { nType: MERCHANT, nStype, goods: peddler.list(last) });
  const meetMerchant = (nStype: number): void => {
    peddler.bring(OFFERED);
    offer(nStype, OFFERED);
  };

  const fall = (foe: Foe, { floor: before, foes } = round): void => {
    foe.life = 0;
    if (foe !== foes.at(-1)) {
      foe.finds = strew(groupsOf(FRiftTaskType.QUESTION), groupsOf(FRiftTaskType.MYTH_EVENT));
      return;
    }
    const floor = before + 1;
    best = Math.max(best, floor);
    const items = `701001_${4000 + 300 * floor}|701013_${5000 + 350 * floor}|701002_${8 + floor}`;
    player.send('9.32', { infos: player.gain(floor % 4 ? items : `${items}|206071_1`) });
  };

  /** One hero against one foe: the other heroes look on. */
  const fight = ({ cardOnlyId, monsterId }: Asked<'9.26'>): number => {
    const now = round;
    const foe = now.foes.find(({ id }) => id === monsterId);
    if (now.isFighting) return Ret.BUSY;
    if (!line.heroes.includes(cardOnlyId) || line.lifeOf(cardOnlyId) <= 0) return Ret.FALLEN;
    if (!foe || foe.life <= 0) return Ret.AWAKE;
    if (foe === now.foes.at(-1) && now.foes.slice(0, -1).some(({ life }) => life > 0)) return Ret.GUARDED;
    const insid = FIRST_FIELD + now.floor + 1;
    const seats = (player.row('mydb_insgenmon_tbl', insid)?.['刷怪|s'] ?? '').split('|').map((seat) => seat.split('_'));
    const foeLives = seats.map(([id, place]) => [Number(place), Number(id) === monsterId ? foe.life : 0] as const);
    const { line: team, lives } = line.terms;
    const outcome = player.battle({
      insid,
      line: { ...team!, infos: team!.infos.filter(({ cardonlyid }) => cardonlyid === cardOnlyId) },
      lives,
      foeLives: new Map(foeLives),
      statuses: [...now.buffs],
    });
    const [, at] = seats.find(([id]) => Number(id) === monsterId) ?? [];
    now.isFighting = true;
    player.play(outcome.record, (win) => {
      // A new round has begun meanwhile: what was won stays won.
      if (now !== round) {
        if (win) fall(foe, now);
        return { tell };
      }
      now.isFighting = false;
      line.lives = outcome.lives;
      foe.life = win ? 0 : (outcome.foeLives.get(Number(at)) ?? 0);
      if (win) {
        now.killed++;
        fall(foe);
      }
      return {
        tell: () => {
          line.tell();
          tell();
          if (!win) answer(Ret.LOST_FIGHT);
        },
      };
    });
    return 0;
  };

  /** An option of a question or event: what it costs, gives and leaves on the team. */
  const take = (option: Row<'mydb_shenjiedati_tbl'>): number => {
    if (!pay(option['选项消耗|s'])) return Ret.TOO_DEAR;
    const items = option['奖励道具|s'];
    if (items) {
      give(items);
      player.send('28.43', { infos: asList(items) });
    }
    const buff = option['奖励buff|d'];
    if (buff) round.buffs.set(buff, Math.min(HIGHEST, (round.buffs.get(buff) ?? 0) + 1));
    return 0;
  };

  const resolve = (find: Find, asked: Asked<'9.31'>): number => {
    const { BOX, EXPEL_POT, GAME, HEAL_POT, KEY: KEYS, MYTH_EVENT, PICK, QUESTION, SHOP } = FRiftEventType;
    const found = (item: number, count = find.count): number => {
      give(`${item}_${count}`);
      const parm1 = item;
      const parm2 = asked.monsterId;
      const parm3 = asked.nIndex;
      player.result('9.35', PICKED_UP, { parm1, parm2, parm3 });
      return 0;
    };
    const { type } = find;
    if (type === PICK) return found(find.parm1);
    if (type === HEAL_POT) return found(HEAL_POTION);
    if (type === EXPEL_POT) return found(EXPEL_POTION);
    if (type === KEYS) return found(KEY);
    if (type === SHOP) {
      meetMerchant(3);
      return 0;
    }
    if (type === QUESTION || type === MYTH_EVENT) {
      const kind = type === QUESTION ? FRiftTaskType.QUESTION : FRiftTaskType.MYTH_EVENT;
      const option = optionsOf(kind, find.parm1).find((row) => row['选项|d'] === asked.parm1);
      return option ? take(option) : Ret.NOTHING;
    }
    if (type === BOX) {
      const contents = optionsOf(FRiftTaskType.BOX);
      return take(oneOf(contents)) && Ret.NO_KEY;
    }
    return type === GAME ? play(asked.parm1, asked.parm2) : Ret.NOTHING;
  };

  const play = (stake: number, finger: number): number => {
    const bet = optionsOf(FRiftTaskType.GAME).find((row) => row['选项|d'] === stake);
    if (!bet || finger < 0 || finger > 2) return Ret.NOTHING;
    if (!player.pay(bet['选项消耗|s'])) return Ret.TOO_DEAR;
    const other = randomBelow(3);
    const result = fingerResult(finger, other);
    if (result === 0) player.gain(bet['选项消耗|s']);
    if (result === 1) player.gain(bet['奖励道具|s']);
    const code = [Ret.DRAW, Ret.WON, Ret.LOST][result];
    player.result('9.35', code, { parm1: other, parm2: stake });
    return 0;
  };

  const claim = (row: (typeof targets)[number]): void => {
    round.claimed |= 2 ** row['序号|d'];
  };
  const due = () =>
    targets.filter((row) => row['需求数量|d'] <= round.killed && !(round.claimed & (2 ** row['序号|d'])));

  return {
    opensWith: 36, // 神域
    login: () => {
      line.tell();
      tell();
    },
    newDay: () => {
      if (Math.floor(player.today / ROUND) === round.number) return;
      const items = due()
        .map((row) => row['奖励内容|s'])
        .join('|');
      const text = '神域沉了下去，上一轮没来得及领的，都在这里。';
      if (items) postOf(player).send(player, { title: '神域馈赠', text, items });
      round = newRound(player);
      peddler.leave();
      line.clear();
      line.tell();
      tell();
    },
    passes: () => {
      if (bag() !== shownBag) tell();
    },
    '9.26': (asked) => {
      const code = fight(asked);
      if (code) answer(code);
    },
    '9.27': ({ cardOnlyId }) => {
      const { heal } = round;
      if (!line.heroes.includes(cardOnlyId) || line.lifeOf(cardOnlyId) <= 0) return answer(Ret.FALLEN);
      if (round.isFighting) return answer(Ret.BUSY);
      if (line.lifeOf(cardOnlyId) >= 1) return answer(Ret.UNHURT);
      if (heal.used >= player.setting(healRules.most)) return answer(Ret.ENOUGH);
      if (!use(HEAL_POTION)) return answer(Ret.NO_POTION);
      heal.used++;
      line.lives = new Map([...line.lives, [cardOnlyId, 1]]);
      line.tell();
      tell();
    },
    '9.28': ({ monsterId }) => {
      const { expel } = round;
      const foe = round.foes.slice(0, -1).find(({ id }) => id === monsterId);
      if (!foe || foe.life <= 0) return answer(Ret.AWAKE);
      if (round.isFighting) return answer(Ret.BUSY);
      if (expel.used >= player.setting(expelRules.most)) return answer(Ret.ENOUGH);
      if (!use(EXPEL_POTION)) return answer(Ret.NO_POTION);
      expel.used++;
      fall(foe);
      tell();
    },
    '9.29': () => {
      const { expel } = round;
      // More than can still be used would be thrown away at the end.
      const uses = player.setting(expelRules.most) - expel.used;
      if (uses <= 0) return answer(Ret.ENOUGH);
      if (stockOf(EXPEL_POTION) >= uses) return answer(Ret.PLENTY);
      if (!player.pay(`${JADE}_${player.setting(expelRules.price)}`)) return answer(Ret.TOO_DEAR);
      expel.bonus++;
      tell();
    },
    '9.30': () => {
      if (!round.merchants || !round.foes.length) return answer(Ret.NOBODY);
      round.merchants--;
      meetMerchant(2);
      tell();
    },
    '9.31': (asked) => {
      const finds = round.foes.find(({ id }) => id === asked.monsterId)?.finds;
      const find = finds?.get(asked.nIndex);
      if (!finds || !find) return answer(Ret.NOTHING);
      const code = resolve(find, asked);
      if (code) return answer(code);
      finds.delete(asked.nIndex);
      tell();
    },
    '9.33': () => {
      if (!round.foes.length || round.foes.at(-1)!.life > 0) return answer(Ret.ASLEEP);
      if (!floors[round.floor + 1]) return answer(Ret.LAST);
      round.floor++;
      settle();
      tell();
    },
    '9.35': ({ index }) => {
      const row = due().find((each) => each['序号|d'] === index);
      if (!row) return;
      claim(row);
      player.send('28.43', { infos: player.gain(row['奖励内容|s']) });
      tell();
    },
    '4.38': ({ nStype, nType }) => {
      if (nType === MERCHANT && nStype === 1) offer(1);
    },
    '4.39': ({ i64Id, nType }) => {
      if (nType !== MERCHANT) return;
      const { code, items } = peddler.sell(Number(i64Id));
      player.result('4.39', code, { items: asList(items) });
      if (code !== Sale.DONE) return;
      offer(0);
      tell();
    },
  };
});
