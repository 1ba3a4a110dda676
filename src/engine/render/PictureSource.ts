import * as pixi from 'pixi.js';
import { device } from '../host/Device';
import type { Page } from '../load/Page';
import { timer } from '../time/Timer';

/** Ms until a picture is read again that a phone had no memory for. */
const AGAIN = 1000;

/** A loaded picture. The page lets go of its pixels once they are in graphics memory, and reads them again when that has lost them. */
export class PictureSource extends pixi.ImageSource {
  constructor(readonly page: Page) {
    const { height, source, width } = page;
    // Sizes are in pixels here: those who draw with it scale it to units.
    super({ resource: (source as pixi.ImageResource | null) ?? undefined, width, height, resolution: 1 });
    this.uploadMethodId = 'picture';
    // Reading it again takes a moment in which nothing shows: only where memory is short must hidden ones go.
    this.autoGarbageCollect = device.hasLittleMemory;
  }
}

/** To be known before the renderer is made. */
export const pictureUploader = {
  extension: { type: pixi.ExtensionType.TextureUploaderWebGL, name: 'picture' },
  id: 'picture',
  upload(source: PictureSource, texture: pixi.GlTexture, gl: pixi.GlRenderingContext, version: number): void {
    const { page } = source;
    source.resource = page.source as pixi.ImageResource;
    if (page.source) {
      pixi.glUploadImageResource.upload(source, texture, gl, version);
      page.letGo();
      // A closed picture has no size.
      source.resource = null!;
      return;
    }
    const { height, width } = page;
    gl.texImage2D(texture.target, 0, texture.internalFormat, width, height, 0, texture.format, texture.type, null);
    Object.assign(texture, { width, height });
    if (!page.isAway) return;
    page.bringBack(source, () => {
      if (page.source) source.update();
      else timer.once(AGAIN, source, source.update);
    });
  },
};
