import { Overlay } from '#kit';

const card = { left: 75, width: 600 };

/** An assistant talks: what was said before slides down below the newest words. */
export default (
  <Overlay decoration="维持">
    <box var="boxInfo" {...card} top={330} height={620}>
      <box var="boxPastWords" x={0} y={110} width={600} height={1} />
      <list
        var="listPastWords"
        x={0}
        y={0}
        width={600}
        height={1}
        visible={false}
        cell={<box width={600} height={1} />}
      />
      <box var="boxCurWords" x={0} y={0} width={600} height={100}>
        <picture var="imgCurWords" skin="card-parchment" x={0} y={0} width={600} height={100} />
        <richText var="labCurWords" x={34} y={24} width={532} height={50} size="name" color="#55322F" />
      </box>
    </box>
  </Overlay>
);
