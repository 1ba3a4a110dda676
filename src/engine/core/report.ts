type Reporter = (message: string, error: unknown) => void;

const toConsole: Reporter = (message, error) => console.error(message, error ?? '');
let reporter = toConsole;

/** Tells of a fault in one line that names what failed; the caller goes on. */
export function report(message: string, error?: unknown): void {
  reporter(message, error);
}

/** Sends reports elsewhere; without an argument back to the console. */
export function reportTo(next: Reporter = toConsole): void {
  reporter = next;
}
