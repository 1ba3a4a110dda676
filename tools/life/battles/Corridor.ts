import type { Row } from '#server/Player';
import { teams } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/abysm/abysmRules';
import { LineUps } from '../heroes/LineUps';
import type { Keeper } from '../Keeper';

const FIGHT = 0;

/** 渊廊: a corridor a week, all that is open of it. Each stage bars a job. */
export class Corridor {
  private readonly _lineUps = new LineUps(this._keeper);

  constructor(private readonly _keeper: Keeper) {}

  play(): void {
    for (const stage of this._keeper.role.table('mydb_shenyuanhuilang_tbl')) {
      const now = this._keeper.heard('7.35');
      const isOpen =
        now?.difficulty === stage['难度|d'] && now.levelinfo.some(({ level }) => level === stage['层数|d']);
      if (isOpen && !now.clearstage.includes(stage['id|d']) && this._fight(stage) === false) return;
    }
  }

  private _fight(stage: Row<'mydb_shenyuanhuilang_tbl'>): boolean | null {
    const { heroes, team } = this._keeper;
    const jobs = stage['英雄职业限制|s'].split('|').map(Number);
    this._lineUps.save(
      teams[stage['关卡类型|d']],
      team.sixOf((hero) => jobs.includes(heroes.jobOf(hero))),
    );
    return this._keeper.fight('7.36', { operate: FIGHT, stageid: stage['id|d'] });
  }
}
