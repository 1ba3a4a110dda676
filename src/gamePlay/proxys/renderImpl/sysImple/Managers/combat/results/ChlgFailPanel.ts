/*
 * Shows a lost battle with the power of both sides and offers ways on from there. showPanel stores
 * the type of the mode, and the field and its record are looked up by it on each use, not kept.
 * The buttons that lead away close the panel first or on the way, and afterClose then lets the
 * field go, unless another try was asked for, and runs the stored callbacks. Gains must be put
 * into brought before the panel opens, since afterOpen shows and empties it.
 */
import { timer } from '#engine';
import type { stBaseItemInfo } from '#netData';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { InsTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/InsTpl';
import { DefaultStyle } from '#src/gamePlay/proxys/renderImpl/sysImple/DefaultStyle';
import { GameAction } from '#src/gamePlay/proxys/renderImpl/sysImple/GameAction';
import { SysRef } from '#src/gamePlay/proxys/renderImpl/sysImple/SysRef';
import { UIStage } from '#src/gamePlay/proxys/renderImpl/sysImple/UIStage';
import { jiesuan1UI } from '#views';
import type { Card } from '../../card/cardBase/Card';
import { CardTool } from '../../card/cardBase/CardTool';
import { openPanel } from '../../funEntrance/openPanel';
import type { StrongerTpl } from '../../funEntrance/StrongerTpl';
import { floatGains } from '../../item/floatGains';
import { EventSoundRes } from '../../sound/EventSoundRes';
import type { Advice } from '../field/FieldState';
import { CombatStatisticsPanel } from '../statistics/CombatStatisticsPanel';
import { BattlePanel } from './BattlePanel';
import { canRise, hintsFor } from './hintsFor';
import { neighbours } from './neighbours';

/** Ms until the next battle must have come. */
const PATIENCE = 3000;

/** A defeat: leads to what makes the player stronger. */
export class ChlgFailPanel extends BattlePanel<jiesuan1UI> {
  private _mapActType = 0;
  private _insID = -1;
  private _closed: readonly ((() => void) | null)[] = [];
  /**
   * Tells afterClose to leave the field standing, because the next battle is going to use it.
   */
  private _fightsAgain = false;
  /** What the battle has brought all the same. */
  brought: readonly stBaseItemInfo[] = [];

  constructor() {
    super(jiesuan1UI);
    UIStage.getMe().registerChlgRetPanel(this);
  }

  /** The callbacks run when it closes. */
  showPanel(
    mapActType: number,
    insID: number,
    _flag = false,
    firstCallback: (() => void) | null = null,
    secondCallback: (() => void) | null = null,
  ): void {
    // Comes before the new values are stored: afterClose reads the mode and the callbacks, and
    // must not run the new ones for the old battle.
    this.closeMe();
    this._mapActType = mapActType;
    this._insID = insID;
    this._closed = [firstCallback, secondCallback];
    this.openMe();
  }

  protected override initPanel(): void {
    const { btnAgain, btnDone, btnFormat, btnHero, btnStatistics, btnStrong } = this._ui;
    UIStage.getMe().setFree(this);
    btnDone.on('click', this, this.closeMe);
    btnAgain.on('click', this, this._fightAgain);
    btnStatistics.on('click', this, this._showStatistics);
    btnHero.on('click', this, () => this._advise('cardMain'));
    btnFormat.on('click', this, () => this._advise('cardFormatManager'));
    btnStrong.on('click', this, () => this._advise('beStrong'));
  }

  protected override afterOpen(): void {
    UIStage.getMe().closeOtherChlgRetPanel(this);
    SysRef.soundCtrl.playEffectSound(EventSoundRes.FAILED, true);
    const { boxField, btnAgain, btnDone, btnStatistics, labInsName } = this._ui;
    labInsName.text = TplTable.getTbl(InsTpl).getTplInfo(this._insID)?.typeName ?? '';
    btnStatistics.visible = this._record !== null;
    boxField.dataSource = this._record;
    btnAgain.visible = !!this._field?.fightAgain;
    // With no second button beside it this one moves to the middle; otherwise it returns to the
    // place that the view defines.
    btnDone.centerX = btnAgain.visible ? Number(btnDone.ui.centerX) : 0;
    this._fightsAgain = false;
    this._renderPowers();
    this._renderAdvice();
    floatGains(this.brought);
    // Emptied once shown, or the next defeat would float the same gains again.
    this.brought = [];
    this._ui.listHints.array = hintsFor(MyLogicData.getLevel(), neighbours.zhuJueGongFa?.isMaxExp() ?? false);
  }

  /** Leads there. */
  takeHint({ gameActionID }: StrongerTpl): void {
    // A hint without an action of its own leads to the hero page, by the same path as the hero
    // button.
    if (!gameActionID) {
      this._advise('cardMain');
      return;
    }
    this.closeMe();
    GameAction.doAction(gameActionID);
  }

  protected override afterClose(): void {
    const field = this._field;
    if (!this._fightsAgain) field?.checkCloseFieldRelative(field.isOpen);
    const closed = this._closed;
    // Emptied before the callbacks run, so that one of them can call showPanel and store a new
    // pair without losing it here.
    this._closed = [];
    for (const callback of closed) callback?.();
  }

  private get _field() {
    return SysRef.combatChlgManager.getFieldByType(this._mapActType);
  }

  private get _record() {
    return this._field?.lastChlgInfo ?? null;
  }

  /** How far apart both sides were. */
  private _renderPowers(): void {
    const { boxPowers, labFoePower, labMyPower } = this._ui;
    const { leftfightscore, rightfightscore } = this._record ?? {};
    const mine = Number(leftfightscore ?? 0);
    const theirs = Number(rightfightscore ?? 0);
    // A missing score counts as 0, and the comparison is hidden unless both sides have one above
    // 0.
    boxPowers.visible = mine > 0 && theirs > 0;
    labMyPower.text = `我方 ${StrTools.getCurrencyStr(mine)}`;
    labFoePower.text = `敌方 ${StrTools.getCurrencyStr(theirs)}`;
    // A tie counts as positive: 500 against 500 gets that colour, 499 against 500 the negative
    // one.
    labMyPower.color = mine < theirs ? DefaultStyle.FONT_COLOR_NEGATIVE : DefaultStyle.FONT_COLOR_POSITIVE;
  }

  /** What would help in this mode. */
  private _renderAdvice(): void {
    const { labFormat, labHero, labHint, labStrong } = this._ui;
    const { beStrong, cardFormatManager, cardMain, hint } = this._field?.help ?? {};
    // Without a text from the mode the label goes back to the one in the view's definition, so
    // advice from an earlier defeat does not linger.
    labHint.text = hint ?? `${labHint.ui.text}`;
    labHero.text = cardMain ?? `${labHero.ui.text}`;
    labFormat.text = cardFormatManager ?? `${labFormat.ui.text}`;
    labStrong.text = beStrong ?? `${labStrong.ui.text}`;
  }

  /** The screen stays for the next try. */
  private _fightAgain(): void {
    // Held in a constant because the timer below runs later, when the panel may already stand for
    // another mode.
    const field = this._field;
    if (!field?.fightAgain) return;
    // Has to be set before closeMe, or afterClose would close the field under the new battle.
    this._fightsAgain = true;
    // Who has left for the city comes back to see it.
    field.open2Combat = true;
    field.fightAgain();
    this.closeMe();
    // The mode may have closed, or have no tries left: nobody stays on an empty field.
    timer.once(
      PATIENCE,
      this,
      () => field.isOpen && !field.combating && !this.isOpen && field.checkCloseFieldRelative(),
    );
  }

  private _showStatistics(): void {
    if (this._record) CombatStatisticsPanel.getMe().showStatistics(this._record);
  }

  /** The strongest of the player's heroes who have fought here, if possible one who can grow now. */
  private get _leader(): Card | undefined {
    // The record lists the fighters of both sides, so the player's are picked out first; without a
    // record this is undefined and no hero matches.
    const fought = this._record?.carobjs.filter(({ isplayerteam }) => isplayerteam).map(({ cardid }) => cardid);
    const heroes = CardTool.getSortCpCards(true);
    const own = heroes.filter(({ CardID }) => fought?.includes(CardID));
    // If the first of two heroes cannot grow but the second can, the second is taken; if neither
    // can, the first. When none of those who fought is found, the first of all heroes steps in.
    return own.find(canRise) ?? own[0] ?? heroes[0];
  }

  /** After the battle has made room. */
  private _advise(name: Advice): void {
    // Both are read before closeMe, since closing may let the field go, and the record with it.
    const advice = this._field?.advice?.[name];
    const hero = this._leader;
    this.closeMe();
    // The mode's own advice wins over the general pages. The hero page opens on the leader if
    // there is one, and any other name opens its panel.
    if (advice) advice();
    else if (name === 'cardMain' && hero) neighbours.cardMain?.openCard(hero);
    else openPanel(neighbours[name] ?? null);
  }
}
