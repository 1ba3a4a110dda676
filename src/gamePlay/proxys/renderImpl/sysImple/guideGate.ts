import { neighboursOf } from './neighboursOf';

/** What is asked of the guide's manager, as soon as there is one. */
interface Guides {
  readonly guideManager?: {
    readonly running: boolean;
    /** Its first row says which panels may open. */
    readonly curGuide: { readonly progs: readonly { readonly canOpenUI: string }[] } | null;
  };
}

export const isGuided = (): boolean => neighboursOf<Guides>().guideManager?.running ?? false;

/** Whether a running guide lets this panel open. */
export function allowsPanel(name: string): boolean {
  const { guideManager } = neighboursOf<Guides>();
  if (!guideManager?.curGuide || !guideManager.running) return true;
  const { canOpenUI } = guideManager.curGuide.progs[0];
  return canOpenUI === '' || canOpenUI === '0' || canOpenUI.split('_').includes(name);
}
