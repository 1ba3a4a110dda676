import type { Browser } from 'playwright-core';
import { lostAmong, panelsNamed } from '../panelsNamed';
import { Findings } from './Findings';
import { Game } from './Game';
import { inspectPanels } from './inspectPanels';
import { emptyPictures } from './pictures';
import { Screen } from './Screen';
import type { Visitor } from './Visitor';

/** A game with a player in the city, who waits to be sent to some panels. */
export class KeptGame {
  private constructor(
    private readonly _game: Game,
    private _visitor: Visitor,
  ) {}

  static async open(browser: Browser, site: Promise<string>): Promise<KeptGame> {
    const game = await Game.open([browser], site);
    game.pictures = 'png';
    try {
      // A site that can't be built says more than the page that then doesn't come.
      const [visitor] = await Promise.all([game.comeIn(), site]);
      return new KeptGame(game, visitor);
    } catch (error) {
      game.close();
      throw error;
    }
  }

  /** Opens the panels whose names hold one of the words, on the screens that others name. False when something is wrong. */
  async look(wishes: readonly string[], print?: (line: string) => void): Promise<boolean> {
    const findings = new Findings(print);
    this._game.findings = findings;
    const words = wishes.filter((word) => !Screen.named(word));
    const screens = wishes.flatMap((word) => Screen.named(word) ?? []);
    this._game.screens = screens.length ? screens : [Screen.usual];
    const all = await this._visitor.call<string[]>('names');
    const names = panelsNamed(words, all);
    if (names.length) {
      emptyPictures();
      const { visitor, doubts } = await inspectPanels(this._game, this._visitor, names);
      this._visitor = visitor;
      for (const [name, faults] of doubts) findings.add(name, faults);
      findings.end();
    }
    for (const line of lostAmong(words, all)) findings.add('names', [line]);
    return !findings.failed;
  }

  async close(): Promise<void> {
    this._game.close();
    await this._visitor.leave();
  }
}
