import type { PointerInput } from '#engine';
import {
  ActFrameManager,
  ActivityType,
  BtnID,
  ModelBox,
  MyLogicData,
  NewSerType,
  NianMonsterTools,
  RDBinder,
  RewardType,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  TplTable,
} from '#game';
import { nianshou1UI } from '#views';
import { FuRuiNianShouAct } from './FuRuiNianShouAct';
import { FuRuiNianShouActDamage } from './FuRuiNianShouActDamage';
import { FuRuiNianShouField } from './FuRuiNianShouField';
import { FuRuiNianShouHitAwardTpl } from './FuRuiNianShouHitAwardTpl';
import { FuRuiNianShouHuanGeSongZeng } from './FuRuiNianShouHuanGeSongZeng';
import { FuRuiNianShouJiFenManager } from './FuRuiNianShouJiFenManager';
import { FuRuiNianShouLevelTpl } from './FuRuiNianShouLevelTpl';
import { FuRuiNianShouQianDao } from './FuRuiNianShouQianDao';
import { FuRuiNianShouRankPanel } from './FuRuiNianShouRankPanel';
import { FuRuiNianShouRecordPanel } from './FuRuiNianShouRecordPanel';
import { FuRuiNianShouRewardManager } from './FuRuiNianShouRewardManager';
import { Dot } from './hubRules';

const TYPE = ActivityType.FURUINIANSHOU;
const {
  FURUINIANSHOU: FIGHT,
  FURUINIANSHOU_DAMAGE: DAMAGE,
  FURUINIANSHOU_DUIHUANSHANGCHENG: STORE,
  NIANSHOU_HUANGESONGZENG: GIFTS,
  NIANSHOU_QIANDAO: SIGN_IN,
} = NewSerType;
const PASS = RewardType.FURUINIANSHOU;
const PASS_FUNCTION = 231;
const PASS_NAME = 540; // 瑞兽战令
const RULES = 67342001;
const BEAST = 6734200;

/** The fair on the morning after: a beast in the middle, and five ways around it. */
export class FuRuiNianShouActFrameManager extends ActFrameManager<nianshou1UI> {
  readonly MainID: readonly number[] = [TYPE];
  readonly ButtonID = BtnID.FURUINIANSHOU;
  readonly RdType = Dot.ICON;
  readonly _fuRuiNianShouAct: FuRuiNianShouAct;
  readonly _fuRuiNianShouDamage: FuRuiNianShouActDamage;
  readonly _fuRuiNianShouField: FuRuiNianShouField;
  readonly _fuRuiNianShouKaoShang: FuRuiNianShouRewardManager;
  readonly _fuRuiNianShouJiFenManager: FuRuiNianShouJiFenManager;
  readonly _fuRuiNianQianDao: FuRuiNianShouQianDao;
  readonly _fuRuiNianHuanGeSongZeng: FuRuiNianShouHuanGeSongZeng;

  constructor() {
    super(nianshou1UI);
    this._fuRuiNianShouAct = new FuRuiNianShouAct(TYPE, FIGHT, this);
    this._fuRuiNianShouDamage = new FuRuiNianShouActDamage(TYPE, DAMAGE, this);
    this._fuRuiNianShouField = new FuRuiNianShouField();
    this._fuRuiNianShouKaoShang = new FuRuiNianShouRewardManager(TYPE, this.RdType, this);
    this._fuRuiNianShouJiFenManager = new FuRuiNianShouJiFenManager(TYPE, STORE, this);
    this._fuRuiNianQianDao = new FuRuiNianShouQianDao(TYPE, SIGN_IN, this);
    this._fuRuiNianHuanGeSongZeng = new FuRuiNianShouHuanGeSongZeng(TYPE, GIFTS, this);
    this._register();
  }

  private _register(): void {
    NianMonsterTools.register(NianMonsterTools.Type.FURUINIANSHOU, {
      ask: '16.101',
      rules: RULES,
      tasks: [],
      get levels() {
        return TplTable.getTbl(FuRuiNianShouLevelTpl).getFlattenList();
      },
      get tiers() {
        return TplTable.getTbl(FuRuiNianShouHitAwardTpl).getFlattenList();
      },
      act: this._fuRuiNianShouAct,
      damage: this._fuRuiNianShouDamage,
      get records() {
        return FuRuiNianShouRecordPanel.getMe();
      },
      get ranking() {
        return FuRuiNianShouRankPanel.getMe();
      },
      openStore: () => this._fuRuiNianShouJiFenManager.openMe(),
    });
  }

