/*
 * Holds the latest pillar state from the server and derives the rest from it: the battles of the
 * floor, who may still fight, and the red dots. A new message replaces that state and redraws the
 * panel, which rebuilds the list of battles that the buttons work on. A challenge goes through the
 * choice of a buff if one is on offer, then through the line-up editor of the guild support, and
 * ends in a fight request. Results are not worked out here but come with the next message.
 */
import type { Box, Holds } from '#engine';
import { timer } from '#engine';
import type { Card, EditorImg, LeftToday } from '#game';
import {
  CardTool,
  foesOf,
  GamePlayTpl,
  IntroPanel,
  ManagerBase,
  MessageBox,
  neighboursOf,
  PrivilegeInfo,
  QueryTools,
  RDBinder,
  RDType,
  SendMsgTools,
  StatusTpl,
  StrTools,
  SysRef,
  TplTable,
  UIStage,
} from '#game';
import type { pbDivinePillarInfo } from '#netData';
import { PfApi } from '#src/pf/PfApi';
import { shenzhuzhidiUI } from '#views';
import { GodCastBuff01Box } from './GodCastBuff01Box';
import { GodCastBuff01Tips } from './GodCastBuff01Tips';
import { GodCastBuffTips } from './GodCastBuffTips';
import { GodCastTpl } from './GodCastTpl';
import { BuffSide, buffStrips, FREE_CHALLENGES, NO_BUFF, PILLAR_FUNCTION, PillarOpt } from './pillarRules';
import { SG_GodCastCmd } from './SG_GodCastCmd';
import type { PillarBattle } from './SG_GodCastModelBox';
import { SG_GodCastWipePanel } from './SG_GodCastWipePanel';
import { asBuff, iconOf, statusOf } from './statusOf';
import { eDispatchType } from './supportRules';

const RULES = 1453; // 1. 每层有多场挑战，可以选择增益后出战。 2. 胜过一场的英雄、道法和守护灵，…
const RESET = 1452; // 确定重新开始本层的挑战吗？
const TIP = 1455; // 选择增益后再出战，会轻松许多。
const NO_CHALLENGES = 1157; // 挑战次数已用完
/**
 * Frames that pass on a new day before the dots are checked.
 */
const SETTLED = 30;
const HELD = '天柱已经守到顶了，上面只剩钟声';
const { genType } = RDType;

const neighbours = neighboursOf<{ readonly riftManager?: ManagerBase }>();

/** A cell tells which buff it shows. */
function select(this: Box): void {
  // Runs with the clicked cell as `this`, as renderBuff registers it. One shared function serves
  // all cells, so a repeated render passes the same listener again.
  SysRef.sg_godCastManager.selectBuff(`${this.dataSource}`);
}

/** Whose buffs `skillClick` explains. */
const Explained = { OWN: 0, FOE: 1, OWN_CHOSEN: 2, FOE_CHOSEN: 3 } as const;

/** The divine pillar: floor after floor, and nobody fights twice on the same one. */
export class SG_GodCastManager extends ManagerBase<shenzhuzhidiUI> {
  static override readonly FUN_ID = PILLAR_FUNCTION;
  /**
   * Null until the first message; the getters then answer with 0 or an empty list.
   */
  private _data: pbDivinePillarInfo | null = null;
  /** The battles of the floor. */
  private _lastList: PillarBattle[] = [];
  /**
   * Both choices hold for one floor only: renderPanel sets them back when the floor changes.
   */
  selectOneBuff = NO_BUFF;
  selectEnemyBuff = NO_BUFF;

  constructor() {
    super(shenzhuzhidiUI);
  }

  protected override initManager(): void {
    this.follow({
      [SG_GodCastCmd.MSG_INFO]: this.updateInfo,
      // The strips are redrawn whatever the code says, before its message is shown.
      [SG_GodCastCmd.REQ_OPER]: ({ code }) => {
        this.refreshBuff();
        SendMsgTools.msgByOper(SG_GodCastCmd.REQ_OPER, code);
      },
      '28.29': this._newDay,
      baseLoadingOk: () => GodCastBuff01Box.init(),
      masterLevelChange: this.checkTip,
      privilegeBuyOk: this.renderPanel,
    });
    SysRef.trainingManager.registerSysMan(PILLAR_FUNCTION, this, genType(PILLAR_FUNCTION, 0, 0));
  }

