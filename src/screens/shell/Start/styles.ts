import { StyleSheet } from 'react-native';

import { Colors, textStyles } from '@/design-system/theme';

export const lightColors = { page: Colors.primary1, road: Colors.primary2 };
export const darkColors = { page: Colors.primaryBlack, road: Colors.primary2 };

export const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'space-between',
    padding: 40,
    overflow: 'hidden',
  },
  // The K of the logo again, running out of the page like a road.
  road: {
    position: 'absolute',
    top: '34%',
    left: 40,
    width: 460,
    height: 460,
  },
  logo: {
    marginTop: '25%',
    width: 219,
    height: 48,
  },
  version: {
    ...textStyles.bodySm,
    color: Colors.primaryWhite,
  },
});
