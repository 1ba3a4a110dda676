/*
 * Lays out the page of one viewed hero: a fixed card with portrait, camp and power, and under it a
 * scrolling column of sections. Each section comes from one helper, which joins a head with a
 * list, and the lists share a handful of cell templates defined before the page. A section's
 * `name` and `var` are the same string, so renaming one changes both. Nothing here fills the lists
 * or chooses which sections show.
 */
import {
  CardInfoAttrCell,
  CardSkillBox,
  EditorImg,
  IconBox,
  PartnerbadgeBox,
  PartnerEquipBox,
  ViewSwitcher,
} from '#classes';
import type { Common, SceneElement } from '#kit';
import { Button, Caption, Column, ItemBox, TitlePlate } from '#kit';
import type { Skin } from '#skins';

/**
 * Common width of the panel, its column and the sections. At x 65 in a page of 640 it leaves 65 on
 * the right as well, so a change here needs a new x to stay centred.
 */
const WIDTH = 510;
const SIDE = 92;

/** A head with a list below it; the client hides what isn't open yet. */
const section = (name: string, head: SceneElement | string, high: number, children: Common['children']) => (
  <box name={name} var={name} width={WIDTH} height={high}>
    {typeof head === 'string' ? <label width={300} height={30} bold text={head} /> : head}
    {children}
  </box>
);
/**
 * Five cells of 92 and four gaps of 12 make 508, which just fits into 510. The list ends at 36 +
 * 92 = 128, inside a section of 130; a larger SIDE or gap breaks one or the other.
 */
const row = { y: 36, width: WIDTH, height: SIDE, columns: 5, gapX: 12 };
/**
 * Shared by equipment, runes, jewels, fates and divine gear, so a change shows in all five lists.
 * The empty cell comes first and therefore lies beneath the item.
 */
const gear = (
  <PartnerEquipBox width={SIDE} height={SIDE}>
    <picture skin="cell-empty" left={0} right={0} top={0} bottom={0} />
    <ItemBox name="ctn" side={SIDE} />
  </PartnerEquipBox>
);
/**
 * Looks like the gear cell but is drawn by another class, so the two must be kept alike by hand.
 */
const badge = (
  <PartnerbadgeBox width={SIDE} height={SIDE}>
    <picture skin="cell-empty" left={0} right={0} top={0} bottom={0} />
    <ItemBox name="ctn" side={SIDE} />
  </PartnerbadgeBox>
);
/**
 * Without an empty cell behind it, unlike gear: a place with nothing in it has no background from
 * here.
 */
const item = (
  <IconBox width={SIDE} height={SIDE}>
    <ItemBox name="ctn" side={SIDE} />
  </IconBox>
);
/**
 * Serves both skill lists. The icon of 80 sits 6 from each edge of the 92 cell, which leaves the
 * frame visible; the level comes last, so that it lies over the icon.
 */
const skill = (
  <CardSkillBox width={SIDE} height={SIDE}>
    <picture skin="cell-purple" width={SIDE} height={SIDE} />
    <EditorImg name="icon" x={6} y={6} width={80} height={80} />
    <Caption name="level" right={10} bottom={6} width={60} height={26} size="second" textAlign="right" />
  </CardSkillBox>
);
/**
 * Two of these and the list's gap of 20 fill the width: 245 + 20 + 245 = 510.
 */
const attribute = (
  <CardInfoAttrCell width={245} height={33}>
    <picture name="imgSign" skin="star" x={0} y={8} width={18} height={18} />
    <label name="labName" x={26} centerY={0} width={130} height={30} />
    <label name="labAttr" x={120} centerY={0} width={120} height={30} bold />
  </CardInfoAttrCell>
);

/**
 * The panel is 1060 - 262 - 66 = 732 high, while all eleven sections need 104 + 10 × 130 + 10 × 16
 * = 1564, hence the vertical scroll. The seven camp pictures lie on the same spot and differ by
 * name and skin: camp 3 is named `3|3_1` with skin `camp-3`, and camp 0 alone also carries `sp`.
 */
export default (
  <box width={640} height={1060}>
    <picture skin="dialog" left={0} right={0} top={12} bottom={0} />
    <TitlePlate centerX={0} top={0} text="英雄" />
    <picture skin="card-dark" x={60} y={96} width={520} height={150} ground="ink">
      <ItemBox var="imgHead" x={18} y={17} side={116} />
      <label var="labName" x={152} y={16} width={250} height={40} size="head" bold />
      <box var="boxCamp" x={440} y={20} width={56} height={56}>
        <ViewSwitcher />
        {[0, 1, 2, 3, 4, 5, 6].map((camp) => (
          <picture
            name={camp ? `${camp}|${camp}_1` : '0|0_1|sp'}
            skin={`camp-${camp}` as Skin}
            width={56}
            height={56}
          />
        ))}
      </box>
      <label var="labLev" x={152} y={60} width={90} height={32} bold />
      <label var="labType" x={246} y={60} width={70} height={32} tone="soft" />
      <label var="labGrade" x={320} y={60} width={110} height={32} tone="soft" />
      <label x={152} y={100} width={60} height={32} tone="soft" text="战力" />
      <label var="labCP" x={212} y={98} width={220} height={36} size="name" bold tone="notice" />
    </picture>
    <panel var="pContain" x={65} y={262} width={WIDTH} bottom={66} scroll="vertical">
      <Column live var="boxContain" width={WIDTH} gap={16}>
        {section('boxAttr', '属性', 104, [
          <list var="listAttr" y={36} width={WIDTH} height={66} columns={2} gapX={20} gapY={2} cell={attribute} />,
          <Button
            var="btnAttr"
            kind="mist"
            small
            label="全部"
            x={400}
            y={-10}
            width={110}
            height={46}
            labelSize="second"
          />,
        ])}
        {section('boxSkill', '技能', 130, <list var="listSkill" {...row} cell={skill} />)}
        {section('boxEquip', '装备', 130, <list var="listEquip" {...row} cell={gear} />)}
        {section('boxSuperStone', '符文', 130, <list var="listRune" {...row} cell={gear} />)}
        {section(
          'boxJewel',
          <label var="labJewel" width={300} height={30} bold />,
          130,
          <list var="listJewel" {...row} cell={gear} />,
        )}
        {section('boxSuperSkill', '绝学', 130, <list var="listSuperSkill" {...row} cell={skill} />)}
        {section('boxFate', '运势', 130, <list var="listFate" {...row} cell={gear} />)}
        {section('boxGraph', '铭文', 130, <list var="listGraph" {...row} cell={item} />)}
        {section('boxChip', '古玩', 130, <list var="listChip" {...row} scroll="horizontal" cell={item} />)}
        {section('boxSz', '神装', 130, <list var="listSZ" {...row} cell={gear} />)}
        {section('boxBadge', '纹章', 130, <list var="listBadge" {...row} cell={badge} />)}
      </Column>
    </panel>
    <Button var="btnClose" skin="btn-close" right={-10} top={10} />
  </box>
);
