// The bundler turns import.meta into this registry, which only a page's own start-up code fills.
Object.assign(globalThis, { __ExpoImportMetaRegistry: { url: self.location.href } });
