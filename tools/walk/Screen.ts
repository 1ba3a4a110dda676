const NAMED = /^(\d+)x(\d+)(?:-(\d+))?$/;

/** What players look at, in page pixels. */
export class Screen {
  static readonly usual = new Screen('', 450, 800);

  private constructor(
    /** Behind the names of its pictures. */
    readonly suffix: string,
    readonly width: number,
    readonly height: number,
    /** So much of its top is covered, as by a camera. */
    readonly notch = 0,
  ) {}

  /** 450x975, or 450x975-26 with a notch; null for other words. */
  static named(word: string): Screen | null {
    const [, width, height, notch] = NAMED.exec(word) ?? [];
    return width ? new Screen(`-${word}`, Number(width), Number(height), Number(notch ?? 0)) : null;
  }
}
