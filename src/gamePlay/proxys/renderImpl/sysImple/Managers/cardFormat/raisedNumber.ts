const NUMBER = /@(\d+)@/;

/** A skill's text whose first number between "@" has grown: "120(100+20)". All others stay as they are. */
export const raisedNumber = (text: string, bonus: number): string =>
  plainNumbers(!bonus ? text : text.replace(NUMBER, (_, base: string) => `${Number(base) + bonus}(${base}+${bonus})`));

export const plainNumbers = (text: string): string => text.replaceAll(/@(\d+)@/g, '$1');
