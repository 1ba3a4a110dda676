/*
 * Plays a repeating round of motions on two effects, of which one at a time is visible. The
 * constructor queues the steps and starts them: the first light plays, the second stays for a
 * while and plays its closing motion, then the first closes the round. Steps hand over through
 * next.
 */
import type { Sprite } from '#engine';
import { timer } from '#engine';
import type { SkEffect } from '#game';
import { AsyncTaskExecutor, ResGetTools } from '#game';

/** Ms for which the second light stays. */
const SLEEP = 10_000;
/** Ms between two rounds. */
const INTERVAL = 5000;
const LIGHTS = ['1266', '1267'];

/** Two lights that take turns behind the chest of the hunt. */
export class RewardEffect {
  private readonly _tasks = new AsyncTaskExecutor();
  private _lights: readonly SkEffect[] = [];

  constructor(private readonly _places: readonly Sprite[]) {
    const { _tasks } = this;
    _tasks.addTask({}, this, (_, next) => this._make(next));
    _tasks.addTask({}, this, (_, next) => this._play(0, 'cast1', next));
    _tasks.addTask({ exeTime: SLEEP }, this, (_, next) => {
      this._show(1)?.changeMotion('cast1', true, true);
      // This step ends by the clock; those of _play end with the 'stopped' event.
      timer.once(SLEEP, this, next);
    });
    _tasks.addTask({}, this, (_, next) => this._play(1, 'cast2', next));
    _tasks.addTask({}, this, (_, next) => this._play(0, 'cast2', next));
    _tasks.play(true, true, INTERVAL);
  }

  private _make(next: () => void): void {
    // The round repeats this step too, so lights that exist are kept and not made twice.
    if (!this._lights.length)
      this._lights = this._places.flatMap((place, i) => {
        const light = ResGetTools.createSkEffect(place, LIGHTS[i]);
        if (light) light.onceEff = false;
        return light ?? [];
      });
    next();
  }

  private _play(index: number, motion: string, next: () => void): void {
    const light = this._show(index);
    // Listens before the motion starts, so that its end can't be missed.
    light?.once('stopped', this, () => {
      light.visible = false;
      next();
    });
    light?.changeMotion(motion, false, true);
  }

  private _show(index: number): SkEffect | undefined {
    for (const [i, light] of this._lights.entries()) light.visible = i === index;
    return this._lights[index];
  }
}
