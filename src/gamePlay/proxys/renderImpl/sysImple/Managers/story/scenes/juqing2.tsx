import { StoryPictures } from './_story';

/** The player keeps what fell into the boat. */
export default (
  <StoryPictures
    name="piece"
    lines={[
      ['天亮时，雾退到了堤脚。', '那片铜还是热的。'],
      ['你轻轻敲了一下。', '很小的一声，雾让开一步。'],
      ['雾里有人应你。', '一个，又一个。'],
      ['渡口缺一个守钟人。', '名字空着，等你来填。'],
    ]}
  />
);
