// The phone may run the app for one of these without showing it: then nothing else is loaded.
import '@/platform/geofences';
import '@/platform/notifications';

// Before the router looks where it starts.
import '@/navigation/redirect-launch';

import './router';
