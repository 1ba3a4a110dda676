/*
 * Gives the shared entrance what belongs to the season: its data, red dot, countdown sign and
 * extra buttons. Main info from the server passes through the base class, which stores it and
 * redraws the panel, and then sets the times that the city announces. The countdown's tick in the
 * base class sets these times again, so they follow the clock between messages.
 */
import type { PointerInput } from '#engine';
import { RDType, StrTools, SysRef, Texts, Time } from '#game';
import { xianmengliansai10UI } from '#views';
import { ThreeRealmsAwardTip } from '../honours/ThreeRealmsAwardTip';
import { ThreeRealmsHonorManager } from '../honours/ThreeRealmsHonorManager';
import type { MainInfo } from '../messages';
import { neighbours } from '../neighbours';
import { ThreeRealmsSeasonPanel } from '../seasons/ThreeRealmsSeasonPanel';
import { ThreeRealmsInfo } from '../ThreeRealmsInfo';
import { RaceEntrance } from './RaceEntrance';
import { raceEndOf } from './raceEndOf';
import { SectRaceStatus } from './SectRaceStatus';
import { ThreeRealmsCanSaiMingDanTip } from './ThreeRealmsCanSaiMingDanTip';
import { ThreeRealmsOtherData } from './ThreeRealmsOtherData';
import { ThreeRealmsSaiChengTip } from './ThreeRealmsSaiChengTip';

/** The stage of the function that the city announces. */
const STAGE = 2;
const PRACTICE_RUNS = 68202037;

/** The entrance of the war between guilds. */
export class ThreeRealmsMainManager extends RaceEntrance<xianmengliansai10UI> {
  static override readonly FUN_ID = 195;

  constructor() {
    super(xianmengliansai10UI);
  }

  protected override get data() {
    return ThreeRealmsOtherData;
  }
  protected override get isActive(): boolean {
    return !ThreeRealmsInfo.isPractice;
  }
  protected override get other() {
    return { entrance: SysRef.threeRealmsPracticeMainManager, words: PRACTICE_RUNS };
  }
  protected override get redDot(): number {
    return RDType.THREEREALMS_RED;
  }
  /**
   * Null until the city's view has loaded. It is looked up at each use, so the base class checks
   * it before touching image or label.
   */
  protected override get sign() {
    const view = neighbours.actEntranceManager.uiLoader?.view;
    return view ? { image: view.sanjieTimeImage, label: view.labTiemr } : null;
  }

  protected override initTpl(): void {
    ThreeRealmsOtherData.init();
  }

  protected override mouse_click(event: PointerInput): void {
    super.mouse_click(event);
    this.tapped(event.target.name, {
      btnRace: () => ThreeRealmsSaiChengTip.getMe().open(null),
      btnRwd: () => ThreeRealmsAwardTip.getMe().open(null),
      btnHonor: () => ThreeRealmsHonorManager.getMe().openMe(),
      btnList: () => ThreeRealmsCanSaiMingDanTip.getMe().open(null),
      seasonBtn: () => ThreeRealmsSeasonPanel.getMe().open(null),
    });
  }

  override renderPanel(): void {
    super.renderPanel();
    // The return in the base method ends only that method, so a closed panel has to be caught here
    // again.
    if (!this.isOpen) return;
    const { mainInfo, seasonFeatureID, seasonID } = ThreeRealmsInfo;
    const { btnSignUp, labSeason, seasonBtn } = this._ui;
    labSeason.text = StrTools.getLocalText(Texts.SEASON, [StrTools.toChineseNumber(seasonID)]);
    seasonBtn.visible = seasonFeatureID >= 0;
    // Read after the base method has set label and state. BTN_STATUS_1 is the label whose tap asks
    // to enter the battlefield, so this is an entry button that can't be used.
    const isShut = btnSignUp.disabled && btnSignUp.label === ThreeRealmsOtherData.BTN_STATUS_1;
    if (isShut && mainInfo && mainInfo.status !== SectRaceStatus.SRS_PROMOTED) ThreeRealmsOtherData.logError();
  }

  /**
   * The base method must come first, because it stores the info. It returns early in practice
   * without announcing, so the call here is what replaces a season's times then.
   */
  override updateMainInfo(info: MainInfo): void {
    super.updateMainInfo(info);
    this._announce();
  }

  /** The city says when this week's race begins; weeks of practice have none. */
  protected override _announce(): void {
    const { nowWeek, upcomingTime } = ThreeRealmsOtherData;
    const day = ThreeRealmsInfo.isPractice ? undefined : ThreeRealmsOtherData.days.find(({ week }) => week === nowWeek);
    // The start is the end less the length: a time of 3600 takes off 3,600,000 ms. Without a race
    // this week it is 0.
    const begin = day ? raceEndOf(day.timeDate, day.data1.tpl) - 1000 * day.data1.tpl.time : 0;
    // A nonzero upcomingTime goes before the computed start.
    neighbours.upcomingManager?.setBeginTimeByFunc(this.FUN_ID, STAGE, upcomingTime || begin);
    // The banner's table counts from the first midnight of the week that ends in the race.
    const midnight = begin && Time.now.startOfDay().addDays(-((Time.now.weekday + 6) % 7)).ms;
    // With begin at 0, midnight is 0 too and the list is emptied.
    neighbours.upcomingManager?.setSeasons(this.FUN_ID, midnight ? [midnight] : []);
  }
}
