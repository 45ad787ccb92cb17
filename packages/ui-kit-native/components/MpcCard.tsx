import type { ReactNode } from 'react';
import { CardFrame, type CardFrameProps } from './Card/CardFrame';
import { Content } from './Content';
import { Typography, type TypographyProps } from './Typography';

type MpcCardProps = Omit<CardFrameProps, 'alignButtonRight'> & {
  title?: string;
  description?: string;
  descriptionProps?: TypographyProps;
  /** Beside the texts, but never on a small card. */
  illustration?: ReactNode;
  /** Above the texts. */
  illustrationTopLeft?: ReactNode;
  contentSpacing?: number;
};

/** The card of the MPC vault, whose key is split between several parties. */
export const MpcCard = ({
  title,
  description,
  descriptionProps,
  illustration,
  illustrationTopLeft,
  contentSpacing,
  ...frameProps
}: MpcCardProps) => (
  <CardFrame {...frameProps} buttonSize="M">
    <Content flex={1} flexGrow={1} spacing={contentSpacing || 16}>
      {illustrationTopLeft && <Content>{illustrationTopLeft}</Content>}
      <Content flexDirection="row" alignItems="center">
        <Content flex={1}>
          <Typography.Body fontWeight="semiBold" fontSize={16} lineHeight={22.4}>
            {title}
          </Typography.Body>
          <Typography.SmallBody
            {...(frameProps.size === 'M'
              ? { foreground: 'subtitleText', fontSize: 15, lineHeight: 30 }
              : { fontSize: 14, lineHeight: 19.6, textAlign: 'left' })}
            {...descriptionProps}
          >
            {description}
          </Typography.SmallBody>
        </Content>
        {illustration && frameProps.size !== 'S' && <Content>{illustration}</Content>}
      </Content>
    </Content>
  </CardFrame>
);
