/*
 * Lays out the dialog of one floor: the foes between two arrows, the power compared, the records,
 * and below them the rewards with two buttons. All down to the records has a fixed place, while
 * boxLower stretches from 566 to 56 above the bottom, so another dialog height changes only the
 * room for rewards. At 982 that box is 360 high and its list 212. Hiding boxCp or boxRecords
 * leaves a gap unless boxLower's top is moved as well.
 */
import { FoeCell, ModelBox } from '#classes';
import { Button, ItemBox, PlacedDialog, place, whole } from '#kit';
import itemCell from '#scenes/itemCell';

/**
 * Three columns take 316 of the list's 320 and two rows 208 of its 212, so the six seats that
 * foesOf gives show without scrolling.
 */
const foe = (
  <FoeCell width={100} height={100}>
    <picture skin="cell-empty-dark" {...whole} />
    <ItemBox name="ctn" side={100} />
  </FoeCell>
);

/**
 * A caption with its number beside it. Despite its name, value isn't shown: it becomes the var of
 * the second label, through which code sets the text, so each use needs one of its own.
 */
const Power = ({ x, label, value }: { x: number; label: string; value: string }) => (
  <box {...place(x, 0, 260, 40)}>
    <label {...place(0, 6, 110, 28)} tone="soft" text={label} />
    <label var={value} {...place(112, 2, 148, 36)} size="name" bold />
  </box>
);

/** A floor before its battle. */
export default (
  <PlacedDialog width={680} height={982} titleVar="labFloor">
    <picture skin="card-dark" {...place(56, 100, 568, 278)} ground="ink">
      <box var="boxModel" x={112} y={236} width={1} height={1} scaleX={0.8} scaleY={0.8}>
        <ModelBox flip />
      </box>
      <label var="boxZhenfa" {...place(20, 16, 180, 30)} size="second" bold tone="gilt" />
      <label var="labTeam" {...place(222, 10, 320, 28)} size="second" bold tone="notice" textAlign="center" />
      <list var="listCard" cell={foe} columns={3} rows={2} gapX={8} gapY={8} {...place(222, 42, 320, 212)} />
      <Button var="btnPrev" skin="btn-arrow" x={184} y={112} width={52} height={52} scaleX={-1} />
      <Button var="btnNext" skin="btn-arrow" x={532} y={112} width={52} height={52} />
    </picture>
    <box var="boxCp" {...place(70, 394, 540, 40)}>
      <Power x={0} label="推荐战力" value="labRecCP" />
      <Power x={280} label="我方战力" value="labMyCP" />
    </box>
    <picture skin="card" var="boxRecords" {...place(56, 446, 568, 108)}>
      <label {...place(22, 16, 110, 32)} tone="soft" text="最快通关" />
      <label var="labFastest" {...place(136, 16, 270, 32)} bold />
      <label {...place(22, 58, 110, 32)} tone="soft" text="最低战力" />
      <label var="labLowCP" {...place(136, 58, 270, 32)} bold />
      <Button var="btnView" kind="mist" small x={404} y={18} label="回放" />
    </picture>
    <box var="boxLower" x={0} top={566} bottom={56} width={680} mouseThrough>
      <label var="labTip" {...place(56, 0, 568, 32)} size="name" bold textAlign="center" />
      <list
        centred
        var="listRwd"
        cell={itemCell}
        columns={5}
        gapX={12}
        gapY={12}
        scroll="vertical"
        x={64}
        top={44}
        bottom={104}
        width={552}
      />
      <Button var="btnWipe" kind="neutral" x={96} bottom={0} width={220} />
      <Button var="btnCha" x={364} bottom={0} width={220} label="挑战" />
    </box>
  </PlacedDialog>
);
