import { LibraryPage } from '../LibraryPage';

export const BannerDemo = () => <LibraryPage title="Banner" />;
