const ESCAPES: Readonly<Record<string, string>> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};
/** What means something in the braces of our own texts, and their mark for a line break. */
const MARKS = /[{}:]|\/(?=n)/g;

/** What the player typed, so that a rich text shows it as it was typed. */
export function replaceEscape(text: string): string {
  return text.replace(/[&<>"']/g, (letter) => ESCAPES[letter]);
}

/** A name or message of another player, for rich texts and for the parameters of our own. Escaped already or not: it shows as it was typed. */
export function foreignText(text: string): string {
  return replaceEscape(typedText(text)).replace(MARKS, (letter) => `&#${letter.charCodeAt(0)};`);
}

/** What the player typed, out of a text that went escaped. */
export function typedText(text: string): string {
  return text.replace(/&(?:#(\d{1,7})|(amp|lt|gt|quot));/g, (all, code: string | undefined, name: string) => {
    if (!code) return { amp: '&', lt: '<', gt: '>', quot: '"' }[name] ?? all;
    return Number(code) <= 0x10ffff ? String.fromCodePoint(Number(code)) : all;
  });
}
