import { RTTool, StrTools, SysRef } from '#game';
import { xianmengliansai5UI } from '#views';
import { SeasonTip } from '../seasons/SeasonTip';
import { ThreeRealmsInfo } from '../ThreeRealmsInfo';
import { ThreeRealmsOtherData } from './ThreeRealmsOtherData';

const FUNCTION = 195;
const GROUPS = 1067; // 报名的宗门按宗门战力排定分组。
const BE_THERE = 1068; // 比赛当日请同门准时入场。
const DARK = '#242424';
const SIZE = 20;

/** The race days of the season. */
export class ThreeRealmsSaiChengTip extends SeasonTip<xianmengliansai5UI> {
  constructor() {
    super(xianmengliansai5UI);
  }

  override beforeOpen(): boolean {
    const { isPractice, raceStartTime } = ThreeRealmsInfo;
    return !isPractice && raceStartTime > 0 && SysRef.funcopenManager.panelCanOpen(FUNCTION, false);
  }

  protected override afterOpen(): void {
    this.renderInfo();
  }

  protected override renderInfo(): void {
    this._ui.list.array = ThreeRealmsOtherData.days;
    const lines = [GROUPS, BE_THERE].map((id) => RTTool.cStr(StrTools.getLocalText(id), DARK, SIZE));
    this._ui.html.innerHTML = lines.join('<br/>');
  }
}
