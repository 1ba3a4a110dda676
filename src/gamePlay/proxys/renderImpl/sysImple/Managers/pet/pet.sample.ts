import type { pbPetInfo } from '#netData';
import { isDeputy, isOpenTo, Pets, sample, Yard } from '#sample';
import { countingBonds } from './bondRules';

const Refusal = {
  NO_PET: 1,
  TOO_FEW: 2,
  LAST: 3,
  OWNED: 4,
  CLOSED: 5,
  WORN: 6,
  SERVES: 7,
  UNREADY: 8,
  BUSY: 9,
} as const;
/** Places of heroes by what belongs there. */
const PLACE = 6;
const FUNCTION = 123;
/** Of who begins at a higher level: two pets, and pieces for more. */
const FIRST = [
  [1901, 2],
  [1903, 1],
] as const;
const GIFT = '190101_40|190201_50|190301_30|190401_20|190501_20|661180_200|661181_5';

/** Pets go with heroes. They come by pieces, and rise by them. */
export default sample((player) => {
  const pets = Pets.of(player);
  const { owned } = pets;
  const place = player.table('mydb_opengrids_tbl').find((row) => row['类型|d'] === PLACE);
  const bonds = player.table('mydb_petjiban_tbl').map((row) => ({ id: row['羁绊ID|d'], star: row['羁绊星级|d'], row }));
  const steps = player.table('mydb_petshengxing_tbl');
  const trades = player.table('mydb_petduihuan_tbl');
  const active = new Set<number>();

  pets.strengthenBy(({ ntype }) => {
    const own = countingBonds(bonds.filter(({ row }) => active.has(row['索引|d'])))
      .map(({ row }) => row)
      .filter((row) => row['战灵标识|s'].split('|').includes(`${ntype}`));
    return {
      rates: own.map((row) => row['战灵继承比例|s']).join('|'),
      cp: own.reduce((sum, row) => sum + row['战力提升|d'], 0),
    };
  });

  const lowest = (sign: number) => player.table('mydb_pet_tbl').find((row) => row['战灵标识|d'] === sign);
  const add = (ntype: number, nstar: number): void => {
    owned.set(ntype, { ntype, nstar, cardonlyid: 0, level: 0, box: [] });
    player.did('pet');
  };

  const activate = (sign: number): number => {
    const row = lowest(sign);
    if (!row?.['是否投放|d']) return Refusal.NO_PET;
    if (owned.has(sign)) return Refusal.OWNED;
    if (!player.pay(row['激活消耗|s'])) return Refusal.TOO_FEW;
    add(sign, row['星级|d']);
    pets.tell();
    return 0;
  };

  const opens = player.row('mydb_FunctionOpen_tbl', FUNCTION)?.['开启等级|d'] ?? 0;
  /** Somebody waits when the pets' home opens. */
  const welcome = (): void => {
    if (owned.size || player.level < opens) return;
    const [[sign]] = FIRST;
    add(sign, lowest(sign)!['星级|d']);
    pets.tell();
  };

  const raise = (sign: number): number => {
    const pet = owned.get(sign);
    if (!pet) return Refusal.NO_PET;
    const step = steps.find((row) => row['战灵ID|d'] === pets.rowOf(pet)?.['战灵ID|d']);
    if (!step) return Refusal.LAST;
    if (!player.pay(step['升星消耗|s'])) return Refusal.TOO_FEW;
    pet.nstar++;
    if (pet.cardonlyid) showOn(pet.cardonlyid, pet);
    pets.changed([pet]);
    return 0;
  };

  // --- With heroes
  const showOn = (cardonlyid: number, pet?: pbPetInfo): void => {
    if (player.heroes.has(cardonlyid))
      player.updateHero({ cardonlyid, petId: pet?.ntype ?? 0, petLev: pet?.nstar ?? 0 });
  };
  /** There a pet may come along. */
  const worksAtHome = (id: number): boolean =>
    Yard.of(player).buildings.some(({ heroid }) => heroid.some(({ itemid }) => itemid === id));
  const wear = (sign: number, id: number): number => {
    const pet = owned.get(sign);
    const hero = player.heroes.get(id);
    if (!pet) return Refusal.NO_PET;
    if (!hero || !place || !isOpenTo(player, hero, place)) return Refusal.CLOSED;
    if (pet.cardonlyid || hero.petId) return Refusal.WORN;
    if (isDeputy(player, id)) return Refusal.SERVES;
    if (player.isHeld(id) && !worksAtHome(id)) return Refusal.BUSY;
    pet.cardonlyid = id;
    showOn(id, pet);
    pets.changed([pet]);
    return 0;
  };
  const takeOff = (sign: number, id: number): number => {
    const pet = owned.get(sign);
    if (!id || pet?.cardonlyid !== id) return Refusal.NO_PET;
    pet.cardonlyid = 0;
    showOn(id);
    pets.tell();
    player.strengthChanged(id);
    return 0;
  };

  // --- Among themselves
  const tellBonds = (): void => player.send('13.74', { ids: [...active] });
  const bind = (index: number): number => {
    const bond = bonds.find(({ row }) => row['索引|d'] === index);
    if (!bond) return Refusal.UNREADY;
    if (active.has(index)) return Refusal.OWNED;
    const { id, row, star } = bond;
    const before = bonds.find((each) => each.id === id && each.star === star - 1);
    const needed = row['客户端星级|s'].split('|').map(Number);
    const isReady = row['战灵标识|s'].split('|').every((sign, i) => (owned.get(Number(sign))?.nstar ?? 0) >= needed[i]);
    if (!isReady || (before && !active.has(before.row['索引|d']))) return Refusal.UNREADY;
    if (!player.pay(row['资源消耗|s'])) return Refusal.TOO_FEW;
    active.add(index);
    tellBonds();
    pets.changed();
    return 0;
  };

  return {
    opensWith: FUNCTION,
    begin: (level) => {
      if (level < opens) return;
      for (const [sign, star] of FIRST) add(sign, star);
      player.gain(GIFT);
    },
    login: () => {
      tellBonds();
      pets.tell();
      welcome();
    },
    did: (what) => {
      if (what === 'roleLevel') welcome();
    },
    adds: ({ cardonlyid }) => ({ pet: pets.withHero(cardonlyid) }),
    heroGone: ({ cardonlyid }) => {
      const pet = pets.wornBy(cardonlyid);
      if (!pet) return;
      pet.cardonlyid = 0;
      pets.tell();
    },
    '13.67': ({ ntype }) => player.result('13.67', activate(ntype)),
    '13.68': ({ cardonlyid, ntype }) => player.result('13.68', wear(ntype, cardonlyid)),
    '13.69': ({ cardonlyid, ntype }) => player.result('13.69', takeOff(ntype, cardonlyid)),
    '13.70': ({ ntype }) => player.result('13.70', raise(ntype)),
    '13.73': ({ ntype }) => player.result('13.73', bind(ntype)),
    '13.75': ({ consume, target, targetnum }) => {
      const trade = trades.find((row) => row['兑换目标ID|d'] === target && row['兑换物ID|d'] === consume);
      let thecode: number = Refusal.NO_PET;
      if (trade && Number.isInteger(targetnum) && targetnum > 0)
        thecode = player.pay(`${consume}_${trade['兑换物数量|d'] * targetnum}`) ? 0 : Refusal.TOO_FEW;
      if (!thecode) player.gain(`${target}_${trade!['目标数量|d'] * targetnum}`);
      player.result('13.75', thecode);
      player.send('13.76', { thecode });
    },
  };
});
