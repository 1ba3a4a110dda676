import { feature } from '#game';
import { PluginManager } from './PluginManager';

/** Player: the assistant (助手), which does chores for the player and speeds battles up. */
export default feature({ managers: { pluginManager: PluginManager } });
