/*
 * Lists the extras of the booking in titled groups. Only rows of the 'selected' group lead to
 * editing; the others are plain text. Without such a group a placeholder follows the rest, so
 * there is still a row to press.
 */
import { TouchableOpacity, View } from 'react-native';

import { Icon, Text } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { tx } from '@/localization';
import { getFormattedExtrasData } from '@/state/formatters/extras-sections';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';
import { ReviewAndReserveTestIDs, rowStyles, styles } from './styles';

/** What comes along with the car: chosen, included, and required there. */
export function ExtrasSections({ handleEditVehicleExtras }: { handleEditVehicleExtras: () => void }) {
  const { formattedExtras } = useAppSelector(selectReservationSession);
  // The type is the key of a group, so it has to be unique. Rows add their index to the code: a
  // code "A" that comes twice gives "A0" and "A1".
  const sections = getFormattedExtrasData(formattedExtras);
  // Looks for the group, not for rows in it. With included extras alone it is false, and the
  // placeholder appears below them.
  const isAnyAdded = sections.some(({ type }) => type === 'selected');
  return (
    <>
      {sections.map(({ type, title, data }) => (
        <View key={type}>
          <GroupTitle title={title} />
          {data.map(({ code, name }, index) => (
            <ExtraRow
              key={`${code}${index}`}
              name={name}
              onPress={type === 'selected' ? handleEditVehicleExtras : undefined}
            />
          ))}
        </View>
      ))}
      {!isAnyAdded && (
        <View>
          <GroupTitle title={tx('reservation_review_added_extras_section_title')} />
          <ExtraRow name={tx('review_modify_no_extras_title')} onPress={handleEditVehicleExtras} />
        </View>
      )}
    </>
  );
}

const GroupTitle = ({ title }: { title: string }) => (
  <Text variant="allCaps" accessibilityRole="header" flexStyle={styles.extrasTitle}>
    {title}
  </Text>
);

/**
 * onPress decides the whole row: with it a button with a chevron, without it a disabled row that
 * is announced as text.
 */
const ExtraRow = ({ name, onPress }: { name: string; onPress?: () => void }) => (
  <TouchableOpacity
    accessibilityRole={onPress ? 'button' : 'text'}
    disabled={!onPress}
    onPress={onPress}
    style={[rowStyles.row, rowStyles.beside]}
    testID={`${ReviewAndReserveTestIDs.extra}${name}`}
  >
    <Text flexStyle={rowStyles.texts}>{name}</Text>
    {onPress && <Icon name="chevronRight" size={IconSize.small} color={Colors.primary1} />}
  </TouchableOpacity>
);
