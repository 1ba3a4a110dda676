/** A name as somebody typed it, without the mark of its server: "s2.守钟人" comes from the second one. */
export const bareName = (typed: string): string => typed.trim().replace(/^s\d+\./i, '');
