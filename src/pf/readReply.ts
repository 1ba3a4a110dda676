/** What a service or the host answers as JSON; null when it is none. */
export function readReply(text: string): Readonly<Record<string, unknown>> | null {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}
