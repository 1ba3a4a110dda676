import { Box } from '#engine';
import { CardFormatType, FeatureTool, StrTools, SysRef, setTexts } from '#game';
import type { pbCountryWarGuard } from '#netData';
import { CityPanel } from './CityPanel';
import { CountryOperType } from './CountryOperType';
import { CountryWarFormat } from './CountryWarFormat';

/** A guard who can be challenged. */
export class TargetBox extends Box<pbCountryWarGuard> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnPM.on('click', this, this._challenge);
  }

  override set dataSource(guard: pbCountryWarGuard) {
    super.dataSource = guard;
    if (!guard) return;
    const texts = {
      labName: guard.szName,
      labLev: `${guard.lev}级`,
      labCP: StrTools.getCurrencyStr(Number(guard.scoreval)),
    };
    setTexts(this.nodes, texts);
    FeatureTool.setPortrait(this.nodes.imgPort, this.nodes.imgBorder, guard.headid, guard.headframeid);
  }

  private _challenge(): void {
    const { mixonlyid: parm2, platid: parm3 } = this.dataSource;
    const parm1 = CityPanel.getMe().curId;
    const go = (): void => SysRef.sendRpcNotice('31.158', { qType: CountryOperType.REQ_FIGHT, parm1, parm2, parm3 });
    CountryWarFormat.getMe().openID(CardFormatType.COUNTRY_WAR, go, null, true);
  }
}
