import type { Mark } from './Collider';
import { Collider } from './Collider';
import type { KnifeField } from './KnifeField';
import { KnifeRing } from './KnifeRing';
import { MGKnifeAttr } from './MGKnifeAttr';
import { MGKnifeEnum } from './MGKnifeEnum';
import { MGknifeBaseTpl } from './MGknifeBaseTpl';
import { MGknifeLvTpl } from './MGknifeLvTpl';
import type { MGknifeNpcTpl } from './MGknifeNpcTpl';
import { CharaType } from './MGknifeNpcTpl';

/** Ms until somebody new has their knives and can be touched. */
const READY = 600;
/** Ms that they take to fall. */
const FALL = 450;
/** Frames that a blow throws back. */
const RETREAT = 6;
/** The ring turns by this, divided by the knife-speed value, in degrees a frame. */
const TURNING = 16;
const LEFT = 1;
/** Beyond the body. */
const REACH = 34;

const Benefit = { LEVEL: 1, SPEED: 2, HARM: 3, UP: 4, DOWN: 5 } as const;

/** Anybody and anything on the field that can be struck. */
export abstract class Character {
  x = 0;
  y = 0;
  readonly attr: MGKnifeAttr;
  readonly ring: KnifeRing;
  readonly collider: Collider<Character>;
  readonly fightR: Collider<Character>;
  readonly pickR: Collider<Character>;
  knifeId: number;
  knifeLv: number;
  /** Of the knives owed: clashes cost parts of knives, too. */
  loseKnifeNum = 0;
  /** Frames until its knives cut again, and until body and ring touch again. */
  stopFrame = 2;
  stopFrame1 = 2;
  /** It can be touched. */
  enabled = false;
  isDying = false;
  protected _speedX = 0;
  protected _speedY = 0;
  private _knifeSpeed: number;
  private _retreat = { x: 0, y: 0, frames: 0 };

  constructor(
    label: Mark,
    readonly tpl: MGknifeNpcTpl,
    public master: KnifeField,
  ) {
    const fights = tpl.type !== CharaType.ORDINARY;
    this.attr = new MGKnifeAttr(tpl);
    this.ring = new KnifeRing(this, tpl.knifeR);
    this.collider = new Collider<Character>(label, this, tpl.colliderR);
    this.fightR = new Collider<Character>('characterFight', this, 0);
    this.pickR = new Collider<Character>('characterPick', this, fights ? tpl.colliderR + REACH : 0);
    this.knifeId = tpl.knifeId;
    this.knifeLv = tpl.knifeLv;
    this._knifeSpeed = tpl.knifeSpeed;
  }

  get type(): number {
    return this.tpl.type;
  }
  get knifeCount(): number {
    return this.ring.knives.length;
  }
  get knifeTpl(): MGknifeBaseTpl | null {
    return MGknifeBaseTpl.getKnifeById(this.knifeId);
  }
  get isRetreat(): boolean {
    return this._retreat.frames > 0;
  }
  /** Where it goes: below 0 is left. */
  get heading(): number {
    return this._speedX;
  }
  /** Nothing moves it, and it is walked around. */
  get isFixed(): boolean {
    return false;
  }

  /** It stands on the field. */
  init(): void {
    this.enabled = false;
    this.master.after(READY, () => {
      this.initKnife();
      this.enabled = true;
    });
  }

  protected initKnife(): void {
    this.addKnife(this.tpl.knifeNum);
  }

  addKnife(count: number): void {
    this.ring.add(count);
    this.setKnifeColl();
  }

  /** Above 15 knives the ring touches as a whole, and not each knife. */
  setKnifeColl(): void {
    this.ring.touchFitly();
    this.fightR.radius = this.ring.isWhole ? this.tpl.knifeR + this.tpl.colliderR - 5 : 0;
  }

  changeKnife(knifeId: number, addNum = 0): void {
    this.knifeId = knifeId;
    if (addNum > 0) this.addKnife(addNum);
  }

  addBenefit(type: number, amount: number): void {
    const { attr } = this;
    if (type === Benefit.LEVEL)
      this.knifeLv = Math.max(this.knifeLv, Math.min(this.knifeLv + amount, MGknifeLvTpl.getMaxLv()));
    else if (type === Benefit.SPEED)
      this._knifeSpeed = Math.max(this.tpl.maxKnifeSpeed, Math.min(this._knifeSpeed, this._knifeSpeed - amount));
    else if (type === Benefit.HARM) attr.harm += amount;
    else if (type === Benefit.UP) attr.damageUp += amount;
    else if (type === Benefit.DOWN) attr.damageDown += amount;
  }

  /** One frame. */
  step(): void {
    if (this.isDying) return;
    this.stopFrame = Math.max(0, this.stopFrame - 1);
    this.stopFrame1 = Math.max(0, this.stopFrame1 - 1);
    if (this.isRetreat) {
      this._retreat.frames--;
      this._go(this._retreat.x, this._retreat.y);
    } else this._go(this._speedX, this._speedY);
    this.knifeRotation();
  }

  protected knifeRotation(): void {
    const { knifeTpl } = this;
    if (!knifeTpl || !this.knifeCount) return;
    this.ring.turn(((knifeTpl.rotatePlace === LEFT ? -1 : 1) * TURNING) / this._knifeSpeed);
  }

  protected moveToTarget(x: number, y: number): void {
    const far = Math.hypot(x - this.x, y - this.y);
    const speed = Math.min(this.tpl.speed, far);
    this._speedX = far ? ((x - this.x) / far) * speed : 0;
    this._speedY = far ? ((y - this.y) / far) * speed : 0;
  }

  stopMove(): void {
    this._speedX = this._speedY = 0;
  }

  /** Thrown back from whoever struck it. */
  collisionRegression(other: Character): void {
    const far = Math.hypot(this.x - other.x, this.y - other.y);
    if (!far || this.isFixed) return;
    const step = MGKnifeEnum.BACKWAY / far / RETREAT;
    this._retreat = { x: (this.x - other.x) * step, y: (this.y - other.y) * step, frames: RETREAT };
  }

  /** Falls once; `fallen` runs when it lies. */
  die(): void {
    if (this.isDying) return;
    this.isDying = true;
    this.stopMove();
    this.master.show.sound(this.tpl.dieSound);
    this.drop();
    this.master.after(FALL, () => this.fallen());
  }

  protected drop(): void {
    this.master.dropItem(this.tpl.dropTactics, this);
  }

  /** It leaves the field. */
  protected abstract fallen(): void;

  private _go(x: number, y: number): void {
    this.master.place(this, this.x + x, this.y + y);
  }
}
