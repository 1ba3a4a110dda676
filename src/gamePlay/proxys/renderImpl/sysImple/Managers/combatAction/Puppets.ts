/*
 * Sends effect sprites out to stand before other fighters, keeps them in one list, and later swaps
 * each for a breaking effect or just destroys it. The list belongs to the sender, so one break
 * ends them all.
 */
import { host } from '#engine';
import type { SkEffect } from '#src/gamePlay/proxys/avatarImpl/animation/SkEffect';
import { ResGetTools } from '#src/gamePlay/proxys/avatarImpl/ResGetTools';
import { StatusTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/StatusTpl';
import { Framework } from '#src/kelto/framework/Framework';
import { CombatTween } from '#src/simAPI/CombatTween';
import { CombatConst } from '../combat/CombatConst';
import type { CombatStage } from './CombatStage';
import { puppetEffect } from './slotRules';

const AHEAD = 90;

interface Status {
  readonly statusid: number;
  readonly statuslv: number;
}

/** Puppets that a fighter has sent before others, to take their hits. */
export class Puppets {
  private _puppets: SkEffect[] = [];

  constructor(private readonly _slot: CombatStage) {}

  send(target: CombatStage, status: Status): void {
    const { parent } = this._slot.root;
    const puppet = parent && ResGetTools.playComBatSkEffect(parent, effectOf(status, 0), 'texiao', true);
    if (!puppet) return;
    this._puppets.push(puppet);
    // The point lies 90 along the target's own x axis, converted to the parent's coordinates,
    // since the puppet is moved there.
    const { x, y } = target.root.localToLocal(AHEAD, 0, parent);
    CombatTween.to(puppet, { x, y }, CombatConst.MOVE_TIME);
  }

  break(status: Status): void {
    const effect = effectOf(status, 1);
    // Place and parent are read while the puppet still exists; `clear` destroys it only after the
    // loop.
    for (const puppet of this._puppets.reverse()) {
      const { parent, x, y } = puppet;
      const end = parent && ResGetTools.playComBatSkEffect(parent, effect);
      if (end) Object.assign(end, { x, y });
    }
    this.clear();
  }

  clear(): void {
    for (const puppet of this._puppets) puppet.destroy();
    this._puppets = [];
  }
}

function effectOf({ statusid, statuslv }: Status, type: number): string {
  // Level 0 is looked up as level 1. Without a row the effect name is built from '', and debug
  // mode also alerts.
  const row = StatusTpl.queryByIDNLevel(statusid, statuslv || 1);
  if (!row && Framework.getMe().isDebug) host.alert(`${statusid}状态没有配触发特效`);
  return puppetEffect(row?.toggleEff ?? '', type);
}
