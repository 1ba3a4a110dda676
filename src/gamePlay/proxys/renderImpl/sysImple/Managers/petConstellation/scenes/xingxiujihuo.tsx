import { Constellation } from './_constellation';
import { Gained } from './_gained';

/** A constellation is lit. */
export default (
  <Gained title="星宿点亮">
    <Constellation var="boxXingxiu" side={200} bare centerX={0} centerY={-20} />
    <label
      var="labName"
      centerX={0}
      centerY={130}
      width={500}
      height={56}
      size="title"
      brush
      tone="title"
      outline="dark"
      textAlign="center"
    />
  </Gained>
);
