/*
 * Gathers the files that a fight record will need, holds the battle until they are there, and then
 * hands over to the field. `start` resets everything, pauses the fight and walks through the
 * record; the load functions report back through `rcdLoadInfo` and `resLoaded`, whose two counts
 * `check` compares. Either equal counts or the time limit leads to `_finish`, which calls the
 * field once per start. The loading bars show only if this takes longer than the patience set
 * above.
 */
import { loader, timer } from '#engine';
import type { pbSingleCardAction, pbSingleRound, pbStatusChange } from '#netData';
import { oneOf } from '#src/game/orv/render/sysTools/utils/oneOf';
import { StringTpl } from '#src/game/orv/render/sysTools/utils/StringTpl';
import { LoaderTask } from '#src/game/resource/loader/impl/LoaderTask';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { CretType } from '#src/gamePlay/proxys/logicImpl/types/CretType';
import { SkillTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/SkillTpl';
import { StatusTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/StatusTpl';
import { OldView } from '#src/gamePlay/proxys/renderImpl/sysImple/OldView';
import { Logger } from '#src/kelto/tools/log/Logger';
import type { zhandouUI } from '#views';
import { InsMapTpl } from '../rows/InsMapTpl';
import type { CombatFieldBase } from './CombatFieldBase';
import type { LoadCounter } from './loadEffects';
import { checkLoadModel, loadEffects, loadFont, loadIcon, loadPicture, loadSkillEff } from './loadEffects';
import { relicModels } from './relicFigures';

/**
 * The row of `StringTpl` whose content holds the tips, parted by '|'.
 */
const TIPS = 1038;
/** Of the numbers that nearly every battle shows. */
const FONTS = ['num_shanghai', 'num_baoji', 'num_zhiliao', 'num_zhiliao1', 'num_shanbi', 'num_gedang', 'num_zhongdu'];
/** Ms before bar and tips show: what is cached needs none. */
const PATIENCE = 200;
/** The same where the last picture of a story stands until the battle is there. */
const STORY_PATIENCE = 5000;
/** Ms after which the battle starts with what is there. */
const LIMIT = 15_000;
/** The second bar moves on by itself, in so many steps. */
const FAKE_STEPS = 20;
/** Ms of each step. */
const FAKE_STEP = 100;

/** Loads what a battle shows, before it starts. */
export class FieldLoading implements LoadCounter {
  /**
   * Each file asked for since the last `clean`, once. Its size is what `_resLoaded` has to reach,
   * and `clean` cancels by it.
   */
  private readonly _resDic = new Set<string>();
  private _resLoaded = 0;
  private _curFakeResNum = 0;
  private _ready = false;

  constructor(
    private readonly _field: CombatFieldBase,
    private readonly _ui: zhandouUI,
  ) {}

  get ready(): boolean {
    return this._ready;
  }

  start(): void {
    // Drops the timers, requests and counts of an earlier load, which would otherwise mix with the
    // new ones.
    this.clean();
    this._field.pauseFight();
    timer.once(this._field.tellsStory ? STORY_PATIENCE : PATIENCE, this, this._show);
    timer.once(LIMIT, this, this._finish);
    this._askAll();
    // Nothing may finish inside this call, nor wait when all is there.
    timer.callLater(this, this.check);
  }

  /** Once more after the screen was away. */
  check(): void {
    // Once the battle has been released, a late file or a reopened screen must not pause it again.
    if (this._ready) return;
    this._field.pauseFight();
    if (this._resLoaded >= this._resDic.size) this._finish();
  }

  rcdLoadInfo(url: string): boolean {
    // False tells the caller that this file is counted already. Counting it twice would raise
    // neither the set's size nor the number to wait for.
    if (this._resDic.has(url)) return false;
    this._resDic.add(url);
    return true;
  }

  resLoaded(_url: string): void {
    this._resLoaded++;
    this._ui.progLoading.value = this._resLoaded / this._resDic.size;
    // While files are still being asked for, the counts can match too early, say 1 of 1. Putting
    // the check off lets the set fill up first.
    if (this._resLoaded >= this._resDic.size) timer.callLater(this, this.check);
  }

  clean(): void {
    timer.clearAll(this);
    LoaderTask.letGo(this);
    // Fonts stay, and only the wait for them ends.
    for (const url of this._resDic) loader.cancel(url, this);
    // Only after the loop above, which needs the addresses to cancel them.
    this._resDic.clear();
    this._resLoaded = this._curFakeResNum = 0;
    this._ready = false;
    this._hide();
  }

  private _askAll(): void {
    const { chlgInfo, insTpl } = this._field;
    if (!chlgInfo) return;
    for (const font of FONTS) loadFont(this, font);
    for (const [picture] of InsMapTpl.queryByID(insTpl?.mapRes ?? 0)?.farMap ?? []) loadPicture(this, picture);
    for (const { feature, cardid, cardpos, isplayerteam } of [...chlgInfo.carobjs, ...chlgInfo.backobjs]) {
      // A negative `cardpos` asks for no model, but a fighter of the player's team still gets its
      // icon.
      if (cardpos >= 0) checkLoadModel(this, null, feature[0] ?? 0);
      // Those below the field.
      if (isplayerteam) loadIcon(this, CretType.getTpl(cardid)?.icon);
    }
    for (const model of relicModels(chlgInfo)) checkLoadModel(this, null, model);
    // The `tmpid`s of the player's side, by which each action is told apart as cast from the left
    // or not.
    const left = new Set(chlgInfo.carobjs.filter(({ isplayerteam }) => isplayerteam).map(({ tmpid }) => tmpid));
    // Collected over all rounds first, so a status that is applied in ten actions is looked up
    // once.
    const statuses = new Set<number>();
    for (const round of chlgInfo.rounds) {
      for (const action of actionsOf(round)) this._askAction(action, left.has(action.tmpid), statuses);
      for (const { selfstatuschange } of round.statuseffects) addStatuses(selfstatuschange, statuses);
    }
    for (const id of statuses) this._askStatus(id);
  }

  private _askAction({ castskills, ...action }: pbSingleCardAction, isLeft: boolean, statuses: Set<number>): void {
    addStatuses(action.selfstatuschange, statuses);
    addStatuses(action.selfstatuschange2, statuses);
    // Without a cast, an action adds only the status changes of its own fighter.
    if (!castskills) return;
    const skill = SkillTpl.queryByIDNLevel(castskills.skillid, castskills.skilllv);
    if (skill) {
      loadSkillEff(this, skill, isLeft, castskills.targets);
      loadIcon(this, skill.castWord);
    }
    for (const { maineffect, specialeffects } of castskills.targets)
      for (const effect of [maineffect, ...specialeffects]) addStatuses(effect?.statuschange, statuses);
  }

  private _askStatus(id: number): void {
    const row = StatusTpl.queryByIDNLevel(id);
    // An unknown status is logged and adds nothing to the count, so the battle doesn't wait for
    // it.
    if (!row) {
      Logger.getMe().error(`战斗未找到buff，id=${id}`, this);
      return;
    }
    loadEffects(this, row.effID, !row.isFrameEff);
  }

  private _show(): void {
    const { boxBefore, imgLoadingBg, imgLoadingFg, labGameTips } = this._ui;
    OldView.getMe().carry(boxBefore);
    imgLoadingBg.visible = imgLoadingFg.visible = true;
    const tips = (TplTable.getTbl(StringTpl).getTplInfo(TIPS)?.content ?? '').split('|');
    labGameTips.text = oneOf(tips) ?? '';
    timer.loop(FAKE_STEP, this, this._fakeLoaded);
  }

  private _hide(): void {
    const { imgLoadingBg, imgLoadingFg, progLoading, progSimLoading } = this._ui;
    imgLoadingBg.visible = imgLoadingFg.visible = false;
    progLoading.value = progSimLoading.value = 0;
  }

  private _fakeLoaded(): void {
    // Stops at 20, so the bar is full after 2 seconds and stays so until loading ends; step 5
    // shows 0.25.
    this._curFakeResNum = Math.min(FAKE_STEPS, this._curFakeResNum + 1);
    this._ui.progSimLoading.value = this._curFakeResNum / FAKE_STEPS;
  }

  private _finish(): void {
    if (this._ready) return;
    // Also drops a `_show` still to come: when all is there after 150 ms, the bars never appear.
    timer.clearAll(this);
    // Set before the field is told, so that a `check` from there on returns at once.
    this._ready = true;
    this._hide();
    this._field.finishLoading();
  }
}

/**
 * The actions of the round itself, then those that statuses set off in it; either part may be
 * absent.
 */
const actionsOf = ({ allaction, statuseffects }: pbSingleRound): pbSingleCardAction[] => [
  ...(allaction?.actions ?? []),
  ...statuseffects.flatMap(({ statusactions }) => statusactions?.actions ?? []),
];

/**
 * Accepts an absent change, since not every action or effect carries one.
 */
function addStatuses(change: pbStatusChange | null | undefined, to: Set<number>): void {
  for (const { statusid } of change?.changeInfo ?? []) to.add(statusid);
}
