/*
 * Keeps the score of one run over several passes and switches between their fields. A run is
 * opened with a pass id, begins once the screen is there, and hands each entered field to
 * MGKnifeManager, which steps it. A door only notes its pass; the manager calls walkThrough after
 * the frame's steps to make the change. The end stops the clock and shows the result, and closing
 * that panel closes the screen.
 */
import type { ItemEntry } from '#game';
import { ManagerBase, MyLogicData, SysRef } from '#game';
import { Operate } from '../MGameDataInfo';
import { Finish, MGChlgFinishPanel } from '../MGChlgFinishPanel';
import { MGLevelSelectPanel } from '../MGLevelSelectPanel';
import { MGLevelTpl } from '../MGLevelTpl';
import type { Character } from './Character';
import type { FieldShow, KnifeRun } from './KnifeField';
import { KnifeField } from './KnifeField';
import { MGKnifeManager } from './MGKnifeManager';
import { MGknifelevelTpl } from './MGknifelevelTpl';

/** Among the small games. */
const KNIVES = 1;

/** Runs of the knife game, from a pass through its doors to the end. */
export class MGKnifeMain extends ManagerBase implements KnifeRun {
  gameId = KNIVES;
  killNpcCount = 0;
  killIntegral = 0;
  private _field: KnifeField | null = null;
  /** The pass with which the run began. */
  private _begun = 0;
  /** Where a door leads, once this frame is over. */
  private _next = 0;
  /** All passes of this run. */
  private readonly _fields = new Set<KnifeField>();
  /** Passes to come back to, and where the player left them. */
  private readonly _left = new Map<number, { readonly field: KnifeField; readonly x: number; readonly y: number }>();

  protected override initManager(): void {
    SysRef.mgCenterView.register(MGLevelSelectPanel.getMe(), () => ({
      name: '绕身刀',
      words: '刀自己会转，你只管走，别走错了人',
      picture: 'ui/mini/doorKnife.webp',
      gifts: this._nextGifts,
    }));
  }

  /** Of the next level, or of one that can be swept today. */
  private get _nextGifts(): readonly ItemEntry[] {
    const levels = MGLevelTpl.getTplsByGameId(KNIVES);
    const next = levels.find(({ gameId, levelId }) => !SysRef.mgData.isPass(gameId, levelId));
    const swept = levels.find(({ gameId, levelId }) => SysRef.mgData.canSweep(gameId, levelId));
    return next?.firstAwardArr ?? swept?.sweapAwardArr ?? [];
  }

  get currPass(): KnifeField | null {
    return this._field;
  }
  /**
   * The map is made when the screen is set up, so a field may ask for this only after that.
   */
  get show(): FieldShow {
    return MGKnifeManager.getMe().map!;
  }

  openPassById(gameId: number, passId: number): void {
    if (!MGknifelevelTpl.getPassById(passId)) return;
    this.gameId = gameId;
    // Must be set before the screen opens: its afterOpen calls begin, which reads the id from
    // here.
    this._begun = passId;
    if (MGKnifeManager.getMe().isOpen) this.begin();
    else MGKnifeManager.getMe().openMe();
  }

  /** The screen is there. */
  begin(): void {
    const tpl = MGknifelevelTpl.getPassById(this._begun);
    if (!tpl) return;
    // The screen can stay open from one run to the next, so whatever the last run counted or kept
    // has to go first.
    this.killNpcCount = this.killIntegral = this._next = 0;
    this._fields.clear();
    this._left.clear();
    SysRef.mgData.tell(Operate.BEGIN, this.gameId, this._begun);
    this._enter(new KnifeField(tpl, this));
  }

  count({ tpl }: Character): void {
    this.killNpcCount++;
    this.killIntegral += tpl.killIntegral;
  }

  leadTo(passId: number): void {
    this._next = passId;
  }

  /** Through the door that the player has found. */
  walkThrough(): void {
    const tpl = this._next ? MGknifelevelTpl.getPassById(this._next) : null;
    const from = this._field;
    // Forgotten before the checks, so a door that can't be taken isn't tried again in the next
    // frame.
    this._next = 0;
    if (!tpl || !from || from.player.isDying) return;
    const { player } = from;
    // Passes marked isDestory aren't kept: a door back to one builds a new field. Others keep
    // their field and the player's place, and each further departure overwrites that place.
    if (!from.passTpl.isDestory) this._left.set(from.passTpl.id, { field: from, x: player.x, y: player.y });
    const known = this._left.get(tpl.id);
    known?.field.enter(player, known);
    // The same player object goes along in both cases, into the kept field through `enter` or into
    // a new one through its constructor.
    this._enter(known?.field ?? new KnifeField(tpl, this, player));
  }

  private _enter(field: KnifeField): void {
    this._field = field;
    this._fields.add(field);
    MGKnifeManager.getMe().init(field);
  }

  over(win: boolean): void {
    this.gameOver(win);
  }

  gameOver(win: boolean): void {
    // A run ends once: later calls find no field and do nothing.
    if (!this._field) return;
    // A Set keeps the order of insertion, so this is the field where the run began. The progress
    // shown is that pass's own, while kills, score and time cover the whole run: fields at 20000
    // and 5000 ms give 25000.
    const [{ killNpcNum, passTpl }] = this._fields;
    // Has to be null before the screen is closed, because MGKnifeManager.closeMe calls gameOver
    // instead of closing while there is a current pass.
    this._field = null;
    MGKnifeManager.getMe().stop();
    if (win) SysRef.mgData.tell(Operate.WON, this.gameId, this._begun);
    MGChlgFinishPanel.getMe().showPanel(win ? Finish.SUCCESS : Finish.FAIL, {
      killValue: this.killNpcCount,
      useTimeValue: [...this._fields].reduce((sum, { now }) => sum + now, 0),
      scoreValue: this.killIntegral,
      min: 0,
      max: passTpl.maxFightNpc,
      value: killNpcNum,
      closeHandler: () => this._leave(),
    });
  }

  left(): void {
    // gameId and _begun stay, since _leave still needs them for the level panel after closing.
    this._field = null;
    this._left.clear();
  }

  private _leave(): void {
    MGKnifeManager.getMe().closeMe();
    // Some channels begin with this game, before anybody has come in.
    if (MyLogicData.getLevel() > 0) {
      SysRef.mgCenterView.openMe();
      MGLevelSelectPanel.getMe().open({ gameId: this.gameId, levelId: this._begun });
    } else {
      SysRef.actEntranceManager.showLoading(true);
      SysRef.funEntranceManager.hideByCmder(SysRef.stageField, false);
      SysRef.sendNotice('firstGameOver', null);
    }
  }
}
