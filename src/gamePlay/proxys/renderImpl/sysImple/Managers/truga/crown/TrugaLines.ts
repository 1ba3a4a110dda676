import type { Person, Player } from '#sample';
import { activeArraysOf, isPlayer, towerOf } from '#sample';
import { TEAM } from '../trugaRules';

/** Ids of forms are their hero's sign times this, and their star. */
const FORM = 100;

interface Line {
  /** By place, with the ids that they have in the tower. */
  readonly heroes: readonly number[];
  readonly skills: ReadonlyMap<number, readonly number[]>;
  /** Their battle array. */
  readonly array: number;
}

/** Line-ups for the crown, of heroes who live in the tower. */
export class TrugaLines {
  private readonly _tower = towerOf(this._player);
  /** Those that players have set for it. */
  private readonly _lines = this._player.everywhere.shared('truga lines', () => new Map<Player, Line>());
  private _told = '';

  constructor(private readonly _player: Player) {}

  /** As many as stand, with what they can do in the tower. */
  fightersOf(who: Player): Person['fighters'] {
    const { heroes, skills } = this._lineOf(who);
    return heroes.flatMap((id, place) => {
      const hero = this._heroOf(who, id);
      return hero ? this._tower.runs.get(who)!.fighterOf(hero, place, skills.get(id) ?? []) : [];
    });
  }

  asFighter(who: Person): Person {
    if (!isPlayer(who)) return who;
    const { id, level, look, name } = who;
    const array = { type: this._lineOf(who).array, level: who.arrayLevel };
    return { id, level, look, name, power: 0, array, fighters: this.fightersOf(who) };
  }

  strengthOf(who: Person): number {
    return isPlayer(who) ? Math.round(this._player.strengthOf(this.asFighter(who))) : who.power;
  }

  tell(): void {
    const line = this._now();
    this._told = JSON.stringify(line);
    this._player.send('31.201', line.team);
    this._player.send('31.202', { skills: line.skills });
  }

  /** Its heroes rise, go, or are others in the tower now. */
  follow(): void {
    if (JSON.stringify(this._now()) !== this._told) this.tell();
  }

  /** All places, with a hero of another kind in each. */
  setHeroes(ids: readonly (number | undefined)[], array: number): void {
    const cards = ids.flatMap((id) => this._heroOf(this._player, id) ?? []);
    const kinds = new Set(cards.map(({ baseid }) => Math.floor(baseid / FORM)));
    if (cards.length !== TEAM || kinds.size !== TEAM) return;
    const heroes = cards.map(({ onlyid }) => onlyid);
    this._lines.set(this._player, { heroes, skills: this._lineOf(this._player).skills, array: this._arrayOf(array) });
    this.tell();
  }

  /** By place. */
  setSkills(skills: readonly (readonly number[])[]): void {
    const { array, heroes } = this._lineOf(this._player);
    if (heroes.length !== TEAM) return;
    this._lines.set(this._player, { heroes, array, skills: new Map(heroes.map((id, i) => [id, skills[i] ?? []])) });
    this.tell();
  }

  private _arrayOf(type: number): number {
    return activeArraysOf(this._player).has(type) ? type : 0;
  }

  private _heroOf(who: Player, onlyid = 0) {
    return this._tower.runs.get(who)?.heroes.get(onlyid);
  }

  /** As long as none is set, or its heroes are gone, those who climb the tower fight here, too. */
  private _lineOf(who: Player): Line {
    const set = this._lines.get(who);
    if (set?.heroes.every((id) => this._heroOf(who, id))) return set;
    const line = this._tower.runs.get(who)?.line() ?? [];
    const skills = new Map(line.map((hero) => [hero.onlyid, hero.skills]));
    return { heroes: line.map(({ onlyid }) => onlyid), skills, array: 0 };
  }

  private _now() {
    const { array: zhenfatype, heroes, skills } = this._lineOf(this._player);
    const cards = heroes.flatMap((id) => this._heroOf(this._player, id) ?? []);
    const skillsOf = (card: (typeof cards)[number]) =>
      this._tower.runs.get(this._player)!.skillsOf(card, skills.get(card.onlyid) ?? []);
    return {
      team: { infos: cards.map((card) => ({ card: { ...card } })), zhenfatype },
      skills: cards.map((card) => ({ skillid: [...skillsOf(card)] })),
    };
  }
}
