import { Overlay, place, Ribbon } from '#kit';
import { PetModel, petSkill } from './_pet';

/** A pet has come. */
export default (
  <Overlay mouseThrough={false} mouseEnabled ground="ink">
    <box name="boxAll" centerX={0} centerY={0} width={750} height={900} mouseThrough>
      <picture skin="band" left={0} right={0} top={60} height={800} />
      <panel {...place(0, 60, 750, 478)} mouseThrough>
        <picture skin="ui/combat/wonField.webp" {...place(-168, 0, 1086, 478)} />
        <picture var="imgBurst" skin="burst" x={375} y={255} anchorX={0.5} anchorY={0.5} alpha={0.6} />
      </panel>
      <Ribbon text="灵宠来了" top={0} />
      <box var="boxShine" x={375} y={476} width={1} height={1} scaleX={2} scaleY={2} />
      <PetModel var="boxPetModel" x={375} y={476} side={340} />
      <label
        var="labZhanLingName"
        {...place(75, 536, 600, 70)}
        size="big"
        brush
        tone="title"
        outline="dark"
        textAlign="center"
      />
      <list
        centred
        var="listSkill"
        cell={petSkill}
        centerX={0}
        y={626}
        width={456}
        height={124}
        columns={4}
        gapX={12}
      />
      <label {...place(0, 800, 750, 32)} size="second" tone="soft" textAlign="center" text="点击任意处继续" />
    </box>
  </Overlay>
);
