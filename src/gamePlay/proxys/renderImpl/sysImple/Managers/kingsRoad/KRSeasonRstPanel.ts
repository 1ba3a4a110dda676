import { ManagerBase, MyLogicData, StrTools, SysRef, UIStage } from '#game';
import type { Int64, stReturnDuanweiRecord } from '#netData';
import { chaofanduanwei1UI } from '#views';
import { KRLevTpl } from './KRLevTpl';
import { KRAsk } from './krRules';

const WORLD = 7;
const text = new TextDecoder();

/** What the player, or somebody who has shared it, has done on the ladder. */
export class KRSeasonRstPanel extends ManagerBase<chaofanduanwei1UI> {
  private _whose: Int64 = 0;

  constructor() {
    super(chaofanduanwei1UI);
  }

  protected override initManager(): void {
    this.followOpen({ '31.77': this._show });
  }

  /** One's own record without an id. */
  showRstOfTar(id: Int64 = 0): void {
    this._whose = id;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getInstance().setFree(this);
    const { btnShare, tabRstType } = this._ui;
    tabRstType.selectedIndex = 0;
    tabRstType.on('select', this, this._ask);
    btnShare.on('click', this, () => {
      SysRef.krManager.sendOper(KRAsk.SHARE, WORLD);
      this.closeMe();
    });
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.btnShare.visible = !Number(this._whose);
    this._ui.labName.text = Number(this._whose) ? '道友的战绩' : MyLogicData.name;
    this._ask();
  }

  private _ask(): void {
    const season = this._ui.tabRstType.selectedIndex ? 0 : SysRef.krManager.curSeason;
    SysRef.krManager.sendOper(Number(this._whose) ? KRAsk.SHARED : KRAsk.SEASON_LOG, season, this._whose);
  }

  private _show({ info }: stReturnDuanweiRecord): void {
    if (!info) return;
    const { PlayCount, dstName, maxDamage, maxDwId, maxDwVal, maxWins, winCount } = info;
    const texts = {
      ...{ labPlay: PlayCount, labWinT: winCount, labComboWin: maxWins, labTopPoints: maxDwVal },
      labWinRate: `${PlayCount ? Math.round((100 * winCount) / PlayCount) : 0}%`,
      labTopLev: KRLevTpl.query(maxDwId)?.name ?? '—',
      labTopDmg: StrTools.getCurrencyStr(Number(maxDamage)),
      labFoeName: text.decode(dstName) || '—',
    };
    for (const [name, value] of Object.entries(texts)) this._ui[name as keyof typeof texts].text = `${value}`;
  }
}
