import { LibraryPage } from '../LibraryPage';

export const StackedAreaChartDemo = () => <LibraryPage title="Stacked Area Chart" />;
