import { useIntl } from 'react-intl';
import { View } from 'react-native';
import { SuccessCircle } from '@kit/Icons/SuccessCircle';
import { GreenRectangle } from '@kit/illustrations/GreenRectangle';
import { GreyRectangle } from '@kit/illustrations/GreyRectangle';
import { themeColors } from '@kit/tokens/themes';
import { Typography } from '@kit/Typography';

type StepContentProps = { step: { header: string; text: string }; isDone: boolean; isLast: boolean };

/** A step with its mark, and the line that leads to the next one. */
export function StepContent({ step: { header, text }, isDone, isLast }: StepContentProps) {
  const done = useIntl().formatMessage({ id: 'JXdbo8', defaultMessage: 'Done' });
  const foreground = isDone ? 'black' : 'middleToDarkGrey';
  const Line = isDone ? GreenRectangle : GreyRectangle;
  const mark = isDone
    ? { width: 36, height: 36, strokeColor: themeColors.graphs.green }
    : { width: 35, height: 34, strokeColor: themeColors.button.primaryIconDisable };
  return (
    <View accessible>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>
        <View
          role={isDone ? 'img' : undefined}
          aria-label={isDone ? done : undefined}
          collapsable={!isDone}
          style={{ width: 36, alignItems: 'center' }}
        >
          <SuccessCircle.Drawing {...mark} strokeWidth={2} />
        </View>
        <View style={{ flex: 1 }}>
          <Typography.SmallBody foreground={foreground}>{header}</Typography.SmallBody>
          <Typography.Body foreground={foreground} fontWeight="semiBold">
            {text}
          </Typography.Body>
        </View>
      </View>
      {!isLast && (
        <View style={{ width: 36, alignItems: 'center', paddingVertical: 4 }}>
          <Line />
        </View>
      )}
    </View>
  );
}
