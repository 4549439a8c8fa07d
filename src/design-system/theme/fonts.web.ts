import { Asset } from 'expo-asset';

const regular = require('../../../assets/fonts/SourceSansPro-Regular.otf') as number;
const bold = require('../../../assets/fonts/SourceSansPro-Bold.otf') as number;

// As the phone has them in app.json. Without the weights the browser would make the bold file bolder still.
const faces = [
  { family: 'SourceSansPro-Regular', weight: 'normal', file: regular },
  { family: 'SourceSansPro-Regular', weight: 'bold', file: bold },
  { family: 'SourceSansPro-Bold', weight: 'bold', file: bold },
];

export function loadFonts(): void {
  for (const { family, weight, file } of faces) {
    const face = new FontFace(family, `url(${Asset.fromModule(file).uri})`, { weight, display: 'block' });
    document.fonts.add(face);
    void face.load();
  }
}
