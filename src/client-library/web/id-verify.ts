// Filled next.
import type { Thunk } from '../store/types';
import { pendingThunk } from '../actions/pending';

interface IdVerifySettings {
  onInitFail?: () => void;
  onInitSuccess?: () => void;
  sdkEndpoint?: string;
  sdkFileName?: string;
  /** With a slash at its end. */
  sdkFolderPath?: string;
  sdkPassword?: string;
  sdkUsername?: string;
}

/** Loads and starts the page's identity check, once. */
export function initIdVerifySdk(settings: IdVerifySettings): Thunk;
export function initIdVerifySdk() {
  return pendingThunk;
}

export const nuviTicketsActions = { initIdVerifySdk };
