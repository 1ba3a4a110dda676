import { debugOverlay, Rectangle, Sprite, stage } from '#engine';

/** A layer of panels: as wide as the design, as high as the stage, between the bands that the phone's edges cover. */
export class UILayer extends Sprite {
  private static _safeAreaTop = 0;
  private static _safeAreaBottom = 0;

  constructor() {
    super();
    // Only what stands in it is hit, whatever `mouseEnabled` says.
    this.mouseThrough = true;
    stage.on('resize', this, this.fit);
    this.fit();
  }

  /** In page pixels. */
  static get safeAreaTop(): number {
    return UILayer._safeAreaTop;
  }
  static set safeAreaTop(pixels: number) {
    if (UILayer._safeAreaTop === pixels) return;
    UILayer._safeAreaTop = pixels;
    debugOverlay.safeAreaTop = pixels;
    stage.emit('resize');
  }

  static get safeAreaBottom(): number {
    return UILayer._safeAreaBottom;
  }
  static set safeAreaBottom(pixels: number) {
    if (UILayer._safeAreaBottom === pixels) return;
    UILayer._safeAreaBottom = pixels;
    stage.emit('resize');
  }

  /** Squeezes the layer into the free height. */
  fit(): void {
    const { safeAreaTop, safeAreaBottom } = UILayer;
    const { clientHeight, designWidth, height, width } = stage;
    const bands = safeAreaTop + safeAreaBottom;
    const squeeze = clientHeight / (clientHeight + bands);
    const hidden = height / squeeze - height;
    const below = bands ? (hidden * safeAreaBottom) / bands : 0;
    const above = hidden - below;
    this.setSize(designWidth, height);
    this.x = Math.ceil((width - designWidth) / 2);
    this.scaleY = squeeze;
    this.pivotY = -above;
    this.clip = width > designWidth ? new Rectangle(0, -above, designWidth, height + hidden) : null;
  }
}
