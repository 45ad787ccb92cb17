import { LibraryPage } from '../LibraryPage';

export const PieChartDemo = () => <LibraryPage title="Pie Chart" />;
