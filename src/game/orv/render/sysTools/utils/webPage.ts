/** What stands in the body of a web page. */
export function extractBodyContent(page: string): string {
  return /<body\b[^>]*>([\s\S]*?)(?:<\/body>|$)/i.exec(page)?.[1] ?? page;
}

/** A web text as rich text: paragraphs, bold words and line breaks remain. */
export function convertHTMLToRichText(page: string): string {
  return page
    .replace(/<!--[\s\S]*?-->|<(script|style|head|title)\b[\s\S]*?<\/\1\s*>/gi, '')
    .replace(/\s+/g, ' ')
    .replace(/<(?:b|strong|h[1-6])\b[^>]*>/gi, "<span style='bold:true'>")
    .replace(/<\/(?:b|strong)\s*>/gi, '</span>')
    .replace(/<\/h[1-6]\s*>/gi, '</span><br/>')
    .replace(/<br\s*\/?>|<\/(?:p|div|li|tr)\s*>/gi, '<br/>')
    .replace(/<(?!br\/>|\/span>|span style='bold:true'>)\/?[a-z][^>]*>/gi, '')
    .replace(/ *<br\/> */g, '<br/>')
    .replace(/(?:<br\/>){3,}/g, '<br/><br/>')
    .replace(/^(?:\s|<br\/>)+|(?:\s|<br\/>)+$/g, '');
}
