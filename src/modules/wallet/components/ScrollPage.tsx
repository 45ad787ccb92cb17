import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Content } from '@kit/Content';
import { Page } from '@kit/Page';
import { ScrollView } from '@kit/ScrollView';

type ScrollPageProps = { title: string; gap?: number; action: ReactNode; children: ReactNode };

/** A page to read, whose action stays in sight. */
export function ScrollPage({ title, gap = 24, action, children }: ScrollPageProps) {
  const { goBack } = useNavigation();
  return (
    <Page.WithHeader title={title} onBackPress={goBack}>
      <Content.WithCTA callToAction={action}>
        <ScrollView>
          <Content windowHorizontalInset topSpacing={24} gap={gap}>
            {children}
          </Content>
        </ScrollView>
      </Content.WithCTA>
    </Page.WithHeader>
  );
}
