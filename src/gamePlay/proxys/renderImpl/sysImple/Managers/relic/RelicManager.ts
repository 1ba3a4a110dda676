import type { PointerInput } from '#engine';
import { timer } from '#engine';
import {
  CardTool,
  GameAction,
  GamePlayTpl,
  IntroPanel,
  ManagerBase,
  RDBinder,
  RDType,
  ResGetTools,
  ReturnsPanel,
  SendMsgTools,
  SkillTpl,
  StrTools,
  SysRef,
  Texts,
} from '#game';
import { shenqiUI } from '#views';
import { RelicActedTip } from './RelicActedTip';
import { RelicEmblemManager } from './RelicEmblemManager';
import type { Acting, RelicRecord, Unlocked } from './Relics';
import { Relics } from './Relics';
import { RelicTips } from './RelicTips';
import { RelicUpTip } from './RelicUpTip';
import { ACTIVE, FUSION_LEVEL, Grade, RELICS } from './relicRules';
import type { ShownRelic } from './relicText';
import { skillText } from './relicText';
import type { RelicTask } from './runtime/RelicTaskBox';
import { RelicTaskBox } from './runtime/RelicTaskBox';
import { SubRelicOperPanel } from './SubRelicOperPanel';
import { spentOn } from './spentOn';
import { canPay } from './stepCost';
import { RelicRefineTpl } from './tpl/RelicRefineTpl';
import { RelicSkillTpl } from './tpl/RelicSkillTpl';
import { RelicTpl } from './tpl/RelicTpl';
import { RelicUpTpl } from './tpl/RelicUpTpl';

const RULES = 1011; // 1. 激活的法器为全体英雄提供属性，技能与精炼最深的一件随军出战，每隔几回合施展…
const texts = {
  level: Texts.LEVEL,
  fusion: 1920, // 法器达到&0&级后开放融合
  reborn: 2075, // 等级、技能、精炼和灵纹都回到最初，融入的法器也会取出。返还：
} as const;
/** Code of "3.59": there is nothing to take back. */
const UNRAISED = 2;
const dots = { level: 700001, skill: 700002, refine: 700003 } as const;
/** The dot of the main character, whose page has the way to the relics. */
const ROLE_DOT = 7;
/** Where advice about relics leads; the main character's page has the same function. */
const WAY = 1033;
const GLOW = '1069';
const RAYS = '1072';
const MOTES = '1073';
declare module '#game' {
  interface LocalNotices {
    /** The relic page shows another one. */
    updateIndex: { readonly index: number };
    relicSkinChanged: null;
  }
}

/** `type` of "updateSubSys". */
const Growth = { ALL: -1, LEVEL: 0, EMBLEM: 3, FUSION: 5 } as const;

/** The relics: activates them one after the other, and raises them. */
export class RelicManager extends ManagerBase<shenqiUI> {
  static override readonly FUN_ID = 33;
  private readonly _relics = new Relics();
  private _index = 0;
  /** To be shown by the next opening. */
  private _wanted = 0;

  static readonly getSkillVal = skillText;

  constructor() {
    super(shenqiUI);
  }

  protected override initManager(): void {
    RDBinder.leadTo(RDType.RELICS, ROLE_DOT);
    CardTool.bindBounsAttrByID(() => this._relics.attrs, this);
    GameAction.bind(WAY, () => this.openFirstPage());
    const check = (): void => timer.callLater(this, this.checkTip);
    this.follow({
      '3.27': ({ infos }) => {
        this._relics.sync(infos);
        this._changed(Growth.ALL);
      },
      '3.51': ({ index, task, thecode }) => this._claimed(thecode, index, task),
      '3.53': ({ exp, index, lev, thecode }) => {
        if (RELICS.includes(index as 1)) this._leveled(thecode, index, { lev, exp });
        // The main character's arts are refused by the same answer.
        else if (thecode) SendMsgTools.msgByOper('3.53', thecode);
      },
      '3.54': ({ index, jllev, skilllev, thecode }) =>
        this._grown('3.54', thecode, index, { skilllev, jllev }, Growth.LEVEL),
      '3.58': ({ index, sylev, thecode }) => this._grown('3.58', thecode, index, { sylev }, Growth.EMBLEM),
      '3.59': ({ index, thecode }) => this._grown('3.59', thecode, index, undefined, Growth.ALL),
      '3.154': ({ fusionindex, index, thecode }) =>
        this._grown('3.154', thecode, index, { fusionindex }, Growth.FUSION),
      itemCmdUpdateBagItem: check,
      updateBagWealth: check,
      updateActInfo: check,
      masterLevelChange: check,
      '2.47': check,
    });
    this.followOpen({ updateActInfo: this._render, relicSkinChanged: this._render, formatrefresh: this._renderList });
  }

