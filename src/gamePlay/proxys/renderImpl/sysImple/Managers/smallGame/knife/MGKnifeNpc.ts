/*
 * Steers everybody on the field who isn't the player. Each step first thinks, which sets the
 * speed, and then lets Character do its part. Thinking goes from free to chase when the player is
 * near, from chase to rest when followTime is over, and from rest back to free; _mood and _until
 * hold that state. Marchers skip the moods and head for their destination until they reach it.
 */
import { Character } from './Character';
import type { Place } from './clashes';
import type { KnifeField } from './KnifeField';
import { MARCH, MGknifeAITpl } from './MGknifeAITpl';
import type { MGknifeNpcTpl } from './MGknifeNpcTpl';
import { CharaType } from './MGknifeNpcTpl';

const SECOND = 1000;
/** Ms before a march begins. */
const MARCH_OFF = 100;

/** A fighter who hunts the player, or somebody who passes by. */
export class MGKnifeNpc extends Character {
  /** The edge that a march leads to. */
  destination: Place | null = null;
  protected readonly _aiTpl: MGknifeAITpl | null;
  /** What it does, and until when. */
  private _mood: 'free' | 'chase' | 'rest' = 'free';
  private _until = 0;

  constructor(label: 'fightNpc' | 'bossNpc' | 'ordinaryNpc', tpl: MGknifeNpcTpl, field: KnifeField) {
    // The AI is looked up only after the base constructor has run; before that, isMarching is
    // false and warningR is 0.
    super(label, tpl, field);
    // May be null: then warningR and wanderTime count as 0, so such a character neither hunts nor
    // wanders.
    this._aiTpl = MGknifeAITpl.getAiById(tpl.aiId);
  }

  override get isFixed(): boolean {
    return this.isMarching;
  }
  get isMarching(): boolean {
    return this._aiTpl?.id === MARCH;
  }

  override init(): void {
    super.init();
    if (!this.isMarching) return;
    // The destination has to be set before init, or the marcher starts off in a random direction.
    if (!this.destination) this._roam();
    this.master.after(MARCH_OFF, () => this.destination && this.moveToTarget(this.destination.x, this.destination.y));
  }

  override step(): void {
    if (this.enabled && !this.isDying && !this.isRetreat) this._think();
    super.step();
  }

  private _think(): void {
    if (this.isMarching) this._march();
    else if (this._mood === 'chase') this.attack();
    else if (this._mood === 'rest') this._rest();
    else if (this.isWarnRange) this._chase();
    else this._wander();
  }

  get warningR(): number {
    return this._aiTpl?.warningR ?? 0;
  }
  /** The player is near enough to be hunted. */
  get isWarnRange(): boolean {
    const { master, warningR } = this;
    const { player } = master;
    // Measured to the rim of the player: a warningR of 200 and a colliderR of 30 hunt at 229, but
    // not at 230.
    const near = warningR + player.tpl.colliderR;
    return warningR > 0 && !player.isDying && Math.hypot(player.x - this.x, player.y - this.y) < near;
  }

  get isHunting(): boolean {
    return this._mood === 'chase';
  }

  private _chase(): void {
    // `_aiTpl` can't be null here, since isWarnRange needs a warningR above 0.
    this._begin('chase', this._aiTpl!.followTime);
    this.attack();
  }

  attack(): void {
    const { player } = this.master;
    // Aimed anew at each step, and kept up until the time is over even if the player gets out of
    // range. A chase begun at 5000 with followTime 3 and thinkTime 1 stops at 8000 and rests until
    // 9000.
    this.moveToTarget(player.x, player.y);
    if (this.master.now < this._until) return;
    this.stopMove();
    this._begin('rest', this._aiTpl!.thinkTime);
  }

  private _rest(): void {
    if (this.master.now < this._until) return;
    this._mood = 'free';
    // With 0 the next wandering needn't wait.
    this._until = 0;
  }

  private _wander(): void {
    const { wanderTime = 0 } = this._aiTpl ?? {};
    // A new direction is drawn once per wanderTime; in between the old speed stays.
    if (!wanderTime || this.master.now < this._until) return;
    this._begin('free', wanderTime);
    this._roam();
  }

  /** Anywhere. */
  private _roam(): void {
    const { speed } = this.tpl;
    this._speedX = (Math.random() * 2 - 1) * speed;
    this._speedY = (Math.random() * 2 - 1) * speed;
  }

  /** Who has crossed the field is gone. */
  private _march(): void {
    const { destination, tpl } = this;
    if (!destination) return;
    this.moveToTarget(destination.x, destination.y);
    // Within one `speed` of the goal counts as there, as the exact point may be stepped over.
    // Leaving this way is no fall: npcDie isn't called.
    if (Math.hypot(destination.x - this.x, destination.y - this.y) <= tpl.speed) this.leave();
  }

  private _begin(mood: 'free' | 'chase' | 'rest', seconds: number): void {
    this._mood = mood;
    this._until = this.master.now + seconds * SECOND;
  }

  protected override drop(): void {
    if (this.type !== CharaType.FIGHTER || !this._dropKnifeAvatar()) super.drop();
  }

  /** A better knife than the player's is there for the taking. */
  private _dropKnifeAvatar(): boolean {
    const { knifeTpl, master } = this;
    // A player without a knife counts as quality 0. Where this gives false, or dropKnife does, the
    // usual drop follows.
    if (!knifeTpl || knifeTpl.quality <= (master.player.knifeTpl?.quality ?? 0)) return false;
    return master.dropKnife(knifeTpl, this);
  }

  protected fallen(): void {
    this.leave();
    if (this.type === CharaType.FIGHTER) this.master.npcDie(this);
  }

  protected leave(): void {
    this.master.remove(this);
  }
}