  // --- What the server tells
  get Floor(): number {
    return this._data?.floor ?? 0;
  }
  get Ins(): readonly number[] {
    return this._data?.ins ?? [];
  }
  get Swept(): number {
    return this._data?.swept ?? 0;
  }
  get ChallengeNum(): number {
    return this._data?.challenge ?? 0;
  }
  get leftToday(): LeftToday {
    // A finished pillar comes before the count, and before the first message there is neither.
    if (this._isHeld) return '已登顶';
    return this._data ? { left: this.ChallengeNum, all: this._most } : '';
  }

  /** Who has won all battles of a floor is on the next one, unless it was the last. */
  private get _isHeld(): boolean {
    const rows = this._rows;
    // `every` is true for an empty list, so without the length check a floor with no rows, as
    // before the first message, would count as held.
    return rows.length > 0 && rows.every(({ insId }) => this.Ins.includes(insId));
  }

  updateInfo(info: pbDivinePillarInfo): void {
    this._data = info;
    this.renderPanel();
    this.checkTip();
  }

  private _newDay(): void {
    UIStage.getMe().closeWithFree(this);
    timer.frameOnce(SETTLED, this, this.checkTip);
  }

  /** The battles of the floor, in their order. */
  private get _rows(): readonly GodCastTpl[] {
    const rows = TplTable.getTbl(GodCastTpl).getFlattenList();
    // filter makes a new array, so the sort does not disturb the order of the table's own list.
    return rows.filter(({ floor }) => floor === this.Floor).sort((a, b) => a.sort - b.sort);
  }

  /** Challenges of a day. */
  private get _most(): number {
    const { xianTuPrivilege: privilege } = SysRef;
    // Without the privilege nothing is added: 3 free challenges and a privilege value of 2 give 5,
    // or 3 if it is not bought.
    const more = privilege.isBuy() ? privilege.getPrivilegeTpl() : null;
    return (
      GamePlayTpl.queryValueByID(FREE_CHALLENGES) + (more?.privs[PrivilegeInfo.eTeQuanType.XIANTU_FIGHTNUM]?.value ?? 0)
    );
  }

  // --- Who may still fight
  isNotForbid({ OnlyID, playerOnlyID }: Card): boolean {
    const { cards = [], hired = [] } = this._data ?? {};
    // A hired card carries a converted id, while the server names used heroes by source id and
    // owner. If hero 7 of one mate is used, hero 7 of another may still fight. Own heroes are
    // looked up by their id directly, and before the first message nobody is forbidden.
    const source = CardTool.getSrcOnlyID(OnlyID);
    const isUsed = hired.some(
      ({ cardonlyid, playerid }) => cardonlyid === source && `${playerid}` === `${playerOnlyID}`,
    );
    return !cards.includes(OnlyID) && !isUsed;
  }

  isCanWearDaoFa(sign: number): boolean {
    // Without data the lookup gives undefined, so everything may be worn.
    return !this._data?.godweapon.includes(sign);
  }

  getGuardianIds(): readonly number[] {
    return this._data?.guardianIds ?? [];
  }

  checkTip(): void {
    const isOpen = SysRef.funcopenManager.sysAvailable(PILLAR_FUNCTION);
    // The sweep dots light only with the function open, data received, rows for the floor and a
    // sweep count above 0. The support reminder below is checked in any case, since it tests its
    // function itself.
    const canSweep = isOpen && this._data !== null && this._rows.length > 0 && this.Swept > 0;
    const dots = [1000 * PILLAR_FUNCTION, genType(PILLAR_FUNCTION, 0, 0), genType(PILLAR_FUNCTION, 0, 1)];
    for (const dot of dots) RDBinder.invite(this, dot, canSweep);
    SysRef.godCastSupport.checkTip(eDispatchType.DivinePillar);
  }

