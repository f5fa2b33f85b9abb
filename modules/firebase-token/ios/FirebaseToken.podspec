Pod::Spec.new do |s|
  s.name           = 'FirebaseToken'
  s.version        = '1.0.0'
  s.summary        = 'Push messages through Firebase on an iPhone'
  s.license        = 'UNLICENSED'
  s.author         = 'Quellora'
  s.homepage       = 'https://docs.expo.dev/modules/'
  s.source         = { git: '' }
  s.swift_version  = '5.9'
  s.static_framework = true
  s.source_files   = '*.swift'

  # Builds without Firebase's settings contain neither this module nor Firebase, because Expo leaves out a module that
  # is for another system.
  has_settings = Pod::Config.instance.project_root.glob('*/GoogleService-Info.plist').any?
  s.platforms      = has_settings ? { ios: '16.4' } : { osx: '11.0' }

  s.dependency 'ExpoModulesCore'
  s.dependency 'FirebaseCore'
  s.dependency 'FirebaseMessaging', '~> 12.0'
  # Firebase's own Swift code imports this pod. Expo makes only the pods that are named here importable from Swift.
  s.dependency 'GoogleUtilities/NSData+zlib'
end