  // --- Its icon, which has no tabs
  protected override initActivityBindToBottomView(): void {
    for (const dot of [Dot.FIGHT, Dot.SIGN_IN, Dot.PASS]) RDBinder.leadTo(dot, this.RdType);
    this.bindToBottomView(-1, this.RdType, '0', this.ButtonID);
  }
  override directlyOpen(): boolean {
    return this.actIsOpen;
  }
  override checkTip(): void {
    super.checkTip();
    if (!this.actIsOpen) RDBinder.sendTip(this, Dot.SIGN_IN, false);
    SysRef.bottomViewManager.setBtnState(this, this.subKeyArr[0]?.subKey);
    this._showDoors();
  }

  override beforeOpen(): boolean {
    return super.beforeOpen() && !this._fuRuiNianShouField.openByCombating();
  }

  // --- The fair
  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    _ui.boxModel.getComponent(ModelBox).show(BEAST);
    for (const [image, dot] of [
      [_ui.tip0, Dot.FIGHT],
      [_ui.tip1, Dot.PASS],
      [_ui.tip3, Dot.SIGN_IN],
    ] as const)
      RDBinder.bindRD(image, dot);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const { infos } = SysRef.bottomViewManager.activities;
    const { endtime = 0 } = infos.find(({ mainid }) => mainid === TYPE) ?? {};
    this.Time = 1000 * Math.max(0, endtime - MyLogicData.data.srvSysSec);
    this._showDoors();
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { box0, box1, box2, box3, box4 } = this._ui;
    const ways = new Map<unknown, number>([
      [box0, FIGHT],
      [box1, PASS],
      [box2, GIFTS],
      [box3, SIGN_IN],
      [box4, STORE],
    ]);
    const way = ways.get(target);
    if (way) this.openViewBySubType(way);
  }

  openViewBySubType(subType: number | string): void {
    const way = Number(subType);
    if (
      way === PASS &&
      !SysRef.funcopenManager.panelCanOpen(PASS_FUNCTION, true, { funcName: StrTools.getLocalText(PASS_NAME) })
    )
      return;
    this._panelOf(way)?.openMe();
  }

  /** From elsewhere: the fair opens, and the panel above it. */
  doActionBySubType(subType: number | string): boolean {
    const way = Number(subType);
    const panel = this._panelOf(way);
    if (!panel) return false;
    const isLocked = way === PASS && !SysRef.funcopenManager.panelCanOpen(PASS_FUNCTION, false);
    if (!this.actIsOpen || isLocked) {
      SendMsgTools.messageLocalText(Texts.EVENT_CLOSED);
      return false;
    }
    return this.openMe() && panel.openMe();
  }
  override jumpToBottomView(_type: number, subType: number): boolean {
    return this.doActionBySubType(subType);
  }

  private _panelOf(way: number) {
    return {
      [SIGN_IN]: this._fuRuiNianQianDao,
      [FIGHT]: this._fuRuiNianShouAct,
      [PASS]: this._fuRuiNianShouKaoShang,
      [GIFTS]: this._fuRuiNianHuanGeSongZeng,
      [STORE]: this._fuRuiNianShouJiFenManager,
    }[way];
  }

  // --- Red dots
  override freshBottomViewRed(): void {
    RDBinder.sendTip(this, Dot.SIGN_IN, this.getSubTip(TYPE, SIGN_IN));
    super.freshBottomViewRed();
  }

  /** Its panels have no tabs: these lead to them. */
  private _showDoors(): void {
    const view = this.uiLoader?.view;
    if (!view) return;
    view.box2.visible = !this._fuRuiNianHuanGeSongZeng.isShut;
    view.tip2.visible = this.getSubTip(TYPE, GIFTS);
    view.tip4.visible = this.getSubTip(TYPE, STORE);
  }
}
