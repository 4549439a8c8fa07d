import type { StyleProp, ViewStyle } from 'react-native';

export interface CameraViewProps {
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export interface ScannedCode {
  /** The kind of barcode, such as "PDF417". */
  type: string;
  /** Its text as it was printed, control characters included. */
  data: string;
}

export type ScanListener = (codes: ScannedCode[]) => void;