  // --- The panel
  override beforeOpen(): boolean {
    // If the field reports true here, the panel stays closed.
    return super.beforeOpen() && !SysRef.sg_godCastField.openByCombating();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    // An empty list makes the next renderPanel treat the floor as new, so it selects the first tab
    // and clears the chosen buffs.
    this._lastList = [];
    for (const friend of [SysRef.trainingManager, neighbours.riftManager])
      if (friend) UIStage.getMe().setFriend(this, friend);
    RDBinder.bindRD(_ui.imgTipWipe, genType(PILLAR_FUNCTION, 0, 1));
    RDBinder.bindRD(_ui.imgSupportTip, genType(PILLAR_FUNCTION, 0, 2));
    const explain = {
      imgSkill: Explained.OWN,
      imgRivalSkill: Explained.FOE,
      ownBuff: Explained.OWN_CHOSEN,
      enemyBuff: Explained.FOE_CHOSEN,
    };
    for (const strip of [_ui.listOwnBuff, _ui.listEnemyBuff]) strip.onRender(this, this.renderBuff);
    for (const [node, type] of Object.entries(explain))
      _ui[node as keyof typeof explain].on('click', this, (event) => {
        // Keeps the tap from going on to the nodes around the icon or strip.
        event.stopPropagation();
        this.skillClick(type);
      });
    _ui.tabPage.on('select', this, (index: number) => {
      // The list is read at the time of the event, so renderPanel must rebuild it before it
      // selects a tab. Index -1 finds no battle and empties the foes.
      _ui.listFoe.array = this._lastList[index]?.foes.seats ?? [];
    });
    _ui.btnIntro.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
    _ui.btnCha.on('click', this, () => this._lastList[0] && this.challenge(this._lastList[0]));
    _ui.btnReset.on('click', this, this._reset);
    _ui.btnWipe.on('click', this, this._sweep);
    _ui.btnTequan.on('click', this, () => SysRef.xianTuPrivilege.openWithPrivilegeIndex());
    _ui.btnStage.on('click', this, () => SysRef.godCastStage.openMe());
    _ui.btnSupport.on('click', this, () => SysRef.godCastSupport.showPanel(eDispatchType.DivinePillar));
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.btnTequan.visible = PfApi.getMe().canPay();
    this.renderPanel();
  }

  renderPanel(): void {
    const rows = this._rows;
    const [floor] = rows;
    if (!this.isOpen || !floor) return;
    const { _ui } = this;
    const isSame = this._lastList[0]?.floor === this.Floor;
    // On the same floor the old battle objects are reused by position, which works because the
    // rows are always sorted the same way.
    this._lastList = rows.map((row, i) => this._battleOf(row, isSame ? this._lastList[i] : undefined));
    const guards = new Set<string>();
    for (const battle of this._lastList) {
      const all = battle.foes.seats.flatMap(({ tpl }) => tpl ?? []);
      const { first } = battle.foes;
      const isSeen = (foe: (typeof all)[number]): boolean => guards.has(`${foe.sceneModel}`);
      // Picks a foe whose model does not yet stand for an earlier battle. If two battles both
      // start with model A and the second also has B, they show A and B; if it has nothing new, it
      // keeps its first foe.
      battle.guard = first && isSeen(first) ? (all.find((foe) => !isSeen(foe)) ?? first) : first;
      guards.add(`${battle.guard?.sceneModel}`);
    }
    for (const [i, item] of _ui.tabPage.items.entries()) item.visible = i < rows.length;
    _ui.tabPage.visible = rows.length > 1;
    if (!isSame) {
      // Going through -1 makes the selection below a real change even if the first tab was already
      // selected, so the foes of the new floor are listed.
      _ui.tabPage.selectedIndex = -1;
      this.selectOneBuff = this.selectEnemyBuff = NO_BUFF;
    }
    _ui.tabPage.selectedIndex = Math.max(0, _ui.tabPage.selectedIndex);
    this.refreshCards();
    _ui.imgSkill.resID = iconOf(statusOf(asBuff(floor.buff[0]) ?? ''));
    _ui.imgRivalSkill.resID = iconOf(statusOf(asBuff(floor.rivalBuff[0]) ?? ''));
    _ui.labCount.text = `${this.ChallengeNum}/${this._most}`;
    _ui.labStage.text = `${this.Floor}`;
    _ui.labTip.text = this._isHeld ? HELD : StrTools.toStr(TIP);
    _ui.btnReset.disabled = this._isHeld;
    this.refreshBuff();
  }

  private _battleOf(row: GodCastTpl, last?: PillarBattle): PillarBattle {
    const { floor, insId: insid, rwd, wipeRwd } = row;
    // Foes are looked up only for a new battle. A reused one is changed in place, and just its
    // pass mark and the buffs on offer are brought up to date.
    const battle = last ?? { floor, insid, rwd, wipeRwd, foes: foesOf(insid), pass: false, RandomBuff: [] };
    battle.pass = this.Ins.includes(insid);
    battle.RandomBuff = this._data?.buff ?? [];
    return battle;
  }

