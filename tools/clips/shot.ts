// The page behind `npm run shot`.
import { contactSheet, loadPictures } from './stills';

Object.assign(window, { contactSheet, ready: loadPictures() });