  // --- What others ask
  get ui(): shenqiUI {
    return this._ui;
  }
  getData(index: number): RelicRecord | undefined {
    return this._relics.get(index);
  }
  get Acting(): Acting | null {
    return this._relics.acting;
  }
  isActive(index: number): boolean {
    return this._relics.isActive(index);
  }
  /** The one that sounds in battles while no other is chosen; 0 without any. */
  get strongest(): number {
    return this._relics.strongest;
  }
  get CurrRelic(): RelicRecord | undefined {
    return this._relics.get(this._index);
  }
  get CurrIndex(): number {
    return this._index;
  }
  set CurrIndex(index: number) {
    if (!RELICS.includes(index as 1) || index === this._index) return;
    this._index = index;
    if (this.isOpen) this._render();
    this.sendNotice('updateIndex', { index });
    timer.callLater(this, this.checkTip);
  }
  /** Of each relic: whether its level, its art and its refinement are unlocked. */
  get funcAct(): Readonly<Record<number, Unlocked>> {
    return Object.fromEntries(RELICS.map((index) => [index, this._relics.unlockedOf(index)]));
  }
  get fusionLevel(): number {
    return GamePlayTpl.queryValueByID(FUSION_LEVEL);
  }
  attrsOf(relic: RelicRecord) {
    return this._relics.attrsOf(relic);
  }
  /** All heroes are as far. */
  getLevels(): number {
    return this._relics.levels;
  }
  openRelic(index: number): void {
    this._wanted = index;
    this.openMe();
  }

  /** Asks which relic goes into this one, once it is high enough. */
  openFusion(index: number): void {
    const relic = this.getData(index);
    if (!relic || relic.lev < this.fusionLevel) SendMsgTools.messageLocalText(texts.fusion, [this.fusionLevel]);
    else SubRelicOperPanel.getMe().open(relic);
  }

  // --- The page
  protected override boxFor(slave: ManagerBase) {
    const { boxLev, boxRefine, boxSkill } = this._ui;
    if (slave === SysRef.relicSkillManager) return boxSkill;
    return slave === SysRef.relicRefineManager ? boxRefine : boxLev;
  }

  protected override initPanel(): void {
    const { _ui } = this;
    RDBinder.bindRD(_ui.imgTipLev, dots.level);
    RDBinder.bindRD(_ui.imgTipSkill, dots.skill);
    RDBinder.bindRD(_ui.imgTipRefine, dots.refine);
    RDBinder.bindRD(_ui.imgTipSkin, RDType.RELIC_SKINS);
    _ui.listRelic.on('select', this, (i: number) => i >= 0 && this._choose(i + 1));
    _ui.boxSubRelic.on('click', this, () => this.openFusion(this._index));
    _ui.boxShield.on('click', this, () => this._showSkill(false));
    _ui.imgIcon.on('click', this, () => RelicTips.getMe().open(this._shown));
    ResGetTools.playSkEffect(_ui.boxEff1, RAYS, 'texiao', true);
    ResGetTools.playSkEffect(_ui.boxEff2, MOTES, 'texiao', true);
  }

  /** Back to the relic that the player has looked at. */
  override wayBack(): () => boolean {
    const shown = this._index;
    const open = super.wayBack();
    return () => {
      this._wanted = shown;
      return open?.() ?? false;
    };
  }

  protected override afterOpen(): void {
    const wanted = this._wanted || this.Acting?.index || SysRef.cardFormatManager.StageRelic || this.strongest || 1;
    this._wanted = 0;
    this._showSkill(false);
    if (wanted === this._index) this._render();
    else this.CurrIndex = wanted;
    this.checkTip();
  }

