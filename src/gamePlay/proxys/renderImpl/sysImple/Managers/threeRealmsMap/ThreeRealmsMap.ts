/*
 * Runs the battlefield from entry to close. openPanel() stores the entry and loads pictures,
 * completeFun() opens the panel, and _showBattlefield() then fills it with forts, teams in sight
 * and warnings. Server messages may arrive before the panel exists, so handlers first store what
 * they are told and touch the view only while it is open. Taps go the other way: a chosen fort is
 * handed to TeamOrders, which asks for a team and sends the order. Closing empties the view, but
 * keeps the player's teams, the marks and the place last looked at.
 */
import type { PointerInput } from '#engine';
import { Sprite, timer } from '#engine';
import type { Taps } from '#game';
import {
  ThreeRealmsCmd as Cmd,
  FightLoading,
  isOwnRole,
  ManagerBase,
  MarkType,
  MyLogicData,
  neighboursOf,
  SendMsgTools,
  SysRef,
  TeamStatus,
  ThreeRealmsFortTpl,
  ThreeRealmsInfo,
  ThreeRealmsOtherData,
  ThreeRealmsSeason,
  ThreeRealmsTools,
  TplTable,
  UIStage,
  UITools,
} from '#game';
import type { Receives } from '#netData';
import { ReconnectTip } from '#src/game/orv/login/view/ReconnectTip';
import { LoaderTask } from '#src/game/resource/loader/impl/LoaderTask';
import { ResRef } from '#src/game/resource/loader/impl/ResRef';
import { xianmengditu1UI } from '#views';
import { battlefieldPictures } from './battlefieldPictures';
import { FortBox } from './FortBox';
import { FortChoice } from './FortChoice';
import { FortData } from './FortData';
import { FortManager } from './FortManager';
import { FortMarks } from './FortMarks';
import { FortView } from './FortView';
import { MapViewport } from './MapViewport';
import { Marches } from './Marches';
import type { Entry, GameOver, Mark, SeenTeam, Stronghold, TeamState } from './messages';
import { OwnTeams } from './OwnTeams';
import { RaceClock } from './RaceClock';
import { RoadLayer } from './RoadLayer';
import { onlyIdOf } from './RoleData';
import { TeamOrders } from './TeamOrders';
import { ThreeRealmsMiniMap } from './ThreeRealmsMiniMap';
import { ThreeRealmsSendMsgTools as Notices } from './ThreeRealmsSendMsgTools';
import { WarNews } from './WarNews';

const neighbours = neighboursOf<{
  readonly chatManager?: ManagerBase;
  readonly myClanData: { readonly ClanId: number };
}>();
const SECOND = 1000;
const ORDERED = 1015; // 赛季技能已选定&0&
const HOMELESS = 68212004; // 据点都丢了，等同门夺回一座
const OVER = 6;
/** The rail at the right: with the buttons that are always there, and for each one more. */
const RAIL = 636;
const DOOR = 122;

/** The battlefield: forts, roads, and teams that march, fight and hold. The server tells what happens, the player where to go. */
export class ThreeRealmsMap extends ManagerBase<xianmengditu1UI> {
  readonly forts = FortManager.getMe();
  readonly teams = new OwnTeams();
  /**
   * Null from closing until the next entry; without it neither completeFun() nor beforeOpen() lets
   * the panel open.
   */
  private _battleInfo: Entry | null = null;
  /**
   * 0 when the guild has no home on the map.
   */
  private _birthStrongholdID = 0;
  private readonly _marks = new FortMarks();
  /**
   * Kept so that the small map can be opened later with the forts last reported.
   */
  private _beAttackArr: readonly number[] = [];
  /**
   * Closing the map doesn't reset this; only resetGameOverState() does.
   */
  private _isGameOver = false;
  /** The line broke while the player was here: the game closes all, and they come back as soon as it stands again. */
  private _isBroken = false;
  /** Who is in sight, also while the map is being loaded. */
  private readonly _sight = new Map<string, SeenTeam>();
  /** When the server last told of anybody there. */
  private _sightTime = 0;
  private _clock: RaceClock | null = null;
  private _viewport: MapViewport | null = null;
  /** Where the player looked as the map closed. */
  private _left: MapViewport['focus'] | null = null;
  private _roads: RoadLayer | null = null;
  private _choice: FortChoice | null = null;
  private _orders: TeamOrders | null = null;
  private _news: WarNews | null = null;
  /** Marching teams stand in it; null until the map is built. */
  mapRoleContainer: Sprite | null = null;

