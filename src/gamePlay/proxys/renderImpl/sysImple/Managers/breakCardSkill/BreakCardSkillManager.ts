/*
 * Runs the panel on which a hero's skill climbs floors, and feeds the floors reached into the
 * hero's bonuses and returns through the hooks bound in initManager. open stores the hero,
 * _refresh looks it up again and settles on a skill, and _showFloor draws that skill's floor from
 * _now and _next, which are derived from the card at each use. _picks holds the heroes to be used
 * up and is filled through refreshCardData. _climb sends the request, and _answered takes the
 * reply for climbs and resets alike, told apart by _isRising.
 */
import type { AnyCard, Card, Reply, Selection, SkillTpl as Skill, SlotCounts } from '#game';
import {
  AttrTip,
  CardPanel,
  CardTool,
  CardTpl,
  IntroPanel,
  linesOf,
  ManagerBase,
  MyLogicData,
  RDBinder,
  ResGetTools,
  risePairs,
  SendMsgTools,
  SkillLevelsTip,
  SkillTpl,
  StrTools,
  SysRef,
  spentOf,
  Texts,
  UIStage,
} from '#game';
import { formatHTML } from '#src/game/orv/render/sysTools/utils/braceMarkup';
import { jinengtupoUI } from '#views';
import { BreakCardSkillReborn } from './BreakCardSkillReborn';
import { BreakCardSkillTpl } from './BreakCardSkillTpl';
import type { BrokenSkill } from './BreakSkillCell';
import { attrsIn, canClimb, costsOf, FIRST_LEVEL, floorOf, hasCopies, reachedIn, skillsOf } from './floors';

const DOT = 413;
const SHINE = '1116';
const RULES = 1226; // 1. 突破可以提升技能的等级。 2. 星级越高，可以突破的层数越多。 3. 重置…
/** Who asks for heroes. */
const TAG = 8;
const RISES_TO = 213; // &1&提升至&2&级（第&0&重）
const BREAK = 218; // 突破
const STEP_UP = 219; // 进阶
const TOO_FEW_STARS = 220; // 星级不足
const NOT_LEARNED = 221; // 请先学会该技能
const DONE = 2550; // 突破成功
const RESET_DONE = 63706000; // 已重置，材料都在背包里

/** Breaks a hero's skills through their last level, floor by floor. */
export class BreakCardSkillManager extends ManagerBase<jinengtupoUI> {
  private _card: Card | null = null;
  private _skillID = 0;
  /** Heroes chosen to be used up. */
  private _picks: readonly number[] = [];
  /** The floor that they were put in for. */
  private _picksFor: BreakCardSkillTpl | null = null;
  /** What the next answer is about: else a skill was reset. */
  private _isRising = false;

  constructor() {
    super(jinengtupoUI);
  }

  /**
   * True as long as heroes are put in for a climb that has not been confirmed.
   */
  override get holdsEdits(): boolean {
    return this._picks.length > 0;
  }

  protected override initManager(): void {
    CardTool.bindBounsAttrByID((onlyId) => attrsIn(CardTool.getCard(onlyId)?.Data.breakskills));
    CardTool.bindBounsAttr(({ breakskills }) => attrsIn(breakskills));
    CardTool.bindBonusCP(({ breakskills }) =>
      reachedIn(breakskills).map(({ id1, lev }) => ({ dwBaseId: id1, dwLevel: lev })),
    );
    CardTool.bindReturns(({ Data }) => reachedIn(Data.breakskills).flatMap(({ reItem }) => reItem), true);
    this.follow({ '3.222': this._answered });
    this.followOpen({
      petRefresh: this._refresh,
      bagRefresh: this._refresh,
      itemCmdUpdateBagItem: this._refresh,
      updateBagWealth: this._refresh,
    });
  }

  // --- For others
  open({ card }: { readonly card: AnyCard }): void {
    // A card that CardTool does not find leaves the panel unopened. With _skillID at 0, _refresh
    // falls back to the first skill.
    this._card = CardTool.getCard(card.OnlyID);
    this._skillID = 0;
    if (this._card) this.openMe();
  }

