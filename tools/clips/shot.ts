// The page behind `npm run shot`.
import { contactSheet } from './stills';

Object.assign(window, { contactSheet });
