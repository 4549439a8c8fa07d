/*
 * Starts the identity check SDK and keeps its progress in two store flags, loading and
 * initialized. If the SDK is already in the page it is started directly; otherwise its script is
 * added and `start` waits as a global hook. The outcome reaches the caller through the two
 * callbacks.
 */
import { setNuviState } from '../actions/nuvi-state';
import { STATE } from '../constants';
import { readPlain } from '../store/state';
import type { Thunk } from '../store/types';

const { SDK_LOADING, SDK_INITIALIZED } = STATE.UI.ID_VERIFY;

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

/** What the SDK finds in the page and leaves there. */
interface SdkPage {
  acuantConfig?: { path: string };
  onAcuantSdkLoaded?: () => void;
  AcuantJavascriptWebSdk?: {
    initialize: (
      credentials: string,
      endpoint: string,
      callbacks: { onSuccess: () => void; onFail: () => void },
    ) => void;
  };
}

/** Loads and starts the page's identity check, once. */
export function initIdVerifySdk({
  onInitFail,
  onInitSuccess,
  sdkEndpoint,
  sdkFileName = 'AcuantJavascriptWebSdk.min.js',
  sdkFolderPath,
  sdkPassword,
  sdkUsername,
}: IdVerifySettings): Thunk {
  return (dispatch, getState) => {
    // Without complete settings nothing happens, and neither callback runs.
    if (!sdkEndpoint || !sdkFolderPath || !sdkPassword || !sdkUsername) return;
    const page: typeof globalThis & SdkPage = globalThis;

    const start = () => {
      const sdk = page.AcuantJavascriptWebSdk;
      // Read when `start` runs, not when the thunk does, as the script may arrive much later.
      const isStarted = [SDK_LOADING, SDK_INITIALIZED].some(path => readPlain(getState(), path));
      if (!sdk || isStarted) return;
      // Set before `initialize`, so that a second `start` stops at the check above. A failure
      // clears it again, which lets a later call retry.
      dispatch(setNuviState(SDK_LOADING, true));
      sdk.initialize(btoa(`${sdkUsername}:${sdkPassword}`), sdkEndpoint, {
        onSuccess: () => {
          dispatch(setNuviState(SDK_LOADING, false));
          dispatch(setNuviState(SDK_INITIALIZED, true));
          onInitSuccess?.();
        },
        onFail: () => {
          dispatch(setNuviState(SDK_LOADING, false));
          onInitFail?.();
        },
      });
    };

    if (page.AcuantJavascriptWebSdk) {
      start();
      return;
    }
    // The path and the hook have to be in place before the script is added.
    page.acuantConfig = { path: sdkFolderPath };
    page.onAcuantSdkLoaded = start;
    const script = document.createElement('script');
    script.async = true;
    script.src = sdkFolderPath + sdkFileName;
    document.body.append(script);
  };
}

export const nuviTicketsActions = { initIdVerifySdk };
