import { type ComponentType, memo, type ReactNode } from 'react';
import { Button, type ButtonProps } from '@kit/Button';
import { Content } from '@kit/Content';
import { useKeyboardInfo } from '@kit/layout/useKeyboardInfo';
import { Page } from '@kit/Page';
import { ProgressBar } from '@kit/ProgressBar';
import { ScrollView } from '@kit/ScrollView';
import type { ScrollViewProps } from '@kit/ScrollView/ScrollViewBase';
import { Typography } from '@kit/Typography';
import { CardsOnboardingAppBar } from './CardsOnboardingAppBar';

type TitleProps = { pageTitle?: ReactNode; subtitle?: ReactNode };

type CardsOnboardingPageProps = TitleProps & {
  /** From 0 to 1. */
  progress?: number;
  showProgressBar?: boolean;
  /** Stands in the place of the progress bar. */
  pageHeader?: string;
  goBack?: () => void;
  goToBeginning?: () => void;
  /** Draws the titles in its own way. */
  PageTitleSubtitle?: ComponentType<TitleProps>;
  children?: ReactNode;
  isScrollEnabled?: boolean;
  scrollViewProps?: ScrollViewProps;
  /** Below what scrolls. */
  footerContent?: ReactNode;
  /** The call to action. It stands above the keyboard while that is open. */
  keyboardAvoidingButton?: ButtonProps;
  /** Takes the place of the call to action. */
  keyboardAvoidingCustom?: ReactNode;
  additionalButtonContent?: ReactNode;
  /** Outside the page's margins. */
  additionalContent?: ReactNode;
};

export const createOnboardingPageTitleSubtitle = (pageTitle: ReactNode, subtitle?: ReactNode, bottomSpacing = 0) => (
  <Content gap={8} bottomSpacing={bottomSpacing} testID="onboarding-title-subtitle">
    {typeof pageTitle === 'string' ? <Typography.Header4>{pageTitle}</Typography.Header4> : pageTitle}
    {subtitle}
  </Content>
);

/** A step of the card account's onboarding, and the frame of other short flows. */
export const CardsOnboardingPage = memo(function CardsOnboardingPage({
  progress,
  showProgressBar = true,
  pageHeader,
  goBack,
  goToBeginning,
  pageTitle,
  subtitle,
  PageTitleSubtitle,
  children,
  isScrollEnabled = true,
  scrollViewProps,
  footerContent,
  keyboardAvoidingButton,
  keyboardAvoidingCustom,
  additionalButtonContent,
  additionalContent,
}: CardsOnboardingPageProps) {
  const { isKeyboardOpened } = useKeyboardInfo();
  return (
    <Page
      statusBarForeground="dark"
      keyboardButtonProps={keyboardAvoidingButton}
      keyboardAvoidingCustom={keyboardAvoidingCustom}
    >
      <CardsOnboardingAppBar onPressBack={goBack} onClosePress={goToBeginning}>
        {showProgressBar ? (
          <ProgressBar progress={progress} testID="onboarding-app-bar-progress-bar" />
        ) : (
          pageHeader && (
            <Typography.Body fontWeight="semiBold" textAlign="center">
              {pageHeader}
            </Typography.Body>
          )
        )}
      </CardsOnboardingAppBar>
      <Content
        flex={1}
        topSpacing={8}
        leftSpacing={24}
        rightSpacing={24}
        bottomSpacing={isKeyboardOpened || footerContent ? 0 : 24}
      >
        <ScrollView scrollEnabled={isScrollEnabled} keyboardShouldPersistTaps="handled" {...scrollViewProps}>
          {PageTitleSubtitle ? (
            <PageTitleSubtitle pageTitle={pageTitle} subtitle={subtitle} />
          ) : (
            pageTitle && createOnboardingPageTitleSubtitle(pageTitle, subtitle, 24)
          )}
          {children}
        </ScrollView>
        {footerContent}
        {!isKeyboardOpened && (
          <>
            {keyboardAvoidingButton && (
              <Content topMargin={12}>
                <Button {...keyboardAvoidingButton} size="L" testID="onboarding-continue-cta-button" />
              </Content>
            )}
            {keyboardAvoidingCustom}
            {additionalButtonContent}
          </>
        )}
      </Content>
      {additionalContent}
    </Page>
  );
});
