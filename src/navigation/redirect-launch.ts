/*
 * Hands `redirectLaunch` the rule of `redirectSystemPath`, with each path taken as initial.
 */
import { redirectLaunch } from '@/platform/app';
import { redirectSystemPath } from './launch-link';

redirectLaunch(path => redirectSystemPath({ path, initial: true }));
