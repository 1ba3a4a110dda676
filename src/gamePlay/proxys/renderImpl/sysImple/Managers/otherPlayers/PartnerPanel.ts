import { DisTool, FeatureTool, ManagerBase, StrTools, UIStage } from '#game';
import { PK4UI } from '#views';
import type { DisInfo } from './DisInfoCus';

/** Who another player is, and the heroes of their first line-up. */
export class PartnerPanel extends ManagerBase<PK4UI> {
  private _info: DisInfo | null = null;

  constructor() {
    super(PK4UI);
  }

  showPanel({ displayInfo }: { readonly displayInfo: DisInfo }): void {
    this._info = displayInfo;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getInstance().setFree(this);
  }

  protected override afterOpen(): void {
    const { _info: info, _ui } = this;
    if (!info?.simpleinfo) return;
    const { clanname, fightscore, headframeid, headId, lev, myname } = info.simpleinfo;
    _ui.imgHead.skin = FeatureTool.getIcon(headId);
    FeatureTool.setCosPortBorder(_ui.imgBorder, headframeid);
    _ui.labName.text = myname;
    _ui.labLevel.text = `${lev}`;
    _ui.labGuild.text = clanname || StrTools.getLocalText(629);
    _ui.labPower.text = StrTools.getCurrencyStr(Number(fightscore[0] ?? 0));
    const heroes = DisTool.getFormatInfo(info, 0).filter(Boolean);
    _ui.listHero.array = heroes.map((card) => ({
      ctn: { dwBaseId: Number(card.Tpl.actID), dwCount: 1, card },
      labName: card.Tpl.name,
    }));
  }
}
