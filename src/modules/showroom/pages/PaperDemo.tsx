import { LinearLayout } from '@kit/LinearLayout';
import { Paper } from '@kit/Paper';
import { Typography } from '@kit/Typography';
import { LibraryPage } from '../LibraryPage';

const rows = [
  [
    { label: '1', elevation: 0, borderRadius: 4 },
    { label: '2', elevation: 1, borderRadius: 4 },
    { label: '4', elevation: 1, borderRadius: 4 },
    { label: '8', elevation: 1, borderRadius: 8 },
  ],
  [
    { label: '12', elevation: 0, borderRadius: 12 },
    { label: '16', elevation: 1, borderRadius: 16 },
    { label: '24', elevation: 1, borderRadius: 24 },
    { label: '32', elevation: 1, borderRadius: 32 },
  ],
];

const proportional = [
  { label: 'Proportional Paper 2/3', elevation: 1, background: undefined },
  { label: 'Proportional Light Grey Paper 2/3', elevation: 2, background: 'lightGrey' },
] as const;

export const PaperDemo = () => (
  <LibraryPage title="Paper">
    <LinearLayout direction="column" gap={16}>
      {rows.map((papers) => (
        <LinearLayout key={papers[0]?.label} gap={16}>
          {papers.map(({ label, ...look }) => (
            <Paper key={label} spacing={16} {...look}>
              <Typography.Subtitle textAlign="center" numberOfLines={1} adjustsFontSizeToFit>
                {label}
              </Typography.Subtitle>
            </Paper>
          ))}
        </LinearLayout>
      ))}
      {proportional.map(({ label, ...look }) => (
        <Paper
          key={label}
          spacing={16}
          borderRadius={12}
          aspectRatio={1.5}
          alignItems="center"
          justifyContent="center"
          {...look}
        >
          <Typography.Subtitle textAlign="center">{label}</Typography.Subtitle>
        </Paper>
      ))}
    </LinearLayout>
  </LibraryPage>
);
