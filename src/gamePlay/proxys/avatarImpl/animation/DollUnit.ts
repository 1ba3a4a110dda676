import { ResUrls } from '../../../../game/resource/loader/ResUrls';
import { SkAnimation } from './SkAnimation';

/** A figure, or one part of it: so far in its own colours and facing one way. */
export class DollUnit extends SkAnimation {
  get url(): string | null {
    // Behind the "-" stands a dye.
    const [id] = this.resID.split('-');
    return id ? ResUrls.getMe().getFullResUrl('avatar', id, `${id}.sk`) : null;
  }
}
