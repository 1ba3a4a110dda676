import type { Sprite } from '#engine';
import { timer } from '#engine';
import type { FightRecord, ManagerBase } from '#game';
import { CombatFieldBase, InsTpl, MapActType, OldView, QueryTools, SysRef } from '#game';
import { ResGetTools } from '#src/gamePlay/proxys/avatarImpl/ResGetTools';
import { SkipButton } from './SkipButton';
import { StepKind } from './StepKind';
import { StorySpeakPanel } from './StorySpeakPanel';
import { StoryTpl } from './StoryTpl';
import type { StoryBattle } from './storyRecord';
import { storyBattle } from './storyRecord';

/** What no story has: helpers and companions. */
const NOBODY = {
  backobjs: [],
  beautys: [],
  leftgs: [],
  rightgs: [],
  leftvip: [],
  rightvip: [],
  leftcamps: [],
  rightcamps: [],
};

/** Between the rival's portrait and the cross. */
const belowRival = ({ width }: Sprite) => ({ x: width - 122, y: 98 });

/** A battle that tells a story, also to players without a role. */
export class StoryField extends CombatFieldBase {
  override readonly tellsStory = true;
  private _battle: StoryBattle | null = null;
  private readonly _skip = new SkipButton(() => this.checkFinishChlg(true), undefined, belowRival);

  protected override initManager(): void {
    super.initManager();
    SysRef.combatChlgManager.registerChlgField(MapActType.STORY, this);
  }

  override get endOpenPanel(): ManagerBase | null {
    return this._endOpenPanel;
  }
  /** Opens when the battle is over, once. */
  override set endOpenPanel(panel: ManagerBase | null) {
    this._endOpenPanel = panel;
  }

  /** Figures come while something else is told. */
  warm(storyID: number): void {
    for (const { type, fellowID } of StoryTpl.stepsOf(storyID))
      if (type === StepKind.ENTER)
        CombatFieldBase.checkLoadModel({}, null, QueryTools.getCretTpl(fellowID)?.sceneModel ?? 0);
  }

  play(storyID: number): void {
    const battle = storyBattle(StoryTpl.stepsOf(storyID));
    const row = InsTpl.queryByID(battle.record.insid);
    if (!row) {
      this._openNext();
      return;
    }
    this._battle = battle;
    const carobjs = battle.entrances.map((step) => this.createCretObj(step));
    this.setCombatInfo({ ...NOBODY, ...battle.record, carobjs, attackername: '' } as unknown as FightRecord, row, true);
    // Before there is a role, the main screen isn't there either.
    if (SysRef.funEntranceManager.isOpen) SysRef.combatChlgManager.show(this);
    else this.openMe();
  }

  /** Who has something to say does so before the next blow. */
  override roundUp(aimRound: number, checkStartGuide = false): void {
    this._tell([...(this._battle?.talks[aimRound - 1] ?? [])], () => super.roundUp(aimRound, checkStartGuide));
  }

  override cleanField(): void {
    super.cleanField();
    StorySpeakPanel.getMe().disposeMe();
  }

  /** It was told, or skipped. */
  override checkCloseFieldRelative(): void {
    this._skip.hide();
    // Pictures that follow come when they are there, with a button of their own: what stays in sight meanwhile is taken without this one.
    if (this._endOpenPanel) timer.frameOnce(1, this._skip, () => this._leave());
    else this._leave();
  }

  private _leave(): void {
    if (this._endOpenPanel) OldView.getMe().keep();
    if (SysRef.funEntranceManager.isOpen) super.checkCloseFieldRelative(false);
    this.closeMe();
    // Who skips the entrance sees what follows at once.
    if (!this._endOpenPanel) OldView.getMe().cross();
    this._battle = null;
    this._openNext();
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._skip.show();
  }

  protected override afterClose(): void {
    super.afterClose();
    this._skip.hide();
  }

  private _tell(steps: StoryTpl[], done: () => void): void {
    const step = steps.shift();
    const panel = StorySpeakPanel.getMe();
    if (!step) {
      panel.disposeMe();
      done();
      return;
    }
    if (step.sound) SysRef.soundCtrl.playStoryEffSound(step.sound);
    const stand = this.getCombatStage(step.actorID);
    if (stand && step.effID) ResGetTools.playComBatSkEffect(stand.modelStage, step.effID);
    panel.speak(step, () => this._tell(steps, done));
  }

  private _openNext(): void {
    const next = this._endOpenPanel;
    this._endOpenPanel = null;
    next?.openMe();
  }
}
