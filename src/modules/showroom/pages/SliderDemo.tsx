import { type ComponentProps, useState } from 'react';
import { Content } from '@kit/Content';
import { LinearLayout } from '@kit/LinearLayout';
import { Slider } from '@kit/Slider';
import { Typography } from '@kit/Typography';
import { LibraryPage } from '../LibraryPage';

const Example = ({ caption, ...slider }: ComponentProps<typeof Slider> & { caption: string }) => (
  <Content>
    <Typography.Caption foreground="middleGrey">{caption}</Typography.Caption>
    <Slider aria-label={caption} {...slider} />
    <Typography.Caption foreground="middleGrey">Value: {slider.value}</Typography.Caption>
  </Content>
);

export function SliderDemo() {
  const [value1, onValueChange1] = useState(0.2);
  const [value2, onValueChange2] = useState(2);
  return (
    <LibraryPage title="Slider">
      <LinearLayout direction="column" gap={32}>
        <Example caption="Slider—From 0 to 1" value={value1} onValueChange={onValueChange1} />
        <Example
          caption="Slider—From 0 to 5, step 1"
          value={value2}
          minimumValue={0}
          maximumValue={5}
          step={1}
          onValueChange={onValueChange2}
        />
        <Example caption="Slider—Disabled" value={3} minimumValue={0} maximumValue={5} step={1} disabled />
      </LinearLayout>
    </LibraryPage>
  );
}