  /** Heroes of many stars. */
  isFor({ OnlyID, Tpl }: Card): boolean {
    return OnlyID !== 0 && Tpl.breakCardSkill !== 0;
  }

  getTplByFloor(skillId: number, floor: number): BreakCardSkillTpl | null {
    return BreakCardSkillTpl.of(skillId, floor);
  }

  /** Whether one of the hero's skills can go on now. */
  checkTips(card: Card): boolean {
    const isReady = this.isFor(card) && skillsOf(card).some((skill) => canClimb(card, skill));
    // The dot follows only the hero that CardPanel shows; for others the result is just returned.
    if (card === CardPanel.getMe().card) RDBinder.invite(this, DOT, isReady);
    return isReady;
  }

  /** Heroes were chosen. */
  refreshCardData(_counts: SlotCounts, selection: Selection): void {
    // Kept even while the panel is closed, as only the drawing needs it.
    this._picks = spentOf(selection).Parm1OnlyId;
    if (this.isOpen) this._showCopies();
  }

  // --- The page
  protected override initPanel(): void {
    const { btnAttr, btnBreakCard, btnIntro, btnRebron, imgBreak, listSkill } = this._ui;
    UIStage.getMe().setFree(this);
    listSkill.on('select', this, (index: number) => this._choose(listSkill.array[index]));
    btnBreakCard.on('click', this, this._climb);
    btnRebron.on('click', this, () => {
      const { _card: card, _now: now } = this;
      if (card && now) BreakCardSkillReborn.getMe().open(card, now, this._skillID);
    });
    imgBreak.on('click', this, this._explain);
    btnAttr.on('click', this, () => AttrTip.getMe().open({ attr: attrsIn(this._card?.Data.breakskills) }));
    btnIntro.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
  }

  protected override afterOpen(): void {
    this._picks = [];
    this._refresh();
    // _refresh picks copies only if the next floor differs from _picksFor, so reopening on the
    // same floor needs this call to fill the emptied list.
    this._pickCopies();
  }

  /**
   * Null without a hero, and also at floor 0, since the rows count from 1.
   */
  private get _now(): BreakCardSkillTpl | null {
    return this._card && BreakCardSkillTpl.of(this._skillID, floorOf(this._card, this._skillID));
  }
  /**
   * Null past the last row, which the class reads as fully climbed: with 5 rows and floor 5 it
   * looks for floor 6 and finds none.
   */
  private get _next(): BreakCardSkillTpl | null {
    return this._card && BreakCardSkillTpl.of(this._skillID, floorOf(this._card, this._skillID) + 1);
  }

  private _refresh(): void {
    const card = CardTool.getCard(this._card?.OnlyID ?? 0);
    if (!card) {
      this.closeMe();
      return;
    }
    this._card = card;
    // Must be worked out before the filter below, which removes the lost picks and with them the
    // sign that somebody is gone.
    const hasLost = this._picks.some((pick) => !CardTool.getCard(pick));
    // Who was used up or is busy meanwhile makes room for somebody else.
    this._picks = this._picks.filter((pick) => CardTool.getCard(pick)?.disOper() === 0);
    const { listSkill } = this._ui;
    const skills = skillsOf(card).map((skill): BrokenSkill => {
      const top = BreakCardSkillTpl.all(skill.dwBaseId).length;
      return { ...skill, top, floor: floorOf(card, skill.dwBaseId), tip: canClimb(card, skill) };
    });
    // findIndex gives -1 for a skill that is not in the list, as after open, and the maximum turns
    // that into the first one.
    const chosen = Math.max(
      0,
      skills.findIndex(({ dwBaseId }) => dwBaseId === this._skillID),
    );
    this._skillID = skills[chosen]?.dwBaseId ?? 0;
    listSkill.repeatX = Math.max(1, skills.length);
    // The last column has no gap behind it, so one spaceX comes off: 4 columns with a cellWidth of
    // 110 and a spaceX of 10 take 430.
    listSkill.width = listSkill.repeatX * listSkill.cellWidth - listSkill.spaceX;
    listSkill.array = skills;
    listSkill.selectedIndex = chosen;
    this._showFloor();
    // The hero and those used up may change after the answer.
    if (hasLost || this._next !== this._picksFor) this._pickCopies();
  }

