import type { ReactNode } from 'react';
import { Badge } from '@kit/Badge';
import { Chip } from '@kit/Chip';
import { Content } from '@kit/Content';
import { Label } from '@kit/Label';
import { Padding } from '@kit/Padding';
import { Status } from '@kit/Status';
import { Tag } from '@kit/Tag';
import { Typography } from '@kit/Typography';
import { LibraryPage } from '../LibraryPage';

const doNothing = () => {};

const Section = ({ headline, children }: { headline: string; children: ReactNode }) => (
  <>
    <Typography.Caption foreground="middleGrey">{headline}</Typography.Caption>
    <Padding paddingVertical={8}>
      <Content alignItems="flex-start" gap={8}>
        {children}
      </Content>
    </Padding>
  </>
);

export const LabelDemo = () => (
  <LibraryPage title="Labels, Chips & Badges">
    <Section headline="Labels">
      <Label size="L" isActive onPress={doNothing}>
        Large, Active
      </Label>
      <Label size="L" onPress={doNothing}>
        Large, Inactive
      </Label>
      <Label size="S" isActive onPress={doNothing}>
        Small, Active
      </Label>
      <Label size="S" onPress={doNothing}>
        Small, Inactive
      </Label>
      <Label size="L" isActive>
        not pressable
      </Label>
    </Section>
    <Section headline="Status">
      <Status type="success" onPress={doNothing}>
        Success
      </Status>
      <Status type="warning" onPress={doNothing}>
        Warning
      </Status>
      <Status type="error" onPress={doNothing}>
        Error
      </Status>
      <Status type="unknown" onPress={doNothing}>
        Unknown
      </Status>
      <Status type="unknown">not pressable</Status>
    </Section>
    <Section headline="Chips">
      <Chip size="L" onPress={doNothing}>
        Large
      </Chip>
      <Chip size="S" onPress={doNothing}>
        Small
      </Chip>
      <Chip size="L">not pressable</Chip>
    </Section>
    <Section headline="Badges">
      <Badge size="L" type="filled" onPress={doNothing}>
        1
      </Badge>
      <Badge size="S" type="filled" onPress={doNothing}>
        1
      </Badge>
      <Badge size="L" type="outlined" onPress={doNothing}>
        1
      </Badge>
      <Badge size="S" type="outlined" onPress={doNothing}>
        1
      </Badge>
      <Badge size="L" type="filled">
        0
      </Badge>
    </Section>
    <Section headline="Tags">
      <Tag onPress={doNothing}>canal</Tag>
      <Tag>not pressable</Tag>
    </Section>
  </LibraryPage>
);