  protected override mouse_click({ target }: PointerInput): void {
    this.tapped(target.name, {
      btnPrev: () => this._choose(this._index - 1),
      btnNext: () => this._choose(this._index + 1),
      btnTip: () => IntroPanel.getMe().showIntro(RULES),
      btnChlg: () => SysRef.cardFormatManager.openMe(),
      btnRedo: () => this._reset(),
      btnEmblem: () => RelicEmblemManager.getMe().open(this._emblemInfo),
      btnFashion: () => SysRef.relicFashionManager.open4Use(this._tpl),
      btnSkill: () => this._showSkill(true),
    });
  }

  private get _tpl(): RelicTpl {
    return RelicTpl.of(this._index);
  }
  private get _shown(): ShownRelic {
    return { tpl: this._tpl, data: this.CurrRelic };
  }
  private get _emblemInfo() {
    return { info: this.CurrRelic!, tpl: this._tpl };
  }

  private _choose(index: number): void {
    this.CurrIndex = index;
  }

  private _reset(): void {
    const { CurrRelic: relic } = this;
    if (!relic || this._relics.isFresh(this._index)) SendMsgTools.msgByOper('3.59', UNRAISED);
    else {
      const words = StrTools.getLocalText(texts.reborn);
      ReturnsPanel.getMe().ask({ title: '重置法器', act: '重置', words, items: spentOn(relic), isTold: true }, () =>
        this._ask(Grade.REBORN),
      );
    }
  }

  private _ask(gradetype: number): void {
    this.sendRpcNotice('3.52', { index: this._index, gradetype, parm1: 0 });
  }

  private _render(): void {
    const { _index: index, _tpl: tpl, _ui, CurrRelic: relic } = this;
    const isActive = this.isActive(index);
    _ui.imgIcon.resID = SysRef.relicFashionManager.skinOf(index)?.pic ?? tpl.portRes;
    _ui.imgIcon.gray = !isActive;
    _ui.labName.text = tpl.name;
    _ui.labLev.text = isActive ? StrTools.getLocalText(texts.level, [relic!.lev]) : '未激活';
    _ui.btnPrev.visible = index > RELICS[0];
    _ui.btnNext.visible = index < RELICS.length;
    _ui.boxOper.visible = _ui.boxActs.visible = isActive;
    _ui.boxUnOper.visible = !isActive;
    const skill = SkillTpl.queryByIDNLevel(tpl.skill);
    _ui.imgSkill.resID = skill?.resID ? `${skill.resID}.png` : '';
    _ui.labSkill.text = skill?.name ?? '';
    _ui.imgTipEmblem.visible = isActive && RelicEmblemManager.getMe().checkTip(relic);
    this._renderList();
    this._renderFusion();
    if (!isActive) this._renderTasks();
  }

  private _renderList(): void {
    const { listRelic } = this._ui;
    const fights = SysRef.cardFormatManager.StageRelic;
    listRelic.array = RELICS.map((id) => ({
      tpl: RelicTpl.of(id),
      fights: id === fights,
      dot: this.dotsOf(id).some(Boolean),
      lev: this.isActive(id) ? this.getData(id)!.lev : 0,
    }));
    listRelic.selectedIndex = this._index - 1;
  }

  private _renderFusion(): void {
    const { boxSubRelic, imgTipSub, relicAdd, relicLock, relicNull } = this._ui;
    const { CurrRelic: relic } = this;
    const isOpen = !!relic && relic.lev >= this.fusionLevel;
    const inner = isOpen && relic.fusionindex ? RelicTpl.of(relic.fusionindex) : null;
    relicLock.visible = !isOpen;
    relicNull.visible = !!inner;
    relicAdd.visible = imgTipSub.visible = isOpen && !inner;
    boxSubRelic.dataSource = { tpl: inner };
  }

  /** Those of the relic in activation; the ones after it wait. */
  private _renderTasks(): void {
    const { _index: index, _ui, Acting: acting } = this;
    const isActing = acting?.index === index;
    _ui.boxTask.visible = isActing;
    _ui.labWait.visible = !isActing;
    if (!isActing) {
      _ui.labWait.text = `先激活${RelicTpl.of(acting?.index ?? 1).name}`;
      return;
    }
    const { tasks } = this._tpl;
    _ui.listTask.array = tasks.map((id, order) => ({
      ...RelicTaskBox.genCellData(id),
      order,
      claim: (task: RelicTask) => this.sendRpcNotice('3.50', { index, taskindex: task.order }),
    }));
    _ui.barVal.value = acting.val / tasks.length;
    _ui.labVal.text = `${acting.val}/${tasks.length}`;
  }

