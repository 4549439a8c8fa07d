/*
 * Collects the style sheets that components and screens share into one object, keyed by family,
 * which also reaches them as `component` of the app theme. The sheets are built once, as the
 * module loads, from fixed colours and sizes, so a change of mode leaves them as they are. Several
 * entries are layers to be combined, and in a React Native style array the later one wins:
 * `button.container` sets a vertical padding of 16, and `button.small` placed after it brings that
 * down to 8. `margin` is one level deeper than the others, as in `margin.top.large`.
 */
import { StyleSheet } from 'react-native';

import { Colors } from './colors';
import { BorderRadiuses, Padding, Spacing, Strokes } from './sizes';
import { textStyles } from './text-styles';

/**
 * Stands outside of `ComponentStyle` because two of its families, `errorBoundary` and
 * `errorScreen`, use this same sheet, and an object literal cannot refer to its own members while
 * it is being built. Both names lead to one object, so an edit here changes both pages; to let
 * them differ, give one of them a sheet of its own. The white is written out rather than taken
 * from `Colors`, so a change of the palette does not reach it. With `flex: 1` the container fills
 * its parent and centres its content both ways.
 */
const errorPage = StyleSheet.create({
  container: { flex: 1, backgroundColor: '#fff', alignItems: 'center', justifyContent: 'center' },
});