  constructor() {
    super(xianmengditu1UI);
  }

  protected override initManager(): void {
    // These are followed while the map is closed as well, so each handler tests isOpen itself
    // before it touches the panel.
    this.follow({
      baseLoadingOk: this.initTpl,
      '5.14': (result) => {
        // Set even when the message brings no final result, so that no more teams are sent.
        this._isGameOver = true;
        if (result.sectFinalResult) this.updateGameOverResult(result);
      },
      '5.18': ({ teams }) => {
        // enterBattleField() uses this time to tell whether the teams in sight belong to the entry
        // that follows.
        this._sightTime = timer.now;
        for (const team of teams) this.enterSight(team);
        // Comes after the loop: setQiangDiLaiXi() looks the team up among the roles that
        // enterSight() has added, to leave out the player's own guild.
        if (this.isOpen) this._warnOf(teams);
      },
      '5.19': ({ teams }) => {
        for (const team of teams) this.leaveSight(team);
      },
      '5.16': this.teamStatusChange,
      // After a new login the server doesn't know that the map is open.
      '2.47': () => {
        // If the race ended before the line stood again, there is nothing to come back to and the
        // result opens instead.
        if (this._isBroken && this._isGameOver) SysRef.threeRealmsResult.open(null);
        else if (this.isOpen || this._isBroken) this.comeBack();
        this._isBroken = false;
      },
      // Much happens while the map is being loaded, also to the player's own teams.
      '5.8': ({ myTeams }) => {
        this.teams.build(myTeams);
        // This also sends a team that was fed, once its new stamina is enough.
        if (this.isOpen) this._orders?.teamsTold();
      },
      '5.7': ({ strongholds }) => {
        for (const fort of strongholds) this.battleFieldChange(fort);
      },
      '5.11': ({ markInfo }) => {
        for (const mark of markInfo) this.markStrongholdChange(mark);
      },
      '5.27': this.birthStronghodeChange,
      '5.32': ({ usedSkillData }) => usedSkillData && this.updateUsedSkillData(usedSkillData),
      '5.34': ({ sectID, speed }) => {
        ThreeRealmsTools.hastes.set(`${sectID}`, speed);
        if (this.isOpen) this.forts.updateRoleMovingSpeed();
      },
    });
    this.followOpen({
      '5.10': (result) => this._news?.updateBattleResult(result),
      '5.12': ({ reviveCount }) => (ThreeRealmsInfo.fuHuoCount = reviveCount),
      '5.29': () => this._orders?.fed(),
      change_speedOrTili: () => {
        this.forts.updateRoleMovingSpeed();
        this._orders?.refresh();
      },
      refresh_fort: () => this._orders?.refresh(),
      minimap_effect: ({ arr }) => this.showMiniEff(arr),
    });
  }

  // --- What others ask
  /** Also by who would be here, had the line not broken, and by who watches a fight again. */
  get isWatched(): boolean {
    return this.isOpen || this._isBroken || ThreeRealmsOtherData.isFromVideo;
  }
  get isGameOver(): boolean {
    return this._isGameOver;
  }
  get ownForts(): ReadonlyMap<number, FortData> {
    return this.forts.getSecFortDic();
  }
  get birthFort(): number {
    return this._birthStrongholdID;
  }
  resetGameOverState(): void {
    this._isGameOver = false;
  }

  /** Forts that nobody can go to for now. */
  getProtectForts(): readonly number[] {
    const { srvSysSec } = MyLogicData.data;
    return ThreeRealmsTools.saveStrongholds
      .filter(({ ID, protectEndTime, sectID }) => {
        // Forts that nobody holds have sectID 0 and don't count as another guild's.
        const isOthers = Number(sectID) !== 0 && Number(sectID) !== ThreeRealmsInfo.clanID;
        const tpl = ThreeRealmsInfo.getFortTplById(ID) ?? undefined;
        const isShut = isOthers || ThreeRealmsTools.affectViewBySeasonId('fortProjectValue', { tpl });
        // A fort is listed only until its protection ends: with protectEndTime 1200 it is there at
        // 1199 and gone at 1200.
        return isShut && protectEndTime > srvSysSec;
      })
      .map(({ ID }) => ID);
  }

