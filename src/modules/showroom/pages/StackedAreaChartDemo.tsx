import { Content } from '@kit/Content';
import { LibraryPage } from '../LibraryPage';
import { StackedAreaChartBasic } from './StackedAreaChartDemo/StackedAreaChartBasic';
import { StackedAreaChartCustomXAxis } from './StackedAreaChartDemo/StackedAreaChartCustomXAxis';
import { StackedAreaChartYAxis } from './StackedAreaChartDemo/StackedAreaChartYAxis';

export const StackedAreaChartDemo = () => (
  <LibraryPage title="Stacked Area Chart" spacing={0} windowHorizontalInset={false}>
    <Content bottomSpacing={24}>
      <StackedAreaChartBasic />
    </Content>
    <Content bottomSpacing={24} windowHorizontalInset>
      <StackedAreaChartYAxis />
    </Content>
    <Content bottomSpacing={24} windowHorizontalInset>
      <StackedAreaChartCustomXAxis />
    </Content>
  </LibraryPage>
);
