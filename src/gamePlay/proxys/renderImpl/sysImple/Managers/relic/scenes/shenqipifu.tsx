import { EditorImg } from '#classes';
import { Button, FullPanel, ItemBox, Progress, place, whole } from '#kit';
import { relicTask } from './_task';

/** Skins for relics, one at a time. */
export default (
  <FullPanel title="法器换貌" coins={[]}>
    <picture skin="card-dark" ground="ink" width={678} height={520}>
      <picture skin="burst" centerX={0} y={10} alpha={0.5} />
      <box var="boxModel" x={339} y={330} width={1} height={1} />
      <EditorImg var="imgPic" {...place(199, 110, 280, 280)} />
      <label
        var="imgName"
        left={0}
        right={0}
        y={20}
        height={70}
        size="big"
        brush
        tone="title"
        outline="dark"
        textAlign="center"
      />
      <Button var="btnPre" skin="btn-arrow" x={20} y={220} scaleX={-1} />
      <Button var="btnNext" skin="btn-arrow" x={594} y={220} />
    </picture>
    <richText var="labDesc" height={36} textAlign="center" />
    <box grow>
      <box var="boxActived" {...whole}>
        <label var="labRestT" left={0} right={0} y={30} height={36} tone="soft" textAlign="center" />
        <label
          var="labUsedTip"
          left={0}
          right={0}
          y={110}
          height={40}
          size="name"
          bold
          tone="gain"
          textAlign="center"
        />
        <Button var="btnUse" label="换上" x={229} y={90} />
      </box>
      <box var="boxItemAct" {...whole}>
        <ItemBox var="imgReqItem" x={279} y={10} />
        <label var="labReqItemNum" left={0} right={0} y={138} height={32} bold textAlign="center" />
        <label var="labReqDesc" left={0} right={0} y={176} height={32} tone="soft" textAlign="center" />
        <Button var="btnItemOper" label="激活" x={229} y={222} />
      </box>
      <box var="boxTaskAct" {...whole}>
        <Progress var="progTask" text="labTaskNum" x={0} y={10} width={678} />
        <list var="listTask" x={0} y={50} width={678} height={300} gapY={8} cell={relicTask} />
      </box>
    </box>
  </FullPanel>
);