  private initTpl(): void {
    const rows = TplTable.getTbl(ThreeRealmsFortTpl).getAll();
    // Everything that walks over the forts uses this table, so it has to be filled before the map
    // is opened.
    ThreeRealmsInfo.fortTpl = new Map(rows.map((row) => [row.fortId, row]));
  }

  // --- Opening
  /** Its pictures come first. Those that fail don't keep players out. */
  openPanel(entry: Entry): void {
    // Teams go on for the guild with which they came.
    ThreeRealmsInfo.clanID = Number(entry.myTeams[0]?.sectID) || neighbours.myClanData.ClanId;
    // Much has happened since: everything is told anew, and the player goes on looking where they were.
    if (this.isOpen) {
      // The old forts and choices must go first, because _showBattlefield() adds every fort again.
      this.clearAll();
      this.enterBattleField(entry);
      this._showBattlefield();
      return;
    }
    this.enterBattleField(entry);
    ResRef.clearCheckingRes();
    LoaderTask.checkClearNonRefRes(true);
    SysRef.threeRealmsSeasonPanel.closeMe();
    // Passed both as the callback and as the error handler, so either way of finishing leads to
    // completeFun().
    const errHandler = (): void => this.completeFun();
    FightLoading.getMe().showPanel(battlefieldPictures(), errHandler, { errHandler });
  }

  private completeFun(): void {
    FightLoading.getMe().closeMe();
    if (this._battleInfo) this.openMe();
  }

  private enterBattleField(entry: Entry): void {
    // Has to be set before the pictures load, since completeFun() opens nothing without it.
    this._battleInfo = entry;
    // Who is in sight may be told just before.
    if (timer.now - this._sightTime > SECOND) this._sight.clear();
    ThreeRealmsTools.enter(entry);
    // An entry without teams leaves home, marks and teams as they were.
    if (!entry.myTeams.length) return;
    this._birthStrongholdID = entry.birthStrongholdID;
    this._marks.all = entry.markList;
    // build() would otherwise hand the alerts of the last visit on to the new entries.
    this.teams.clear();
    this.teams.build(entry.myTeams);
  }

  /** From a replay: much may have happened. */
  comeBack(): void {
    // Emptied before the request goes out, so that teams told in reply aren't lost.
    this._sight.clear();
    this.sendRpcNotice(Cmd.REQ_EMTER_BATTLE_FIELD);
  }

  override beforeOpen(): boolean {
    return this._battleInfo !== null;
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setStagePosConfig(_ui, { noTween: true });
    for (const [fortId, { fortPos }] of ThreeRealmsInfo.fortTpl) {
      const cell = this._cellOf(fortId);
      // fortPos is the middle of the fort, while a cell is placed by its corner: 500, 300 puts a
      // cell of 120 by 80 at 440, 260. moveToFort() turns this round.
      if (cell) Object.assign(cell, { x: fortPos[0] - cell.width / 2, y: fortPos[1] - cell.height / 2 });
    }
    const roads = new RoadLayer();
    this._roads = roads;
    const walkers = new Sprite();
    // Marching teams lie above the forts and would otherwise catch the taps meant for them.
    walkers.mouseEnabled = false;
    this.mapRoleContainer = walkers;
    this._viewport = new MapViewport(_ui.boxMap, _ui.imgMap, (x, y) => roads.drawAround(x, y));
    this._choice = new FortChoice(_ui.imgMap, this._viewport);
    this._news = new WarNews(_ui, this.teams);
    this._clock = new RaceClock(_ui);
    // From bottom to top: roads 1, forts 2, marching teams 3. The forts' box is moved into the map
    // picture, so all three move with it.
    for (const [i, layer] of [roads, _ui.boxFort, walkers].entries()) {
      layer.zOrder = i + 1;
      _ui.imgMap.addChild(layer);
    }
    this.forts.marches = new Marches(walkers);
    // From here on the teams ask TeamOrders whether a choice is open. Before that the answer is
    // false, so alerts are collected even before the panel is built.
    this._orders = new TeamOrders(_ui, this.teams, this);
    ThreeRealmsMiniMap.getMe().lead = (fortId) => this.moveToFort(fortId);
  }

