/** What counts for one day, and begins anew with the next. `today` is the day's number. */
export function daily<T>(today: () => number, make: () => T): () => T {
  let day = today();
  let state = make();
  return () => {
    if (day !== today()) {
      day = today();
      state = make();
    }
    return state;
  };
}
