import { LibraryPage } from '../LibraryPage';

export const LabelDemo = () => <LibraryPage title="Labels, Chips & Badges" />;