/** The style sheets that components and screens share, one for each family. */
export const ComponentStyle = {
  container: StyleSheet.create({
    center: { flex: 1, justifyContent: 'center', alignItems: 'center' },
    row: { flexDirection: 'row', alignItems: 'center' },
    rowStart: { flexDirection: 'row', alignItems: 'flex-start' },
    rowSpread: {
      width: '100%',
      flexDirection: 'row',
      justifyContent: 'space-between',
      alignItems: 'center',
    },
  }),

  page: StyleSheet.create({
    termsAndConditionsModalContainer: { flex: 1, backgroundColor: Colors.primary1 },
    container: { flex: 1, backgroundColor: Colors.primaryWhite },
    headerContainer: { backgroundColor: Colors.primary1 },
    card: {
      width: '100%',
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: Padding.xSmall,
    },
    row: { width: '100%', alignContent: 'center', flexDirection: 'row' },
    spaceEvenly: { justifyContent: 'space-evenly' },
    slice: { height: 30, width: 300 },
    alignLeft: { alignItems: 'flex-start' },
    alignEnd: { alignItems: 'flex-end' },
    height300: { height: 300 },
  }),

  reservationPage: StyleSheet.create({
    container: { flex: 1 },
  }),

  margin: {
    top: StyleSheet.create({
      large: { marginTop: 20 },
      medium: { marginTop: 10 },
    }),
  },

  position: StyleSheet.create({
    absolute: { position: 'absolute' },
  }),

  webview: StyleSheet.create({
    container: { flex: 1 },
  }),

  scrollViews: StyleSheet.create({
    container: { width: '100%', paddingHorizontal: Padding.xSmall },
    alignItems: { alignItems: 'center' },
  }),

  modal: StyleSheet.create({
    root: { justifyContent: 'center', flex: 1 },
    transparentModal: { backgroundColor: Colors.transparent },
  }),

  buttons: StyleSheet.create({
    primary: { width: '100%', borderRadius: BorderRadiuses.pill },
    outlined: { width: '100%', borderRadius: 60, borderWidth: 2 },
    text: { padding: 0 },
    labelMargins: { marginVertical: 15, marginHorizontal: 30 },
    noLabelMargin: { marginVertical: 0, marginHorizontal: 0 },
  }),

  checkbox: StyleSheet.create({
    container: { flexDirection: 'row' },
    checkboxMargin: { marginEnd: 6 },
    rightIcon: { marginLeft: Spacing.nano },
  }),

  radioButton: StyleSheet.create({
    container: { flexDirection: 'row' },
    buttonMargin: { marginEnd: Spacing.nano },
  }),

  iconButton: StyleSheet.create({
    icon: { marginRight: 20 },
  }),

  errorBoundary: errorPage,
  errorScreen: errorPage,

  loader: StyleSheet.create({
    large: { width: 200, height: 200, backgroundColor: 'transparent', alignSelf: 'center' },
    medium: { width: 100, height: 100, backgroundColor: 'transparent', alignSelf: 'center' },
    small: { width: 40, height: 40, backgroundColor: 'transparent', alignSelf: 'center' },
    xSmall: { width: 25, height: 25, backgroundColor: 'transparent', alignSelf: 'center' },
  }),

  header: StyleSheet.create({
    container: {
      backgroundColor: Colors.primary1,
      width: '100%',
      paddingTop: Padding.xxSmall,
      paddingBottom: Padding.xxSmall,
      paddingHorizontal: Padding.xxSmall,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    rightIcon: { position: 'absolute', right: Spacing.xSmall },
  }),

  menuSection: StyleSheet.create({
    container: {
      backgroundColor: Colors.secondary4,
      paddingHorizontal: Padding.xSmall,
      paddingVertical: 10,
    },
    title: { fontSize: 16, fontWeight: 'bold', textTransform: 'uppercase' },
  }),

  menuItem: StyleSheet.create({
    container: { padding: Padding.xxSmall, borderBottomWidth: 1, borderBottomColor: Colors.secondary4 },
    text: { paddingBottom: 4 },
    row: { flexDirection: 'row', alignItems: 'center' },
    divider: { borderWidth: StyleSheet.hairlineWidth, borderColor: Colors.secondary4 },
    leftIcon: { marginRight: Spacing.xxSmall },
  }),

  button: StyleSheet.create({
    wrapper: { width: '100%' },
    container: {
      alignSelf: 'center',
      flexDirection: 'row',
      justifyContent: 'center',
      alignItems: 'center',
      paddingHorizontal: Padding.xSmall,
      paddingVertical: Padding.xxSmall,
    },

    primary: { backgroundColor: Colors.primary1 },
    primaryDisabled: { backgroundColor: Colors.secondary8 },
    primaryOnColor: { backgroundColor: Colors.primaryWhite },
    primaryOnColorDisabled: { backgroundColor: Colors.secondary5 },
    secondary: { borderWidth: Strokes.thin, borderColor: Colors.primary1 },
    secondaryDisabled: { borderWidth: Strokes.thin, borderColor: Colors.secondary5 },
    secondaryOnColor: {
      backgroundColor: Colors.primaryWhite,
      borderWidth: Strokes.thin,
      borderColor: Colors.primary1,
    },
    secondaryOnColorDisabled: {
      backgroundColor: Colors.primaryWhite,
      borderWidth: Strokes.thin,
      borderColor: Colors.secondary5,
    },

    small: { paddingVertical: Padding.nano },
    medium: { paddingVertical: 9 },
    mediumWithIcon: { paddingVertical: Padding.nano },
    large: { paddingVertical: Padding.xxSmall },

    iconLeft: { marginRight: Spacing.nano },
    iconRight: { marginLeft: Spacing.nano },
  }),

  buttonLabel: StyleSheet.create({
    default: { alignSelf: 'center' },
  }),

  text: textStyles,
};

/**
 * Not a part of `ComponentStyle`, so it is imported by name and cannot be reached through the
 * theme's `component`. `centered` has the same values as `ComponentStyle.container.center` but is
 * a separate entry: a change to one leaves the other as it was. `flex: 1` takes the height that
 * the siblings leave, and the content is centred in that rest, not in the whole screen. Below a
 * header of 56 in a column of 800, it gets 744, and a child of 40 starts 352 below its top edge.
 */
export const ViewStyle = StyleSheet.create({
  centered: { flex: 1, justifyContent: 'center', alignItems: 'center' },
});