  private _choose(skill?: BrokenSkill): void {
    // _refresh sets _skillID before it moves selectedIndex, so a select event from there would end
    // here and leave the picks alone.
    if (!skill || skill.dwBaseId === this._skillID) return;
    this._skillID = skill.dwBaseId;
    // Picks belong to the floor of one skill, so they are dropped before the new skill is drawn
    // and its own copies are looked for.
    this._picks = [];
    this._showFloor();
    this._pickCopies();
  }

  private _showFloor(): void {
    const { _card: card, _next: next, _now: now, _skillID: skillID, _ui } = this;
    if (!card) return;
    const rows = BreakCardSkillTpl.all(skillID);
    // A level is shown only where it exceeds that of the row before: were FIRST_LEVEL 10, rows at
    // 10, 11 and 11 would show 0, 11 and 0. The next row is matched by identity, so
    // BreakCardSkillTpl.of and all must hand out the same objects. A star shows only while the
    // hero has too few.
    _ui.listFloor.array = rows.map((row, i) => ({
      floor: row.floor,
      level: row.lev > (rows[i - 1]?.lev ?? FIRST_LEVEL) ? row.lev : 0,
      state: row.floor <= (now?.floor ?? 0) ? 'reached' : row === next ? 'next' : 'ahead',
      star: row.star > card.Star ? row.star : 0,
    }));
    // The next floor at which the skill itself grows.
    const rise = rows.find(({ lev }) => lev > (now?.lev ?? FIRST_LEVEL));
    // Describes the skill at its coming rise; with no rise left, as it is now.
    const shown = SkillTpl.queryByIDNLevel(skillID, rise?.lev ?? now?.lev ?? FIRST_LEVEL);
    _ui.htmlEff.innerHTML = rise
      ? StrTools.formatHTML(StrTools.getLocalText(RISES_TO, [rise.floor, rise.name, rise.lev]), '#242424', 24)
      : StrTools.formatHTML(shown?.name ?? '', '#242424', 24);
    _ui.htmlDesc.innerHTML = formatHTML(shown?.effDesc ?? '', '#5A5A5A', 20);
    // allAttr already holds totals, so two floors can be compared without adding up those below.
    _ui.listPairs.array = risePairs(linesOf(now?.allAttr ?? []), next ? linesOf(next.allAttr) : null);
    _ui.labFull.visible = !next;
    _ui.btnRebron.visible = now !== null;
    _ui.btnBreakCard.visible = _ui.boxCostItem.visible = next !== null;
    const costs = next ? costsOf(next) : [];
    // With two costs, cost0 and cost1 are filled and cost2 is hidden.
    for (const i of [0, 1, 2] as const) {
      const box = _ui[`cost${i}`];
      box.visible = i < costs.length;
      if (costs[i]) box.setItem(costs[i]);
    }
    if (next) {
      const hasStars = card.Star >= next.star;
      _ui.btnBreakCard.label = StrTools.getLocalText(hasStars ? (next.type ? STEP_UP : BREAK) : TOO_FEW_STARS);
      _ui.btnBreakCard.disabled = !hasStars;
    }
    this._showCopies();
  }

  /** Heroes that the next floor uses up. */
  private _showCopies(): void {
    const { _card: card, _next: next, _picks: picks, _ui } = this;
    const slots = (card && next?.noumenCost) || [];
    const { listCardStar: list } = _ui;
    list.visible = slots.length > 0;
    list.repeatX = Math.max(1, slots.length);
    list.width = list.repeatX * list.cellWidth - list.spaceX;
    list.array = slots.flatMap(({ type: id, value: count }, index) => {
      const row = CardTpl.queryByID(id);
      // One list holds the picks of all slots, so each slot counts those of its own CardID; heroes
      // that no longer exist do not count.
      const curCount = picks.filter((pick) => CardTool.getCard(pick)?.CardID === id).length;
      if (!row || !card || !next) return [];
      return {
        index,
        onlyid: card.OnlyID,
        isUpStar: true as const,
        isCard: true as const,
        tip: hasCopies(card, next),
        id,
        name: row.name,
        camp: row.camp,
        star: row.star,
        count,
        curCount,
        choose: () => SysRef.cardStarBag.showMe({ index, id, onlyid: card.OnlyID, count, open: true, man: this }),
      };
    });
  }

