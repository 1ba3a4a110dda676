import type { Sprite } from '#engine';
import { Tween } from '#engine';
import type { SkEffect } from '#game';
import { ResGetTools, SysRef, UITools } from '#game';
import { junxu4UI } from '#views';
import type { TrackSlot } from './EscortTracks';
import type { EscortInfo } from './RET_ESCORTSIMPLEINFO_CUS';

/** Ms for the whole way, whatever a convoy has left. */
const CROSSING = 60_000;
/** Carts by grade follow this one. */
const CARTS = 1151;
const DUST = 1159;
/** Sign of a robbed convoy. */
const ROBBED = 1157;
/** Sign of one that can't be robbed any more. */
const SPARED = 1158;

/** A convoy on its way across the screen. */
export class EscortCell extends junxu4UI {
  private _slot: TrackSlot | null = null;
  private _cart: SkEffect | null = null;
  private _dust: SkEffect | null = null;
  private _mark: SkEffect | null = null;

  constructor() {
    super();
    this.on('click', this, this._tapped);
  }

  /** `arrived` runs at the end of the track. */
  setOut(slot: TrackSlot, arrived: () => void): void {
    this._slot = slot;
    this.visible = true;
    this.x = -0.9 * this.width;
    this.renderConvoy();
    Tween.clearAll(this);
    Tween.to(this, { x: this.parent!.width }, CROSSING, { complete: arrived });
  }

  /** Its way is over, or nobody looks any more. */
  rest(): void {
    Tween.clearAll(this);
    for (const effect of [this._cart, this._dust, this._mark]) effect?.dispose();
    this._cart = this._dust = this._mark = this._slot = null;
  }

  renderConvoy(): void {
    const convoy = this._convoy;
    if (!convoy) return;
    const { assistname, playername, quality } = convoy;
    this.labPlayerName.text = playername;
    UITools.showViewSwitcherByName(this.labPlayerName.nodes.boxPz, `${quality}`);
    this.labAssistName.text = assistname;
    this.helperbg.visible = !!assistname;
    this._dust ??= loop(this.model, DUST);
    this._cart = changed(this.model, this._cart, CARTS + quality);
    const left = SysRef.escort.QjTaskRobCount - convoy.robbedcount;
    const mark = left > 0 ? ROBBED : SPARED;
    if (convoy.robbedcount) this._mark = changed(this.eff, this._mark, mark);
    else this._mark = this._mark?.dispose() ?? null;
  }

  /** As the server has told of it last. */
  private get _convoy(): EscortInfo | null {
    const placed = this._slot?.data?.data;
    return (placed && SysRef.escort.getEscoer(placed.playeronlyid)) ?? null;
  }

  private _tapped(): void {
    const convoy = this._convoy;
    if (convoy) SysRef.escort.approach(convoy);
  }
}

const loop = (box: Sprite, id: number): SkEffect | null => ResGetTools.playSkEffect(box, id, 'texiao', true);

function changed(box: Sprite, effect: SkEffect | null, id: number): SkEffect | null {
  if (!effect) return loop(box, id);
  effect.resID = `${id}`;
  effect.changeMotion('texiao', true);
  return effect;
}
