/*
 * Script that calls unpackBrowser as soon as it is run.
 */
import { unpackBrowser } from './browser';

unpackBrowser();
