import { LibraryPage } from '../LibraryPage';

export const TavoChartDemo = () => <LibraryPage title="New Tavo Chart" />;
