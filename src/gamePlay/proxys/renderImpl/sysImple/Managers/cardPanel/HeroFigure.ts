import type { PointerInput, SoundChannel } from '#engine';
import { create, Ease, Label, Tween, timer } from '#engine';
import { motion } from '#src/game/orv/render/motion';
import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import { YYTween } from '#src/game/orv/render/sysTools/utils/YYTween';
import { GamePlayTpl } from '#src/game/resource/pattern/resource/templates/GamePlayTpl';
import { ResGetTools } from '#src/gamePlay/proxys/avatarImpl/ResGetTools';
import type { yingxiongxinxi3UI, yingxiongxinxiUI } from '#views';
import { SysRef } from '../../SysRef';
import type { Card } from '../card/cardBase/Card';

/** Pixels that a finger must go to turn to the next hero. */
const TURNS = 70;
/** What of the finger's way the figure follows. */
const FOLLOWS = 0.45;
const ROBE = 110;
const LEAVES = { time: 130, way: 150 };
const BREATH = { time: 2200, scaleX: 1.004, scaleY: 1.014 };
/** By camp: light around the feet, and a pillar of it. */
const lightOf = (camp: number, kind: 3 | 5): number => 50000 + 100 * (camp >= 0 && camp < 6 ? camp + 1 : 0) + kind;

/** The hero's picture: it breathes, follows the finger, and shines when the hero has grown. */
export class HeroFigure {
  private readonly _x: number;
  private _start: number | null = null;
  private _camp = 0;
  private _voice: SoundChannel | null = null;
  /** Seconds that it may speak. */
  private readonly _soundSec = GamePlayTpl.queryValueByID(264 /* 英雄语音播放多少秒 */);

  constructor(
    private readonly _ui: Pick<yingxiongxinxiUI | yingxiongxinxi3UI, 'boxEffect' | 'boxHero' | 'boxShine' | 'imgHero'>,
    /** To the next hero (1) or the one before (-1); false when there is none. */
    private readonly _turn: (way: 1 | -1) => boolean,
  ) {
    this._x = _ui.imgHero.x;
    _ui.boxHero.on('mousedown', this, this._hold);
    _ui.boxHero.on('mousemove', this, this._follow);
    _ui.boxHero.on('mouseup', this, this._release);
    _ui.boxHero.on('mouseout', this, this._release);
  }

  /** From the side it comes from: 1 is the right, 0 just shows it. */
  show(card: Card, side = 0): void {
    const { imgHero } = this._ui;
    const { picture: resID } = card;
    this._camp = card.Camp;
    const isNew = imgHero.resID !== resID;
    imgHero.resID = resID;
    if (!side && !isNew) return;
    Tween.clearAll(imgHero);
    Object.assign(imgHero, { x: this._x + side * LEAVES.way, alpha: side ? 0 : 1, scaleX: 1, scaleY: 1 });
    const { time, ease } = motion.value;
    Tween.to(imgHero, { x: this._x, alpha: 1 }, side ? time : 0, { ease, complete: () => this._breathe() });
  }

  speak({ Tpl }: Card): void {
    this._voice?.stop();
    this._voice = Tpl.sound ? SysRef.soundCtrl.playEffectSound(Tpl.sound) : null;
    timer.once(this._soundSec * 1000, this, this._hush);
  }

  rest(): void {
    this._hush();
    Tween.clearAll(this._ui.imgHero);
    this._start = null;
    for (const box of [this._ui.boxEffect, this._ui.boxShine]) for (const old of [...box.children]) old.destroy();
  }

  /** A level is light from the ground; `strongly` adds a pillar of it, for what is rarer. */
  shine(strongly = false): void {
    const { boxShine } = this._ui;
    // Held buttons bring levels faster than it fades.
    if (boxShine.children.length > 2) return;
    ResGetTools.playSkEffect(boxShine, lightOf(this._camp, 3), 'texiao');
    if (strongly) ResGetTools.playSkEffect(boxShine, lightOf(this._camp, 5), 'texiao');
  }

  /** Combat power won or lost rises before the hero's robe, below the face. */
  tellPower(change: number): void {
    if (!change) return;
    const text = `战力 ${change > 0 ? '+' : ''}${groupDigits(change)}`;
    const look = { fontSize: 34, bold: true, stroke: 6, strokeColor: '#101425', align: 'center' as const };
    // Lighter than on ink: robes have any colour.
    const color = change > 0 ? '#B4F5D6' : '#FFC2B8';
    const label = this._ui.boxEffect.addChild(create(Label, { text, color, width: 360, x: -180, y: ROBE, ...look }));
    const { time, ease, rise, fadeTime } = motion.toast;
    Tween.to(label, { y: ROBE - rise }, time, { ease });
    Tween.to(label, { alpha: 0 }, fadeTime, { delay: 700, complete: () => label.destroy() });
  }

  private _hush(): void {
    timer.clear(this, this._hush);
    this._voice?.stop();
    this._voice = null;
  }

  private _breathe(): void {
    const { time, ...scale } = BREATH;
    YYTween.to(this._ui.imgHero, scale, time, Ease.sineInOut, Ease.sineInOut);
  }

  private _hold({ stageX }: PointerInput): void {
    this._start = stageX;
  }

  private _follow({ stageX }: PointerInput): void {
    if (this._start === null) return;
    this._ui.imgHero.x = this._x + (stageX - this._start) * FOLLOWS;
  }

  private _release({ stageX }: PointerInput): void {
    if (this._start === null) return;
    const way = stageX - this._start;
    this._start = null;
    if (Math.abs(way) >= TURNS && this._turn(way < 0 ? 1 : -1)) return;
    // A tween of its own, so that the breath goes on.
    if (way) timer.callLater(this, this._back);
  }

  private _back(): void {
    const { time, ease } = motion.value;
    Tween.to(this._ui.imgHero, { x: this._x }, time, { ease });
  }
}
