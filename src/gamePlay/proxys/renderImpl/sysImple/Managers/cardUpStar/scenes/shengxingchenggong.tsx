import { Change, Risen } from '#scenes/_risen';
import { Portrait } from './_portrait';

export default (
  <Risen
    both={[
      <Portrait name="cardOld" height={280} x={70} y={270}>
        <label
          name="labName"
          left={-40}
          right={-40}
          top={-64}
          height={52}
          size="title"
          brush
          ground="ink"
          textAlign="center"
        />
      </Portrait>,
      <Portrait name="cardNew" height={420} x={370} y={140} />,
    ]}
    facts={[
      <Change label="星级" before="oldStar" after="newStar" y={0} />,
      <Change label="等级上限" before="labLev1" after="labLev2" y={42} />,
    ]}
  />
);