  private _showBattlefield(): void {
    // The order matters: teams are added to forts that exist, and warnings depend on which teams
    // stand on each side.
    this.addFort();
    for (const team of this._sight.values()) this.forts.addRole(team);
    this._warnOf([...this._sight.values()]);
    this.renderPannel();
  }

  protected override afterOpen(): void {
    this._showBattlefield();
    // Whoever has watched a battle goes on looking where they were.
    if (ThreeRealmsOtherData.isFromRecord && this._left) this._lead(this._left, true);
    else this.moveToFort(this._birthStrongholdID, true);
    // Reset only after the test above, so that the next opening starts at home again unless it
    // follows another replay.
    ThreeRealmsOtherData.isFromRecord = false;
    this.every(SECOND, this._tick);
    // It ended while the map was being loaded.
    if (this._isGameOver) SysRef.threeRealmsResult.open(null);
  }

  protected override afterClose(): void {
    // Read before anything is cleared, for the return from a replay.
    this._left = this._viewport?.focus ?? null;
    // Remembers whether the map closed while a new connection was being tried; '2.47' then brings
    // the player back.
    this._isBroken = ReconnectTip.getMe().isTrying;
    this.clearAll();
    this._battleInfo = null;
    this._sight.clear();
    this.sendRpcNotice(Cmd.REQ_CLOSE_BATTLEFIELD_PANEL);
  }

  private clearAll(): void {
    this._choice?.clear();
    // The list is drawn again by this only while the map is open.
    this.clearOperateTeamCall();
    this._news?.clear();
    this._clock?.stop();
    this.forts.clearAll();
  }

  private addFort(): void {
    if (!this._battleInfo) return;
    // By ID, so that the loop finds each fort's saved state without searching the list for every
    // cell.
    const known = new Map(ThreeRealmsTools.saveStrongholds.map((fort) => [fort.ID, fort]));
    for (const [fortId, tpl] of ThreeRealmsInfo.fortTpl) {
      const cell = this._cellOf(fortId);
      if (!cell) continue;
      const data = new FortData(tpl);
      this.forts.addFort(new FortView(fortId, cell, this.forts), data);
      cell.chosen = false;
      // The fort is registered above, before its state is applied. One that the server hasn't told
      // of gets null, and a mark that came while the map was closed is put on here.
      this.forts.updateFortDataById(fortId, known.get(fortId) ?? null, this._marks.of(fortId));
    }
  }

  private renderPannel(): void {
    const { bisSaiLab, boxShare, imgRail, seasonBtn, skillBtn } = this._ui;
    this.updateFortMark();
    this.showRaceTime();
    bisSaiLab.text = ThreeRealmsOtherData.race?.name ?? '';
    skillBtn.visible = ThreeRealmsInfo.seasonFeatureID === ThreeRealmsSeason.SEASON_6;
    seasonBtn.visible = ThreeRealmsInfo.seasonFeatureID >= 0;
    // Reads back the visibility set just above: 636 with neither button, 758 with one, 880 with
    // both.
    imgRail.height = RAIL + DOOR * (Number(seasonBtn.visible) + Number(skillBtn.visible));
    boxShare.refresh();
    this.clearOperateTeamCall();
    this._news?.freshMoreKillsList();
  }

  private _cellOf(fortId: number): FortBox | null {
    return UITools.nodeOf(this._ui, `fort${fortId}`, FortBox);
  }

  private _tick(): void {
    // Counts down between the server's messages and stops at 0. The list holds these same entries,
    // so refreshing it is enough to show the new time.
    for (const entry of this.teams.getMapTeamArr()) entry.lastTime = Math.max(0, entry.lastTime - SECOND);
    this._ui.listTeam.refresh();
    this._choice?.refresh();
  }

  private showRaceTime(): void {
    if (this._battleInfo) this._clock?.start(this._battleInfo.fightStartTime);
  }

  // --- The view
  moveToFort(fortId: number, first = false): void {
    const cell = this._cellOf(fortId);
    // A fort without a cell leaves the view where it is.
    if (!cell) return;
    this._lead({ x: cell.x + cell.width / 2, y: cell.y + cell.height / 2 }, first);
  }

