/*
 * Holds the test IDs of the bullet row and the margins of its bullet.
 */
import { StyleSheet } from 'react-native';

import { Spacing } from '../../theme';

export const BulletTextIDs = {
  BulletText_Container: 'BulletText_Container',
  BulletText_Bullet: 'BulletText_Bullet',
} as const;

export const bulletTextStyles = StyleSheet.create({
  bullet: { marginLeft: Spacing.nano, marginRight: Spacing.nano },
});
