const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** Android builds the window anew for each of these that the app doesn't handle, and the page that was open is gone. */
const CHANGES = ['fontScale', 'fontWeightAdjustment', 'density', 'locale', 'layoutDirection'];

module.exports = config =>
  withAndroidManifest(config, project => {
    const { $: window } = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
    const handled = window['android:configChanges']?.split('|') ?? [];
    window['android:configChanges'] = [...new Set([...handled, ...CHANGES])].join('|');
    return project;
  });
