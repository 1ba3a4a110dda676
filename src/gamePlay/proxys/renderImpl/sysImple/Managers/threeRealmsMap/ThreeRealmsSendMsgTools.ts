/*
 * Puts short notices on the alert layer, lets them pop, wait and fade, and takes them back into a
 * pool. message does nothing unless the map is on top; otherwise it takes a view, has addMessage
 * place and animate it, and then fills in the text. Fights and forts have a box and a list each,
 * and both kinds end in recoverText, which undoes everything addMessage set up.
 */
import { onReset, Pool, Sprite, Tween } from '#engine';
import { SysRef, UIStage } from '#game';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import type { NoticeKind, SideText } from './ThreeRealmsSendMsgView';
import { ThreeRealmsSendMsgView } from './ThreeRealmsSendMsgView';

const POOL = 'ThreeRealmsMessage';
const BATTLE = 1;
const ROW = 215;
const POP = 50;
const BACK = 100;
/** Ms until a notice fades. */
const stays = { battle: 1050, taken: 3000 };
const FOOT = 100;
/** Forts change hands all the time: their notices leave the map in sight. */
const SMALL = 0.72;

/** Short notices above the map. Fights stand one above the other, the latest on top; of forts only the last one is told. */
export class ThreeRealmsSendMsgTools {
  /**
   * Ms that the fade itself takes; the wait before it is in stays.
   */
  private static readonly _delayTime = 350;
  private static _messageArr: readonly ThreeRealmsSendMsgView[] = [];
  private static _messageOccupyArr: readonly ThreeRealmsSendMsgView[] = [];
  private static _lastmessageOccupy: ThreeRealmsSendMsgView | null = null;

  static message(type: NoticeKind, left: SideText, right: SideText, more: { readonly bg?: number } = {}): void {
    // Who reads something else is not disturbed.
    if (!UIStage.getMe().isOnTop(SysRef.threeRealmsMap)) return;
    const view = Pool.take(POOL, ThreeRealmsSendMsgView);
    ThreeRealmsSendMsgTools.addMessage(view, type);
    view.updateText(type, left, right, more);
  }
  /**
   * The same function under a second name. It can be shared because message names the class
   * instead of using this.
   */
  static readonly messageOccupy = ThreeRealmsSendMsgTools.message;

  static addMessage(view: ThreeRealmsSendMsgView, type: NoticeKind): void {
    const tools = ThreeRealmsSendMsgTools;
    const isBattle = type === BATTLE;
    const box = boxOf(isBattle ? 'ThreeRealmsMessageBox' : 'ThreeRealmsMessageBoxOccupy');
    // Added before an older fort notice is recovered below: recoverText destroys a box that has
    // become empty, and the new view keeps this one filled.
    box.addChild(view);
    if (isBattle) {
      tools._messageArr = [view, ...tools._messageArr];
      const pitch = ROW - view.height;
      for (const [i, each] of tools._messageArr.entries()) each.y = i * pitch;
      // The box rises by one pitch per extra notice, so the oldest keeps its place at the foot.
      // With a layer 1334 high and views of 75 the pitch is 140; three notices put the box at 739
      // and the rows at 739, 879 and 1019, and a single one would also stand at 1019.
      box.y = OrvRender.myAlert.height - FOOT - ROW - (tools._messageArr.length - 1) * pitch;
    } else {
      if (tools._lastmessageOccupy) tools.recoverText(tools._lastmessageOccupy);
      tools._messageOccupyArr = [view, ...tools._messageOccupyArr];
      tools._lastmessageOccupy = view;
      view.y = 0;
    }
    view.x = -view.width / 2;
    // A pooled view may have been taken back in the middle of its pop, with its scale still
    // enlarged.
    Object.assign(view, { alpha: 1, scaleX: 1, scaleY: 1 });
    const shrink = (): void => void Tween.to(view, { scaleX: 1, scaleY: 1 }, BACK);
    Tween.to(view, { scaleX: 1.2, scaleY: 1.2 }, POP, { complete: shrink });
    const remove = (): void => (isBattle ? tools.removeMessage(view) : tools.removeOccupyMessage(view));
    // Runs beside the pop, not after it: a fight begins to fade at 1050 ms and is gone at 1400, a
    // fort at 3000 and 3350.
    Tween.to(view, { alpha: 0 }, tools._delayTime, { delay: isBattle ? stays.battle : stays.taken, complete: remove });
  }

  static removeMessage(view: ThreeRealmsSendMsgView): void {
    ThreeRealmsSendMsgTools.recoverText(view);
  }
  static removeOccupyMessage(view: ThreeRealmsSendMsgView): void {
    ThreeRealmsSendMsgTools.recoverText(view);
  }

  /** Out of its list and its box, for the next one. */
  static recoverText(view: ThreeRealmsSendMsgView): void {
    const tools = ThreeRealmsSendMsgTools;
    tools._messageArr = tools._messageArr.filter((other) => other !== view);
    tools._messageOccupyArr = tools._messageOccupyArr.filter((other) => other !== view);
    if (tools._lastmessageOccupy === view) tools._lastmessageOccupy = null;
    // Read before removeSelf, after which the view no longer has a parent.
    const box = view.parent;
    // A tween left running would fade the view, and recover it once more, while it already serves
    // another notice.
    Tween.clearAll(view);
    view.alpha = 1;
    view.removeSelf();
    if (box && !box.children.length) box.destroy();
    Pool.give(POOL, view);
  }

  static forget(): void {
    const tools = ThreeRealmsSendMsgTools;
    tools._messageArr = tools._messageOccupyArr = [];
    tools._lastmessageOccupy = null;
  }

  static clearAllMessage(): void {
    const tools = ThreeRealmsSendMsgTools;
    // Goes through a copy, since recoverText replaces both lists at each step.
    for (const view of [...tools._messageArr, ...tools._messageOccupyArr]) tools.recoverText(view);
  }
}

/** On the alert layer, as long as it holds something. */
function boxOf(name: 'ThreeRealmsMessageBox' | 'ThreeRealmsMessageBoxOccupy'): Sprite {
  const layer = OrvRender.myAlert;
  const known = layer.getChildByName(name);
  if (known) return known;
  const box = new Sprite();
  box.name = name;
  box.mouseEnabled = false;
  box.x = layer.width / 2;
  box.y = layer.height / 2;
  if (name === 'ThreeRealmsMessageBoxOccupy') Object.assign(box, { zOrder: 1, scaleX: SMALL, scaleY: SMALL });
  return layer.addChild(box);
}

onReset(() => ThreeRealmsSendMsgTools.forget());
