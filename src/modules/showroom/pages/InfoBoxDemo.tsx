import { LibraryPage } from '../LibraryPage';

export const InfoBoxDemo = () => <LibraryPage title="InfoBox" />;
