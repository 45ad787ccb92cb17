import type { ComponentProps } from 'react';
import { LinearLayout } from '@kit/LinearLayout';
import { Paper } from '@kit/Paper';
import { Typography } from '@kit/Typography';
import { LibraryPage } from '../LibraryPage';
import { Section } from '../Section';

type Template = ComponentProps<typeof LinearLayout>['template'];
const wide = (value: number) => ({ type: 'px', value }) as const;

const templates: { template: Template; labels: string[] }[] = [
  { template: [2, 1], labels: ['2', '1'] },
  { template: [1, 2, 1], labels: ['1', '2', '1'] },
  { template: [wide(128), 1, 1], labels: ['128px', '1', '1'] },
  { template: [2, wide(128), 1], labels: ['2', '128px', '1'] },
];

const justifications = [
  { justifyContent: 'flex-start', labels: ['flex-start'] },
  { justifyContent: 'center', labels: ['center'] },
  { justifyContent: 'flex-end', labels: ['flex-end'] },
  { justifyContent: 'space-evenly', labels: ['space', 'evenly'] },
  { justifyContent: 'space-around', labels: ['space', 'around'] },
  { justifyContent: 'space-between', labels: ['space', 'between'] },
] as const;

const boxes = (labels: readonly string[]) =>
  labels.map((label, index) => (
    <Paper key={index} elevation={1} spacing={16}>
      <Typography.Subtitle textAlign="center" numberOfLines={1} adjustsFontSizeToFit>
        {label}
      </Typography.Subtitle>
    </Paper>
  ));
const repeated = (count: number) => boxes(Array<string>(count).fill(String(count)));

export const GridSystemDemo = () => (
  <LibraryPage title="Grid System">
    <LinearLayout direction="column" gap={32}>
      <Paper elevation={1} style={{ height: 360, padding: 16 }}>
        <LinearLayout direction="column" flex={1} justifyContent="center" gap={16}>
          {['Top', 'Middle', 'Bottom'].map((place) => (
            <Paper key={place} elevation={1} spacing={16}>
              <Typography.Body>{place}</Typography.Body>
            </Paper>
          ))}
        </LinearLayout>
      </Paper>
      <Section caption="Linear Layout" gap={16}>
        {[1, 2, 3, 4, 5].map((count) => (
          <LinearLayout key={count} gap={16}>
            {repeated(count)}
          </LinearLayout>
        ))}
      </Section>
      <Section caption="Linear Layout—Vertical" gap={16}>
        <LinearLayout gap={16}>
          {[1, 2, 3].map((count) => (
            <LinearLayout key={count} direction="column" gap={16}>
              {repeated(count)}
            </LinearLayout>
          ))}
        </LinearLayout>
      </Section>
      <Section caption="Linear Layout—Template" gap={16}>
        {templates.map(({ template, labels }) => (
          <LinearLayout key={labels.join()} gap={16} template={template}>
            {boxes(labels)}
          </LinearLayout>
        ))}
      </Section>
      <Section caption="Linear Layout—Justification" gap={16}>
        {justifications.map(({ justifyContent, labels }) => (
          <LinearLayout
            key={justifyContent}
            gap={16}
            justifyContent={justifyContent}
            template={labels.map(() => wide(256 / labels.length))}
          >
            {boxes(labels)}
          </LinearLayout>
        ))}
      </Section>
    </LinearLayout>
  </LibraryPage>
);
