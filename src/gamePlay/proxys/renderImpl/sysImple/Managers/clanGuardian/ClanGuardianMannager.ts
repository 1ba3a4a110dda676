/*
 * Shows the guardians of a guild, lets the player raise their level or star, and supplies the
 * attributes that they give to heroes. The server's "6.133" replaces guardianSpiritData as a
 * whole; entries, red dots and attributes are worked out anew from it and the tables. _selected is
 * an index into ClanGuardianTpl.all, whose order _entries keeps. Heroes chosen for a star are held
 * in _selection and _counts until the panel opens again, another guardian is selected or the star
 * changes. _rise and _star only send a request and leave the data as it is.
 */
import { create, timer } from '#engine';
import type { AttrPair, Selection, SlotCounts, StarSlot } from '#game';
import {
  AttrType,
  afterTables,
  CardPanel,
  CardTool,
  ItemTpl,
  ManagerBase,
  ModelBox,
  MyLogicData,
  neighboursOf,
  QueryTools,
  RDBinder,
  RDType,
  SendMsgTools,
  SkEffect,
  StrTools,
  SysRef,
  spentOf,
  Texts,
  TimerCountMode,
  TimerServer,
  TplTable,
  UIStage,
} from '#game';
import type { stGuardianSpiritData } from '#netData';
import { guild13UI } from '#views';
import { ClanGuardianTpl } from './ClanGuardianTpl';
import { ClanGuardianUpdataSkillTpl } from './ClanGuardianUpdataSkillTpl';
import { GuardianSkillTips } from './GuardianSkillTips';
import { canRise, canStar, canUpgradeStar, heroCosts } from './guardianRules';

const GUARDIANS = 205;
/** A result of "6.1". */
const NO_GUILD = 24;
const JOIN_FIRST = 934; // 加入宗门后开放
const NEEDS_STAR = 1706; // 守护灵达到&0&后才能继续升级
const NEEDS_LEVEL = 1712; // 守护灵达到&0&级后才能升星
const SKILL = 998; // 守护技能
/** What "6.134" raises. */
const GuardianOper = { GST_UPGRADE: 0, GST_UPSTAR: 1 } as const;
/** Names this panel to the one that lets players choose heroes. */
const PICKS = 13;
const SHINE = '1377';

const guild = neighboursOf<{
  readonly clanManager: ManagerBase;
  readonly myClanData: { readonly ClanId: number };
}>();

/** A guardian as the list shows it. */
export interface GuardianEntry {
  /**
   * Null while the server's list doesn't have this guardian; tpl is then its row for level 0.
   */
  readonly guardianSpiritData: stGuardianSpiritData | null;
  readonly tpl: ClanGuardianTpl;
  readonly red: boolean;
}

