import type { Sprite } from '#engine';
import { Ease, Picture, timer } from '#engine';
import { oneOf } from '#src/game/orv/render/sysTools/utils/oneOf';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import { CombatTween } from '#src/simAPI/CombatTween';
import { SimAPI } from '#src/simAPI/SimAPI';
import type { zhandouUI } from '#views';
import { CombatConst } from '../CombatConst';
import { DmgType } from '../DmgType';
import type { CombatFieldBase } from './CombatFieldBase';
import type { CombatSlot } from './CombatSlot';
import type { HitEffect } from './FieldServices';
import { FlyNumber } from './FlyNumber';
import { numberLook, numberSize } from './numberLook';
import { playBattleEffect } from './playBattleEffect';

const SIDESTEP = 30;
const REVIVAL = 900010;
/** How high the chests of most fighters are: above their heads numbers would lie on the life of whoever stands behind. */
const CHEST = 76;
/** The same of taller ones, as a share of their height. */
const MIDDLE = 0.4;
/** How large most figures are drawn. */
const USUAL = 0.9;
/** How far numbers still rise. */
const DRIFT = 18;
/** Where words begin, right above the numbers, and how large they are drawn: half of the face stays free. */
const CHIN = 98;
const WORD = 0.7;
/** Numbers over one fighter stand above each other, in so many rows. */
const ROWS = 3;
/** Height of a row: the one below has drifted up by the time that another comes. */
const ROW = 52;
const QUAKE = '90_10_220';
const THUMP = 'hit_fist.mp3';
const FLASH = 90;
/** Of a fast battle's pace, for the time that its numbers stay: they must still be read. */
const LINGER = 0.6;
/** How far numbers go beyond their size before they settle. */
const SWELL = 1.1;
/** From how much critical ones are stamped down; others grow. */
const STAMP = 1.5;
/** `effecttype` of effects that carry no shields or energy. */
const BARE = [3, 4];

/** Numbers and words that rise from fighters. */
export class FlyNumbers {
  totalDmg = 0;
  /** When the last one over each slot shows. */
  private readonly _flyNumRcd = new Map<CombatSlot, number>();
  private readonly _flyWordRcd = new Map<CombatSlot, number>();
  private _lastOffset: number | null = null;

  constructor(
    private readonly _field: CombatFieldBase,
    private readonly _ui: zhandouUI,
  ) {}

  flyNum(slot: CombatSlot, type: number, change: number, finalHP: number, effect: HitEffect | null): number {
    if (change !== 0) this._apply(slot, change, finalHP, effect);
    const look = numberLook(type, change, !!effect?.fromRising);
    if (!look) return 0;
    const word = new FlyNumber(slot, look);
    const size = numberSize(look, change, slot.cret?.maxHP ?? 0) * sizeOn(slot);
    const offset = this._nextOffset() * SIDESTEP;
    const delay = waitFor(this._flyNumRcd, slot);
    this._field.timeRun(delay, word, () => this._rise(word, offset, size, look.isCritical), []);
    if (type === DmgType.CRIT && change < 0) this._field.timeRun(delay, slot, () => this._strike(slot), []);
    if (DmgType.hasType(type, DmgType.RELIVE | DmgType.KEEP_ALIVE)) playBattleEffect(slot.modelStage, REVIVAL, 0);
    return delay;
  }

  flyImgWord(slot: CombatSlot | null, wordRes: string): void {
    if (!slot || !wordRes || wordRes === '0') return;
    const word = new Picture();
    word.skin = ResUrls.getMe().getFullResUrl('icon', wordRes.endsWith('.png') ? wordRes : `${wordRes}.png`) ?? '';
    const show = (): void => {
      const { x, y } = slot.modelStage.localToLocal(0, 0, this._ui.boxWordLayer);
      Object.assign(word, { x, y: y - CHIN, anchorX: 0.5, anchorY: 1, scaleX: WORD, scaleY: WORD });
      this.ready2FlyWord(word, this._ui.boxWordLayer, slot);
    };
    this._field.timeRun(waitFor(this._flyWordRcd, slot), word, show, []);
  }

  /** A word that names its caster slides in; others rise. */
  ready2FlyWord(word: Sprite, parent: Sprite, slot: CombatSlot): void {
    parent.addChild(word);
    const complete = (): void => (isCastWord(word) ? word.recover() : word.destroy());
    if (isCastWord(word)) {
      const { x } = word;
      word.x = slot.isFoe ? parent.width - 150 : 150;
      CombatTween.to(word, { x }, 100);
      CombatTween.to(word, { alpha: 1 }, 1000, { complete });
    } else CombatTween.to(word, { y: word.y - 60 }, 1000, { complete });
  }

