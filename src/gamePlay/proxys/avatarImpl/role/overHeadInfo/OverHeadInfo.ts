/*
 * Builds what stands over an actor from its role type and record, then passes changes of life,
 * energy and shield on to the bars. Bars that an actor lacks are skipped, so callers needn't ask
 * what kind it is. The name's colour is worked out from the guilds at the time of the call and
 * must be asked for again when they change.
 */
import { create, Picture, Sprite } from '#engine';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import type { ActorBase } from '../ActorBase';
import { RoleType } from '../RoleType';
import { HPBar } from './HPBar';
import { NameBar } from './NameBar';
import { ShieldBar } from './ShieldBar';

const MINE = '#D9FFEC';
const ALLY = '#9FD3FF';
const OTHER = '#EDEEF0';
/** Behind the player's own name, and how far it reaches beyond that. */
const PLATE = { skin: 'ui/kit/pill.png', sizeGrid: '0,22,0,22', height: 28 };
const BESIDE = 14;
const PEACEFUL: readonly string[] = [RoleType.NPC, RoleType.STUFF];

/** Stands over an actor: its name, its life, and its shield if it has one. */
export class OverHeadInfo extends Sprite {
  /**
   * Added before the label, so that it lies behind the text.
   */
  private readonly _plate = this.addChild(create(Picture, PLATE));
  private readonly _label = this.addChild(new NameBar());
  private readonly _hp: HPBar | null;
  private _shield: ShieldBar | null = null;

  constructor(private readonly _actor: ActorBase) {
    super();
    const isMine = _actor.roleType === RoleType.MASTER;
    const fill = isMine ? 'ui/code/xuetiao_lv.png' : 'ui/code/xuetiao_hong.png';
    // Without a bar, later changes of life and energy do nothing.
    this._hp = PEACEFUL.includes(_actor.roleType) ? null : this.addChild(new HPBar(fill, isMine));
    this._hp?.setMPOpen(isMine);
    this.mouseEnabled = false;
    // The height is read only here, so the actor must have its measures before this is made.
    this.y = -_actor.bodyHeight - 14;
    // Must come before changeName, which places the plate by the label's y.
    this._label.y = -4;
    this._plate.visible = isMine;
    this.changeName(_actor.record.cret?.name || _actor.record.szTitle || '');
    this.updateNameColor();
  }

  changeName(name: string): void {
    this._label.changeText(name);
    // A text 60 wide gives a plate of 88 from x = -44, which keeps it centred under the name.
    const width = this._label.textWidth + 2 * BESIDE;
    Object.assign(this._plate, { width, x: -width / 2, y: this._label.y - PLATE.height + 2 });
  }

  /** The player's own, those of the same guild, and all others. */
  updateNameColor(): void {
    const { cret } = this._actor.record;
    const guild = Number(cret?.feature.dwGuildId ?? 0);
    // Guild 0 is no guild: two actors without one are not allies.
    const isAlly = guild !== 0 && guild === Number(OrvRender.logicData?.mainRole.feature.dwGuildId ?? 0);
    this._label.color = this._actor.roleType === RoleType.MASTER ? MINE : isAlly ? ALLY : OTHER;
  }

  hpChange(cur: number, max: number): void {
    this._hp?.hpChange(cur, max);
  }

  mpChange(cur: number): void {
    this._hp?.mpChange(cur);
  }

  shieldChange(cur: number, max: number): void {
    // Made at the first shield above 0; from then on it is kept and only hidden when the shield is
    // used up.
    if (cur > 0) this._shield ??= this.addChild(Object.assign(new ShieldBar(), { y: 8 }));
    this._shield?.shieldChange(cur, max);
    if (this._shield) this._shield.visible = cur > 0;
  }
}
