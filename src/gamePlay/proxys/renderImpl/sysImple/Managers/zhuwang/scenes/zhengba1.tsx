/*
 * Lays out a full panel for setting up teams. From top to bottom it stacks team tabs with two
 * labels, a row of six places, a row of three arts, camp tabs and a pool of heroes. The three cell
 * templates come first and are handed to the lists, which repeat them. It is markup without logic:
 * the `var` and `name` strings are what other code finds the elements by, so they can't be renamed
 * here alone.
 */
import { EditorImg, ZhuwangHeroPoolBox, ZhuwangPlaceCell, ZhuwangSkillCell } from '#classes';
import { Button, CampTabs, FullList, FullPanel, ItemBox, place, SubTabs } from '#kit';

/**
 * Six of these with gaps of 15 take 675 of width. The `held` frame reaches 7 beyond the cell on
 * each side, so two neighbouring frames still leave 1 between them. It comes last to lie over the
 * hero in `ctn`, which in turn covers `labPlace`.
 */
const spot = (
  <ZhuwangPlaceCell width={100} height={100} mouseEnabled>
    <picture skin="cell-empty" {...place(0, 0, 100, 100)} />
    <label name="labPlace" {...place(0, 32, 100, 36)} size="second" tone="soft" textAlign="center" />
    <ItemBox name="ctn" side={100} />
    <picture name="held" skin="cell-selected" {...place(-7, -7, 114, 114)} visible={false} />
  </ZhuwangPlaceCell>
);

/**
 * The lock lies over the area of the button in `ctn`, and `imgAdd` over `imgSkill`, so these are
 * states to switch between, not parts to show together. Three cells and two gaps of 12 make 678.
 */
const art = (
  <ZhuwangSkillCell width={218} height={108}>
    <picture skin="card" left={0} right={0} top={0} bottom={0} />
    <picture name="imgOpen" skin="lock" {...place(88, 20, 42, 42)} />
    <box name="ctn" {...place(8, 8, 202, 64)} mouseEnabled>
      <EditorImg name="imgSkill" {...place(4, 2, 60, 60)} />
      <picture name="imgAdd" skin="btn-plus" {...place(8, 6, 52, 52)} />
      <Button name="btnOnClick" kind="neutral" small {...place(72, 4, 124, 56)} labelSize="second" />
    </box>
    <label name="labLev" {...place(6, 76, 206, 26)} size="note" tone="soft" textAlign="center" />
  </ZhuwangSkillCell>
);

/**
 * Five cells and four gaps of 17 come to 678, the same width as the row of arts. The button lies
 * outside the card box, which keeps its taps apart from those on the card.
 */
const hero = (
  <ZhuwangHeroPoolBox width={122} height={196}>
    <box name="card" {...place(0, 0, 122, 122)} mouseEnabled>
      <label {...place(0, 0, 122, 122)} />
    </box>
    <ItemBox name="ctn" side={122} />
    <Button name="btnPut" kind="mist" small {...place(0, 130, 122, 58)} labelSize="second" label="上阵" />
  </ZhuwangHeroPoolBox>
);

/** A team: its places, its arts, and all heroes that are lent. */
export default (
  <FullPanel title="布阵" coins={[]} back="btnClose" gap={14}>
    <box height={72} mouseThrough>
      <SubTabs var="tabTeam" {...place(0, 0, 420, 72)} items={['队伍一', '队伍二', '队伍三']} />
      <label var="labPower" {...place(428, 4, 250, 34)} size="name" bold tone="notice" textAlign="right" />
      <label var="labTier" {...place(428, 40, 250, 28)} size="second" tone="soft" textAlign="right" />
    </box>
    <list var="listPlace" height={100} cell={spot} columns={6} gapX={15} selectEnabled />
    <box height={60} mouseThrough>
      <label {...place(0, 14, 520, 30)} size="second" tone="soft" text="点两处对换位置，同一处点两次便下阵" />
      <Button var="btnArts" kind="neutral" small {...place(538, 0, 140, 60)} labelSize="second" label="备绝学" />
    </box>
    <list var="listArt" height={108} cell={art} columns={3} gapX={12} />
    <box height={72} mouseThrough>
      <CampTabs var="tabCamp" {...place(0, 0, 678, 72)} />
    </box>
    <FullList var="listPool" cell={hero} columns={5} gapX={17} gapY={10} empty="这一族没有英雄外借" />
  </FullPanel>
);
