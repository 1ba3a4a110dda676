import type { Answer } from '#game';
import type { Person, Player } from '#sample';
import { isPlayer, newsOf, toBytes } from '#sample';
import type { Rungs } from './Rungs';

type Report = NonNullable<Answer<'31.25'>['records']>[number];

/** Reports for each player. */
const MOST = 20;

/** Who has fought whom on the ladder, for the players among them. */
export class Reports {
  readonly news = newsOf(this._player, '31.29');
  private readonly _kept = this._player.shared('ladder reports', () => new Map<string, readonly Report[]>());

  constructor(
    private readonly _player: Player,
    private readonly _rungs: Rungs,
  ) {}

  /** Both have their new ranks by now. */
  note(
    attacker: { readonly person: Person; readonly rankbefore: number },
    target: { readonly person: Person; readonly rankbefore: number },
    fight: { readonly id: number; readonly win: boolean },
  ): void {
    const report = {
      attacker: this._sideOf(attacker),
      target: this._sideOf(target),
      attackerwin: fight.win,
      thetime: this._player.now,
      recordid: fight.id,
    };
    for (const { id } of [attacker.person, target.person].filter(isPlayer))
      this._kept.set(`${id}`, [report, ...this._of(id)].slice(0, MOST));
    if (!isPlayer(target.person)) return;
    this.tell(target.person);
    this.news.tell(target.person);
  }

  tell(to: Player): void {
    to.send('31.25', { onlyid: to.id, records: [...this._of(to.id)] });
  }

  private _of(id: Person['id']): readonly Report[] {
    return this._kept.get(`${id}`) ?? [];
  }

  private _sideOf({ person, rankbefore }: { readonly person: Person; readonly rankbefore: number }) {
    return {
      ...this._rungs.idsOf(person),
      name: toBytes(person.name),
      headid: this._rungs.lookOf(person),
      headframeid: person.frame,
      level: person.level,
      rank: this._rungs.rankOf(person.id),
      rankbefore,
    };
  }
}
