import { LibraryPage } from '../LibraryPage';

export const SwipeableDemo = () => <LibraryPage title="Swipeable" />;