  private _lead({ x, y }: MapViewport['focus'], atOnce: boolean): void {
    this._viewport?.lead(x, y, atOnce);
    // Draws the roads around the goal right away, without waiting for the viewport to report a
    // move.
    this._roads?.drawAround(x, y);
  }

  protected override mouse_click({ target }: PointerInput): void {
    const actions: Taps<xianmengditu1UI> = {
      btnMiniMap: () => ThreeRealmsMiniMap.getMe().openPanel(this._beAttackArr),
      btnRecord: () => SysRef.threeRealmsRecord.open(null),
      btnRank: () => SysRef.threeRealmsRank.openMe(),
      btnMark: () => this._findMark(),
      boxChat: () => neighbours.chatManager?.openOrClose(),
      btnClose: () => this._openEntrance(),
      listMask: () => this.clearOperateTeamCall(),
      btnBirthStrongId: () => this._findHome(),
      skillBtn: () => SysRef.threeRealmsSelectPanel.open(null),
      seasonBtn: () => SysRef.threeRealmsSeasonPanel.open(null),
    };
    // A tap on anything else leaves the messages on the screen alone.
    if (!(target.name in actions)) return;
    Notices.clearAllMessage();
    this.tapped(target.name, actions);
  }

  private _openEntrance(): void {
    const { threeRealmsMainManager, threeRealmsPracticeMainManager } = SysRef;
    (ThreeRealmsInfo.isPractice ? threeRealmsPracticeMainManager : threeRealmsMainManager).openMe();
  }

  // --- Choosing a fort, then a team
  clickFortBox(cell: FortBox): void {
    this._choice?.tap(cell);
  }

  /** Who goes there? */
  operateTeams(fort: FortData): void {
    // The options would lie below the question.
    if (this._orders?.ask(fort)) this._choice?.hideOptions();
  }

  clearOperateTeamCall(): void {
    this._orders?.clear();
  }

  get selectOperateTeam(): boolean {
    // No choice can be open before the panel has been built.
    return this._orders?.isChoosing ?? false;
  }

  // --- Marks
  private markStrongholdChange(mark: Mark): void {
    // Taken even while the map is closed; addFort() asks for it at the next opening.
    this._marks.take(mark);
    if (!this.isOpen) return;
    // A markType of 0 passes null on in place of a mark.
    this.forts.updateFortDataById(mark.strongholdID, null, mark.markType ? mark : null);
    this.updateFortMark();
  }

  private updateFortMark(): void {
    const { boxMark, labMark } = this._ui;
    const { newest } = this._marks;
    boxMark.visible = newest !== null;
    if (newest) labMark.text = MarkType.getMarkNameByType(newest.markType);
  }

  private _findHome(): void {
    if (this._birthStrongholdID) this.moveToFort(this._birthStrongholdID);
    else SendMsgTools.messageLocalText(HOMELESS);
  }

  private _findMark(): void {
    const { newest } = this._marks;
    if (newest) this.moveToFort(newest.strongholdID);
  }

  // --- What the server tells
  private battleFieldChange(fort: Stronghold): void {
    // Comes before the saved state is replaced, so the former holder can still be found there
    // while the notice is made.
    if (this.isOpen) this._news?.showNotice(fort);
    // Saved while the map is closed, too, because addFort() starts from these states.
    ThreeRealmsTools.updateSaveStrongholds({ shd: fort });
    if (!this.isOpen) return;
    this._updateFort(fort.ID, fort);
    this._ui.boxShare.refresh();
  }

  /** Where lonely forts are weak, their neighbours are drawn anew, too. */
  private _updateFort(fortId: number, fort: Stronghold): void {
    this.forts.updateFortDataById(fortId, fort);
    // In other seasons only the fort itself is updated. The neighbours get null, since they have
    // no new state of their own.
    if (ThreeRealmsInfo.seasonFeatureID !== ThreeRealmsSeason.SEASON_4) return;
    for (const id of ThreeRealmsInfo.getFortTplById(fortId)?.neighborFort ?? [])
      this.forts.updateFortDataById(id, null);
  }

