/*
 * Plays the server for star maps and constellations. One request, 13.71, carries all their
 * operations; `operate` picks the handler, and the answer goes back under the same number.
 * `StarMaps` is built on the same `Constellations` object that handles raising and refining, so
 * both work on one state.
 */
import { numbers, Pets, sample } from '#sample';
import { Constellations } from './starMap/Constellations';
import { StarMaps } from './starMap/StarMaps';
import { MapOper, MapRet } from './starMapRules';

const FUNCTION = 217;
/** Of who begins at a higher level: a constellation, and what makes others. */
const FIRST = 201;
const GIFT = '661361_10|661363_25|661368_15|661161_2000|661379_5';

/** Pets have star maps, and constellations stand in them. */
export default sample((player) => {
  const pets = Pets.of(player);
  const constellations = new Constellations(player);
  const maps = new StarMaps(player, constellations);
  pets.strengthenBy((pet) => maps.strengthOf(pet));
  return {
    opensWith: FUNCTION,
    begin: (level) => {
      // A missing row or field counts as level 0, so it holds nobody back.
      if (level < (player.row('mydb_FunctionOpen_tbl', FUNCTION)?.['开启等级|d'] ?? 0)) return;
      constellations.give(FIRST);
      player.gain(GIFT);
    },
    /** What constellations do for the hero of their pet. */
    adds: ({ cardonlyid }) => {
      // A hero without a pet gets no skills from here.
      const pet = pets.wornBy(cardonlyid);
      const worn = pet ? constellations.wornIn(pet) : [];
      const skills = worn.flatMap(({ talentid }) => numbers(constellations.rowOf(talentid)?.['技能|s']));
      return { skills: skills.map(([id, level = 1]) => [id, level] as const) };
    },
    '13.71': (asked) => {
      const { boxid, operate, pettype, talentid } = asked;
      const pet = pets.owned.get(pettype);
      // The operations on a star map join the table only if the player owns the pet. Without it
      // they find no entry and end in NO_PET, as an unknown operation does.
      const outcomes: Readonly<Partial<Record<number, () => number>>> = {
        [MapOper.RAISE]: () => constellations.raise(talentid),
        [MapOper.ROLL]: () => constellations.refine(talentid),
        [MapOper.KEEP]: () => constellations.keep(talentid),
        ...(pet && {
          [MapOper.LEVEL]: () => maps.raise(pet),
          [MapOper.BOX]: () => maps.open(pet, boxid),
          [MapOper.WEAR]: () => maps.wear(pet, asked),
        }),
      };
      const ret = outcomes[operate]?.() ?? MapRet.NO_PET;
      // Sent whatever the outcome: `ret` tells the result, and the other fields repeat the
      // request.
      player.send('13.71', { operate, ret, pettype, boxid, talentid });
    },
  };
});
