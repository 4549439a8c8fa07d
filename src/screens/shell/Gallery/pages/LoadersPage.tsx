/*
 * Shows every loading animation at three sizes, with one section per entry of loadingAnimations,
 * and a modal loader on request. Names that start with 'white' ask their section for a coloured
 * ground.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Button, Loader, ModalLoader } from '@/design-system';
import { loadingAnimations } from '@/design-system/components/loader';

import { Section } from '../Section';

const sizes = ['xSmall', 'small', 'medium'] as const;

export function LoadersPage() {
  const [isModalVisible, setIsModalVisible] = useState(false);
  // The loader has no close button here, so the timer is what takes it away again, after 2000 ms.
  const showModal = () => {
    setIsModalVisible(true);
    setTimeout(() => setIsModalVisible(false), 2000);
  };

  return (
    <>
      {Object.entries(loadingAnimations).map(([name, animation]) => (
        <Section key={name} title={name} onColor={name.startsWith('white')}>
          <View style={{ flexDirection: 'row', gap: 24 }}>
            {sizes.map(size => (
              <Loader key={size} loaderSize={size} animation={animation} />
            ))}
          </View>
        </Section>
      ))}
      <Section title="Over the app">
        <Button label="Show for two seconds" onPress={showModal} />
        <ModalLoader visible={isModalVisible} />
      </Section>
    </>
  );
}