  private refreshCards(): void {
    const { _lastList: battles, _ui } = this;
    _ui.listItems.array = QueryTools.mergeItems(battles[0].rwd).map((ctn) => ({ ctn }));
    // The last cell has no gap after it: 3 cells of 100 with a gap of 10 give 3 × 110 - 10 = 320.
    // battles[0] is read unchecked, so this needs at least one battle, which renderPanel ensures.
    _ui.listModel.width = battles.length * (_ui.listModel.cellWidth + _ui.listModel.spaceX) - _ui.listModel.spaceX;
    _ui.listModel.array = battles;
    _ui.btnCha.disabled = battles[0].pass || !this.ChallengeNum;
  }

  // --- Battles
  challenge(battle: PillarBattle): void {
    // The order decides what the player sees: a battle already won does nothing, a lack of
    // challenges gives a message, and only then does the choice of a buff or the line-up open.
    if (battle.pass) return;
    if (!this.ChallengeNum) SendMsgTools.messageLocalText(NO_CHALLENGES);
    else if (this.isSelBuff()) GodCastBuff01Tips.getMe().showMe(battle);
    else this.lineUp(battle);
  }

  /** Saving the line-up begins the battle. */
  lineUp(battle: PillarBattle): void {
    const { floor, insid } = battle;
    // The first function sends the fight request, the second opens the line-up for the same battle
    // again.
    const fight = (): void =>
      SysRef.sg_godCastField.challenge(
        () => this.sendRpcNotice(SG_GodCastCmd.REQ_OPER, { opt: PillarOpt.FIGHT, floor, insid }),
        () => this.lineUp(battle),
      );
    const canAddFunc = (card: Card): boolean => this.isNotForbid(card);
    // Opens nothing if the support record of the pillar has not arrived yet.
    SysRef.godCastSupport.openFmt(eDispatchType.DivinePillar, fight, { canAddFunc }, true);
  }

  private _reset(): void {
    // The floor is read on confirmation, not when the question appears.
    const sure = (): void => this.sendRpcNotice(SG_GodCastCmd.REQ_OPER, { opt: PillarOpt.RESET, floor: this.Floor });
    MessageBox.showMsg(StrTools.toStr(RESET), sure);
  }

  private _sweep(): void {
    const [battle] = this._lastList;
    if (!battle) return;
    const { floor, insid, wipeRwd: rwd } = battle;
    SG_GodCastWipePanel.getMe().showMe({ rwd, floor, insid, cnt: this.Swept });
  }

  // --- Buffs
  /** One must be chosen before the next battle. */
  isSelBuff(): boolean {
    return !!this._data?.buff.length;
  }

  refreshBuff(): void {
    const [floor] = this._rows;
    // Also called for each answer to a request, when the panel may be closed, hence its own check.
    if (!this.isOpen || !floor) return;
    const first = { own: asBuff(floor.buff[0]), foe: asBuff(floor.rivalBuff[0]) };
    const { foe, own } = buffStrips(first, this._data?.buffed ?? [], this._rows.length);
    const { listEnemyBuff, listOwnBuff } = this._ui;
    listOwnBuff.array = own;
    listEnemyBuff.array = foe;
  }

  renderBuff(cell: Box & Holds<{ readonly buff: EditorImg }>): void {
    cell.nodes.buff.resID = iconOf(statusOf(`${cell.dataSource}`));
    // The strip around it explains what was selected.
    cell.on('click', cell, select);
  }

  /** That of the floor, and an empty place, belong to the side whose strip was tapped: only that one tells of it. */
  selectBuff(buff: string): void {
    // The third part of the text names the side. One like "12_3" has no third part, so both fields
    // take it, and skillClick later reads the one for its strip.
    const side = buff.split('_')[2];
    if (side !== BuffSide.FOE) this.selectOneBuff = buff;
    if (side !== BuffSide.OWN) this.selectEnemyBuff = buff;
  }

  skillClick(type: number): void {
    const [floor] = this._rows;
    if (!floor) return;
    // Types 0 and 1 pick the floor's own or rival buffs by position; 2 and 3 find nothing there
    // and fall through to the selected buff. The values in Explained must keep to this order.
    const ofFloor = [floor.buff, floor.rivalBuff][type];
    const statuses = ofFloor
      ? ofFloor.map(({ type: id, value }) => StatusTpl.queryByIDNLevel(id, value))
      : [statusOf(type === Explained.OWN_CHOSEN ? this.selectOneBuff : this.selectEnemyBuff)];
    GodCastBuffTips.getMe().showMe(statuses);
  }
}