/** Spirits that watch over a guild: they make all heroes stronger, and one goes into battle with each line-up. */
export class ClanGuardianMannager extends ManagerBase<guild13UI> {
  static override readonly FUN_ID = GUARDIANS;
  guardianSpiritData: readonly stGuardianSpiritData[] = [];
  private _selected = 0;
  private readonly _stars = new Map<number, readonly ClanGuardianUpdataSkillTpl[]>();
  private _selection: Selection = {};
  private _counts: SlotCounts = {};
  /**
   * Set by the latest request, false for a level and true for a star; _told plays the effect only
   * if it is true.
   */
  private _shines = true;
  private readonly _clock = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]');

  constructor() {
    super(guild13UI);
  }

  override get holdsEdits(): boolean {
    return SysRef.cardStarBag.holdsChoice(this._selection);
  }

  protected override initManager(): void {
    const check = afterTables(() => timer.callLater(this, this.checkTip));
    this.follow({
      '6.133': afterTables(({ datas }) => this._told(datas)),
      '2.47': check,
      updateBagWealth: afterTables(this._bagChanged),
      itemCmdUpdateBagItem: afterTables(this._bagChanged),
      // Joining or leaving a guild changes what getAttrsByID returns, so the heroes' attributes
      // must be worked out again.
      clanupdated: () => {
        this._growth();
        check();
      },
      '6.1': this.closeMe,
    });
    this.followOpen({ updateCardState: this.renderPanel });
    // Heroes draw on getAttrsByID from here on, so _growth has to follow whatever changes its
    // result.
    CardTool.bindBounsAttrByID(() => this.getAttrsByID());
  }

  override get whyClosed(): string {
    return guild.myClanData.ClanId ? super.whyClosed : StrTools.getLocalText(JOIN_FIRST);
  }

  /** Items lead here, too, whether the player has a guild or not. */
  override beforeOpen(): boolean {
    if (!super.beforeOpen()) return false;
    if (!guild.myClanData.ClanId) SendMsgTools.msgByOper('6.1', NO_GUILD);
    return guild.myClanData.ClanId !== 0;
  }

  getGuardianSpiritDataById(id: number): stGuardianSpiritData | null {
    return this.guardianSpiritData.find(({ guardianspiritid }) => guardianspiritid === id) ?? null;
  }

  /** All heroes have the same. */
  getAttrsByID(): readonly AttrPair[] {
    // Leaving a guild doesn't clear guardianSpiritData here, so the guild itself is asked.
    if (!guild.myClanData?.ClanId) return [];
    return this.guardianSpiritData.reduce<readonly AttrPair[]>((sum, spirit) => {
      const tpl = this.levelOf(spirit.guardianspiritid, spirit.guardianspiritlevel);
      const isAwake = SysRef.selectGuardianTip.isActGuardianByInfo(spirit);
      // A sleeping guardian still gives its inattr. A level without a row adds nothing.
      return AttrType.combineAttrs(sum, (isAwake ? tpl?.attr : tpl?.inattr) ?? []);
    }, []);
  }

  /**
   * Rows are indexed by level, starting from 0. Above the highest level the result is undefined,
   * which renderPanel takes to mean that there is no next one.
   */
  levelOf(id: number, level: number): ClanGuardianTpl | undefined {
    return ClanGuardianTpl.all.find(([{ id: own }]) => own === id)?.[level];
  }
  /**
   * Filters the whole table once for each guardian and keeps the result. Callers use the star as
   * an index, so the rows must stand in order of stars, from 0.
   */
  starsOf(id: number): readonly ClanGuardianUpdataSkillTpl[] {
    const known = this._stars.get(id);
    if (known) return known;
    const all = TplTable.getTbl(ClanGuardianUpdataSkillTpl).getFlattenList();
    const stars = all.filter((row) => row.id === id);
    this._stars.set(id, stars);
    return stars;
  }

  checkTip(): void {
    const isOpen = SysRef.funcopenManager.sysAvailable(GUARDIANS) && guild.myClanData.ClanId !== 0;
    const isOn = isOpen && this._entries.some(({ red }) => red);
    // Both dots get the same value, and without a guild both go out.
    RDBinder.invite(this, RDType.CLAN_GUARDIAN, isOn);
    RDBinder.invite(this, RDType.CLAN, isOn);
  }

  /** The player has chosen heroes for a star. */
  refreshCardData(counts: SlotCounts, selection: unknown): void {
    this._counts = counts;
    this._selection = selection as Selection;
    this.refreshBoxData();
  }

  refreshBoxData(): void {
    const { listCardStar } = this._ui;
    // Only hero slots change; item slots keep the count from the bag with which they were made.
    listCardStar.array = listCardStar.array.map((slot) =>
      slot.isCamp ? { ...slot, curCount: this._counts[slot.index] ?? 0 } : slot,
    );
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFriend(this, guild.clanManager);
    _ui.listBoss.on('select', this, (index: number) => {
      // renderPanel sets selectedIndex to this same value, so a select that it sets off ends here
      // instead of drawing again.
      if (index < 0 || index === this._selected) return;
      this._selected = index;
      // Must come before the drawing, which reads _counts; otherwise choices made for one guardian
      // would show at another.
      this._forget();
      this.renderPanel();
    });
    _ui.tabSASys.on('select', this, this.renderPanel);
    _ui.btnUplev.on('click', this, this._rise);
    _ui.bthStar.on('click', this, this._star);
    _ui.bthTip.on('click', this, this._explain);
    this._clock.timerListener = (rest, text) => {
      _ui.labTime.text = rest ? text : '';
      // When the time is up the panel is drawn again, so that the guardian turns grey.
      if (!rest) this.renderPanel();
    };
  }

  protected override afterOpen(): void {
    this._forget();
    this.renderPanel();
  }

  protected override afterClose(): void {
    this._clock.stopCount();
  }

  renderPanel(): void {
    // Changes in the bag call this while the panel is closed, too.
    if (!this.isOpen) return;
    const { _ui, _entries: entries } = this;
    _ui.listBoss.array = entries;
    _ui.listBoss.selectedIndex = this._selected;
    const { guardianSpiritData: spirit, tpl } = entries[this._selected];
    const star = spirit?.guardianspiritstar ?? 0;
    const isAwake = !!spirit && SysRef.selectGuardianTip.isActGuardianByInfo(spirit);
    _ui.boxModel.getComponent(ModelBox).show(tpl.pic);
    _ui.boxModel.gray = !isAwake;
    _ui.labName.text = tpl.name;
    _ui.labLev.text = `${tpl.lev}级　${star}星`;
    _ui.labCondition.text = isAwake ? '醒着，同门的英雄都更强' : tpl.des;
    const rest = isAwake ? Number(spirit.time) - MyLogicData.data.srvSysSec : 0;
    // The rest is in seconds and the clock takes milliseconds: 90 becomes 90,000. For a sleeping
    // guardian the rest is 0, which stops a clock still running for the one shown before.
    if (rest > 0) this._clock.startCount(rest * 1000);
    else {
      this._clock.stopCount();
      _ui.labTime.text = '';
    }
    const next = this.levelOf(tpl.id, tpl.lev + 1);
    const nowOf = (row?: ClanGuardianTpl): readonly AttrPair[] => (isAwake ? row?.attr : row?.inattr) ?? [];
    // Present and next values are matched by type, not by position. A 0 for the next one makes the
    // cell show the highest level.
    _ui.listAttr.array = nowOf(tpl).map((activate) => ({
      data: { activate, nextActivate: nowOf(next).find(({ type }) => type === activate.type) ?? 0 },
    }));
    const isStars = _ui.tabSASys.selectedIndex === GuardianOper.GST_UPSTAR;
    _ui.btnUplev.visible = !isStars;
    _ui.bthStar.visible = isStars;
    const row = this.starsOf(tpl.id)[star];
    _ui.btnUplev.disabled = !tpl.cost.length;
    _ui.bthStar.disabled = !row?.cost;
    // costStar is compared with the level, despite its name: 40 at level 35 asks for level 40. For
    // a level it is the other way round, and needStar is compared with the star.
    if (isStars) _ui.labNeed.text = !row?.cost ? '已是最高星' : row.costStar > tpl.lev ? `需要${row.costStar}级` : '';
    else if (!tpl.cost.length) _ui.labNeed.text = '已满级';
    else _ui.labNeed.text = tpl.needStar > star ? `需要${StrTools.toChineseNumber(tpl.needStar)}星` : '';
    if (isStars) this._showStarCost(row);
    else _ui.listCardStar.array = tpl.cost.map(({ dwBaseId, dwCount }, i) => itemSlot(i, dwBaseId, dwCount));
  }

  private get _entries(): GuardianEntry[] {
    return ClanGuardianTpl.all.map((levels) => {
      const spirit = this.getGuardianSpiritDataById(levels[0].id);
      const level = spirit?.guardianspiritlevel ?? 0;
      const star = spirit?.guardianspiritstar ?? 0;
      const row = this.starsOf(levels[0].id)[star];
      const tpl = levels[level];
      // Red if either the level or the star can be raised now, each judged by the rules in
      // guardianRules.
      return { guardianSpiritData: spirit, tpl, red: canRise(tpl, star) || (!!row && canStar(row, level)) };
    });
  }

  /** Of the guardian that is shown. */
  private get _shownStar(): number {
    const [{ id }] = ClanGuardianTpl.all[this._selected];
    return this.getGuardianSpiritDataById(id)?.guardianspiritstar ?? 0;
  }

  private _showStarCost(row?: ClanGuardianUpdataSkillTpl): void {
    const costs = row ? heroCosts(row.cost) : [];
    const heroes = costs.map(({ camp, count, star }, index): StarSlot => {
      // A negative camp has no item of its own, so camp 0 lends its picture; the slot itself keeps
      // the real camp.
      const item = CardPanel.getMe().getItem(Math.max(0, camp), star);
      const choose = (): void => SysRef.cardStarBag.showMe({ index, count, camp, star, open: true, man: this });
      return {
        index,
        onlyid: 0,
        isUpStar: true,
        isCamp: true,
        id: item?.id ?? 0,
        name: item?.name ?? '',
        camp,
        star,
        count,
        curCount: this._counts[index] ?? 0,
        tip: true,
        choose,
      };
    });
    // Items are numbered after the heroes: with two hero costs the first item has index 2. Hero
    // slots thus keep the indices by which _counts is read.
    const items = (row?.consume ?? []).map(({ dwBaseId, dwCount }, i) => itemSlot(costs.length + i, dwBaseId, dwCount));
    this._ui.listCardStar.array = [...heroes, ...items];
  }

  private _forget(): void {
    // The bag's choice and the copies here are dropped together, so that neither outlives the
    // other.
    SysRef.cardStarBag.initData(PICKS);
    this._selection = {};
    this._counts = {};
  }

  private _rise(): void {
    const { guardianSpiritData: spirit, tpl } = this._entries[this._selected];
    if (!spirit) return;
    // The highest level is the one without a cost, so this comes first; the star is checked only
    // once the items suffice.
    if (!tpl.cost.length) SendMsgTools.messageLocalText(Texts.NOT_ENOUGH_ITEMS);
    else if (MyLogicData.isNotEnough(tpl.cost, Texts.NOT_ENOUGH_ITEMS)) return;
    else if (tpl.needStar > spirit.guardianspiritstar)
      SendMsgTools.messageLocalText(NEEDS_STAR, [CardTool.starWords(tpl.needStar)]);
    else {
      this._shines = false;
      this.sendRpcNotice('6.134', { guardianspirittype: GuardianOper.GST_UPGRADE, guardianspiritid: tpl.id });
    }
  }

  private _star(): void {
    const { guardianSpiritData: spirit, tpl } = this._entries[this._selected];
    const row = this.starsOf(tpl.id)[spirit?.guardianspiritstar ?? 0];
    if (!spirit || !row) return;
    const { Parm2Item: item, Parm2OnlyId: cardonlyid } = spentOf(this._selection);
    if (!canUpgradeStar(row.cost)) SendMsgTools.messageLocalText(Texts.NOT_ENOUGH_ITEMS);
    else if (MyLogicData.isNotEnough(row.consume, Texts.NOT_ENOUGH_ITEMS)) return;
    else if (row.costStar > tpl.lev) SendMsgTools.messageLocalText(NEEDS_LEVEL, [row.costStar]);
    else if (!item.length && !cardonlyid.length) SendMsgTools.messageLocalText(Texts.NOT_ENOUGH_ITEMS);
    else if (!SysRef.cardStarBag.dropBusy()) {
      this._shines = true;
      this.sendRpcNotice('6.134', {
        guardianspirittype: GuardianOper.GST_UPSTAR,
        guardianspiritid: tpl.id,
        cardonlyid,
        item,
      });
    }
  }

  private _explain(): void {
    const { guardianSpiritData: spirit, tpl } = this._entries[this._selected];
    const star = spirit?.guardianspiritstar ?? 0;
    const tpls = this.starsOf(tpl.id);
    // A skill of "1201_3" gives id 1201 and level 3.
    const [skillId = 0, skillLv = 0] = (tpls[star]?.skill ?? '').split('_').map(Number);
    const isAct = !!spirit && SysRef.selectGuardianTip.isActGuardianByInfo(spirit);
    const title = StrTools.getLocalText(SKILL);
    GuardianSkillTips.getMe().showMe({ title, skillId, skillLv, isAct, star, name: tpl.name, tpls });
  }

  private _told(spirits: readonly stGuardianSpiritData[]): void {
    // Has to be read before the new list is stored, since _shownStar looks into that list.
    const before = this._shownStar;
    this.guardianSpiritData = spirits;
    this._growth();
    if (this.isOpen) {
      // What was chosen pays the same star.
      if (this._shownStar !== before) this._forget();
      this.renderPanel();
      if (this._shines) this._shine();
    }
    this.checkTip();
    SysRef.selectGuardianTip.expiredRefresh();
  }

  private _shine(): void {
    const { boxUpStarEff } = this._ui;
    // Loops over a copy, because destroying a child takes it out of the list being walked.
    for (const old of [...boxUpStarEff.children]) old.destroy();
    boxUpStarEff.addChild(create(SkEffect, { resID: SHINE })).changeMotion('open', false, true);
  }

  private _growth(): void {
    CardTool.allAttrsChanged();
  }

  private _bagChanged(): void {
    // What the bag holds decides both the red dots and the counts in the cost slots.
    this.checkTip();
    this.renderPanel();
  }
}

/**
 * Unlike a hero slot this one has no choose function: the item is fixed, and the count comes
 * straight from the bag. The camp of -1 and the star of 0 only fill fields that heroes need.
 */
function itemSlot(index: number, dwBaseId: number, count: number): StarSlot {
  const curCount = QueryTools.getQuantityOfItems(dwBaseId).have;
  return {
    index,
    onlyid: 0,
    isUpStar: true,
    isitem: true,
    id: dwBaseId,
    dwBaseId,
    camp: -1,
    star: 0,
    name: ItemTpl.queryByID(dwBaseId)?.name ?? '',
    count,
    curCount,
    tip: false,
  };
}
