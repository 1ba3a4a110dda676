import type { Sprite } from '#engine';
import { captureImage, stage } from '#engine';

/** Hands over a picture of the sprite, or of the whole stage, as base64; '' when there is none. */
export function screenshot(run: (base64: string) => void, display: Sprite = stage): void {
  captureImage(display, screenshot, (base64) => run(base64));
}
