import { Leader } from '../../../kelto/framework/Leader';
import type { Bodies } from '../../orv/render/Notices';
import { loadRes } from './impl/loadRes';
import { ResType } from './ResType';
import { ResUrls } from './ResUrls';

/** Loads what the client needs to start, and anything else by its kind and id. */
export class ResLoader extends Leader<Bodies> {
  static readonly loadRes = loadRes;

  static getFullResUrl(type: ResType, id: string | number, clip?: string, miniGameSign?: string): string | null {
    return ResUrls.getMe().getFullResUrl(type, id, clip, miniGameSign);
  }

  override initializeLeader(): void {
    for (const type of Object.keys(ResType) as ResType[]) {
      const pattern = this.context.getProperty(ResUrls.propertyOf(type));
      if (typeof pattern === 'string') ResUrls.getMe().setPattern(type, pattern);
    }
  }
}
