import { feature } from '#game';
import { PluginManager } from './PluginManager';

export default feature({ managers: { pluginManager: PluginManager } });
