import { initHtmlStyle } from './braceMarkup';
import { replaceEscape } from './escapeText';

/** Builds pieces of rich text. */
export class RTTool {
  static cStr(text: string | number, color: string, size?: number): string {
    return `<span style='${replaceEscape(initHtmlStyle({ color, fontSize: (size && `${size}px`) || undefined }))}'>${text}</span>`;
  }

  /** A tap on it runs a game action: "action?value". */
  static linkStr(text: string, target: string): string {
    return `<span style='' href="${replaceEscape(target)}">${text}</span>`;
  }
}