  /** Free copies are put in by themselves; the player can choose others. */
  private _pickCopies(): void {
    const { _card: card, _next: next } = this;
    // Noted before the early return, so a floor that needs no heroes also counts as handled and
    // _refresh does not come back here at each event.
    this._picksFor = next;
    if (!card || !next?.noumenCost.length || !this.isOpen) return;
    SysRef.cardStarBag.initData(TAG);
    for (const [index, { type, value }] of next.noumenCost.entries())
      SysRef.cardStarBag.showMe({ index, id: type, onlyid: card.OnlyID, count: value, man: this });
  }

  private _climb(): void {
    const { _card: card, _next: next, _picks: picks, _skillID: skillid } = this;
    if (!card) return;
    if (!skillsOf(card).some(({ act, dwBaseId }) => dwBaseId === skillid && act)) {
      SendMsgTools.messageLocalText(NOT_LEARNED);
      return;
    }
    if (!next) {
      SendMsgTools.messageLocalText(Texts.TOP_LEVEL);
      return;
    }
    // Needs of 2 and 1 heroes add up to 3, the least number of picks that lets the climb go on.
    const copies = next.noumenCost.reduce((sum, { value }) => sum + value, 0);
    if (MyLogicData.isNotEnough(costsOf(next), Texts.TOO_FEW_MATERIALS)) return;
    if (picks.length < copies) {
      SendMsgTools.messageLocalText(Texts.TOO_FEW_MATERIALS);
      return;
    }
    // Too few stars end this without a message, since _showFloor has already disabled the button
    // and put the reason on it. dropBusy is asked only if heroes are needed, and a true result
    // stops the climb.
    if (card.Star < next.star || (copies && SysRef.cardStarBag.dropBusy())) return;
    const costcardonlyid = copies ? [...picks] : [];
    this._isRising = true;
    // The same message with nType 3 is a reset, so type has to stay below 2 here: 0 sends 1 and 1
    // sends 2.
    this.sendRpcNotice('2.153', { nType: next.type + 1, cardonlyid: card.OnlyID, skillid, costcardonlyid });
  }

  /** What each level of the skill does. */
  private _explain(): void {
    const skill = this._card && skillsOf(this._card).find(({ dwBaseId }) => dwBaseId === this._skillID);
    if (!skill) return;
    const levels = Object.values(SkillTpl.queryByID(skill.dwBaseId) ?? {}).filter(isTold);
    SkillLevelsTip.getMe().open({ levels, now: this._now?.lev ?? FIRST_LEVEL });
  }

  private _answered({ thecode }: Reply<'3.222'>): void {
    // Read and cleared before the code is looked at, so a failed climb does not make a later reset
    // report the wrong success.
    const wasRising = this._isRising;
    this._isRising = false;
    SendMsgTools.msgByOper('3.222', thecode);
    // Any code but 0 is a failure; the picks stay, so the player can try again.
    if (thecode) return;
    SendMsgTools.messageLocalText(wasRising ? DONE : RESET_DONE);
    this._picks = [];
    if (!this.isOpen) return;
    ResGetTools.playSkEffect(this._ui.boxShine, SHINE);
    this._refresh();
    // If the hero's new data comes after this answer, _next is still the old floor and _refresh
    // picks nobody, so the emptied list is filled here.
    this._pickCopies();
  }
}

/** Lower levels come with the stars. */
const isTold = ({ effDesc, level }: Skill): boolean => level >= FIRST_LEVEL && effDesc !== '' && effDesc !== '0';
