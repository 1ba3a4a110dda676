/** The heroes that the player means to give, by conversion and place. One stands in one place only. */
export class Choices {
  private readonly _chosen = new Map<string, number>();

  get isEmpty(): boolean {
    return this._chosen.size === 0;
  }

  get(index: number, place: number): number {
    return this._chosen.get(`${index}_${place}`) ?? 0;
  }

  /** 0 is no choice. */
  set(index: number, place: number, onlyId: number): void {
    const key = `${index}_${place}`;
    if (onlyId) this._chosen.set(key, onlyId);
    else this._chosen.delete(key);
  }

  /** Whether another place has the hero. */
  isTaken(onlyId: number, index: number, place: number): boolean {
    return [...this._chosen].some(([key, chosen]) => chosen === onlyId && key !== `${index}_${place}`);
  }

  drop(index: number): void {
    for (const place of [1, 2]) this._chosen.delete(`${index}_${place}`);
  }

  clear(): void {
    this._chosen.clear();
  }
}
