/*
 * Drives the battle display through its buttons while the battle itself does nothing. A stub field
 * takes the place of a real one: a test sets its round by hand, then calls adjustPanel4Act so that
 * the display reads it. What the buttons do is seen in the timer's scale, in the labels and in how
 * often the field was asked to finish.
 */
import { localStore } from '#engine';
import { CombatFieldBase, MapActType, MapSwitchTool, MyLogicData, SysRef, UIStage } from '#game';
import { SimAPI } from '#src/simAPI/SimAPI';
import type { Game } from '#test';
import { expect, test } from '#test';
import { CombatBuffPanel } from '../statistics/CombatBuffPanel';

const STAGE = 1001;

/** A battle that stands still: the tests say which round it is. */
class StillField extends CombatFieldBase {
  reached = 1;
  /**
   * Counts the calls of checkFinishChlg and doubles as the state of the battle, which is running
   * as long as this is 0.
   */
  ended = 0;
  override get curRound(): number {
    return this.reached;
  }
  override get combating(): boolean {
    return this.ended === 0;
  }
  protected override initManager(): void {
    SysRef.combatChlgManager.registerChlgField(1, this);
  }
  protected override initPanel(): void {
    UIStage.getMe().setStagePosConfig(this._ui, { fixUI: true });
  }
  protected override afterOpen(): void {}
  override startChlgCombat(): void {}
  override checkFinishChlg(): void {
    this.ended++;
  }
}

/**
 * The server's message about the battle is received before the field is shown, so the field opens
 * with a battle to display.
 */
function fight(game: Game) {
  const field = new StillField();
  game.receive('7.11', game.player.fight(STAGE));
  game.shown(field);
  return { field, hud: game.shown(SysRef.combatInfoManager) };
}

test('battles run as fast as the player has chosen, also the next one', (game) => {
  const { field, hud } = fight(game);
  const { combatTimer } = SimAPI;
  const shown = () => [hud.imgSpeed.text, combatTimer.scale, hud.tipSpeed.visible];
  expect(shown()).toEqual(['×1', 1, true]);
  game.tap(hud.btnSpeed);
  game.tap(hud.btnSpeed);
  expect(shown()).toEqual(['×3', 3, false]);
  // What is stored is the step, counted from 0, and not the speed: two taps lead to step 2, which
  // is ×3.
  expect(localStore.get(`${MyLogicData.roleOnlyId}combatSpeed`)).toBe('2');
  SysRef.combatInfoManager.speedRate = 2;
  // The rate multiplies the chosen speed: 3 × 2 = 6. The label keeps showing the player's own
  // choice, ×3.
  expect(combatTimer.scale).toBe(6);
  SysRef.funEntranceManager.changeUI2HomeMode();
  SysRef.combatChlgManager.show(field);
  expect(shown()).toEqual(['×3', 6, false]);
});

test('a pause holds the battle until the player goes on, or chooses a speed', (game) => {
  const { hud } = fight(game);
  const { combatTimer } = SimAPI;
  SysRef.combatInfoManager.speedRate = 4;
  const tap = (button: 'btnGoOn' | 'btnPause' | 'btnSpeed') => {
    game.tap(hud[button]);
    return [combatTimer.scale, hud.btnPause.label, hud.btnGoOn.visible];
  };
  expect(tap('btnPause')).toEqual([0, '继续', true]);
  expect(tap('btnGoOn')).toEqual([1, '暂停', false]);
  tap('btnPause');
  // Choosing a speed ends the pause as well, and the rate of 4 counts here: speed 2 × 4 = 8.
  expect(tap('btnSpeed')).toEqual([8, '暂停', false]);
});

test('a battle can be skipped from the round that its mode names', (game) => {
  const { field, hud } = fight(game);
  field.reached = 0;
  SysRef.combatInfoManager.adjustPanel4Act();
  expect(hud.btnSkip.visible).toBe(false);
  field.reached = 1;
  SysRef.combatInfoManager.adjustPanel4Act(true);
  expect([hud.btnSkip.visible, hud.btnSkipImgEff.visible]).toEqual([true, true]);
  game.tap(hud.btnSkip);
  expect(field.ended).toBe(1);
});

test('who is too weak to skip hears why, and the battle goes on', (game) => {
  const { field, hud } = fight(game);
  field.reached = 2;
  // The value falls from 200 to 19, one short of the 20 that the label and the message name.
  game.receive('2.2', { type: 57, finalValue: 19, changed: -181 });
  SysRef.combatInfoManager.adjustPanel4Act(true);
  expect([hud.btnSkip.label, hud.btnSkipImgEff.visible]).toEqual(['20级可跳过', false]);
  // The button stays tappable for the weak, as the tap is what brings up the reason.
  game.tap(hud.btnSkip);
  expect([field.ended, game.messages()]).toEqual([0, ['达到20级后可以跳过战斗']]);
});

test('an endless trial can be given up, after a question', (game) => {
  const { field, hud } = fight(game);
  expect(hud.btnBack.visible).toBe(false);
  MapSwitchTool.handleMapChange(MapActType.ENDLESS_PRACTICE);
  game.tap(hud.btnBack);
  // The tap alone ends nothing; the battle finishes once the question is confirmed.
  expect(field.ended).toBe(0);
  game.confirm();
  expect([field.ended, SysRef.combatInfoManager.disContinue]).toEqual([1, true]);
});

test('the list of states goes with its battle', (game) => {
  const { field, hud } = fight(game);
  game.tap(hud.btnBuff);
  game.shown(CombatBuffPanel.getMe());
  field.checkFinishChlg();
  // The field has just stopped fighting, and this call is where the display notices it and closes
  // the list.
  SysRef.combatInfoManager.adjustPanel4Act();
  expect(CombatBuffPanel.getMe().isOpen).toBe(false);
});
