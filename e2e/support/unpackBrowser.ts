import { unpackBrowser } from './browser';

void unpackBrowser();
