import { prepareZXingModule } from 'barcode-detector';
import { Asset } from 'expo-asset';

// The reader would fetch its program from a public server; it comes with the application instead.
prepareZXingModule({
  overrides: {
    locateFile: (file: string, folder: string) =>
      file.endsWith('.wasm') ? Asset.fromModule(require('zxing-wasm/reader/zxing_reader.wasm')).uri : folder + file,
  },
});
