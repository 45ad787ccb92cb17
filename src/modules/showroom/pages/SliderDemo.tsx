import { LibraryPage } from '../LibraryPage';

export const SliderDemo = () => <LibraryPage title="Slider" />;
