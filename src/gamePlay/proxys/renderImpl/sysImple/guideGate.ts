import { TplTable } from '../../../../game/resource/pattern/resource/templates/TplTable';
import { GuidePanelsTpl } from './GuidePanelsTpl';
import { neighboursOf } from './neighboursOf';

/** What is asked of the guide's manager, as soon as there is one. */
interface Guides {
  readonly guideManager?: { readonly curGuide: unknown; readonly running: boolean; readonly guideId: number };
}

/** Whether a running guide lets this panel open. */
export function allowsPanel(name: string): boolean {
  const { guideManager } = neighboursOf<Guides>();
  if (!guideManager?.curGuide || !guideManager.running) return true;
  const { canOpenUI = '' } = TplTable.getTbl(GuidePanelsTpl).getTplInfo(guideManager.guideId)?.[0] ?? {};
  return canOpenUI === '' || canOpenUI === '0' || canOpenUI.split('_').includes(name);
}
