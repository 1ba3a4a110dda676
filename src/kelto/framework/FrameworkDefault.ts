/** What holds where the launch settings say nothing. */
export const FrameworkDefault = {
  LOG_LEVEL: 'ALL',
  ACTIVATOR_CLASSNAME: 'Activator',
  HEADER_FILENAME: 'Header.o',
  SERVER_TYPE: 'cpp',
  FRAMEWORK_FILE_NAME: `\${system.plugins}/KeltoOSGI.swf`,
  PLUGINS_PATH: 'plugins',
  ENV_PATH: 'vexmoor.env',
  DEBUGGER_CONNCTIONG_APP: 'keltoosgi_apps_{0}',
  DEBUGGER_CONNCTIONG_CONSOLE: 'keltoosgi_hook_{0}',
} as const;
