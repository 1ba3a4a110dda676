/*
 * Checks and stores what a player sends as teams and as prepared arts. Both methods follow one
 * path: take the setup from the stand, refuse with a code before anything is changed, then write
 * the setup and tell the player. Teams refer to arts by their place in `setup.arts`, counted from
 * 1 with 0 for none, so new prepared arts mean that the teams have to be looked at again.
 */
import type { Asked } from '#game';
import type { Player } from '#sample';
import { once } from '#sample';
import { MAX_TEAMS, PLACES, PREPARED, SLOTS, ZhuwangRet } from '../zhuwangRules';
import type { TunedStand } from './TunedStand';

/** What a player sets up: lent heroes in teams, and their arts. */
export class TeamPlanner {
  constructor(
    private readonly _player: Player,
    private readonly _stand: TunedStand,
  ) {}

  saveTeams(teams: NonNullable<Asked<'65.1'>['teams']>) {
    const stand = this._stand;
    const tier = stand.tierOf(stand.points);
    const setup = stand.setupOf(this._player);
    const heroes = teams.flatMap((team) => team.heroes ?? []);
    const signs = heroes.map(({ sign = 0 }) => sign);
    if (teams.length !== MAX_TEAMS || !signs.every((sign) => stand.armies.isLent(sign)))
      return stand.refuse(ZhuwangRet.EMPTY);
    // Teams beyond the tier's count may be empty; those in use may not.
    if (teams.slice(0, tier['队伍数量|d']).some((team) => !team.heroes?.length)) return stand.refuse(ZhuwangRet.EMPTY);
    const isCrowded = teams.some(({ heroes: own = [] }) => {
      const places = own.map(({ pos = 0 }) => pos);
      // A missing `pos` counts as 0, so two heroes without one collide. The negated range also
      // turns down NaN.
      return once(places).length < places.length || places.some((pos) => !(pos >= 0 && pos < PLACES));
    });
    if (isCrowded || once(signs).length < signs.length) return stand.refuse(ZhuwangRet.TWICE);
    const areFit = teams.every(({ arts = [] }) => {
      const chosen = arts.filter(Boolean);
      // Place 3 in a slot means `setup.arts[2]`, which must fit that slot in this tier; 0 passes
      // unchecked.
      const known = arts.every((place, slot) => !place || stand.armies.fits(slot, setup.arts[place - 1], tier));
      return arts.length <= SLOTS.length && known && once(chosen).length === chosen.length;
    });
    if (!areFit) return stand.refuse(ZhuwangRet.NO_ART);
    setup.teams = teams.map(({ arts = [], heroes: own = [] }) => ({
      heroes: own.map(({ pos = 0, sign = 0 }) => ({ sign, pos })),
      arts: SLOTS.map((_, slot) => arts[slot] ?? 0),
    }));
    stand.tell();
  }

  saveArts(arts: readonly number[]) {
    const stand = this._stand;
    const setup = stand.setupOf(this._player);
    if (arts.length !== PREPARED || once(arts).length < PREPARED || !arts.every((skill) => stand.armies.isArt(skill)))
      return stand.refuse(ZhuwangRet.NO_ART);
    setup.arts = [...arts];
    // A slot that doesn't take the new one is free again.
    const tier = stand.tierOf(stand.points);
    // Places stay as numbers while the art behind them may have changed. An empty slot stays 0
    // whichever way the check goes.
    setup.teams = setup.teams.map((team) => ({
      ...team,
      arts: team.arts.map((place, slot) => (stand.armies.fits(slot, arts[place - 1], tier) ? place : 0)),
    }));
    stand.tell();
  }
}
