const names = '[\\w-]*(?:token|ticket|sign|pass(?:w|md5)|pwd|secret|session|checkparam|extstr)[\\w-]*';
const inJSON = new RegExp(`(\\\\?"${names}\\\\?"\\s*:\\s*)("(?:[^"\\\\]|\\\\.)*"|\\\\"[^"]*"|[^\\s,}\\]]+)`, 'gi');
const inQuery = new RegExp(`(\\b${names}(?:=|%3D))[^&#\\s,"]+`, 'gi');

/** The text without the values of tokens, signatures and passwords: for logs. Knows JSON and URL parameters. */
export function hideSecrets(text: string): string {
  return text.replace(inJSON, '$1"***"').replace(inQuery, '$1***');
}
