import { prepareZXingModule } from 'barcode-detector';
import { Asset } from 'expo-asset';

// By default, the QR reader loads its WebAssembly file from a public server. Here it comes with the application.
prepareZXingModule({
  overrides: {
    locateFile: (file: string, folder: string) =>
      file.endsWith('.wasm') ? Asset.fromModule(require('zxing-wasm/reader/zxing_reader.wasm')).uri : folder + file,
  },
});
