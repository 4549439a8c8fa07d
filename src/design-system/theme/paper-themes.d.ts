/** The kit's index has these too, but loads all of its components with them. */
declare module 'react-native-paper/lib/module/styles/themes' {
  export { MD3DarkTheme, MD3LightTheme } from 'react-native-paper';
}

/** The host alone loads no theme. Both have to come from here: to the index's own portal this host is a stranger. */
declare module 'react-native-paper/lib/module/components/Portal/PortalHost' {
  import { Portal } from 'react-native-paper';

  export default Portal.Host;
}

declare module 'react-native-paper/lib/module/components/Portal/Portal' {
  export { Portal as default } from 'react-native-paper';
}
