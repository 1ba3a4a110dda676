/** What an error says, with the places where it came up: some browsers give them without it. */
export function faultText(error: unknown): string {
  if (!(error instanceof Error)) return `${error ?? ''}`;
  const { stack = '' } = error;
  return stack.includes(error.message) ? stack : `${error}\n${stack}`;
}
