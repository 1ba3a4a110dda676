import { caogaoUI } from '#views';
import { ManagerBase } from '../ManagerBase';

/** A panel to try things on. */
export class Caogao extends ManagerBase<caogaoUI> {
  constructor() {
    super(caogaoUI);
  }
}
