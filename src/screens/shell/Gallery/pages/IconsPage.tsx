/*
 * Draws the icon set straight from the icons object, so a new icon appears without a change here.
 * One predicate splits the names into a square grid and a wide list, which puts each name in
 * exactly one of them. Between the two, a fixed choice of icons is repeated at several sizes.
 */
import { View } from 'react-native';

import { Icon, icons, Text, type IconName } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';

import { Section } from '../Section';

/**
 * Object.keys is typed as string[], so the cast restores the key type that Icon needs.
 */
const names = Object.keys(icons) as IconName[];
/**
 * A wide icon under any other name lands in the square grid until it is added here.
 */
const isWide = (name: IconName) => name.startsWith('androidWallet') || name === 'decorativeKWide';

/**
 * In the sizes section, a size above xxLarge gets the first five of the seven icons and leaves out
 * the last two.
 */
export function IconsPage() {
  return (
    <>
      <Section title="Square">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', rowGap: 10 }}>
          {names
            .filter(name => !isWide(name))
            .map(name => (
              <View key={name} style={{ width: '16.6%', alignItems: 'center' }}>
                <Icon name={name} size={IconSize.large} color={Colors.primaryBlack} />
                <Text variant="allCapsSmall" maxLines={1} flexStyle={{ maxWidth: 60 }}>
                  {name}
                </Text>
              </View>
            ))}
        </View>
      </Section>
      <Section title="Sizes">
        {[IconSize.xSmall, IconSize.small, IconSize.xxLarge, IconSize.xxxLarge].map(size => (
          <View key={size} style={{ flexDirection: 'row', gap: 12 }}>
            {(['x6', 'car1', 'carWithDots', 'kPlus', 'cardVisa', 'cardDiscover', 'zorviColoredLogo'] as const)
              .slice(0, size > IconSize.xxLarge ? 5 : 7)
              .map(name => (
                <Icon key={name} name={name} size={size} color={Colors.primary1} />
              ))}
          </View>
        ))}
      </Section>
      <Section title="Wide">
        {names.filter(isWide).map(name => (
          <Icon
            key={name}
            name={name}
            color={Colors.primary4}
            width={name === 'decorativeKWide' ? '100%' : 160}
            height={name === 'decorativeKWide' ? 102 : 40}
          />
        ))}
      </Section>
    </>
  );
}
