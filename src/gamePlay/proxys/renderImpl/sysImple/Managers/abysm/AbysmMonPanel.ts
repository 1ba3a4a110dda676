/*
 * Shows a stage's foes, rewards and recommended power, and leads from there to the line-up or into
 * the battle. showMe stores the stage before it opens the panel, since afterOpen and the getters
 * read it. _challenge checks the heroes first: a barred job or an empty place opens the line-up
 * with the battle as its next step, otherwise _fight starts at once. _barred is set for the
 * line-up and read by addCard.
 */
import type { Card } from '#game';
import { CardTool, foesOf, ManagerBase, QueryTools, SendMsgTools, StrTools, SysRef, UIStage } from '#game';
import { shenyuanhuilang3UI } from '#views';
import type { AbysmTpl } from './AbysmTpl';
import { StageKind, teams } from './abysmRules';

const ONLY = 339; // 限&0&上阵
const BARRED = 344; // 本关禁止该职业上阵
const ALL_JOBS = [0, 2, 1, 3];
/**
 * Can't be 0, because 0 is itself one of the jobs.
 */
const NONE = -1;
const MAIN_LINE_UP = 0;

/** A stage of the corridor, before its battle. One job may be barred from it. */
export class AbysmMonPanel extends ManagerBase<shenyuanhuilang3UI> {
  /** The line-up of the other side. */
  otherFormat = 0;
  private _stage!: AbysmTpl;
  private _canFight = false;
  private _barred = NONE;

  constructor() {
    super(shenyuanhuilang3UI);
  }

  showMe(stage: AbysmTpl, canFight = true): void {
    this._stage = stage;
    this._canFight = canFight;
    this.openMe();
  }

  /** False for a hero whose job may not come. */
  addCard(card: Card, tip = true): boolean {
    // Until _lineUp has named a job, and again after this panel closes, each hero is let through.
    if (this._barred === NONE || card.job !== this._barred) return true;
    if (tip) SendMsgTools.messageLocalText(BARRED);
    return false;
  }

  protected override initManager(): void {
    this.followOpen({ formatrefresh: this._showPower });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const { btnCha, btnWipe } = this._ui;
    btnCha.on('click', this, this._challenge);
    btnWipe.on('click', this, () => this._lineUp());
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const { _stage: stage, _ui } = this;
    const foes = foesOf(stage.insid);
    _ui.listCard.array = foes.seats;
    _ui.boxZhenfa.text = foes.array;
    _ui.listRwd.array = stage.rwdArr.map((ctn) => ({ ctn }));
    _ui.labStar.text = stage.type === StageKind.BOSS ? `每颗星再得 ${giftsOfStar(stage)}` : '';
    _ui.labName.text = stage.name;
    _ui.labRecCP.text = StrTools.getCurrencyStr(stage.recommandCP);
    this._showPower();
    const isFree = ALL_JOBS.every((job) => stage.job.includes(job));
    _ui.labTip.text = isFree ? '各职业都可上阵' : StrTools.getLocalText(ONLY, [CardTool.getLimitJob(stage.job)]);
    _ui.btnCha.disabled = !this._canFight;
  }

  protected override afterClose(): void {
    super.afterClose();
    this._barred = NONE;
  }

  /** That of the line-up that would fight, without those who may not come. */
  private _showPower(): void {
    // The power of barred heroes is taken off the whole: 50000 with one barred hero of 8000 shows
    // 42000. A lent hero counts with its hire score, or with Cp when that is missing or 0. The
    // result is kept from falling below zero.
    const whole = SysRef.cardFormatManager.getCP(this._team);
    const powerOf = ({ Cp, Data }: Card): number => Data.disInfo?.hireScoreVal || Cp;
    const barred = this._heroes.filter((card) => this._isBarred(card)).reduce((sum, card) => sum + powerOf(card), 0);
    this._ui.labMyCP.text = StrTools.getCurrencyStr(Math.max(0, Math.round(whole - barred)));
  }

  /** That of the stage's side, or the usual one until it has one. */
  private get _team(): number {
    // While the stage's own line-up is empty, the main one stands in for it, both for the power
    // shown and for the checks in _challenge.
    const own = teams[this._stage.type];
    return SysRef.abysmcardCamp.getCardsOfType(own).length ? own : MAIN_LINE_UP;
  }
  private get _heroes(): readonly Card[] {
    return SysRef.abysmcardCamp.getCardsOfType(this._team);
  }
  private _isBarred({ job }: Card): boolean {
    return !this._stage.job.includes(job);
  }

  private _challenge(): void {
    const heroes = this._heroes;
    const isBarred = heroes.some((card) => this._isBarred(card));
    if (isBarred) SendMsgTools.messageLocalText(BARRED);
    // Yesterday's guests have left their places.
    const hasGaps = heroes.length < Object.keys(SysRef.abysmcardCamp.Data[this._team] ?? {}).length;
    // A gap shows as fewer heroes found than places stored, such as four cards for five places.
    // Passing true makes the battle follow the line-up.
    if (isBarred || hasGaps) this._lineUp(true);
    else this._fight();
  }

  private _fight(): void {
    const { _stage: stage } = this;
    // Beyond a boss the way goes on.
    SysRef.abysmManager.currFloor = stage.type === StageKind.BOSS ? 0 : stage.floor;
    // Both callbacks use the stage taken above, so a later showMe for another stage can't change
    // which id is sent. The second one shows this stage again with canFight at its default, true.
    SysRef.abysmField.challenge(
      () => this.sendRpcNotice('7.36', { operate: 0, stageid: stage.id }),
      () => this.showMe(stage),
    );
    this.closeMe();
  }

  private _lineUp(fightsThen = false): void {
    const { job, type } = this._stage;
    this.otherFormat = type === StageKind.LEFT ? teams[StageKind.RIGHT] : teams[StageKind.LEFT];
    // Finds the first job that the stage leaves out: [0, 1, 3] gives 2, and all four give NONE.
    // The fallback has to be ?? because a barred job 0 is a valid result.
    this._barred = ALL_JOBS.find((each) => !job.includes(each)) ?? NONE;
    const options = {
      addFunc: true,
      job,
      candiArr: SysRef.abysmcardCamp.candidates,
      isTakeOtherPlayerCard: true,
      canAddFunc: () => SysRef.abysmManager.isNotForbid(),
    };
    // Opens the line-up of the stage's own type even when _team has fallen back to the main one.
    SysRef.abysmcardCamp.openID(teams[type], fightsThen ? () => this._fight() : null, options, fightsThen);
  }
}

const giftsOfStar = ({ rwdArr2, rwdArr3 }: AbysmTpl): string =>
  QueryTools.mergeItems([...rwdArr2, ...rwdArr3])
    .map(({ baseInfo, dwCount }) => `${baseInfo.name}×${dwCount}`)
    .join('、');
