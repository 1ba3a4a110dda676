import { CrystalSeat } from '#classes';
import type { SceneElement } from '#kit';
import { FootSheet, ItemBox, RedDot, Sight } from '#kit';

/** A page of the hall, and the sheet at its foot. */
export const PAGE = 1238;
export const SHEET = 452;

/** What stands above the sheet, as large as the hall behind it. */
export const Above = ({ children }: { children: SceneElement | SceneElement[] }) => (
  <Sight sheet={SHEET} within={PAGE}>
    {children}
  </Sight>
);

/** The stone on its bowl, with a number in it. */
export const Stone = ({ number, words }: { number: string; words: string }) => (
  <box x={0} y={0} width={750} height={620} mouseThrough>
    <picture skin="ui/shuijing/crystalBowl.webp" x={0} y={438} width={750} height={160} />
    <picture skin="ui/shuijing/crystalStone.webp" x={190} y={74} width={370} height={450} />
    <label
      var={number}
      x={225}
      y={222}
      width={300}
      height={100}
      size="ribbon"
      brush
      ground="ink"
      tone="title"
      outline="dark"
      textAlign="center"
    />
    <label x={225} y={322} width={300} height={34} bold outline="jade" textAlign="center" text={words} />
  </box>
);

/** A place for a hero. */
export const seat = (
  <CrystalSeat width={104} height={134} mouseEnabled>
    <picture skin="cell-empty" x={0} y={0} width={104} height={104} />
    <ItemBox name="boxCard" side={104} />
    <picture name="imgAddCard" skin="btn-plus" x={24} y={24} width={56} height={56} />
    <picture name="imgCD" skin="ui/shuijing/skill_4.png" x={22} y={22} width={60} height={60} visible={false} />
    <picture name="imgLock" skin="lock" x={26} y={26} width={52} height={52} visible={false} />
    <RedDot quiet name="imgTipUnlock" />
    <label name="labCD" left={-8} right={-8} bottom={0} height={28} size="second" tone="soft" textAlign="center" />
  </CrystalSeat>
);

export const Sheet = ({ children }: { children?: unknown }) => <FootSheet high={SHEET}>{children as never}</FootSheet>;
