import { LibraryPage } from '../LibraryPage';

export const DeprecatedIconsDemo = () => <LibraryPage title="Deprecated Icons" />;
