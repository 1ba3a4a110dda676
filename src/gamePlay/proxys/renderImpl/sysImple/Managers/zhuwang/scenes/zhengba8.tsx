/*
 * Lays out a dialog about one lent hero: portrait and figures on top, a scrolling part with
 * attributes in the middle, then skills and a row of further lent things. The upper parts are
 * placed from the top edge and the lower ones from the bottom edge, and `pContain` stretches
 * between them, so a change of the dialog's height goes to the scrolling part alone. Counted from
 * the bottom, `jewlGroup` takes 4 to 76, `listSkill` 80 to 172 and its heading 176 to 208, which
 * is why `pContain` may begin at 218.
 */
import { AttrCellB, EditorImg, SkillIcon, ZhuwangLevelCell } from '#classes';
import { Button, ItemBox, PlacedDialog, place } from '#kit';
import { Stars } from '#scenes/_stars';

/**
 * Five icons and four gaps of 6 fill the 484 of `listSkill` exactly, so a sixth column would need
 * smaller cells.
 */
const skill = (
  <SkillIcon width={92} height={92} mouseEnabled>
    <picture skin="cell-purple" {...place(0, 0, 92, 92)} />
    <EditorImg name="icon" {...place(6, 6, 80, 80)} />
  </SkillIcon>
);
/**
 * Two columns take 476 of 484, and two rows with their gap of 8 take 76 of the list's 84.
 */
const attribute = (
  <AttrCellB width={238} height={34} ground="ink">
    <label name="labName" x={0} centerY={0} width={100} tone="soft" />
    <label name="labAttr" x={104} centerY={0} width={130} bold />
  </AttrCellB>
);
/**
 * Four of these side by side take 480 of the 484 that `listJewel` has.
 */
const lent = (
  <ZhuwangLevelCell width={120} height={70} ground="ink">
    <label name="labName" {...place(0, 4, 120, 30)} tone="soft" textAlign="center" />
    <label name="labLev" {...place(0, 34, 120, 32)} bold textAlign="center" />
  </ZhuwangLevelCell>
);

/** A lent hero: how strong it is here, what it can do, and what it was lent besides. */
export default (
  <PlacedDialog width={640} height={800} title="外借英雄">
    <picture var="imgBG" skin="card-dark" left={60} right={60} top={96} bottom={74} ground="ink">
      <box var="boxIcon" {...place(18, 17, 116, 116)}>
        <ItemBox var="imgHead" side={116} />
      </box>
      <label var="labName" {...place(152, 14, 200, 40)} size="head" bold />
      <label var="labType" {...place(360, 18, 140, 32)} tone="soft" textAlign="right" />
      <label var="labLev" {...place(152, 58, 90, 32)} bold />
      <label var="labGrade" {...place(246, 58, 90, 32)} tone="soft" />
      <Stars var="listStar" {...place(344, 58, 160, 32)} />
      <label {...place(152, 98, 60, 34)} tone="soft" text="战力" />
      <label var="labCP" {...place(212, 96, 220, 36)} size="name" bold tone="notice" />
      <panel var="pContain" x={18} width={484} top={152} bottom={218} scroll="vertical">
        <box var="boxContain" width={484} height={260}>
          <box var="boxAttr" width={484} height={130}>
            <label {...place(0, 8, 200, 32)} bold text="属性" />
            <Button var="btnAttr" kind="mist" small {...place(360, 0, 120, 52)} labelSize="second" label="全部" />
            <list var="listAttr" y={60} width={484} height={84} columns={2} gapY={8} cell={attribute} />
          </box>
        </box>
      </panel>
      <label x={18} bottom={176} width={200} height={32} bold text="技能" />
      <list var="listSkill" cell={skill} columns={5} gapX={6} x={18} bottom={80} width={484} height={92} />
      <box var="jewlGroup" x={18} bottom={4} width={484} height={72}>
        <list var="listJewel" cell={lent} columns={4} {...place(0, 0, 484, 70)} />
      </box>
    </picture>
  </PlacedDialog>
);
