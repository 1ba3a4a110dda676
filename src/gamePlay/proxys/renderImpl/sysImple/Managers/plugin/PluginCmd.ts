/**
 * Request and answer share one message number; only the direction differs.
 */
export const PluginCmd = { REQ_PLUGIN_USE: '2.155', RET_PLUGIN_USE: '2.155' } as const;
