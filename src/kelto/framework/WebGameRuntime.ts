import { GameArgs } from '../tools/GameArgs';
import type { SystemContext } from './Framework';
import { Framework } from './Framework';

/** The framework in a web page: each launch argument is a property too, with "system." in front. */
export class WebGameRuntime extends Framework {
  override initializeFramework(context: SystemContext): void {
    this.setProperties(GameArgs.args, 'system.');
    const isOn = (flag: unknown): boolean => flag === true || flag === 'true' || flag === 1;
    this.isDebug = isOn(GameArgs.args.debug);
    this.cmdDebug = isOn(GameArgs.args.cmdDebug);
    super.initializeFramework(context);
  }
}
