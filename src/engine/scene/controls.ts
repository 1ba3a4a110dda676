import { Box } from '../container/Box';
import { HBox } from '../container/HBox';
import { List } from '../container/List';
import { Panel } from '../container/Panel';
import { VBox } from '../container/VBox';
import { Button } from '../control/Button';
import { CheckBox } from '../control/CheckBox';
import { Picture } from '../control/Picture';
import { ProgressBar } from '../control/ProgressBar';
import { Radio } from '../control/Radio';
import { RadioGroup } from '../control/RadioGroup';
import { Slider } from '../control/Slider';
import { TabBar } from '../control/TabBar';
import { onReset } from '../core/reset';
import { Sprite } from '../display/Sprite';
import { BitmapLabel } from '../text/BitmapLabel';
import { Label } from '../text/Label';
import { RichText } from '../text/RichText';
import { TextInput } from '../text/TextInput';
import { scenes } from './Scenes';
import { View } from './View';

/** The engine's classes by the names that scenes have for them. */
const controls = {
  BitmapLabel,
  Box,
  Button,
  CheckBox,
  HBox,
  Label,
  List,
  Panel,
  Picture,
  ProgressBar,
  Radio,
  RadioGroup,
  RichText,
  Slider,
  Sprite,
  TabBar,
  TextInput,
  VBox,
  View,
};

function register(): void {
  for (const [name, type] of Object.entries(controls)) scenes.registerClass(name, type);
}

// Lists build their cells by `scenes`, which therefore can't import them.
register();
onReset(register);
