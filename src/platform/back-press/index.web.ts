/*
 * Loading it leads both the simulated phone's back event and the browser's button to
 * `pressPhoneBack`.
 */
import { onPhoneEvent } from '../simulated-phone';
import { pressPhoneBack, watchBrowserBack } from './browser-back';

export type { BackPressListener } from './types';
export { addBackPressListener as onBackPress } from './listeners';

onPhoneEvent('app', 'back', pressPhoneBack);
watchBrowserBack();
