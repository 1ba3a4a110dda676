/*
 * Lays out the sheet on which arts are put into a line-up. The dark card on top holds the model
 * and listAddDow with its three places, and listMyDow below offers the arts to choose from. Both
 * lists take their cells from the constants here, whose named parts are filled from outside. The
 * label imgNothing is laid free over the lower list, whose own empty text is blank, so the notice
 * for no arts comes from that label.
 */
import { EditorImg, ZhuJueAddDowCell, ZhuJueDowIconCell } from '#classes';
import { Button, Caption, FullList, place, SmallSheet, whole } from '#kit';
import { ArtStars, artFace } from './_art';

/**
 * One place of the line-up. Three of them, 100 high without a gap, fill the 300 of the list; the
 * card inside is 92 high, which leaves 8 between neighbours. The box lock covers the same spot as
 * add, icon and dowName, so a place shows either its lock or its content.
 */
const slot = (
  <ZhuJueAddDowCell width={390} height={100} ground="ink" mouseEnabled>
    <picture skin="card-dark" {...place(0, 4, 390, 92)} />
    <picture name="imgBgNum" skin="badge" {...place(12, 32, 36, 36)}>
      <Caption name="lblNum" {...whole} size="second" />
    </picture>
    <picture skin="btn-round" {...place(62, 14, 72, 72)} />
    <picture name="add" skin="btn-plus" {...place(78, 30, 40, 40)} />
    <EditorImg name="icon" {...place(66, 18, 64, 64)} />
    <label name="dowName" {...place(150, 32, 230, 36)} size="name" bold />
    <box name="lock" {...place(62, 14, 320, 72)}>
      <picture skin="lock" {...place(16, 14, 40, 40)} />
      <label name="lockTip" {...place(88, 18, 230, 36)} tone="soft" />
    </box>
  </ZhuJueAddDowCell>
);

/**
 * Shared by add and del, which lie on the same spot, so one of the two has to be hidden. The place
 * is centred: 30 + 156 + 30 = 216.
 */
const button = { small: true, ...place(30, 202, 156, 72) } as const;

/**
 * One art to choose. The label used is centred on the same height as the buttons, 220 + 18 = 202 +
 * 36 = 238, and stands in for them.
 */
const art = (
  <ZhuJueDowIconCell width={216} height={286} mouseEnabled>
    <picture skin="card" {...whole} />
    {artFace(53, 16, 110)}
    <Caption name="lev" x={53} y={98} width={102} height={26} size="second" textAlign="right" />
    <label name="dowName" x={0} y={130} width={216} height={32} size="name" bold textAlign="center" />
    <ArtStars name="listStar" x={43} y={166} />
    <picture name="placed" skin="check-on" {...place(48, 8, 44, 44)} visible={false} />
    <Button name="add" kind="neutral" {...button} label="上阵" />
    <Button name="del" kind="neutral" {...button} label="取下" />
    <label name="used" {...place(0, 220, 216, 36)} tone="soft" textAlign="center" text="不能再用" visible={false} />
  </ZhuJueDowIconCell>
);

/** The arts of a line-up, over its editor. */
export default (
  <SmallSheet title="道法上阵" height={1160}>
    <picture skin="card-dark" width={678} height={332} ground="ink">
      <box var="boxModel" x={140} y={290} width={1} height={1} scaleX={1} scaleY={1} />
      <Button
        var="btnSkin"
        skin="btn-round"
        x={14}
        y={14}
        width={72}
        height={72}
        label="装扮"
        labelSize="note"
        labelTone="gilt"
      />
      <list var="listAddDow" cell={slot} x={268} y={16} width={390} height={300} columns={1} rows={3} gapY={0} />
    </picture>
    <label size="second" tone="soft" textAlign="center" text="按住上面的道法可以换位置，三号位最先施放" />
    <FullList var="listMyDow" cell={art} columns={3} gapX={15} gapY={14} empty="" />
    <label
      var="imgNothing"
      free
      left={0}
      right={0}
      top={640}
      height={40}
      tone="soft"
      textAlign="center"
      text="还没有激活的道法"
    />
  </SmallSheet>
);
