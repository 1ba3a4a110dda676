import type { Asked } from '#game';
import type { Bonus, Player, Row } from '#sample';
import { asList, Events, FullLine, Peddler, Sale, sample, takeOne } from '#sample';
import { HExpdStageType } from './HExpdStageType';
import { canMove, FLOORS, isFight, LEAST_LEVEL, MARCH_ROUND, positionIn, REVIVAL_ITEM, StageState } from './marchRules';
import type { TavernGuest } from './tavernGuests';
import { guestsFor } from './tavernGuests';

/** The number of its line-up among those whose heroes keep their life. */
const LINE = 1;
/** Whose goods the shops on the way have. */
const GOODS = 3;
const ON_SHELF = 4;
const OFFERED = 3;
/** Type and sub type of the event that makes the way worth more. */
const LIMIT = 2;
const LOOP = 27;
/** How much life a spring gives back. */
const SPRING = 0.5;
/** Heroes of others have ids from here on. */
const FIRST_GUEST = 900_000;
/** What the strongest have besides: more force, and a shield. */
const elite = [
  [1102, 2],
  [1101, 2],
] as const;
const WHOLE = 10_000;

interface Stage {
  nType: number;
  nState: number;
}

const newRun = (player: Player) => ({
  number: Math.floor((player.today + 1) / MARCH_ROUND),
  model: 0,
  floor: 1,
  levels: [] as { info: Stage[] }[],
  /** Wounds of those who bar the way. */
  foes: new Map<Stage, ReadonlyMap<number, number>>(),
  shops: new Map<Stage, Peddler>(),
  taverns: new Map<Stage, ReadonlyMap<number, TavernGuest>>(),
  buffs: [] as number[],
  /** Talismans to choose one of, the oldest choice first. */
  offers: [] as number[][],
  isFighting: false,
});

