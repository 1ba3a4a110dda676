import type { pbPetInfo, pbPetTalent, stThreeVal } from '#netData';
import type { Row } from '#sample';
import { numbers, oneOf, Pets, randomBelow, sample } from '#sample';
import { belongsTo, MapOper, MapRet, PetMapCondEnum, unmetOf } from './starMapRules';

interface Asked {
  readonly pettype: number;
  readonly boxid: number;
  readonly talentid: number;
  readonly pettype2: number;
}

const FUNCTION = 217;
/** Of who begins at a higher level: a constellation, and what makes others. */
const FIRST = 201;
const GIFT = '661361_10|661363_25|661368_15|661161_2000|661379_5';

/** A pet's star map rises, its boxes open, and constellations stand in them. */
export default sample((player) => {
  const pets = Pets.of(player);
  const { owned, talents } = pets;
  const boxes = player.table('mydb_petgezi_tbl').map((row) => ({ row, conditions: numbers(row['解锁条件|s']) }));
  const levels = player.table('mydb_petshengji_tbl');
  const constellations = player.table('mydb_pettianfu_tbl');
  const boxOf = (sign: number, id: number) =>
    boxes.find(({ row }) => row['战灵标识|d'] === sign && row['格子ID|d'] === id);
  const seatOf = (pet: pbPetInfo, id: number) => pet.box.find(({ itemid }) => itemid === id);
  const rowOf = (sign: number, lv = talents.get(sign)?.lv ?? 0) =>
    constellations.find((row) => row['星宿标识id|d'] === sign && row['等级|d'] === lv);
  const wornIn = (pet: pbPetInfo): pbPetTalent[] =>
    pet.box.flatMap(({ itemcount }) => talents.get(Number(itemcount)) ?? []);
  const wearersOf = (sign: number): pbPetInfo[] =>
    [...owned.values()].filter((pet) => pet.box.some(({ itemcount }) => Number(itemcount) === sign));

  pets.strengthenBy((pet) => {
    const worn = wornIn(pet);
    const level = levels.find((row) => row['等级|d'] === pet.level);
    const opened = pet.box.map(({ itemid }) => boxOf(pet.ntype, itemid)?.row['解锁属性|s'] ?? '');
    const refined = worn.flatMap((talent) => talent.refined.map(({ val2, val3 }) => `${val2}_${val3}`));
    return {
      attrs: [level?.['等级属性|s'], ...opened, ...refined].filter(Boolean).join('|'),
      cp: worn.reduce((sum, { talentid }) => sum + (rowOf(talentid)?.['战力加成|d'] ?? 0), 0),
    };
  });

  /** One of the attributes of a level, with a value between its bounds. */
  const roll = (row: Row<'mydb_pettianfu_tbl'>): stThreeVal[] => {
    const pool = numbers(row['随机属性库|s']);
    if (!row['是否获取随机属性ID|d'] || !pool.length) return [];
    const [type, least, most] = oneOf(pool);
    return [{ val1: row['等级|d'], val2: type, val3: least + randomBelow(most - least + 1) }];
  };

  const mustOpen = (pet: pbPetInfo): boolean =>
    boxes.some(
      ({ conditions, row }) =>
        row['战灵标识|d'] === pet.ntype && belongsTo(conditions, pet.level) && !seatOf(pet, row['格子ID|d']),
    );

  const raiseMap = (pet: pbPetInfo): number => {
    const next = levels.find((row) => row['等级|d'] === pet.level + 1);
    if (!next) return MapRet.TOP;
    if (mustOpen(pet)) return MapRet.CLOSED;
    if (pet.nstar < Number(next['升级星级条件|s'])) return MapRet.STAR;
    if (!player.pay(next['升级消耗|s'])) return MapRet.TOO_FEW;
    pet.level++;
    player.did('petMap');
    pets.changed([pet]);
    return 0;
  };

  const openBox = (pet: pbPetInfo, id: number): number => {
    const box = boxOf(pet.ntype, id);
    if (!box || seatOf(pet, id)) return MapRet.UNFIT;
    const [unmet] = unmetOf(box.conditions, pet) ?? [];
    if (unmet) return unmet === PetMapCondEnum.PETSTAR ? MapRet.STAR : MapRet.BEFORE;
    if (!player.pay(box.row['解锁消耗|s'])) return MapRet.TOO_FEW;
    pet.box.push({ itemid: id, itemcount: 0 });
    pets.changed([pet]);
    return 0;
  };

  const raise = (sign: number): number => {
    const known = talents.get(sign);
    const next = rowOf(sign, (known?.lv ?? 0) + 1);
    if (!next) return known ? MapRet.TOP : MapRet.UNFIT;
    if (!player.pay(next['升级消耗|s'])) return MapRet.TOO_FEW;
    const fresh = roll(next);
    const refined = [...(known?.refined ?? []), ...fresh];
    // What was paid for and not decided yet stays on offer.
    const rolled = known?.rolled.length ? [...known.rolled, ...fresh] : [];
    talents.set(sign, { talentid: sign, lv: next['等级|d'], refined, rolled });
    pets.changed(wearersOf(sign));
    return 0;
  };

  /** Who already wears as many as may must give it up. */
  const wear = (pet: pbPetInfo, { boxid, pettype2, talentid }: Asked): number => {
    const seat = seatOf(pet, boxid);
    const row = rowOf(talentid);
    if (!seat) return MapRet.CLOSED;
    const from = owned.get(pettype2);
    if (talentid) {
      const fits = boxOf(pet.ntype, boxid)!.row['穿戴星宿类型|s'].split('|').map(Number);
      if (!talents.has(talentid) || !row || !fits.includes(row['品质|d'])) return MapRet.UNFIT;
      const wearers = wearersOf(talentid);
      if (wearers.includes(pet)) return MapRet.WORN;
      if (from && !wearers.includes(from)) return MapRet.UNFIT;
      if (!from && wearers.length >= row['穿戴人数|d']) return MapRet.WORN;
      const given = from?.box.find(({ itemcount }) => Number(itemcount) === talentid);
      if (given) given.itemcount = 0;
    }
    seat.itemcount = talentid;
    pets.changed(from ? [pet, from] : [pet]);
    return 0;
  };

  const refine = (sign: number): number => {
    const talent = talents.get(sign);
    const row = rowOf(sign);
    if (!talent || !row?.['是否可洗练|d']) return MapRet.UNFIT;
    if (!player.pay(row['洗练消耗|s'])) return MapRet.TOO_FEW;
    talent.rolled = talent.refined.flatMap(({ val1 }) => roll(rowOf(sign, val1)!));
    pets.tell();
    return 0;
  };
  const keep = (sign: number): number => {
    const talent = talents.get(sign);
    if (!talent?.rolled.length) return MapRet.UNFIT;
    Object.assign(talent, { refined: talent.rolled, rolled: [] });
    pets.changed(wearersOf(sign));
    return 0;
  };

  const ofPets: Readonly<Record<number, (pet: pbPetInfo, asked: Asked) => number>> = {
    [MapOper.LEVEL]: raiseMap,
    [MapOper.BOX]: (pet, { boxid }) => openBox(pet, boxid),
    [MapOper.WEAR]: wear,
  };
  const ofTalents: Readonly<Record<number, (sign: number) => number>> = {
    [MapOper.RAISE]: raise,
    [MapOper.ROLL]: refine,
    [MapOper.KEEP]: keep,
  };

  return {
    opensWith: FUNCTION,
    begin: (level) => {
      if (level < (player.row('mydb_FunctionOpen_tbl', FUNCTION)?.['开启等级|d'] ?? 0)) return;
      talents.set(FIRST, { talentid: FIRST, lv: 1, refined: roll(rowOf(FIRST, 1)!), rolled: [] });
      player.gain(GIFT);
    },
    /** What constellations do for the hero of their pet. */
    adds: ({ cardonlyid }) => {
      const pet = pets.wornBy(cardonlyid);
      const skills = pet ? wornIn(pet).flatMap(({ talentid }) => numbers(rowOf(talentid)?.['技能|s'])) : [];
      return { skills: skills.map(([id, level = 1]) => [id, level] as const) };
    },
    '13.71': (asked) => {
      const { boxid, operate, pettype, talentid } = asked;
      const pet = owned.get(pettype);
      const act = ofTalents[operate];
      const ret = act ? act(talentid) : pet && ofPets[operate] ? ofPets[operate](pet, asked) : MapRet.NO_PET;
      player.send('13.71', { operate, ret, pettype, boxid, talentid });
    },
  };
});
