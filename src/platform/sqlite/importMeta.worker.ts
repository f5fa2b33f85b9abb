// The bundler replaces `import.meta` with this registry. Only the start-up code of a page fills it, so a worker has to
// do it itself.
Object.assign(globalThis, { __ExpoImportMetaRegistry: { url: self.location.href } });
