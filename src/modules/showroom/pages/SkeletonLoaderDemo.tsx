import { LibraryPage } from '../LibraryPage';

export const SkeletonLoaderDemo = () => <LibraryPage title="Skeleton Loader" />;
