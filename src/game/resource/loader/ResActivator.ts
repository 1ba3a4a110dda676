import { scenes, urls } from '#engine';
import type { BundleContext } from '#src/kelto/framework/BundleContext';
import type { IBundleActivator } from '#src/kelto/framework/IBundleActivator';
import { ResImage } from '../../orv/render/sysTools/comp/ResImage';
import { ResLoader } from './ResLoader';
import { ResType } from './ResType';
import { ResUrls } from './ResUrls';

export class ResActivator implements IBundleActivator {
  private _started = false;

  start(context: BundleContext): void {
    if (this._started) return;
    this._started = true;
    urls.basePath = `${context.getProperty('system.res') ?? ''}`;
    for (const [type, pattern] of Object.entries(ResType))
      context.setProperty(ResUrls.propertyOf(type as ResType), pattern);
    scenes.registerClass('Picture', ResImage);
    context.addBundle(new ResLoader(context));
  }

  stop(): void {}
}
