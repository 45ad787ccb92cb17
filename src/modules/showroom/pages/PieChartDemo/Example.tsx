import type { ReactNode } from 'react';
import { Content } from '@kit/Content';
import { Typography } from '@kit/Typography';

export const Example = ({ title, children }: { title: string; children: ReactNode }) => (
  <Content bottomSpacing={24}>
    <Content bottomSpacing={8}>
      <Typography.Body>{title}</Typography.Body>
    </Content>
    {children}
  </Content>
);

export const Explanation = ({ children, notation }: { children: string; notation?: string }) => (
  <Content bottomSpacing={8}>
    <Typography.Small foregroundAlpha={0.6}>{children}</Typography.Small>
    {notation && (
      <Content topSpacing={4}>
        <Typography.Small foregroundAlpha={0.4}>{notation}</Typography.Small>
      </Content>
    )}
  </Content>
);

export const Chart = ({ children }: { children: ReactNode }) => (
  <Content topSpacing={16} bottomSpacing={16}>
    {children}
  </Content>
);

export const ChartPair = ({ children: [left, right] }: { children: [ReactNode, ReactNode] }) => (
  <Content topSpacing={16} bottomSpacing={16} flexDirection="row">
    <Content flex={1}>{left}</Content>
    <Content flex={1}>{right}</Content>
  </Content>
);
