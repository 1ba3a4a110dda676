/** Some hosts say a thing twice: only the first time counts. */
export function once<T extends readonly unknown[]>(heard: (...said: T) => void): (...said: T) => void {
  let waits: typeof heard | undefined = heard;
  return (...said) => {
    const first = waits;
    waits = undefined;
    first?.(...said);
  };
}
