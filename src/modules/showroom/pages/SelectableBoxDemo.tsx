import { LibraryPage } from '../LibraryPage';

export const SelectableBoxDemo = () => <LibraryPage title="SelectableBox" />;
