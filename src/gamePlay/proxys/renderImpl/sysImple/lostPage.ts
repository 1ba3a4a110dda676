import type { View } from '#engine';
import { report, stage } from '#engine';
import type { ManagerBase } from './ManagerBase';

const NO_FRAME = 'let its manager extend FramedPanel, or a window name it among its pages; alone, it is a <Dialog>';

/** A `<Page>` takes its place from the window around it: alone it hangs in a corner, without a frame or a way back. */
export function tellLostPage({ bottom, top, width }: View, manager: ManagerBase): void {
  if (top !== 0 || bottom !== 0 || width >= stage.designWidth) return;
  report(`${manager.constructor.name} shows a <Page> without a frame: ${manager.host?.missing ?? NO_FRAME}`);
}
