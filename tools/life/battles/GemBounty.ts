import { GemInfoType } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/gemIns/gemRules';
import type { Keeper } from '../Keeper';
import { StarRoad } from './StarRoad';

/** The first reward of a stage was given; more than five a day wait for another victory. */
const GIVEN = 1 << 31;
const FIRST_REWARDS = 5;

/** 堤城悬赏: the next culprits, caught with style, and the gems that stars pay, once and each day. */
export class GemBounty {
  private readonly _road = new StarRoad(
    this._keeper,
    (stage) => this._won?.leveldoneinfos.find(({ insindex }) => insindex === stage)?.doneinfo ?? 0,
    (stage) => this._fight(stage),
  );

  constructor(private readonly _keeper: Keeper) {}

  play(): void {
    const { role } = this._keeper;
    for (const { doneinfo, insindex } of this._won?.leveldoneinfos ?? [])
      if (!(doneinfo & GIVEN) && (this._won?.firstdoneusecount ?? 0) < FIRST_REWARDS) this._fight(insindex);
    this._road.walk(
      role.table('mydb_gemFB_tbl').map((row) => ({
        id: row['主键|d'],
        asked: [
          { kind: row['条件1|d'], compare: row['条件1判断|d'], count: row['条件1参数|d'] },
          { kind: row['条件2|d'], compare: row['条件2判断|d'], count: row['条件2参数|d'] },
        ],
      })),
    );
    for (const row of role.table('mydb_gemFBstar_tbl')) this._claim(GemInfoType.REQ_STARRWD, row['星星数|d']);
    for (const row of role.table('mydb_gemFBchapter_tbl')) this._claim(GemInfoType.REQ_CHAPTERRWD, row['章节数|d']);
    this._claim(GemInfoType.REQ_DAILYRWD);
  }

  private _fight(stage: number): boolean | null {
    return this._keeper.fight('13.15', { opttype: GemInfoType.FIGHT, param1: stage });
  }

  private _claim(opttype: number, param1 = 0): void {
    this._keeper.ask('13.15', { opttype, param1 });
  }

  private get _won() {
    return this._keeper.heard('13.17');
  }
}
