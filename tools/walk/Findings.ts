import { PICTURES } from './pictures';

/** What a walk finds out, printed as it comes. */
export class Findings {
  passed = 0;
  failed = 0;

  constructor(readonly print: (line: string) => void = console.log) {}

  /** Each screen once; without faults it is fine. */
  add(name: string, faults: readonly string[]): void {
    this[faults.length ? 'failed' : 'passed']++;
    for (const fault of faults) this.print(`✗ ${name}: ${fault}`);
  }

  end(): void {
    const count = this.passed + this.failed;
    this.print(`${count} ${count === 1 ? 'screen' : 'screens'}, pictures in ${PICTURES}`);
  }
}
