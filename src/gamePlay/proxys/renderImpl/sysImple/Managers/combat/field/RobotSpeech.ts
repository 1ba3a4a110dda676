import { SpeakBubble } from '#src/game/orv/render/sysTools/comp/SpeakBubble';
import { toStr } from '#src/game/orv/render/sysTools/utils/description';
import { CombatTween } from '#src/simAPI/CombatTween';
import type { zhandouUI } from '#views';
import type { CombatFieldBase } from './CombatFieldBase';
import { hopAlong } from './hopAlong';
import { robotsOf } from './Troops';

/** Ms in which helpers walk in. */
const WALK = 500;
/** Ms between what they say. */
const PAUSE = 1000;

/** Helpers of a scripted battle walk in and speak before the first round. */
export class RobotSpeech {
  private _places: number[] = [];
  private _words: string[] = [];
  private _bubble: SpeakBubble | null = null;
  private _done: () => void = () => {};

  constructor(
    private readonly _field: CombatFieldBase,
    private readonly _ui: zhandouUI,
  ) {}

  /** False when there is none to wait for. `done` runs after the last words. */
  begin(done: () => void): boolean {
    const { _field } = this;
    const slots = robotsOf(_field).flatMap(([, position]) => _field.selfStages[position] ?? []);
    const robots = slots.filter(({ cret }) => cret);
    if (!robots.length) return false;
    for (const slot of robots) {
      slot.visible = true;
      slot.modelStage.x = -400;
      CombatTween.to(slot.modelStage, { x: 0 }, WALK);
      hopAlong(slot.modelStage, WALK);
    }
    this._places = `${_field.insTpl?.speakPos || ''}`.split('|').filter(Boolean).map(Number);
    this._words = `${_field.insTpl?.speakWords || ''}`.split('|');
    this._done = done;
    this._speakNext(WALK);
    return true;
  }

  /** The player taps: the words are there at once. */
  hurry(): void {
    this._bubble?.checkFinishWordType();
  }

  clean(): void {
    this._places = [];
    this._bubble?.end();
    this._bubble = null;
  }

  private _speakNext(delay: number): void {
    this._field.timeRun(delay, this, this._speak, []);
  }

  private _speak(): void {
    this._bubble = null;
    const place = this._places.shift();
    const [, text] = (this._words.shift() ?? '').split('_');
    const slot = place === undefined ? null : this._field.selfStages[place];
    if (place === undefined) this._done();
    else if (!slot?.cret || !text) this._speak();
    else {
      const { boxHighEffLayer } = this._ui;
      const { x, y } = slot.modelStage.localToLocal(20, -180, boxHighEffLayer);
      this._bubble = SpeakBubble.getBubble();
      this._bubble.showBubble(toStr(Number(text)), boxHighEffLayer, x, y, () => this._speakNext(PAUSE));
    }
  }
}