  private birthStronghodeChange(change: Receives['5.27']): void {
    ThreeRealmsTools.updateSaveSectBirthPoints(change);
    // Other guilds' homes are saved above, but only the player's own changes where the home button
    // leads.
    if (Number(change.sectID) === ThreeRealmsInfo.clanID) this._birthStrongholdID = change.strongholdID;
    if (this.isOpen) this.forts.updateFortDataById(change.strongholdID, null);
  }

  enterSight(team: SeenTeam): void {
    // A team told of again replaces its older account. While the map is closed it only waits here,
    // and _showBattlefield() adds it later.
    this._sight.set(onlyIdOf(team.roleID, team.teamID), team);
    if (!this.isOpen) return;
    this.forts.addRole(team);
    if (isOwnRole(team.roleID)) this._orders?.refresh();
  }

  /** Enemies may have been on their way before the player looked. */
  private _warnOf(teams: readonly SeenTeam[]): void {
    for (const { roleID, status, strongholdID, teamID } of teams)
      if (status === TeamStatus.TS_MOVING && !isOwnRole(roleID))
        this.teams.setQiangDiLaiXi(roleID, teamID, strongholdID, status);
  }

  private leaveSight(team: Receives['5.19']['teams'][number]): void {
    this._sight.delete(onlyIdOf(team.roleID, team.teamID));
    if (this.isOpen) this.forts.removeRole(team);
  }

  private teamStatusChange(state: TeamState): void {
    const { queue, roleID, strongholdID, teamID, teamStatus: status } = state;
    const onlyId = onlyIdOf(roleID, teamID);
    const seen = this._sight.get(onlyId);
    // Stored as a changed copy, so a map that opens later starts with the latest status. A team
    // that isn't in sight isn't added by this.
    if (seen) this._sight.set(onlyId, { ...seen, status, queue, strongholdID });
    // Before the test of isOpen, since the player's teams also move while the map is being loaded.
    if (isOwnRole(roleID)) this.teams.apply(state);
    if (!this.isOpen) return;
    this._news?.airingMessage(state);
    this.forts.updateRoleStatus(state);
    // Follows the update of the forts, whose sides decide whether there is an alert, and precedes
    // the refresh that shows it.
    if (!isOwnRole(roleID)) this.teams.setQiangDiLaiXi(roleID, teamID, strongholdID, status);
    this._orders?.refresh();
  }

  private showMiniEff(attacked: readonly number[]): void {
    this._beAttackArr = attacked;
    this._ui.imgAlarm.visible = attacked.length > 0;
    for (const fortId of ThreeRealmsInfo.fortTpl.keys()) {
      const cell = this._cellOf(fortId);
      // Set for every fort, so those no longer in the list lose their sign.
      if (cell) cell.attacked = attacked.includes(fortId);
    }
  }

  updateUsedSkillData(skill: Entry['usedSkills'][number]): void {
    const entry = ThreeRealmsInfo.enterBattleInfo;
    // A skill that is already listed changes nothing, so the message isn't shown twice.
    if (!entry || entry.usedSkills.some(({ skillID }) => skillID === skill.skillID)) return;
    ThreeRealmsInfo.enterBattleInfo = { ...entry, usedSkills: [...entry.usedSkills, skill] };
    if (this.isOpen) SendMsgTools.messageLocalText(ORDERED, ['!']);
    SysRef.threeRealmsSelectPanel.closeMe();
  }

  updateGameOverResult(result: GameOver): void {
    ThreeRealmsInfo.gameOverInfo = result;
    this.teams.clearKillsArr();
    SysRef.threeRealmsGoToTip.num = 0;
    SysRef.threeRealmsRecord.forget();
    // A replay leads to the result once it is over.
    const { threeRealmsRecordField: replay } = SysRef;
    // While a replay is open and fighting, the result isn't opened here. If the map is closed,
    // afterOpen() opens it later by way of _isGameOver.
    if (this.isOpen && !(replay.combating && replay.isOpen)) {
      SysRef.threeRealmsResult.open(null);
      SendMsgTools.msgByOper(Cmd.RET_MAIN_INFO, OVER);
    }
    SysRef.threeRealmsFormat.closeSelf();
    SysRef.threeRealmsSelectPanel.closeMe();
    SysRef.threeRealmsSeasonPanel.closeMe();
  }
}
