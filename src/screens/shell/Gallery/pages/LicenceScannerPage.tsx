/*
 * Runs the licence scanner and prints what it returns. Either button calls the same scan function,
 * the hook's control props drive the modal, and the result comes back through setLicence.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { DriversLicenseScannerModal, ScanDLButton, useLicenceScanner } from '@/components/LicenceScanner';
import { Button, Text } from '@/design-system';
import { Padding, Spacing } from '@/design-system/theme';
import type { ParsedBarCode } from '@/foundation/licence-barcode';

export function LicenceScannerPage() {
  // Undefined until the first result arrives, and no text is drawn before that.
  const [licence, setLicence] = useState<ParsedBarCode>();
  const { scan, scannerModalControl } = useLicenceScanner(setLicence);
  return (
    <View style={{ padding: Padding.xxSmall, gap: Spacing.nano }}>
      <ScanDLButton onPress={scan} />
      <Button label="Scan in any region" width="100%" onPress={scan} />
      {licence && <Text>{JSON.stringify(licence, null, 2)}</Text>}
      <DriversLicenseScannerModal {...scannerModalControl} />
    </View>
  );
}
