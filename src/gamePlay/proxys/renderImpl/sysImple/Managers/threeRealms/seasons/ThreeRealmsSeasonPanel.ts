/*
 * Shows the trait of the running season, with the camps favoured this week and the next. It keeps
 * no data of its own: each render reads the shared season data again. The base class asks
 * beforeOpen again whenever the season message arrives, then refreshes or closes the panel.
 */
import { StrTools, SysRef } from '#game';
import { xianmengliansai15UI } from '#views';
import { ThreeRealmsOtherData } from '../races/ThreeRealmsOtherData';
import { ThreeRealmsInfo } from '../ThreeRealmsInfo';
import { SeasonTip } from './SeasonTip';
import { ThreeRealmsTools } from './ThreeRealmsTools';

const FUNCTION = 195;
const FAVOURS = 1557; // 雾每周眷顾几个阵营，这些阵营的英雄出战时攻击增加15%。

/** What is special in this season, and which camps it favours this week and the next. */
export class ThreeRealmsSeasonPanel extends SeasonTip<xianmengliansai15UI> {
  constructor() {
    super(xianmengliansai15UI);
  }

  /**
   * Feature 0 is a season and passes; SEASON_NONE is -1 and doesn't, which also closes a panel
   * that is already open.
   */
  override beforeOpen(): boolean {
    return SysRef.funcopenManager.panelCanOpen(FUNCTION, false) && ThreeRealmsInfo.seasonFeatureID >= 0;
  }

  protected override afterOpen(): void {
    this.renderInfo();
  }

  protected override renderInfo(): void {
    const { html, nextWeekBox, nextWeekList, nowWeekList, seasonHtml, title } = this._ui;
    const { MAX, nowWeek } = ThreeRealmsOtherData;
    // The last week has no next one, so the list stays empty and its box is hidden. A next week
    // without camps hides it too.
    const next = nowWeek === MAX ? [] : campsOf(nowWeek + 1);
    nowWeekList.array = campsOf(nowWeek);
    nextWeekBox.visible = next.length > 0;
    nextWeekList.array = next;
    html.innerHTML = StrTools.formatHTMLById(FAVOURS);
    const season = ThreeRealmsOtherData.getSeasonInfoById(ThreeRealmsInfo.seasonFeatureID);
    title.text = season?.name ?? '';
    seasonHtml.visible = !!season;
    if (season) seasonHtml.innerHTML = StrTools.formatHTML(season.content);
  }
}

/** The camps that a week favours. */
function campsOf(week: number): number[] {
  // A week without an entry gives no camps. Lists may be nested one level: [[1, 2], [3]] becomes
  // [1, 2, 3], while a single number or null gives an empty list.
  const id = ThreeRealmsInfo.seasonBuffOrderObj[week];
  const value = id === undefined ? undefined : ThreeRealmsTools.getSeasonParams(id);
  return Array.isArray(value) ? value.flat().map(Number) : [];
}
