import { fromBytes, ManagerBase, StrTools, SysRef, Texts, UIStage } from '#game';
import type { CenterArenaTopRet } from '#netData';
import { juezhanchongtian2UI } from '#views';
import { Query } from './gradeRules';

/** They stand above the list. */
const PODIUM = 3;

/** The six best of each season's ladder. */
export class JZJCTTopPlayPanel extends ManagerBase<juezhanchongtian2UI> {
  private _season = 0;
  /** The newest one when it last asked. */
  private _newest = 0;

  constructor() {
    super(juezhanchongtian2UI);
  }

  protected override initManager(): void {
    this.followOpen({ '32.2': this._goOn, '32.3': this._show });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnPreSeason.on('click', this, () => this._ask(this._season - 1));
    this._ui.btnNextSeason.on('click', this, () => this._ask(this._season + 1));
  }

  protected override afterOpen(): void {
    this._season = SysRef.jzjctManager.curSeason;
    this.keepAsking(this._look);
  }

  private _look(): void {
    this._ask(this._season);
  }

  /** A new season is what everybody wants to see. */
  private _goOn(): void {
    const { curSeason } = SysRef.jzjctManager;
    if (curSeason !== this._newest) this._ask(curSeason);
  }

  private _ask(season: number): void {
    const { btnNextSeason, btnPreSeason, labSeason } = this._ui;
    this._season = Math.max(1, season);
    this._newest = SysRef.jzjctManager.curSeason;
    labSeason.text = StrTools.getLocalText(Texts.SEASON, [this._season]);
    btnPreSeason.visible = this._season > 1;
    btnNextSeason.visible = this._season < this._newest;
    SysRef.jzjctManager.sendMsg(Query.QUERY_TOP, this._season);
  }

  private _show({ info }: CenterArenaTopRet): void {
    const season = info.find(({ nSeasonIndex }) => nSeasonIndex === this._season);
    // Without one nobody was there.
    if (!season && info.length) return;
    const { infos } = season ?? { infos: [] };
    const { box0, box1, box2, listTop } = this._ui;
    const tops = infos.map((top, i) => ({
      ...top,
      rank: i + 1,
      name: StrTools.nameAppendZone(fromBytes(top.szName), top.zoneid),
    }));
    for (const [i, box] of [box0, box1, box2].entries()) {
      const top = tops[i];
      box.dataSource = top ? { name: top.name, bodyId: top.nBodyId, playVal: Number(top.scoreVal) } : null;
    }
    listTop.array = tops.slice(PODIUM);
  }
}
