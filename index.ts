import 'expo'; // loads the parts of the app that are imported when they are first needed
import './src/polyfills';
import './src/app/start';
