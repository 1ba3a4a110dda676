/*
 * Lays out the page of looks: a large figure with its name, and a sheet with the attributes of a
 * look, a row of cards and the action for the chosen one. Several parts share a place and are
 * meant to take turns: listAttr with labNil, and btnAct with btnWear.
 */
import { AttrCell, EditorImg, ZhuJueSkinBox } from '#classes';
import { Button, FootSheet, RedDot } from '#kit';
import { SkinCard } from '#scenes/_skinCard';

/**
 * Used for the sheet and for the figure, which must move together. The figure stands at 444 - 110
 * = 334 from the bottom, so its lowest 110 lie behind the sheet, which is drawn later.
 */
const SHEET = 444;

/**
 * A card of listSkin with a red dot of its own, which SkinCard takes as a child.
 */
const look = (
  <SkinCard as={ZhuJueSkinBox}>
    <RedDot name="tip" right={0} top={4} />
  </SkinCard>
);

/**
 * Name above value, 28 + 32 = 60 high. Three of them with gaps of 10 take 470 of the 480 that
 * listAttr has.
 */
const attr = (
  <AttrCell width={150} height={60}>
    <label name="labName" x={4} y={0} width={140} height={28} size="second" tone="soft" />
    <label name="labAttr" x={4} y={28} width={140} height={32} size="name" bold tone="gain" />
  </AttrCell>
);

/** The main character tries on what there is. */
export default (
  <box width={750} height={1238} top={0} bottom={0} ground="ink" mouseThrough>
    <EditorImg var="imgFigure" x={117} bottom={SHEET - 110} width={516} height={686} />
    <label
      var="labName"
      x={24}
      y={160}
      width={84}
      height={420}
      size="ribbon"
      brush
      outline="dark"
      tone="title"
      wrap
      textAlign="center"
    />
    <FootSheet high={SHEET}>
      <picture skin="card" x={30} y={22} width={690} height={84}>
        <label x={22} y={10} width={160} height={32} bold text="拥有即得" />
        <label x={22} y={42} width={160} height={28} size="note" tone="soft" text="穿不穿都生效" />
        <list var="listAttr" cell={attr} x={190} y={12} width={480} height={60} columns={3} gapX={10} />
        <label
          var="labNil"
          x={190}
          y={12}
          width={480}
          height={60}
          tone="soft"
          textAlign="center"
          text="这是本来的样子"
        />
      </picture>
      <list
        var="listSkin"
        cell={look}
        x={36}
        y={112}
        width={678}
        height={206}
        gapX={20}
        scroll="horizontal"
        selectEnabled
      />
      <Button var="btnAct" kind="gold" label="激活" centerX={0} y={336} width={260} visible={false} />
      <Button var="btnWear" label="穿上" centerX={0} y={336} width={260} visible={false} />
      <label var="labState" left={40} right={40} y={356} height={36} tone="soft" textAlign="center" />
    </FootSheet>
  </box>
);
