import { HExpdHeroCell } from '#classes';
import type { Common } from '#kit';
import { Button, FullList, HeroLife, PlacedDialog, place } from '#kit';

/** Something that heals, and whom it finds. */
export const HealSheet = ({ children, title, use }: Common & { title: string; use: string }) => (
  <PlacedDialog width={690} height={820} title={title}>
    {children}
    <FullList
      var="listHeros"
      cell={<HeroLife as={HExpdHeroCell} />}
      columns={5}
      gapX={18}
      gapY={14}
      {...place(64, 290, 562, 380)}
      empty="英雄满30级，就能一起上路"
      ink="tea"
    />
    <picture var="imgTipMore" skin="arrow-down" centerX={0} y={664} visible={false} />
    <Button var="btnUse" {...place(355, 700, 220, 80)} label={use} />
    <Button var="btnCancel" kind="neutral" {...place(115, 700, 220, 80)} label="先不用" />
  </PlacedDialog>
);
