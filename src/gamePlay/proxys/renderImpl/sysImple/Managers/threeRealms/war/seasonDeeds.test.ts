import type { Game } from '#test';
import { expect, test } from '#test';
import { ThreeRealmsFortType } from '../forts/ThreeRealmsFortType';
import { mendersIn, returnsIn } from '../seasons/seasonRules';
import { Battlefield } from './Battlefield';
import type { Fort } from './Fort';
import { gainOf } from './fightOut';
import { giveOrder } from './orders';
import { rulesIn } from './rulesIn';
import { Sect } from './Sect';

const RACE = 1;
const MINE = ThreeRealmsFortType.FORT_TYPE_4;
const percent = (gain: number): number => Math.round(gain / 100);

/** Two guilds with a team each, in a season. */
function meet({ player }: Game, feature: number) {
  const race = player.row('mydb_sanjiebase_tbl', RACE)!;
  const [own, other] = [1, 2].map((id) => new Sect(id, `${id}`));
  const field = new Battlefield(race, [own, other], player.now, rulesIn(player, feature), player);
  const [a, b] = [own, other].map((sect, i) => {
    const member = sect.member(player.robots[i]);
    field.muster(member, [{ power: 1000, fighters: player.robots[i].fighters }]);
    return member.teams[0];
  });
  const forts = [...field.forts.values()];
  const hold = (fort: Fort) => field.take(fort, own);
  const terms = player.row('mydb_sanjieSeasonbase_tbl', feature)!['特殊参数|s'];
  return { a, b, field, forts, hold, home: field.forts.get(own.birth)!, own, race, terms };
}

type Met = ReturnType<typeof meet>;
const attackOf = ({ a, b, field }: Met, fort: Fort): number => percent(gainOf(field, fort, a, b).attack);
const minesOf = ({ forts }: Met): Fort[] => forts.filter(({ row }) => row['据点类型|d'] === MINE);

/** What the season itself does, in the order in which its text tells it. */
const deeds: Readonly<Record<number, (met: Met) => readonly number[]>> = {
  0: (met) => (attackOf(met, met.home) ? [0] : []),
  1: (met) => [
    (met.home.protectedUntil - met.field.opens) / 60,
    met.home.full - met.home.row['据点生命|d'],
    attackOf(met, met.home),
  ],
  2: (met) => {
    const more = () => Math.round((met.field.speedOf(met.a.owner) / met.race['移动速度|d'] - 1) * 100);
    const before = more();
    met.hold(minesOf(met)[0]);
    return [before, more() - before, met.race['移动消耗体力|d'] - met.field.costOf(met.a.owner)];
  },
  3: (met) => {
    Object.assign(met.a.owner, { option: 1 });
    Object.assign(met.b.owner, { option: 2 });
    return [attackOf(met, met.home)];
  },
  4: (met) => {
    const far = met.forts.find(({ holder, neighbours }) => !holder && !neighbours.includes(met.home.id))!;
    met.hold(far);
    return [-attackOf(met, far), ...(attackOf(met, met.home) ? [0] : [])];
  },
  5: () => [],
  6: () => [],
};

/** The same of what players choose in it, or what its master orders. */
const choices: Readonly<Record<number, (met: Met, option: number) => readonly number[]>> = {
  3: (met, option) => {
    Object.assign(met.a.owner, { option });
    Object.assign(met.b.owner, { option: (option % 3) + 1 });
    return [attackOf(met, met.home)];
  },
  5: (met, option) => {
    const { a, b, field, home, race } = met;
    Object.assign(a.owner, { option });
    const { attack, life } = gainOf(field, home, a, b);
    const speed = Math.round((field.speedOf(a.owner) / race['移动速度|d'] - 1) * 100);
    const saved = race['移动消耗体力|d'] - field.costOf(a.owner);
    expect([returnsIn(field.season, option), mendersIn(field.season, option)]).toEqual([
      option !== 1,
      option === 2 ? 2 : 1,
    ]);
    return [percent(attack), percent(life), speed, saved].filter(Boolean);
  },
  6: (met, order) => {
    const { a, field, forts, hold, home, own, terms } = met;
    for (const fort of forts) hold(fort);
    a.stamina = 0;
    home.life = 0;
    if (order === 5) field.fall(a);
    expect(giveOrder(field, own, order, terms)).toBe(true);
    expect(a.isDead).toBe(false);
    const lasts = (until: number): number[] => (until ? [(until - field.now) / 60] : []);
    return [
      order === 5 ? 0 : a.stamina,
      percent(field.hasteOf(own)),
      ...lasts(own.hasteUntil),
      Math.round((home.life / home.full) * 100),
      attackOf(met, home),
      ...lasts(own.forceUntil),
    ].filter(Boolean);
  },
};

const numbersIn = (text: string): number[] => (text.replace(/\{c:#\w+ /g, '').match(/\d+/g) ?? []).map(Number);

test('each season does what its text promises, to the number', (game) => {
  for (const row of game.player.table('mydb_sanjieSeasonbase_tbl')) {
    const season = row['赛季ID|d'];
    expect([season, ...deeds[season](meet(game, season))]).toEqual([season, ...numbersIn(row['说明|s'])]);
    const options = row['特殊文本|s'].split('|').filter(Boolean);
    for (const [i, option] of options.entries()) {
      const [, text] = option.split('_');
      const done = choices[season](meet(game, season), i + 1);
      expect([season, text, ...done]).toEqual([season, text, ...numbersIn(text)]);
    }
  }
});
