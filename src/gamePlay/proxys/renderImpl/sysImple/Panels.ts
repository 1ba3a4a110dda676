import type { Sprite, View } from '#engine';
import { Button, PointerInput, scenes, timer } from '#engine';
import { UIApe } from '#src/game/orv/render/sysTools/comp/UIApe';
import { single } from '#src/kelto/framework/single';
import type { ManagerBase } from './ManagerBase';

/** Ms for which a closed panel stays as it was: hundreds of them would take as much memory as all else. */
const KEPT = 3_600_000;
/** Ms between two looks for one that can go. */
const LOOK = 5000;

type ViewClass<V extends View> = (new () => V) & { readonly scene?: string };

/** The panels that are open, and those that managers of one view class share. */
export class Panels {
  readonly opened = new Set<View>();
  /** Those that were open, the last one last: when it closed, and whose it is. */
  readonly closed = new Map<View, { readonly at: number; readonly cmder: ManagerBase }>();
  /** How many were asked for. */
  asked = 0;
  /** Managers whose panel was asked for and still loads. */
  readonly awaited = new Set<ManagerBase>();
  private readonly _shared = new Map<ViewClass<View>, UIApe<View>>();

  constructor() {
    timer.loop(LOOK, this, this._letGo);
  }

  /** One at a time: it takes a large one some ms. */
  private _letGo(): void {
    for (const { at, cmder } of this.closed.values()) if (timer.now - at < KEPT || cmder.letGo()) return;
  }

  /** The open panel of that name; of several, the last opened. */
  find(name: string): View | null {
    return [...this.opened].findLast((view) => view.name === name) ?? null;
  }

  loaderOf<V extends View>(
    uiClass: ViewClass<V>,
    uiCfg: string | null,
    uiAtlas: string | null,
    shared: boolean,
  ): UIApe<V> {
    const known = shared ? (this._shared.get(uiClass) as UIApe<V> | undefined) : undefined;
    if (known) return known;
    const scene = uiCfg || (uiClass.scene ?? '');
    const { atlas } = scenes.get(scene)?.props ?? {};
    const loader = new UIApe(uiClass, scene, uiAtlas || (atlas ? `${atlas}.json` : ''));
    if (shared) this._shared.set(uiClass, loader);
    return loader;
  }
}

/** The click as the button hit in this panel gets it; null when there was none, or one of a panel that stands inside. */
export function clickedButton(event: PointerInput, panel: View): PointerInput | null {
  let button: Sprite | null = null;
  for (let node: Sprite | null = event.target; node && node !== panel; node = node.parent) {
    if (single(Panels).opened.has(node as View)) return null;
    if (node instanceof Button) button ??= node;
  }
  if (!button || button === event.target) return button && event;
  return new PointerInput(button, event.stageX, event.stageY, event.touches);
}
