/*
 * Asks for a record of the ladder, the player's own or a shared one, and shows its figures and the
 * foe that comes with them. showRstOfTar notes whose record it is before it opens the panel, and
 * afterOpen begins with the running season. The tab, the arrows and '31.72' all end in _ask, which
 * updates the heading and arrows and sends the question. '31.77' brings the answer to _show, which
 * takes it only if it fits the present choice.
 */
import {
  FeatureTool,
  fromBytes,
  ManagerBase,
  MyLogicData,
  neighboursOf,
  StrTools,
  SysRef,
  Texts,
  UIStage,
} from '#game';
import type { Int64, stDwrPlayInfoDetail, stReturnDuanweiRecord } from '#netData';
import { chaofanduanwei1UI } from '#views';
import { KRLevTpl } from './KRLevTpl';
import { emUItype } from './krRules';

/** Channels of the chat: all, the guild, all servers. */
const CHANNELS = { btnShare1: 7, btnShare2: 5, btnShare3: 19 };
/** The tab of one season; the other one sums up all. */
const SEASON = 1;
const neighbours = neighboursOf<{ readonly myClanData?: { readonly ClanId: number } }>();

/** What the player, or somebody who has shared it, has done on the ladder: in a season, or in all. */
export class KRSeasonRstPanel extends ManagerBase<chaofanduanwei1UI> {
  /**
   * 0 is the player's own record; this decides the request, the name above it, and whether it can
   * be shared.
   */
  private _whose: Int64 = 0;
  private _season = 1;
  /** The one that ran when it last asked. */
  private _running = 0;

  constructor() {
    super(chaofanduanwei1UI);
  }

  protected override initManager(): void {
    this.followOpen({ '31.72': this._goOn, '31.77': this._show });
  }

  /** One's own record without an id. */
  showRstOfTar(id: Int64 = 0): void {
    this._whose = id;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const { _ui } = this;
    _ui.tabRstType.selectedIndex = SEASON;
    _ui.tabRstType.on('select', this, this._ask);
    _ui.btnPreSeason.on('click', this, () => this._turn(-1));
    _ui.btnNextSeason.on('click', this, () => this._turn(1));
    _ui.btnShare.on('click', this, () => this._offerChannels(true));
    // The keys are also the names of the buttons, so another channel needs a button of the same
    // name in the view.
    for (const [name, channel] of Object.entries(CHANNELS))
      _ui[name as keyof typeof CHANNELS].on('click', this, () => {
        SysRef.krManager.sendOper(emUItype.UI_DOSHARE, channel);
        this.closeMe();
      });
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._season = SysRef.krManager.curSeason;
    this._offerChannels(false);
    this._ui.labName.text = Number(this._whose) ? '道友的战绩' : MyLogicData.name;
    this._ask();
  }

  private _offerChannels(isOffered: boolean): void {
    // Only one's own record can be shared, and the button gives way to the channels once it is
    // clicked.
    this._ui.btnShare.visible = !Number(this._whose) && !isOffered;
    this._ui.boxShare.visible = isOffered;
    // Without a guild its channel cannot be chosen.
    this._ui.btnShare2.disabled = !neighbours.myClanData?.ClanId;
  }

  /** A new season is what everybody wants to see. */
  private _goOn(): void {
    const { curSeason } = SysRef.krManager;
    // Compared before _ask overwrites _running. If the season is still the same, the one that the
    // player has turned to stays.
    if (curSeason !== this._running) this._season = curSeason;
    this._ask();
  }

  private _turn(by: number): void {
    // No range is checked here; _ask hides the arrow that would lead below 1 or past the running
    // season.
    this._season += by;
    this._ask();
  }

  private _ask(): void {
    const { boxSeason, btnNextSeason, btnPreSeason, labSeason, tabRstType } = this._ui;
    const isSeason = tabRstType.selectedIndex === SEASON;
    // Has to be current before the next arrow is shown or hidden by it.
    this._running = SysRef.krManager.curSeason;
    boxSeason.visible = isSeason;
    labSeason.text = StrTools.getLocalText(Texts.SEASON, [this._season]);
    btnPreSeason.visible = this._season > 1;
    btnNextSeason.visible = this._season < this._running;
    const oper = Number(this._whose) ? emUItype.UI_SHARE : emUItype.UI_SEASON_LOG;
    // Season 0 asks for all seasons together.
    SysRef.krManager.sendOper(oper, isSeason ? this._season : 0, this._whose);
  }

  /**
   * The answer must carry the season that is chosen now, or 0 on the other tab: after a turn from
   * 4 to 3, an answer for 4 is dropped.
   */
  private _show({ info, seasonIndex }: stReturnDuanweiRecord): void {
    // An answer may come after the next question.
    if (!info || seasonIndex !== (this._ui.tabRstType.selectedIndex === SEASON ? this._season : 0)) return;
    const { DwId, dwVal, maxDamage, maxDwId, maxDwVal, maxWins, nRank, PlayCount, winCount } = info;
    // An unknown tier or a rank of 0 or less shows a dash. The rate is rounded to whole percents,
    // so 2 victories in 3 fights give 67%, and no fights give 0% without a division by zero.
    const texts = {
      labLev: KRLevTpl.query(DwId)?.name ?? '—',
      labPoints: dwVal,
      labRank: nRank > 0 ? nRank : '—',
      labTopLev: KRLevTpl.query(maxDwId)?.name ?? '—',
      labTopPoints: maxDwVal,
      labComboWin: maxWins,
      labWinT: `${winCount}/${PlayCount}`,
      labTopDmg: StrTools.getCurrencyStr(Number(maxDamage)),
      labWinRate: `${PlayCount ? Math.round((100 * winCount) / PlayCount) : 0}%`,
    };
    for (const [name, value] of Object.entries(texts)) this._ui[name as keyof typeof texts].text = `${value}`;
    // An unknown tier clears the emblem, so that the one of an earlier record does not stay.
    const emblem = KRLevTpl.query(DwId)?.icon;
    this._ui.imgEmblem.skin = emblem ? `icon/${emblem}` : '';
    this._showFoe(info);
  }

  /**
   * An empty name means that there is no foe: the tip takes the place of the box, and its labels
   * are left alone.
   */
  private _showFoe({ dstHeadFrame, dstHeadId, dstLev, dstName, dstScoreVal, dstzoneid }: stDwrPlayInfoDetail): void {
    const { _ui } = this;
    const name = fromBytes(dstName);
    _ui.boxBestFoe.visible = !!name;
    _ui.labNoFoeTip.visible = !name;
    if (!name) return;
    _ui.labFoeName.text = StrTools.nameAppendZone(name, dstzoneid);
    _ui.labFoeLev.text = `${dstLev}级`;
    _ui.labFoeCP.text = StrTools.getLocalText(Texts.POWER, [StrTools.getCurrencyStr(dstScoreVal)]);
    _ui.imgFoePort.skin = FeatureTool.getIcon(dstHeadId || 1);
    FeatureTool.setCosPortBorder(_ui.imgFoePortBorder, dstHeadFrame);
  }
}
