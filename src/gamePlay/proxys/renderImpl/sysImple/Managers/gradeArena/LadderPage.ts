import { Ease, Tween } from '#engine';
import { EffBox, StrTools, Texts, Time, TimerCountMode, TimerServer, UITools } from '#game';
import type { CenterArenaDataRet } from '#netData';
import type { juezhanchongtianzhuUI } from '#views';
import { CLOSING } from './gradeRules';
import type { GradeView } from './gradeView';
import { JuezhanTpl } from './JuezhanTpl';
import { seasonRest, seasonSpan } from './seasonClock';

const texts = {
  top: 1481, // 已是最高段位
  series: 1679, // 晋级赛：&0&场中胜&1&场，即可晋升&2&
  reach: 1685, // 首次达到&0&可领取
  claim: Texts.CLAIM,
  notYet: Texts.NOT_REACHED,
} as const;

/** On the last evening of a season: the next day is the peak's. */
const LAST_EVENING = '夜深了，这一季的段位赛已收。明天去看巅峰赛吧';
const HOUR = 3_600_000;
const SWING = 300;
/** How the bell of the last season goes: so far up, in ms. */
const RISE = -80;
const LEAVES = 1000;

/** The ladder's page: the player's bell, what is next, and how long the season lasts. */
export class LadderPage {
  private _season = 0;
  private _grade = 0;
  /** That of the last season is still to be seen. */
  private _leaves = false;
  /** What it says late on all other days. */
  private readonly _evening: string;
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hourhour]:[mm]:[ss]');

  constructor(private readonly _ui: juezhanchongtianzhuUI) {
    const { labCloseByTime, sjtime, winlist } = _ui;
    this._evening = labCloseByTime.text;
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
    this._ui.labCloseByTime.text = 1000 * data.seasonEndTime - Time.nowMs < HOUR ? LAST_EVENING : this._evening;
    this._ui.labClose.visible = !isFighting;
    this._ui.boxSearch.visible = isFighting && !isLate;
  }

  rest(): void {
    this._timer.stopCount();
  }

  private _renderGrade(
    { nOldMaxId, Rank }: CenterArenaDataRet,
    { down, next, points, row, series, up }: GradeView,
  ): void {
    const { _ui } = this;
    this._showBadge(row, JuezhanTpl.queryByID(nOldMaxId));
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

  /** Another grade takes its place with a swing; the first time, that of the last season goes before. */
  private _showBadge(row: JuezhanTpl, old: JuezhanTpl | null): void {
    const isFirst = !this._grade;
    const isNew = row.id !== this._grade;
    this._grade = row.id;
    if (this._leaves || !isNew) return;
    if (!isFirst) this._swing(row);
    else if (!old) this._drawBadge(row);
    else {
      const { boxLevEff } = this._ui;
      this._leaves = true;
      this._drawBadge(old);
      const complete = (): void => {
        this._leaves = false;
        Object.assign(boxLevEff, { pivotY: 0, alpha: 1 });
        this._swing(JuezhanTpl.queryByID(this._grade) ?? row);
      };
      Tween.to(boxLevEff, { pivotY: RISE, alpha: 0 }, LEAVES, { complete });
    }
  }

  private _swing(row: JuezhanTpl): void {
    this._drawBadge(row);
    Tween.from(this._ui.boxLevEff, { scaleX: 0, scaleY: 0 }, SWING, { ease: Ease.backOut });
  }

  private _drawBadge({ bgEff, fgEff, icon, name }: JuezhanTpl): void {
    const { effBack, effFront, imgBadge, labLev } = this._ui;
    labLev.text = name;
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
    // The line above says what is missing.
    _ui.btnGetLevRwd.visible = isReached;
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
