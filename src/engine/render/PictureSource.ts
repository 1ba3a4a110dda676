import * as pixi from 'pixi.js';
import { device } from '../host/Device';
import type { Page } from '../load/Page';
import { timer } from '../time/Timer';

/** Ms until a picture is read again that a phone had no memory for. */
const AGAIN = 1000;
/** So many pixels go into graphics memory at once: more would take a phone a long frame. */
export const PART = 1_000_000;

/** A loaded picture. The page lets go of its pixels once they are in graphics memory, and reads them again when that has lost them. */
export class PictureSource extends pixi.ImageSource {
  /** Somebody draws with it. */
  isShown = false;
  /** So many of its rows are in graphics memory, while it goes there part by part. */
  rows = 0;
  /** Whether all of it goes there at once. */
  isWhole = true;

  constructor(readonly page: Page) {
    const { height, source, width } = page;
    // Sizes are in pixels here: those who draw with it scale it to units.
    super({ resource: (source as pixi.ImageResource | null) ?? undefined, width, height, resolution: 1 });
    this.uploadMethodId = 'picture';
    // Reading it again takes a moment in which nothing shows: only where memory is short must hidden ones go.
    this.autoGarbageCollect = device.hasLittleMemory;
  }

  /** Puts it into graphics memory, or only the next part of a large one. False when others are left. */
  put(textures: pixi.GlTextureSystem, isWhole: boolean): boolean {
    const { rows } = this;
    this.isWhole = isWhole;
    // Begins where that memory doesn't have it yet, or no longer.
    textures.initSource(this);
    if (rows && this.rows === rows) this.update();
    this.isWhole = true;
    return this.rows === 0;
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
      // Only decoded pictures of newer hosts can be cut.
      if (source.isWhole || version === 1 || !('close' in page.source)) {
        source.rows = 0;
        pixi.glUploadImageResource.upload(source, texture, gl, version);
      } else uploadPart(source, texture, gl as WebGL2RenderingContext);
      if (!source.rows) page.letGo();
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

function uploadPart(source: PictureSource, texture: pixi.GlTexture, gl: WebGL2RenderingContext): void {
  const { height, width } = source.page;
  const { format, internalFormat, target, type } = texture;
  if (texture.width !== width || texture.height !== height) {
    gl.texImage2D(target, 0, internalFormat, width, height, 0, format, type, null);
    Object.assign(texture, { width, height });
    source.rows = 0;
  }
  const { rows } = source;
  const more = Math.min(height - rows, Math.ceil(PART / width));
  gl.pixelStorei(gl.UNPACK_SKIP_ROWS, rows);
  gl.texSubImage2D(target, 0, 0, rows, width, more, format, type, source.resource as TexImageSource);
  gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
  source.rows = rows + more < height ? rows + more : 0;
}
