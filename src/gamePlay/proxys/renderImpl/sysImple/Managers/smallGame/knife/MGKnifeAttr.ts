/** What a hit costs: one life, or the attacker's harm; all else doesn't hurt. */
const Hit = { ONE: 1, HARM: 2 } as const;

/** Life and strength of somebody on the field. */
export class MGKnifeAttr {
  /** Both in ten-thousandths. */
  damageUp = 0;
  damageDown = 0;
  /** Added to each hit. */
  harm = 0;
  private _hp: number;

  constructor({ hp }: { readonly hp: number }) {
    this._hp = hp;
  }

  get hp(): number {
    return this._hp;
  }
  set hp(value: number) {
    this._hp = Math.max(0, value);
  }

  setDirectHarm(hitType: number, harm: number): void {
    if (hitType === Hit.ONE) this.hp -= 1;
    else if (hitType === Hit.HARM) this.hp -= harm;
  }

  isDie(): boolean {
    return this._hp <= 0;
  }
}
