import { LibraryPage } from '../LibraryPage';

export const BottomSheetModalDemo = () => <LibraryPage title="Bottom Sheet Modal" />;