  private _showSkill(on: boolean): void {
    const { _ui, CurrRelic: relic, _tpl: tpl } = this;
    _ui.boxShield.visible = _ui.pSkill.visible = on;
    if (!on) return;
    _ui.htmlSkill.innerHTML = skillText(this._shown, true, 0, false, '#EDEEF0', 22);
    _ui.listSkillDesc.array = RelicSkillTpl.gifts(tpl.id).map(({ desc, level }) => ({
      desc,
      level,
      isReached: (relic?.skilllev ?? 0) >= level,
    }));
  }

  // --- Answers
  private _claimed(thecode: number, index: number, task: number): void {
    SendMsgTools.msgByOper('3.51', thecode);
    if (thecode !== 0) return;
    this._relics.change(index, task === ACTIVE ? undefined : { task });
    if (task === ACTIVE) {
      RelicActedTip.getMe().open({ index });
      if (index < RELICS.length) this.CurrIndex = index + 1;
    }
    this._changed(Growth.ALL);
  }

  private _leveled(thecode: number, index: number, values: Pick<RelicRecord, 'lev' | 'exp'>): void {
    const before = this.getData(index)?.lev ?? 0;
    if (thecode !== 0 || values.lev > before) SysRef.relicLevManager.autoUp = false;
    if (thecode === 0 && values.lev > before) RelicUpTip.getMe().open({ index, prev: before, next: values.lev });
    this._grown('3.53', thecode, index, values, Growth.LEVEL);
  }

  private _grown(
    cmd: '3.53' | '3.54' | '3.58' | '3.59' | '3.154',
    thecode: number,
    index: number,
    values: Partial<RelicRecord> | undefined,
    type: number,
  ): void {
    SendMsgTools.msgByOper(cmd, thecode);
    if (thecode !== 0) return;
    this._relics.change(index, values);
    if (this.isOpen && type !== Growth.FUSION) ResGetTools.playSkEffect(this._ui.boxEff, GLOW);
    this._changed(type);
    if (type === Growth.EMBLEM) RelicEmblemManager.getMe().refresh(this._emblemInfo);
  }

  private _changed(type: number): void {
    CardTool.allAttrsChanged();
    if (this.isOpen) this._render();
    this.sendNotice('updateSubSys', { type });
    SysRef.combatInfoManager.renderRelic();
    timer.callLater(this, this.checkTip);
  }

  // --- Whether there is something to do
  checkTip(): void {
    const { _index: index } = this;
    const isOpen = SysRef.funcopenManager.sysAvailable(this.FUN_ID);
    const [, skill, refine] = this.dotsOf(index);
    RDBinder.invite(this, dots.skill, isOpen && skill);
    RDBinder.invite(this, dots.refine, isOpen && refine);
    RDBinder.sendTip(this, RDType.RELICS, isOpen && this._canClaim);
    SysRef.relicLevManager.checkTip();
    if (this.isOpen) this._renderList();
  }

  private get _canClaim(): boolean {
    const { Acting: acting } = this;
    return (
      !!acting &&
      RelicTpl.of(acting.index).tasks.some((id) => {
        const { data, tpl } = RelicTaskBox.genCellData(id);
        return !data.nLog && Number(data.nVal) >= tpl.cnt4Cpl;
      })
    );
  }

  /** Whether level, art and refinement of a relic can be raised now. */
  dotsOf(index: number): readonly [boolean, boolean, boolean] {
    const relic = this.getData(index);
    if (!relic || !this.isActive(index) || !RelicTpl.of(index).tip) return [false, false, false];
    const [level, skill, refine] = this._relics.unlockedOf(index);
    const { jllev, lev, skilllev } = relic;
    return [
      level && !!RelicUpTpl.of(index, lev + 1) && canPay(RelicUpTpl.of(index, lev)),
      skill && !!RelicSkillTpl.of(index, skilllev + 1) && canPay(RelicSkillTpl.of(index, skilllev)),
      refine && !!RelicRefineTpl.of(index, jllev + 1) && canPay(RelicRefineTpl.of(index, jllev)),
    ];
  }
}
