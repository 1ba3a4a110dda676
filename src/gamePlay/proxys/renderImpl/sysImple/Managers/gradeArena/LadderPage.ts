import { Ease, Tween } from '#engine';
import { EffBox, StrTools, Texts, Time, TimerCountMode, TimerServer, UITools } from '#game';
import type { CenterArenaDataRet } from '#netData';
import type { juezhanchongtianzhuUI } from '#views';
import { CLOSING } from './gradeRules';
import type { GradeView } from './gradeView';
import type { JuezhanTpl } from './JuezhanTpl';
import { seasonRest, seasonSpan } from './seasonClock';

const texts = {
  top: 1481, // 已是最高段位
  series: 1679, // 晋级赛：&0&场中胜&1&场，即可晋升&2&
  reach: 1685, // 首次达到&0&可领取
  claim: Texts.CLAIM,
  notYet: Texts.NOT_REACHED,
} as const;

const SWING = 300;

/** The ladder's page: the player's bell, what is next, and how long the season lasts. */
export class LadderPage {
  private _season = 0;
  private _grade = 0;
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hourhour]:[mm]:[ss]');

  constructor(private readonly _ui: juezhanchongtianzhuUI) {
    const { sjtime, winlist } = _ui;
    winlist.onRender(this, (cell, i) =>
      UITools.showViewSwitcherByName(cell, (winlist.array[i] as { readonly mark: string })?.mark),
    );
    this._timer.timerListener = (rest, text) => {
      sjtime.innerHTML = seasonRest(this._season, rest, text);
    };
  }

  /** `offered` is the grade whose first arrival can be claimed next. */
  render(data: CenterArenaDataRet, standing: GradeView, offered: JuezhanTpl | null, isFighting: boolean): void {
    this._renderGrade(data, standing);
    this._renderReward(offered, data.Grade);
    this._renderSeason(data);
    const isLate = isFighting && Time.isSameOrAfter(CLOSING);
    this._ui.labCloseByTime.visible = isLate;
    this._ui.labClose.visible = !isFighting;
    this._ui.boxSearch.visible = isFighting && !isLate;
  }

  rest(): void {
    this._timer.stopCount();
  }

  private _renderGrade({ Rank }: CenterArenaDataRet, { down, next, points, row, series, up }: GradeView): void {
    const { _ui } = this;
    this._showBadge(row);
    _ui.labLev.text = row.name;
    _ui.labRank.text = Rank ? `第${Rank}名` : '未上榜';
    _ui.labUpLevDesc.visible = _ui.winlist.visible = !!series;
    _ui.box1.visible = _ui.box2.visible = !series;
    _ui.labNextLev.text = next?.name ?? StrTools.getLocalText(texts.top);
    _ui.labPoints.text = `${points}/${row.reqPoints}`;
    _ui.prgUpLev.value = up;
    _ui.prgDowLev.value = down;
    _ui.listSeasonRwd.array = row.seasonRwd;
    if (!series) return;
    const [wins, fights] = row.upGrade;
    _ui.labUpLevDesc.text = StrTools.getLocalText(texts.series, [fights, wins, next!.name]);
    _ui.winlist.array = series.map((mark) => ({ mark }));
  }

  /** Another grade takes its place with a swing. */
  private _showBadge({ bgEff, fgEff, icon, id }: JuezhanTpl): void {
    if (id === this._grade) return;
    const { boxLevEff, effBack, effFront, imgBadge } = this._ui;
    if (this._grade) Tween.from(boxLevEff, { scaleX: 0, scaleY: 0 }, SWING, { ease: Ease.backOut });
    this._grade = id;
    imgBadge.skin = `icon/${icon}`;
    effBack.getComponent(EffBox).effId = bgEff || '';
    effFront.getComponent(EffBox).effId = fgEff || '';
  }

  private _renderReward(row: JuezhanTpl | null, grade: number): void {
    const { _ui } = this;
    _ui.txtNothingReard.visible = !row;
    _ui.showaward.visible = !!row;
    if (!row) return;
    const isReached = row.id <= grade;
    _ui.listLevRwd.array = row.levRwd;
    _ui.labLevRwdDesc.innerHTML = StrTools.formatHTML(StrTools.getLocalText(texts.reach, [`{c:#e37b00 ${row.name}}`]));
    _ui.btnGetLevRwd.label = StrTools.getLocalText(isReached ? texts.claim : texts.notYet);
    _ui.btnGetLevRwd.disabled = !isReached;
  }

  private _renderSeason({ seasonBeginTime, seasonEndTime, seasonIndex }: CenterArenaDataRet): void {
    const end = 1000 * seasonEndTime;
    const span = seasonSpan(seasonIndex, 1000 * seasonBeginTime, end, Time.nowMs);
    this._season = seasonIndex;
    this._timer.stopCount();
    if (span) this._ui.sjtime.innerHTML = span;
    else this._timer.startCount(Math.max(0, end - Time.nowMs));
  }
}
