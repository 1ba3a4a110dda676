const TOKENS =
  /(?<note>\/\*[\s\S]*?\*\/|\/\/.*)|(?<text>'[^'\n]*'|"[^"\n]*"|`[^`]*`)|(?<tag><\/?[\w.]+|\/?>)|(?<word>\b(?:import|export|default|from|type|const|let|function|interface|return|void|as)\b)/g;

const plain = (text: string): string => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

/** Source text as page markup, with colours. */
export function paint(source: string): string {
  let markup = '';
  let end = 0;
  for (const { 0: token, index, groups } of source.matchAll(TOKENS)) {
    const [kind] = Object.entries(groups!).find(([, value]) => value)!;
    markup += `${plain(source.slice(end, index))}<i class="${kind}">${plain(token)}</i>`;
    end = index + token.length;
  }
  return markup + plain(source.slice(end));
}
