/*
 * Draws four wallet badges from one template, each made once as the module loads. Only the upper
 * text line differs between them; the lower line and the shapes are the same. The text starts at x
 * 49 of 160, which leaves 111 units, and SVG text neither wraps nor shrinks, so a longer wording
 * has to fit into that width.
 */
import { Path, Rect, Text } from 'react-native-svg';

import { Colors } from '../theme';
import { artwork } from './drawing';

/** The badge that puts a card into the phone's wallet, 4 times as wide as high. */
const badge = (action: string) =>
  artwork(
    <>
      <Rect width={160} height={40} rx={20} fill={Colors.primaryBlack} />
      <Path d="M18 14A3 3 0 0 1 21 11H37A3 3 0 0 1 40 14V20H18Z" fill="#4F9DF7" />
      <Path d="M18 17A3 3 0 0 1 21 14H37A3 3 0 0 1 40 17V22H18Z" fill={Colors.utilityAlert} />
      <Path d="M18 20A3 3 0 0 1 21 17H37A3 3 0 0 1 40 20V24H18Z" fill="#EE6A4B" />
      <Path
        d="M18 20C23 20 25 24 29 24C33 24 35 20 40 20V27A3 3 0 0 1 37 30H21A3 3 0 0 1 18 27Z"
        fill={Colors.primary4}
      />
      <Text x={49} y={16} fill={Colors.white} fontFamily="SourceSansPro-Regular" fontSize={11}>
        {action}
      </Text>
      <Text x={49} y={30} fill={Colors.white} fontFamily="SourceSansPro-Bold" fontWeight="bold" fontSize={15}>
        Google Wallet
      </Text>
    </>,
    { viewBox: '0 0 160 40' },
  );

export const walletEnglish = badge('Add to');
export const walletSpanish = badge('Añadir a');
export const walletAmericanSpanish = badge('Agregar a');
export const walletFrench = badge('Ajouter à');
