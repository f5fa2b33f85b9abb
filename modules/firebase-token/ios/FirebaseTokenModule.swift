import ExpoModulesCore
import FirebaseCore
import FirebaseMessaging

public final class FirebaseTokenModule: Module {
  public func definition() -> ModuleDefinition {
    Name("FirebaseToken")

    AsyncFunction("tokenFor") { (appleToken: String, promise: Promise) in
      if FirebaseApp.app() == nil {
        FirebaseApp.configure()
      }
      Messaging.messaging().apnsToken = bytes(ofHex: appleToken)
      Messaging.messaging().token { token, error in
        if let token {
          promise.resolve(token)
        } else {
          promise.reject("ERR_FIREBASE_TOKEN", error?.localizedDescription ?? "no token")
        }
      }
    }
    .runOnQueue(.main)
  }
}

func bytes(ofHex hex: String) -> Data {
  var bytes = Data()
  var rest = hex[...]
  while let byte = UInt8(rest.prefix(2), radix: 16) {
    bytes.append(byte)
    rest = rest.dropFirst(2)
  }
  return bytes
}