  clean(): void {
    this.totalDmg = 0;
    this._flyNumRcd.clear();
    this._flyWordRcd.clear();
    const { boxWordLayer, boxLowEffLayer, boxHighEffLayer } = this._ui;
    for (const layer of [boxWordLayer, boxLowEffLayer, boxHighEffLayer])
      for (const child of [...layer.children]) child.removeSelf();
  }

  private _apply(slot: CombatSlot, change: number, finalHP: number, effect: HitEffect | null): void {
    if (change < 0 && slot.isFoe) this.totalDmg -= change;
    this._field.refreshHP(slot, finalHP);
    if (!effect || BARE.includes(effect.effecttype ?? 0)) return;
    this._field.refreshSd(slot, Number(effect.shield ?? 0));
    this._field.refreshESd(slot, Number(effect.xsshield ?? 0));
    this._field.refreshEnergy(slot, effect.xsenergy ?? 0);
  }

  /** Never the same twice in a row. */
  private _nextOffset(): number {
    const free = [1, 0, -1].filter((offset) => offset !== this._lastOffset);
    this._lastOffset = oneOf(free);
    return this._lastOffset;
  }

  /** A critical hit is felt: the ground shakes, and its victim flashes. */
  private _strike({ model }: CombatSlot): void {
    this._field.checkShakeScreen(QUAKE);
    this._field.playBlow(THUMP);
    if (!model) return;
    // A filter would take a pass of its own for each of them.
    model.blendMode = 'add';
    // Also while time holds its breath.
    timer.once(FLASH, model, () => {
      model.blendMode = 'normal';
    });
  }

  private _rise(word: FlyNumber, offset: number, size: number, isStamped: boolean): void {
    const { boxWordLayer } = this._ui;
    const { slot } = word;
    const start = slot.root.localToLocal(0, 0, boxWordLayer);
    word.row = this._freeRow(slot);
    // Whoever stands at the edge keeps all digits on the screen, also while they swell.
    const room = word.arrange() * size * (isStamped ? STAMP : SWELL);
    const x = Math.min(Math.max(start.x + offset, room), boxWordLayer.width - room);
    const scale = isStamped ? size * STAMP : 0.4;
    const y = start.y - chestOf(slot) - word.row * ROW;
    Object.assign(word, { x, y, scaleX: scale, scaleY: scale });
    boxWordLayer.addChild(word);
    CombatTween.to(word, { scaleX: size, scaleY: size }, 160, { ease: isStamped ? Ease.quadOut : Ease.backOut });
    const stay = Math.max(1, SimAPI.combatTimer.scale * LINGER);
    CombatTween.to(word, { y: y - DRIFT }, 640 * stay, { delay: 160 });
    CombatTween.to(word, { alpha: 0 }, 250 * stay, { delay: 750 * stay, complete: () => word.destroy() });
  }

  /** The lowest row over a fighter in which no number stands. */
  private _freeRow(slot: CombatSlot): number {
    const taken = new Set<number>();
    for (const word of this._ui.boxWordLayer.children)
      if (word instanceof FlyNumber && word.slot === slot) taken.add(word.row);
    for (let row = 0; row < ROWS; row++) if (!taken.has(row)) return row;
    return 0;
  }
}

/** How far above the ground numbers stand on a fighter. */
const chestOf = ({ model, modelStage }: CombatSlot): number =>
  Math.max(CHEST, (model?.bodyHeight ?? 0) * modelStage.scaleY * MIDDLE);

/** Those of large ones are larger, too. */
const sizeOn = ({ modelStage }: CombatSlot): number => Math.sqrt(Math.max(1, modelStage.scaleY / USUAL));

interface CastWord extends Sprite {
  recover(): void;
}
const isCastWord = (word: Sprite): word is CastWord => 'recover' in word;

/** Ms until the next one may show over this slot. */
function waitFor(shown: Map<CombatSlot, number>, slot: CombatSlot): number {
  const { now } = SimAPI.combatTimer;
  const delay = Math.max(0, (shown.get(slot) ?? 0) + CombatConst.FLY_NUM_FREQ - now);
  shown.set(slot, now + delay);
  return delay;
}