export default sample((player) => {
  const rows = player.table('mydb_Expedition_tbl');
  const talismans = player.table('mydb_ExpeditionSkill_tbl');
  let guests = 0;
  /** What guests show, by `cardonlyid`. */
  const powers = new Map<number, number>();
  let run = newRun(player);
  const line = new FullLine(player, LINE, { level: LEAST_LEVEL });

  const rowsOf = (model: number) => rows.filter((row) => row['难度|d'] === model);
  const floorRows = () => rowsOf(run.model).filter((row) => row['层|d'] === run.floor);
  const stageAt = (lev: number, pos: number): Stage | undefined => run.levels[lev - 1]?.info[pos];

  const tellWay = (): void => {
    const begun = Math.floor((player.today + 1) / MARCH_ROUND) * MARCH_ROUND - 1;
    player.send('2.29', {
      nID: floorRows()[positionIn(run.levels).lev - 1]?.['关卡id|d'] ?? 0,
      nModel: run.model,
      nIndex: run.floor,
      Layers: run.levels,
      nSecVal: player.beginOf(begun + MARCH_ROUND) - player.now,
    });
  };
  const tellHeroes = (): void => {
    const stateOf = (id: number) => ({ hpnow: Math.ceil(line.lifeOf(id) * WHOLE), hpMax: WHOLE });
    const myHeros = [...line.lives.keys()].flatMap((id) => {
      const hero = player.heroes.get(id);
      if (!hero) return [];
      const { cardid, insqua, lev, task } = player.lifted(hero);
      const shown = { cardonlyid: id, cardid, cardlev: lev, cardqualev: insqua, startask: task };
      return [{ hero: shown, hireOnlyId: 0, ...stateOf(id) }];
    });
    const hireHrros = Array.from(line.guests, ([cardonlyid, guest]) => ({
      hero: { cardonlyid, cardid: guest.cardid, cardlev: guest.lev, cardqualev: guest.insqua },
      hireOnlyId: guest.owner,
      hireScoreVal: powers.get(cardonlyid) ?? 0,
      ...stateOf(cardonlyid),
    }));
    player.send('2.33', { funcType: 0, myHeros, hireHrros });
  };
  const tellBuffs = (): void => player.send('2.40', { allItems: run.buffs, waitGetItems: run.offers[0] ?? [] });
  const tell = (): void => {
    line.tell();
    tellHeroes();
    tellWay();
  };

  /** The levels of a floor as its rows have them. */
  const enterFloor = (floor: number): void => {
    run.floor = floor;
    run.levels = floorRows().map((row, i) => ({
      info: row['关卡信息|s']
        .split('|')
        .map((type) => ({ nType: Number(type), nState: i ? StageState.UNTOUCHED : StageState.DONE })),
    }));
  };
  /** Who goes one way leaves the others. */
  const go = (lev: number, stage: Stage): void => {
    for (const other of run.levels[lev - 1].info) if (other !== stage) other.nType = HExpdStageType.ABANDONED;
    if (stage.nState === StageState.UNTOUCHED) stage.nState = StageState.BEGUN;
  };
  const offerBuffs = (): void => {
    const pool = [...talismans];
    const pick = () => takeOne(pool)['主键|d'];
    run.offers.push(Array.from({ length: OFFERED }, pick));
  };
  const heal = (lifeOf: (life: number) => number): void => {
    line.lives = new Map(Array.from(line.lives, ([id, life]) => [id, Math.min(1, lifeOf(life))]));
  };

  /** What the talismans give to a hero. */
  const bonusFor = (cardid: number): Bonus => {
    const hero = player.row('mydb_cardobj_tbl', cardid);
    const fits = (target: number): boolean =>
      target === 0 ||
      target === 11 ||
      target === 1 + (hero?.['职业|d'] ?? -9) ||
      target === 5 + (hero?.['阵营|d'] ?? -9);
    const skills = run.buffs.flatMap((id) => {
      const row = talismans.find((talisman) => talisman['主键|d'] === id);
      const [skill = 0, level = 1] = row?.['附带技能|s'].split('_').map(Number) ?? [];
      return row && fits(row['作用目标|d']) ? [[skill, level] as const] : [];
    });
    return { skills };
  };

  /** More while the event runs that comes again and again. */
  const rewardOf = (row: Row<'mydb_Expedition_tbl'>, isStrong: boolean): string => {
    const isLoop = !!Events.of(player).get(LIMIT, LOOP).id;
    const [usual, more] = isStrong
      ? [row['精英奖励|s'], row['循环活动精英奖励|s']]
      : [row['普通奖励|s'], row['循环活动普通奖励|s']];
    return (isLoop && more) || usual;
  };
  const fight = (lev: number, stage: Stage): number => {
    const now = run;
    const row = floorRows()[lev - 1];
    if (now.isFighting) return 3;
    if (stage.nState === StageState.DONE) return 1;
    if (!line.canFight) return 2;
    go(lev, stage);
    const { terms } = line;
    const isStrong = stage.nType !== HExpdStageType.MOB;
    const outcome = player.battle({
      insid: row['副本id|d'],
      lives: terms.lives,
      line: { ...terms.line!, bonusFor },
      foeLives: now.foes.get(stage),
      foeStatuses: stage.nType === HExpdStageType.ELITE ? elite : [],
    });
    now.isFighting = true;
    player.play(outcome.record, (win) => {
      // A new run has begun meanwhile: what was won stays won.
      if (now !== run) return { items: win ? rewardOf(row, isStrong) : '', tell };
      now.isFighting = false;
      line.lives = outcome.lives;
      now.foes.set(stage, outcome.foeLives);
      if (!win) return { tell };
      stage.nState = StageState.DONE;
      player.did('expedition');
      if (isStrong) offerBuffs();
      if (stage.nType === HExpdStageType.BOSS) {
        if (now.floor < FLOORS) stage.nType = HExpdStageType.PORTAL;
      }
      return { items: rewardOf(row, isStrong), tell };
    });
    return 0;
  };

  /** What happens where nobody fights. */
  const visit = (lev: number, stage: Stage): void => {
    const { FUNTAIN, REVIVE, TREASURE } = HExpdStageType;
    const isNew = stage.nState === StageState.UNTOUCHED;
    go(lev, stage);
    if (!isNew) return;
    if (stage.nType === FUNTAIN) heal((life) => (life > 0 ? life + SPRING : 0));
    if (stage.nType === REVIVE) heal((life) => (life > 0 ? life : 1));
    if (stage.nType === TREASURE) {
      player.send('28.43', { infos: player.gain(rewardOf(floorRows()[lev - 1], true)) });
      offerBuffs();
    }
    if ([FUNTAIN, REVIVE, TREASURE].some((type) => type === stage.nType)) stage.nState = StageState.DONE;
  };

  // --- Shops and taverns
  const shopOf = (stage: Stage): Peddler => {
    const known = run.shops.get(stage);
    if (known) return known;
    const shop = new Peddler(player, GOODS, undefined, run.shops.size * ON_SHELF);
    shop.bring(ON_SHELF);
    run.shops.set(stage, shop);
    return shop;
  };
  const tellShop = ({ pos, subID }: Pick<Asked<'2.32'>, 'pos' | 'subID'>): void => {
    const stage = stageAt(subID, pos);
    if (stage?.nType === HExpdStageType.SHOP) player.send('2.32', { subID, pos, goods: shopOf(stage).list() });
  };
  const guestsOf = (stage: Stage): ReadonlyMap<number, TavernGuest> => {
    const heroes = run.taverns.get(stage) ?? guestsFor(player, () => FIRST_GUEST + ++guests);
    run.taverns.set(stage, heroes);
    return heroes;
  };
  const tavernIn = (lev: number): Stage | undefined =>
    run.levels[lev - 1]?.info.find(({ nType }) => nType === HExpdStageType.TAVERN);

  const wipe = (): number => {
    const left = rowsOf(run.model).filter(
      (row) => row['关卡id|d'] > (floorRows()[positionIn(run.levels).lev - 1]?.['关卡id|d'] ?? 0),
    );
    if (left.length < 2 || run.isFighting) return 2;
    const items = left.map((row: Row<'mydb_Expedition_tbl'>) => row['扫荡奖励|s']).filter(Boolean);
    enterFloor(FLOORS);
    for (const { info } of run.levels) {
      for (const [i, stage] of info.entries()) {
        if (i) stage.nType = HExpdStageType.ABANDONED;
        else stage.nState = StageState.DONE;
      }
    }
    run.offers = [];
    player.did('expedition', left.length);
    player.send('28.43', { infos: player.earn(items.join('|')) });
    return 0;
  };

  return {
    opensWith: 35, // 英雄远行
    login: () => {
      tell();
      tellBuffs();
    },
    newDay: () => {
      if (Math.floor((player.today + 1) / MARCH_ROUND) === run.number) return;
      run = newRun(player);
      line.clear();
      tell();
      tellBuffs();
    },
    '2.118': ({ nModel }) => {
      const [first] = rowsOf(nModel);
      if (run.model || !first || player.level < first['等级|d']) return;
      run.model = nModel;
      enterFloor(1);
      tell();
    },
    '2.30': ({ pos, subID }) => {
      const stage = stageAt(subID, pos);
      if (!stage || !canMove(run.levels, subID, pos)) return player.result('2.30', 1);
      const code = isFight(stage.nType) ? fight(subID, stage) : 0;
      if (code) return player.result('2.30', code);
      if (isFight(stage.nType)) return;
      visit(subID, stage);
      tell();
      tellBuffs();
    },
    '2.31': () => {
      const { lev, pos } = positionIn(run.levels);
      if (stageAt(lev, pos)?.nType !== HExpdStageType.PORTAL) return player.result('2.31', 1);
      enterFloor(run.floor + 1);
      tell();
    },
    '2.32': tellShop,
    '2.34': () => {
      tell();
      tellBuffs();
    },
    '2.35': ({ giveup, goodsID }) => {
      const { lev, pos } = positionIn(run.levels);
      const stage = stageAt(lev, pos);
      if (stage?.nType !== HExpdStageType.SHOP) return player.result('2.35', Sale.MISSING);
      if (giveup) stage.nState = StageState.DONE;
      else {
        const { code, items } = shopOf(stage).sell(Number(goodsID));
        player.result('2.35', code, { items: asList(items) });
        if (code === Sale.DONE) tellShop({ subID: lev, pos });
      }
      tellWay();
    },
    '2.36': ({ pos, subID }) => {
      const stage = stageAt(subID, pos);
      const row = floorRows()[subID - 1];
      if (!row || !stage || !isFight(stage.nType)) return;
      const insid = row['副本id|d'];
      const seats = (player.row('mydb_insgenmon_tbl', insid)?.['刷怪|s'] ?? '').split('|');
      const heros = seats.map((seat) => {
        const [cardid = 0, place = 0] = seat.split('_').map(Number);
        const left = run.foes.get(stage)?.get(place) ?? 1;
        return { hero: { cardid, cardonlyid: place }, hpnow: Math.ceil(left * WHOLE), hpMax: WHOLE };
      });
      const power = heros.reduce(
        (sum, { hero }) => sum + (player.row('mydb_monster_tbl', hero.cardid)?.['展示战力|d'] ?? 0),
        0,
      );
      const items = asList(rewardOf(row, stage.nType !== HExpdStageType.MOB));
      const szName = player.row('mydb_fightins_tbl', insid)?.['副本名称|s'] ?? '';
      player.send('2.36', { subID, pos, szName, fightscore: power, heros, items });
    },
    '2.39': ({ pos }) => {
      const chosen = run.offers[0]?.[pos];
      if (chosen === undefined) return;
      run.buffs = [...run.buffs, chosen];
      run.offers.shift();
      tellBuffs();
    },
    '2.41': ({ onlyid, subId }) => {
      const stage = tavernIn(subId);
      const heroes = stage && guestsOf(stage);
      if (!heroes) return;
      const guest = heroes.get(onlyid);
      if (!onlyid) {
        const infos = Array.from(heroes, ([cardonlyid, { cardid, insqua, lev, row }]) => ({
          nId: row,
          info: { cardonlyid, cardid, cardlev: lev, cardqualev: insqua },
        }));
        player.send('2.41', { subId, infos });
      } else if (
        !guest ||
        stage.nState === StageState.DONE ||
        !canMove(run.levels, subId, run.levels[subId - 1].info.indexOf(stage))
      )
        player.result('2.41', 1);
      else {
        go(subId, stage);
        stage.nState = StageState.DONE;
        powers.set(onlyid, guest.power);
        line.guests = new Map(line.guests).set(onlyid, guest);
        tell();
      }
    },
    '2.54': () => {
      if (Array.from(line.lives.values()).every((life) => life >= 1)) return player.result('2.54', 2);
      if (run.isFighting || !player.pay(`${player.setting(REVIVAL_ITEM)}_1`)) return player.result('2.54', 1);
      line.lives = new Map();
      tell();
    },
    '2.152': () => {
      const code = run.model ? wipe() : 2;
      if (code) player.result('2.152', code);
      else tell();
    },
  };
});
