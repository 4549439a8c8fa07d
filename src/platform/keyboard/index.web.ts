// A browser makes room for its keyboard by itself.
export { Fragment as FollowKeyboard, Fragment as KeyboardProvider } from 'react';
export {
  ScrollView as KeyboardAwareScrollView,
  View as KeyboardAvoidingView,
  View as KeyboardStickyView,
} from 'react-native';
